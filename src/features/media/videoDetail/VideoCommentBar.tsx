/*
 * Takes the text of a comment or reply, switches between keyboard and emoji panel, and sends the
 * result. The input is steered through a ref, while the panel's visibility is kept in the state
 * and reported to the parent. Sending checks the text, the login and the comment rules in turn,
 * then asks the parent to hide the bar and makes the request. The parent follows this through
 * onChange and gets the new record through commentSucc.
 */
import KeyboardIcon from 'lucide-react-native/icons/keyboard';
import Smile from 'lucide-react-native/icons/smile';
import { createRef } from 'react';
import { View } from 'react-native';
import { passesLogin } from '@/app/loginGate';
import { oneAtATime } from '@/app/oneAtATime';
import { toastError, toastFailure } from '@/app/toast';
import { namesToCodes } from '@/components/emoji/bracketNames';
import { EmojiPanel } from '@/components/emoji/panels';
import { HostTextInput } from '@/components/inputs/HostTextInput';
import { KeyboardSpacer } from '@/components/inputs/KeyboardSpacer';
import { replyPlaceholder } from '@/components/inputs/replyPlaceholder';
import { windowWidth } from '@/components/metrics';
import { commonStyles } from '@/components/styles';
import { CommentBar, IconButton } from '@/components/uiKit';
import { commentAPI, replyFields } from '@/features/feed/commentApi';
import type { CommentRecord } from '@/features/feed/comments/commentList';
import { passesCommentChecks, type Commented } from '@/features/feed/comments/commentRules';
import type { Opening } from '@/features/feed/comments/openings';
import { COMMENT_PLACEHOLDER, CommentStrip, EMOJI_GLYPH, INPUT_HEIGHT } from './CommentStrip';

interface Props {
  feed: Commented;
  /** What it answers. */
  replyComment?: CommentRecord;
  /** Whether the emoji panel starts open. */
  isEmotionsVisible: boolean;
  isEmotionsVisibleAction: (isVisible: boolean) => unknown;
  showNameApproveDialog: () => unknown;
  /** The screen has hidden the bar, which comes back with its text. */
  isAway?: boolean;
  /** Tells how far the sending is. */
  onChange: (changes: Partial<Opening>) => unknown;
  /** The record is missing when the server sent none back. */
  commentSucc: (record: CommentRecord | undefined) => unknown;
}

interface State {
  isEmotionsVisible: boolean;
}

const CONTENT_STYLE = { height: 45, width: windowWidth - 170 };

/** Writes a comment on a video, or a reply. It lasts for one opening, or until its text is sent. */
export class VideoCommentBar extends CommentBar<Props, State> {
  private readonly input = createRef<HostTextInput>();

  /**
   * The prop is read here once; later switches go through setEmotionsVisible.
   */
  override getInitState(): State {
    return { isEmotionsVisible: this.props.isEmotionsVisible };
  }

  /**
   * Acts only when isAway has changed. Without the comparison any update would call showKeyboard,
   * whose setState causes the next update, and so on without end. Coming back opens the keyboard,
   * even if the emoji panel was open before.
   */
  override componentDidUpdate({ isAway }: Readonly<Props>) {
    if (isAway === this.props.isAway) return;
    if (this.props.isAway) this.hideKeyboard();
    else this.showKeyboard();
  }

  override render() {
    const { isEmotionsVisible } = this.state;
    return (
      <View>
        <CommentStrip onSend={this._onSend}>
          <HostTextInput
            ref={this.input}
            autoFocus
            isAway={this.props.isAway}
            grows
            height={INPUT_HEIGHT}
            style={commonStyles.fill}
            contentStyle={CONTENT_STYLE}
            placeholder={replyPlaceholder(this.props.replyComment?.userInfo?.nickname, COMMENT_PLACEHOLDER)}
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
        <KeyboardSpacer underPanel={isEmotionsVisible} />
      </View>
    );
  }

  /**
   * The parent's callback and the local state change together, so call this and not setState
   * alone, or the two fall out of step.
   */
  private setEmotionsVisible(isEmotionsVisible: boolean) {
    this.props.isEmotionsVisibleAction(isEmotionsVisible);
    this.setState({ isEmotionsVisible });
  }

  private readonly showKeyboard = () => {
    this.setEmotionsVisible(false);
    this.input.current?.showKeyboard();
  };

  /**
   * Leaves the panel's state alone. The input's own hide event ends here too, and closing the
   * panel at that point would undo what showEmotions has just opened.
   */
  private readonly hideKeyboard = () => this.input.current?.hideKeyboard();

  private readonly showEmotions = () => {
    this.setEmotionsVisible(true);
    this.hideKeyboard();
  };

  /** The screen hides the bar while the comment is on its way, and another may be written meanwhile. */
  private readonly _onSend = oneAtATime(async () => {
    // Read before the first await, so that the comment goes to the post and the reply target it
    // was sent for, even if the props change meanwhile.
    const { feed, replyComment, onChange, showNameApproveDialog, commentSucc } = this.props;
    const { content } = this.state;
    // With no text nothing is reported to the parent, and the bar stays as it is.
    if (!content) return toastError('请输入内容！');
    onChange({ state: 'sending' });
    this.setEmotionsVisible(false);
    this.hideKeyboard();
    // The login is tested first, so the comment rules are not asked about a user who fails it.
    // Either failure ends as 'refused' before the bar is hidden.
    if (!passesLogin() || !(await passesCommentChecks(feed, showNameApproveDialog)))
      return onChange({ state: 'refused' });

    onChange({ isAway: true });
    const { comment_id, commentReply_id } = replyFields(replyComment);
    // The conversion affects the request alone and leaves the text in the state as typed. A
    // missing or empty id goes out as null, as both do for a comment that answers nothing.
    const res = await commentAPI({
      content: namesToCodes(content),
      feed_id: feed._id,
      comment_id: comment_id || null,
      commentReply_id: commentReply_id || null,
    });
    if (res.isOk) return commentSucc(res.data.data);
    onChange({ state: 'refused' });
    toastFailure(res);
  });
}
