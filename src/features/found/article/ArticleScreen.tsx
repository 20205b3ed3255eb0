import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { collectFeedAPI, unCollectFeedAPI } from '@/app/api/feeds';
import { EventBus } from '@/app/eventBus';
import { passesLogin } from '@/app/loginGate';
import { oneAtATime } from '@/app/oneAtATime';
import type { Feed } from '@/app/records/feed';
import { toast, toastMessage } from '@/app/toast';
import { colors } from '@/components/styles';
import { pressLike } from '@/features/feed/actions/like';
import { commentLiker } from '@/features/feed/comments/commentLike';
import { changeComment, withCommentLike } from '@/features/feed/comments/commentList';
import { CommentListScreen } from '@/features/feed/comments/CommentListScreen';
import { detailFields, withViewerLike, type DetailFeed } from '@/features/feed/detail/detailFeed';

/** The part of a post's detail that an article has too. */
export type ArticleState = Pick<
  DetailFeed,
  'list' | 'comment_count' | 'liked' | 'like_count' | 'like_users' | 'isFavorite'
>;

export function articleFields(article?: Partial<Feed>): ArticleState {
  const { list, comment_count, liked, like_count, like_users, isFavorite } = detailFields(article);
  return { list, comment_count, liked, like_count, like_users, isFavorite };
}

/** An article above its comments, with the likes and the collect that both article screens have. */
export abstract class ArticleScreen<
  Route extends 'WebBridge' | 'WebViewArticleFeed',
  State extends ArticleState,
> extends CommentListScreen<Route, State> {
  protected override drawsAllRows = true;
  private articleHeight = 0;

  /** All that lies above the first comment. */
  protected abstract renderArticle(): ReactNode;

  override rootStyle() {
    return styles.white;
  }

  override flatListStyle() {
    return styles.white;
  }

  override getListProps() {
    // Android would detach the web view whenever it has scrolled out of sight.
    return { ...super.getListProps(), removeClippedSubviews: false };
  }

  override _getHeaderComponent() {
    return (
      <View onLayout={({ nativeEvent }) => (this.articleHeight = nativeEvent.layout.height)}>
        {this.renderArticle()}
      </View>
    );
  }

  protected abstract get feedId(): string;

  protected readonly _like = oneAtATime(() =>
    pressLike({ _id: this.feedId, liked: this.state.liked }, (liked) => {
      this.accept((state) => withViewerLike(state, liked, this.ownerInfo));
      toast(liked ? '点赞成功' : '取消点赞成功');
    }),
  );

  protected readonly _collect = oneAtATime(async () => {
    if (!passesLogin()) return;
    const isFavorite = !this.state.isFavorite;
    const res = await (isFavorite ? collectFeedAPI : unCollectFeedAPI)(this.feedId);
    if (!res.isOk) return toastMessage(res);
    this.accept((state) => ({ ...state, isFavorite }));
    EventBus.fire('changeArticleCollect');
    toast(isFavorite ? '收藏成功' : '取消收藏成功');
  });

  protected readonly _likeComment = commentLiker('comment', (_id, liked) =>
    this.accept(({ list }) => ({ list: changeComment(list, _id, (held) => withCommentLike(held, liked)) })),
  );

  // By the article's height: in a browser the list does not notice that its rows moved when the page changed its own.
  protected readonly _toComments = () => {
    if (this.state.list.length > 0) this.scrollToOffset({ offset: this.articleHeight });
  };
}

const styles = StyleSheet.create({
  white: { backgroundColor: colors.white },
});
