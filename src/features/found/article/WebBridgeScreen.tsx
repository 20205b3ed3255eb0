import Ellipsis from 'lucide-react-native/icons/ellipsis';
import { createRef } from 'react';
import { StyleSheet } from 'react-native';
import { UMSocial } from '@/app/host/UMSocial';
import type { Envelope } from '@/app/http/response';
import { passesLogin } from '@/app/loginGate';
import type { Comment } from '@/app/records/comment';
import { needShowNameApprove } from '@/app/roles';
import { toastFailure } from '@/app/toast';
import { passesVLimit } from '@/app/vLimit';
import { NameApproveDialog } from '@/components/approval/NameApproveDialog';
import { Bubble } from '@/components/menus/BubbleMenu';
import { linelessBarMetrics, windowWidth } from '@/components/metrics';
import { colors, layers, pageMargin2 } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, Loading, type Row, type ScrollEvent } from '@/components/uiKit';
import { isAbout } from '@/features/feed/actions/eventSubject';
import { commentAPI, replyFields } from '@/features/feed/commentApi';
import {
  becomesLastRow,
  withNewComment,
  withoutComment,
  type CommentRecord,
} from '@/features/feed/comments/commentList';
import { CommentMenu } from '@/features/feed/comments/CommentMenu';
import { getArticleDetailNew } from '../api';
import { BodyForm, type OfficialFeed } from '../types';
import { ArticleActions } from './ArticleActions';
import { ArticleBar } from './ArticleBar';
import { ArticleCommentInput, type ReplyTarget } from './ArticleCommentInput';
import { ArticleCommentItem } from './ArticleCommentItem';
import { ArticlePage } from './ArticlePage';
import { ArticleRichContent } from './ArticleRichContent';
import { articleFields, ArticleScreen, type ArticleState } from './ArticleScreen';
import { REPEATING_HEIGHT_SCRIPT } from './pageBridge';
import { ArticleHeading, Recommendations } from './Recommendations';

interface State extends ArticleState {
  feed: OfficialFeed;
  /** The page that has loaded or failed. A reload of the article leaves it as it is, and so waits for nothing. */
  settledUrl?: string;
  showTitle?: boolean;
  showMoreView?: boolean;
  /** The comment input is open. */
  showAlertView?: boolean;
  showNameApprove?: boolean;
}

/** How far the list scrolls before the header takes over the title. */
const TITLE_OFFSET = 80;

/** An article of the platform's own: its body, further reading, and comments with replies. */
export class WebBridgeScreen extends ArticleScreen<'WebBridge', State> {
  private readonly input = createRef<ArticleCommentInput>();
  private readonly menu = createRef<CommentMenu>();

  override getInitState(): State {
    return { ...articleFields(), feed: { _id: this.feedId } };
  }

  override onMount() {
    this.listen('deleteComment', (deletion) => {
      if (isAbout(this.menu.current)) this.accept((thread) => withoutComment(thread, deletion));
    });
  }

  override getDataByApi() {
    return getArticleDetailNew({ _id: this.feedId });
  }

  override onRefreshSuccess({ data }: Envelope<OfficialFeed>) {
    return { ...articleFields(data), feed: { ...data, _id: data?._id ?? this.feedId } };
  }

  override _onScroll({ nativeEvent }: ScrollEvent) {
    const showTitle = nativeEvent.contentOffset.y >= TITLE_OFFSET;
    if (showTitle !== Boolean(this.state.showTitle)) this.setState({ showTitle });
  }

  override renderHeader() {
    const { feed, showTitle, showMoreView } = this.state;
    return (
      <CommonWithoutBottomLineNavBar
        back
        title={showTitle ? feed.title : undefined}
        rightLabel="更多"
        renderRightView={() => this.isInitiated() && <Ellipsis size={22} color={colors.ink} />}
        rightEvent={this.isInitiated() ? () => this.setState({ showMoreView: !showMoreView }) : undefined}
      />
    );
  }

  override renderItem = ({ item, index }: Row<Comment>) => (
    <ArticleCommentItem
      index={index}
      data={item}
      likeCommit={this._likeRow}
      onCommentItemPress={this._startReply}
      onCommentItemLongPress={this._openCommentMenu}
    />
  );

  override renderEmpty() {
    return null;
  }

  override renderFooter() {
    const { comment_count, liked, isFavorite } = this.state;
    if (!this.isInitiated()) return null;
    return (
      <ArticleBar
        badge={comment_count > 0 ? comment_count : undefined}
        liked={liked}
        isFavorite={isFavorite}
        onWrite={() => passesLogin() && this.setState({ showAlertView: true })}
        onComments={this._toComments}
        onLike={this._like}
        onCollect={this._closeMenuAndCollect}
        onShare={this._share}
      />
    );
  }

  override renderFloatViews() {
    const { isFavorite, settledUrl, showMoreView, showAlertView = false, showNameApprove } = this.state;
    const entries = [
      { title: '分享', onPress: this._share },
      { title: isFavorite ? '取消收藏' : '收藏', onPress: this._closeMenuAndCollect },
    ];
    return (
      <>
        {showMoreView && (
          <Bubble
            entries={entries}
            style={styles.menu}
            onBackKey={() => this.setState({ showMoreView: false })}
          />
        )}
        <ArticleCommentInput
          ref={this.input}
          articleId={this.feedId}
          visible={showAlertView}
          closeAlert={() => this.setState({ showAlertView: false })}
          sendAction={this._sendComment}
        />
        <CommentMenu ref={this.menu} />
        <NameApproveDialog
          visible={showNameApprove}
          title={'您未实名认证\n不能对文章动态发表评论'}
          onCancel={this._hideNameApprove}
          onConfirm={this._hideNameApprove}
        />
        <Loading visible={!!this.pageUrl && this.pageUrl !== settledUrl} />
      </>
    );
  }

  protected override get feedId() {
    return this.navigationParams.feedId;
  }

  protected override renderArticle() {
    const { feed, comment_count, liked, like_count, isFavorite } = this.state;
    return (
      <>
        {this.renderArticleBody()}
        <ArticleActions
          liked={liked}
          likeCount={like_count}
          isFavorite={isFavorite}
          onLike={this._like}
          onCollect={this._closeMenuAndCollect}
          onShare={(platform) => UMSocial.share(platform, this.shareRecord)}
        />
        <Recommendations articles={feed.recommendOfficialFeed} />
        {comment_count > 0 && <ArticleHeading>{`${comment_count}条评论`}</ArticleHeading>}
      </>
    );
  }

  private renderArticleBody() {
    const { loadH5Type, h5Content, title, userInfo } = this.state.feed;
    if (loadH5Type === BodyForm.blocks) {
      return (
        <ArticleRichContent
          source={Array.isArray(h5Content) ? h5Content : []}
          title={title}
          userInfo={userInfo}
          width={windowWidth - 2 * pageMargin2}
          style={styles.blocks}
        />
      );
    }
    return (
      <ArticlePage
        uri={this.pageUrl}
        html={typeof h5Content === 'string' ? h5Content : undefined}
        script={REPEATING_HEIGHT_SCRIPT}
        onSettled={this._settlePage}
        onSignOfLife={this._settlePage}
      />
    );
  }

  /** Set when the body is a page that must be fetched. */
  private get pageUrl() {
    const { loadH5Type, url } = this.state.feed;
    return loadH5Type === BodyForm.page && url ? url : undefined;
  }

  private get shareRecord() {
    const { title, url } = this.state.feed;
    return { title, desc: title, link_url: url };
  }

  /** Unlike a post, an article spares no tattooist the real-name approval. */
  private mayComment() {
    if (!needShowNameApprove(this.ownerInfo)) return passesLogin();
    this.setState({ showNameApprove: true });
    return false;
  }

  private readonly _settlePage = () => this.setState({ settledUrl: this.pageUrl });

  private readonly _hideNameApprove = () => this.setState({ showNameApprove: false });

  private readonly _share = () => {
    this.setState({ showMoreView: false });
    if (passesLogin()) void UMSocial.shareWeb(this.shareRecord);
  };

  private readonly _closeMenuAndCollect = () => {
    this.setState({ showMoreView: false });
    return this._collect();
  };

  private readonly _likeRow = (index: number) => this._likeComment(this.state.list[index]);

  private readonly _startReply = (index: number, replyComment: CommentRecord) => {
    if (!this.mayComment()) return;
    this.input.current?.setReply({ replyComment, rowId: this.state.list[index]?._id });
    this.setState({ showAlertView: true });
  };

  private readonly _openCommentMenu = (index: number, record: CommentRecord, subIndex: number) => {
    this.menu.current?.setData(this.state.feed, record, index, subIndex);
    this.menu.current?.toggle();
  };

  private readonly _sendComment = async (content: string, target?: ReplyTarget) => {
    this.setState({ showAlertView: false });
    if (!this.mayComment() || !(await passesVLimit())) return false;

    const res = await commentAPI({
      content,
      feed_id: this.state.feed._id,
      ...replyFields(target?.replyComment),
    });
    if (res.isOk) this.showComment(res.data.data, target?.rowId);
    else toastFailure(res);
    return res.isOk;
  };

  private showComment(record: CommentRecord | undefined, rowId?: string) {
    if (!record) return this.reInit();
    if (becomesLastRow(this.state.list, rowId)) this.showLastRow();
    this.accept((thread) => withNewComment(thread, record, rowId));
  }
}

const styles = StyleSheet.create({
  blocks: { marginLeft: pageMargin2 },
  menu: { top: linelessBarMetrics.totalHeight - 12, right: 7, zIndex: layers.floatingBar },
});
