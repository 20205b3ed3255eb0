import KeyboardIcon from 'lucide-react-native/icons/keyboard';
import Smile from 'lucide-react-native/icons/smile';
import { createRef } from 'react';
import { View } from 'react-native';
import { passesLogin } from '@/app/loginGate';
import { oneAtATime } from '@/app/oneAtATime';
import { toastError, toastFailure } from '@/app/toast';
import { namesToCodes } from '@/components/emoji/bracketNames';
import { EmojiPanel, PANEL_COLOR } from '@/components/emoji/panels';
import { HostTextInput } from '@/components/inputs/HostTextInput';
import { KeyboardSpacer } from '@/components/inputs/KeyboardSpacer';
import { replyPlaceholder } from '@/components/inputs/replyPlaceholder';
import { windowWidth } from '@/components/metrics';
import { commonStyles } from '@/components/styles';
import { CommentBar, IconButton } from '@/components/uiKit';
import { commentAPI, replyFields } from '@/features/feed/commentApi';
import type { CommentRecord } from '@/features/feed/comments/commentList';
import { passesCommentChecks, type Commented } from '@/features/feed/comments/commentRules';
import { COMMENT_PLACEHOLDER, CommentStrip, EMOJI_GLYPH, INPUT_HEIGHT } from './CommentStrip';

export interface ReplyTarget {
  replyComment: CommentRecord;
  /** The row that it is, or lies under. Not an index: a reload may move the rows while the user writes. */
  rowId?: string;
}

interface Props {
  feed: Commented;
  /** Whether the emoji panel starts open. */
  isEmotionsVisible: boolean;
  isEmotionsVisibleAction: (isVisible: boolean) => unknown;
  showNameApproveDialog: () => unknown;
  /** The record is missing when the server sent none back. */
  commentSucc: (record: CommentRecord | undefined, rowId: string | undefined) => unknown;
}

interface State {
  target?: ReplyTarget;
  isEmotionsVisible: boolean;
}

const CONTENT_STYLE = { height: 45, width: windowWidth - 170 };

/** Writes a comment on a video, or a reply. It lasts for one opening. */
export class VideoCommentBar extends CommentBar<Props, State> {
  private readonly input = createRef<HostTextInput>();

  override getInitState(): State {
    return { isEmotionsVisible: this.props.isEmotionsVisible };
  }

  /** A second call takes the target away again. */
  setReply(next: ReplyTarget) {
    const target = this.state.target ? undefined : next;
    this.setState({ target, content: null });
    this.setReplyName(target?.replyComment.userInfo?.nickname);
    if (target) this.showKeyboard();
    else this.hideKeyboard();
  }

  override render() {
    const { replyName, isEmotionsVisible } = this.state;
    return (
      <View>
        <CommentStrip onSend={this._onSend}>
          <HostTextInput
            ref={this.input}
            autoFocus
            grows
            height={INPUT_HEIGHT}
            style={commonStyles.fill}
            contentStyle={CONTENT_STYLE}
            placeholder={replyPlaceholder(replyName, COMMENT_PLACEHOLDER)}
            onChangeText={this._onChange}
            onKeyboardShow={this.showKeyboard}
            onKeyboardHide={this.hideKeyboard}
          />
          <IconButton
            {...EMOJI_GLYPH}
            icon={isEmotionsVisible ? KeyboardIcon : Smile}
            label={isEmotionsVisible ? '键盘' : '表情'}
            onPress={isEmotionsVisible ? this.showKeyboard : this.showEmotions}
          />
        </CommentStrip>
        {isEmotionsVisible && <EmojiPanel onSelected={(code) => this.input.current?.insert(code)} />}
        <KeyboardSpacer color={isEmotionsVisible ? PANEL_COLOR : undefined} />
      </View>
    );
  }

  private setEmotionsVisible(isEmotionsVisible: boolean) {
    this.props.isEmotionsVisibleAction(isEmotionsVisible);
    this.setState({ isEmotionsVisible });
  }

  private readonly showKeyboard = () => {
    this.setEmotionsVisible(false);
    this.input.current?.showKeyboard();
  };

  private readonly hideKeyboard = () => this.input.current?.hideKeyboard();

  private readonly showEmotions = () => {
    this.setEmotionsVisible(true);
    this.hideKeyboard();
  };

  /** The screen drops the bar as the keyboard goes, so all that is needed later is read first. */
  private readonly _onSend = oneAtATime(async () => {
    const { feed, isEmotionsVisibleAction, showNameApproveDialog, commentSucc } = this.props;
    const { content, target } = this.state;
    if (!content) return toastError('请输入内容！');
    isEmotionsVisibleAction(false);
    this.hideKeyboard();
    this.input.current?.clear();
    if (!passesLogin() || !(await passesCommentChecks(feed, showNameApproveDialog))) return;

    const { comment_id, commentReply_id } = replyFields(target?.replyComment);
    const res = await commentAPI({
      content: namesToCodes(content),
      feed_id: feed._id,
      comment_id: comment_id || null,
      commentReply_id: commentReply_id || null,
    });
    if (res.isOk) commentSucc(res.data.data, target?.rowId);
    else toastFailure(res);
  });
}
