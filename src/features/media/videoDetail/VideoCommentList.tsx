/*
 * Shows the comments of a video in a sheet over the page, with a title, the rows and a foot that
 * looks like the comment bar. The rows are the sheet's own state, copied from the feed when it
 * opens, while the count in the title is read from the props. A like therefore has to be made
 * twice, here and in the screen's comments through onChange. Replies, writing and closing are
 * handed to the parent.
 */
import Smile from 'lucide-react-native/icons/smile';
import X from 'lucide-react-native/icons/x';
import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { takeBackKeyOver } from '@/app/backKey';
import type { Comment } from '@/app/records/comment';
import { scaled, windowHeight } from '@/components/metrics';
import { colors, commonStyles, layers } from '@/components/styles';
import { IconButton, ListScreen, Text, Touchable, type Row } from '@/components/uiKit';
import { commentLiker } from '@/features/feed/comments/commentLike';
import {
  changeComment,
  withCommentLike,
  withoutComment,
  type CommentRecord,
  type CommentThread,
} from '@/features/feed/comments/commentList';
import { CommentMenu } from '@/features/feed/comments/CommentMenu';
import type { Commented } from '@/features/feed/comments/commentRules';
import type { ReplyTarget } from '@/features/feed/comments/openings';
import { COMMENT_PLACEHOLDER, CommentStrip, EMOJI_GLYPH } from './CommentStrip';
import { VideoCommentItem } from './VideoCommentItem';

/**
 * One such function is applied to two threads, the sheet's and the screen's, so it must build its
 * result from its argument alone and return new objects.
 */
type ThreadChange = (thread: CommentThread) => CommentThread;

interface Props {
  /** The count follows it. The rows are read once, so that a reload moves nothing under the reader's finger. */
  feed: Commented & CommentThread;
  cancel: () => unknown;
  setReply: (target: ReplyTarget) => unknown;
  showKeyBord: () => unknown;
  /** A like, for the screen to make in its own comments. */
  onChange: (change: ThreadChange) => unknown;
}

const TITLE_HEIGHT = 52;

/** The sheet of a video's comments. It loads nothing: they came with the post. */
export class VideoCommentList extends ListScreen<never, Comment, { list: Comment[] }, Props> {
  private readonly menu = createRef<CommentMenu>();

  /**
   * A later feed prop does not reach this state.
   */
  override getInitState() {
    return { list: this.props.feed.list };
  }

  /**
   * With the rows already there, the list has no first load to make.
   */
  override needInit() {
    return false;
  }

  override onMount() {
    this.lifetime.add(takeBackKeyOver(this.nav, () => this.props.cancel));
    // The screen hears it too, also when the sheet has closed before the answer.
    this.listen('deleteComment', (deletion) => this.changeRows((thread) => withoutComment(thread, deletion)));
  }

  /**
   * Replaces the rows without telling the screen. It is the way in from outside, since new props
   * leave them as they are.
   */
  setList(list: Comment[]) {
    this.setState({ list });
  }

  override rootStyle() {
    return [StyleSheet.absoluteFill, styles.root];
  }

  override flatListStyle() {
    return styles.list;
  }

  /**
   * A comment without an id falls back on its place in the list.
   */
  override _keyExtractor({ _id }: Comment, index: number) {
    return _id || String(index);
  }

  /**
   * The count comes from the props and not from the number of rows, so it changes when the parent
   * passes a new one.
   */
  override renderHeader() {
    return (
      <View style={[commonStyles.center, styles.titleStrip]}>
        <Text style={styles.title}>{`共${this.props.feed.comment_count}条评论`}</Text>
        <IconButton icon={X} label="关闭" size={20} style={styles.close} onPress={this.props.cancel} />
      </View>
    );
  }

  /**
   * The handlers are fields, the same functions at each render, which lets the memoized item skip
   * rows whose comment and index have not changed.
   */
  override renderItem = ({ item, index }: Row<Comment>) => (
    <VideoCommentItem
      index={index}
      data={item}
      likeCommit={this.likeCommit}
      onCommentItemPress={this.onCommentItemPress}
      onCommentItemLongPress={this.onCommentItemLongPress}
    />
  );

  /**
   * The whole foot is one button: its box takes no text, and a press asks the parent for the real
   * bar.
   */
  override renderFooter() {
    return (
      <Touchable activeOpacity={1} onPress={this.props.showKeyBord}>
        <CommentStrip style={styles.foot}>
          <Text style={styles.placeholder}>{COMMENT_PLACEHOLDER}</Text>
          <Smile {...EMOJI_GLYPH} />
        </CommentStrip>
      </Touchable>
    );
  }

  override renderFloatViews() {
    return <CommentMenu ref={this.menu} />;
  }

  /**
   * The change gets the current feed with the sheet's own rows in place of the feed's. Only the
   * resulting list is kept; a new count is dropped, as the title reads the props.
   */
  private changeRows(change: ThreadChange) {
    this.setState(({ list }, { feed }) => ({ list: change({ ...feed, list }).list }));
  }

  /**
   * For changes that start in the sheet. A deletion goes through changeRows alone, because the
   * screen hears that event itself and would otherwise apply it twice.
   */
  private change(change: ThreadChange) {
    this.changeRows(change);
    this.props.onChange(change);
  }

  /**
   * A like leaves the number of comments alone, so the count is passed through unchanged.
   */
  private readonly like = commentLiker('comment', (_id, liked) =>
    this.change(({ list, comment_count }) => ({
      list: changeComment(list, _id, (comment) => withCommentLike(comment, liked)),
      comment_count,
    })),
  );

  private readonly likeCommit = (index: number) => this.like(this.state.list[index]);

  /**
   * The rowId is that of the comment heading the row, also when a reply was pressed. For a reply
   * in row 3, replyComment is the reply and rowId is the id of list[3].
   */
  private readonly onCommentItemPress = (index: number, replyComment: CommentRecord) =>
    this.props.setReply({ replyComment, rowId: this.state.list[index]?._id });

  /**
   * The data is set before the menu is toggled, so that it opens for the record just pressed.
   */
  private readonly onCommentItemLongPress = (index: number, record: CommentRecord, subIndex: number) => {
    this.menu.current?.setData(this.props.feed, record, index, subIndex);
    this.menu.current?.toggle();
  };
}

/**
 * The strip's top margin pushes the sheet down. With a window of 812, and scaled(516) giving 516,
 * it is 812 - 52 - 516 = 244; on a window too short for both parts it stops at 0.
 */
const styles = StyleSheet.create({
  root: { zIndex: layers.overlay, backgroundColor: 'rgba(0,0,0,0.3)' },
  titleStrip: {
    height: TITLE_HEIGHT,
    marginTop: Math.max(0, windowHeight - TITLE_HEIGHT - scaled(516)),
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
    backgroundColor: colors.white,
  },
  title: { fontSize: 15, fontWeight: 'bold', color: colors.ink },
  close: { position: 'absolute', top: 0, right: 0, width: TITLE_HEIGHT, height: TITLE_HEIGHT },
  list: { backgroundColor: colors.white },
  foot: { height: 70, paddingBottom: 19 },
  placeholder: { flex: 1, marginLeft: 8, fontSize: 15, color: colors.placeholder },
});
