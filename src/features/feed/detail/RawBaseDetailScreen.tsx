import { createRef, type ReactNode } from 'react';
import type { Envelope } from '@/app/http/response';
import { passesLogin } from '@/app/loginGate';
import { oneAtATime } from '@/app/oneAtATime';
import type { Comment } from '@/app/records/comment';
import { sameId } from '@/app/records/common';
import type { Feed } from '@/app/records/feed';
import { sendFollow } from '@/app/relations';
import { toastFailure, toastMessage } from '@/app/toast';
import type { Row } from '@/components/uiKit';
import { followCount, tellComment } from '../actions/comment';
import { concerns } from '../actions/eventSubject';
import { pressLike } from '../actions/like';
import { getFeedInfoAPI } from '../api';
import { commentHotAPI, commentUnHotAPI } from '../commentApi';
import { CommentItem } from '../comments/CommentItem';
import { commentLiker } from '../comments/commentLike';
import {
  becomesLastRow,
  changeComment,
  withCommentLike,
  withNewComment,
  withoutComment,
  type CommentDeletion,
  type CommentRecord,
} from '../comments/commentList';
import { CommentsScreen, type CommentsState } from '../comments/CommentsScreen';
import { detailFields, withViewerLike, type DetailFeed } from './detailFeed';
import { HotCommentDialog } from './HotCommentDialog';

/** The post itself, so that it can be handed whole to menus and other screens. */
interface DetailState extends DetailFeed, CommentsState {
  /** False once the author bar has taken the title bar's place. */
  showUserHeader: boolean;
  /** The post's menu is open. */
  showDialog: boolean;
}

/** Loads one post, lists its comments, and does what a reader can do with either. A subclass draws the post. */
export abstract class RawBaseDetailScreen extends CommentsScreen<'FeedDetail', DetailState> {
  private readonly hotDialog = createRef<HotCommentDialog>();

  /** Where the post was opened from, when the opener does not say. */
  abstract getFrom(): string;

  override getInitState(): DetailState {
    return {
      ...detailFields(),
      _id: this.navigationParams._id ?? '',
      showUserHeader: true,
      showDialog: false,
    };
  }

  override getDataByApi() {
    return getFeedInfoAPI(this.state._id, this.navigationParams.flag ?? this.getFrom());
  }

  override onRefreshSuccess({ data }: Envelope<Feed>) {
    return detailFields(data);
  }

  override onMount() {
    super.onMount();
    const { _id } = this.state;
    this.listenOnTop('channelChange', (channel) => this.setState({ channel }));
    this.listen('collect', (isFavorite) => concerns(_id) && this.accept(() => ({ isFavorite })));
    this.listen('delete', () => concerns(_id) && this.close());
    this.listen(
      'feedLike',
      (like) =>
        sameId(like._id, _id) && this.accept((state) => withViewerLike(state, like.liked, this.ownerInfo)),
    );
    this.listen('commentLike', (like) =>
      this.updateComment(like._id, (comment) => withCommentLike(comment, like.liked)),
    );
    this.listen(
      'commentAdded',
      ({ record, rowId, ...post }) =>
        sameId(post._id, _id) && this.accept((thread) => withNewComment(thread, record, rowId)),
    );
    this.listen('relationChanged', ({ userId, isFollowed }) => {
      if (isFollowed !== undefined && sameId(userId, this.state.userInfo.userId))
        this.accept(() => ({ isFollow: isFollowed }));
    });
  }

  override componentDidUpdate(_props: object, before: this['state']) {
    followCount(before, this.state);
  }

  override renderItem = ({ item, index }: Row<Comment>) => (
    <CommentItem
      index={index}
      data={item}
      likeCommit={this.likeCommit}
      onCommentItemPress={this.onCommentItemPress}
      onCommentItemLongPress={this.onCommentItemLongPress}
      showHotCommitDialog={this.showHotCommitDialog}
    />
  );

  override renderFloatViews(): ReactNode {
    return (
      <>
        {this.renderCommentViews()}
        <HotCommentDialog ref={this.hotDialog} hotCommitDialog={this.hotCommitDialog} />
      </>
    );
  }

  protected readonly _like = oneAtATime(() => pressLike(this.state));

  protected readonly _follow = oneAtATime(async () => {
    if (!passesLogin()) return;
    const isFollow = !this.state.isFollow;
    const res = await sendFollow(this.state.userInfo.userId, isFollow);
    // Wanting to follow the author counts as liking the post, whatever came of it.
    if (isFollow && !this.state.liked) await this._like();
    if (!res.isOk) toastFailure(res);
  });

  protected override get commented() {
    return this.state;
  }

  protected override showBgInput() {
    if (this.isInitiated()) this.input.current?.toggle();
  }

  protected override addComment(record: CommentRecord, rowId?: string) {
    if (becomesLastRow(this.state.list, rowId)) this.showLastRow();
    tellComment(this.state, record, rowId);
  }

  protected override removeComment(deletion: CommentDeletion) {
    this.accept((thread) => withoutComment(thread, deletion));
  }

  private readonly likeComment = commentLiker('comment');

  private readonly likeCommit = (index: number) => this.likeComment(this.state.list[index]);

  private readonly showHotCommitDialog = (index: number) => {
    const comment = this.state.list[index];
    if (!comment) return;
    const question = comment.recommend ? '是否取消此条热评？' : '确定将此条评论设置为热评？';
    this.hotDialog.current?.toggle(comment, question);
  };

  private readonly hotCommitDialog = async (held: Comment) => {
    const res = await (held.recommend ? commentUnHotAPI : commentHotAPI)(held._id);
    if (!res.isOk) return toastMessage(res);
    this.updateComment(held._id, (comment) => ({ ...comment, recommend: held.recommend ? 0 : 1 }));
  };

  private updateComment(_id: string, change: (comment: Comment) => Comment) {
    this.accept(({ list }) => ({ list: changeComment(list, _id, change) }));
  }
}
