/*
 * Shows a comment above its replies, both loaded in one request by the `_id` of the route. The
 * comment is kept in state apart from `list`, so a like takes one of two paths: the header changes
 * `comment`, a row changes its entry in `list`. A new reply is added to the rows here and then
 * announced on the event bus, so that other screens can take it up.
 */
import { StyleSheet } from 'react-native';
import { EventBus } from '@/app/eventBus';
import type { Envelope } from '@/app/http/response';
import type { Comment } from '@/app/records/comment';
import type { Feed } from '@/app/records/feed';
import { colors, pageMargin2 } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, Text, type Row } from '@/components/uiKit';
import { getCommentInfoAPI } from '../commentApi';
import { commentLiker } from '../comments/commentLike';
import {
  changeComment,
  holdsComment,
  NO_INDEX,
  withCommentLike,
  type CommentDeletion,
  type CommentRecord,
} from '../comments/commentList';
import { CommentReplyItem } from '../comments/CommentReplyItem';
import { CommentsScreen, type CommentsState } from '../comments/CommentsScreen';
import type { CommentInfo } from '../types';

interface State extends CommentsState {
  comment?: Comment;
  feed?: Feed;
}

/** One comment with all of its replies. */
export class CommentDetailScreen extends CommentsScreen<'CommentDetail', State> {
  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back bottomLine title="评论详情" />;
  }

  override getDataByApi() {
    return getCommentInfoAPI(this.navigationParams._id ?? '');
  }

  override onRefreshSuccess({ data }: Envelope<CommentInfo>) {
    // The list falls back to an empty array because the header, the like handler and the updaters
    // below use it without a check.
    return { comment: data?.comment, feed: data?.feed, list: data?.list ?? [] };
  }

  /**
   * The main comment is no row of `list`, hence `NO_INDEX` and a like handler of its own that
   * takes no index. The heading for the replies appears only when there are some.
   */
  override _getHeaderComponent() {
    const { comment, list } = this.state;
    return (
      <>
        {comment && (
          <CommentReplyItem
            index={NO_INDEX}
            data={comment}
            showReply={false}
            containerStyle={styles.comment}
            likeCommit={this._likeMainComment}
          />
        )}
        {list.length > 0 && <Text style={styles.title}>全部回复</Text>}
      </>
    );
  }

  /**
   * An arrow property keeps `this` bound when the list calls it on its own.
   */
  override renderItem = ({ item, index }: Row<Comment>) => (
    <CommentReplyItem
      index={index}
      data={item}
      likeCommit={this.likeCommit}
      onCommentItemPress={this.onCommentItemPress}
      onCommentItemLongPress={this.onCommentItemLongPress}
    />
  );

  override flatListStyle() {
    return styles.list;
  }

  override renderFloatViews() {
    return this.isInitiated() && this.renderCommentViews(this.state.comment);
  }

  protected override get commented() {
    // When no post has come with the answer, an object with just the comment's `feedId` takes its
    // place, which is enough for `addComment` to name the post.
    return this.state.feed ?? { _id: this.state.comment?.feedId ?? '' };
  }

  protected override showBgInput() {
    this.input.current?.setReply(this.state.comment);
  }

  protected override addComment(record: CommentRecord) {
    this.showLastRow();
    // The check runs inside the updater, against the list as it is at that moment. A record that
    // is already there leaves the same array, so it does not show twice.
    this.accept(({ list }) => ({ list: holdsComment(list, record) ? list : [...list, record] }));
    // `rowId` is the comment of this screen, which tells listeners to treat the record as a reply
    // under it and not as a new comment on the post.
    EventBus.fire('commentAdded', { _id: this.commented._id, record, rowId: this.navigationParams._id });
  }

  protected override removeComment({ _id }: CommentDeletion) {
    // Filters by id alone, so a deletion that concerns no reply shown here leaves the rows as they
    // were.
    this.accept(({ list }) => ({ list: list.filter((reply) => reply._id !== _id) }));
  }

  /**
   * State holds just one main comment, so the id goes unused; the `&&` leaves it undefined when
   * none has loaded.
   */
  private readonly likeComment = commentLiker('comment', (_id, liked) =>
    this.accept(({ comment }) => ({ comment: comment && withCommentLike(comment, liked) })),
  );

  /**
   * Finds the reply by id and not by position, since rows may have been added or removed before
   * the change is applied.
   */
  private readonly likeReply = commentLiker('reply', (_id, liked) =>
    this.accept(({ list }) => ({
      list: changeComment(list, _id, (reply) => withCommentLike(reply, liked)),
    })),
  );

  private readonly _likeMainComment = () => this.likeComment(this.state.comment);

  /**
   * Rows hand over their position, which is looked up in the current list at the moment of the
   * press.
   */
  private readonly likeCommit = (index: number) => this.likeReply(this.state.list[index]);
}

const styles = StyleSheet.create({
  list: { backgroundColor: colors.ground },
  comment: { padding: pageMargin2, backgroundColor: colors.white },
  title: {
    marginTop: 16,
    marginHorizontal: pageMargin2,
    fontSize: 15,
    fontWeight: 'bold',
    color: colors.ink,
  },
});
