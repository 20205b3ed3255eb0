import { Keyboard } from 'react-native';
import { commentArticleAPI, replyArticleAPI } from '@/app/api/comments';
import { getFeedInfoAPI } from '@/app/api/feeds';
import { UMSocial } from '@/app/host/UMSocial';
import type { Envelope } from '@/app/http/response';
import { passesLogin } from '@/app/loginGate';
import type { Comment } from '@/app/records/comment';
import { sameId } from '@/app/records/common';
import type { Feed } from '@/app/records/feed';
import type { UserInfo } from '@/app/records/user';
import { toastMessage } from '@/app/toast';
import { CommonWithoutBottomLineNavBar, Loading, type Row } from '@/components/uiKit';
import { ArticleBar, WRITE_HINT } from './ArticleBar';
import { ArticlePage } from './ArticlePage';
import { articleFields, ArticleScreen, type ArticleState } from './ArticleScreen';
import { FlatCommentRow, FlatCommentsHead } from './flatComments';
import { SINGLE_CHECK_HEIGHT_SCRIPT } from './pageBridge';
import { WriteBar } from './WriteBar';

interface Draft {
  replyUserInfo?: UserInfo;
}

interface State extends ArticleState {
  /** The page has loaded or failed, so the likes and comments show. */
  showFeed?: boolean;
  /** Set while the input bar is open. */
  draft?: Draft;
}

/** An article that was published as a post: its page, its likers and its flat comments. */
export class WebViewArticleFeedScreen extends ArticleScreen<'WebViewArticleFeed', State> {
  override getInitState(): State {
    return articleFields();
  }

  override getDataByApi() {
    return getFeedInfoAPI(this.feedId);
  }

  override onRefreshSuccess({ data }: Envelope<Feed>) {
    return articleFields(data);
  }

  override renderHeader() {
    const { title } = this.navigationParams;
    return (
      <CommonWithoutBottomLineNavBar
        back
        bottomLine
        title={title}
        rightTitle="分享"
        rightEvent={this._share}
      />
    );
  }

  override renderItem = ({ item }: Row<Comment>) =>
    this.state.showFeed ? (
      <FlatCommentRow
        comment={item}
        onLike={() => this._likeComment(item)}
        onTextPress={() => this.startComment(item.userInfo)}
        onPress={this._closeBar}
      />
    ) : null;

  override renderFooter() {
    const { draft, list, liked, isFavorite } = this.state;
    if (!this.isInitiated()) return null;
    if (draft) {
      const placeholder = draft.replyUserInfo ? `回复:${draft.replyUserInfo.nickname ?? ''}` : WRITE_HINT;
      return (
        <WriteBar
          place={`article ${this.feedId} ${draft.replyUserInfo?.userId ?? ''}`}
          placeholder={placeholder}
          onSend={(content, isFree) => this.comment(draft, content, isFree)}
          onBlur={this._closeBar}
        />
      );
    }
    return (
      <ArticleBar
        dark
        badge={list.length}
        liked={liked}
        isFavorite={isFavorite}
        onWrite={() => this.startComment()}
        onComments={this._toComments}
        onLike={this._like}
        onCollect={this._collect}
      />
    );
  }

  override renderFloatViews() {
    const { showFeed, initiateState } = this.state;
    return <Loading visible={!showFeed && initiateState !== -1} />;
  }

  protected override get feedId() {
    return this.navigationParams.feedId;
  }

  protected override renderArticle() {
    const { showFeed, list, liked, like_count, like_users } = this.state;
    return (
      <>
        <ArticlePage
          uri={`${this.navigationParams.url}&type=0`}
          script={SINGLE_CHECK_HEIGHT_SCRIPT}
          scrollEnabled={false}
          onSettled={() => this.setState({ showFeed: true })}
        />
        {showFeed && (
          <FlatCommentsHead
            likers={like_users}
            liked={liked}
            likeCount={like_count}
            commentCount={list.length}
            onLike={this._like}
          />
        )}
      </>
    );
  }

  private startComment(replyUserInfo?: UserInfo) {
    if (!passesLogin()) return;
    if (sameId(replyUserInfo?.userId, this.ownerInfo.userId)) this._closeBar();
    else this.setState({ draft: { replyUserInfo } });
  }

  private readonly _closeBar = () => {
    Keyboard.dismiss();
    this.setState({ draft: undefined });
  };

  private async comment(draft: Draft, content: string, isFree: () => boolean) {
    const answered = draft.replyUserInfo;
    const res = await (answered
      ? replyArticleAPI(content, this.feedId, answered.userId, answered.nickname)
      : commentArticleAPI(content, this.feedId));
    if (!this.nav.isGone && isFree() && this.state.draft === draft) this._closeBar();
    if (res.isOk) this.reInit();
    else toastMessage(res);
    return res.isOk;
  }

  private readonly _share = () => {
    const { title, url, imgUrl } = this.navigationParams;
    if (passesLogin()) void UMSocial.shareWeb({ title, desc: title, img_url: imgUrl, link_url: url });
  };
}
