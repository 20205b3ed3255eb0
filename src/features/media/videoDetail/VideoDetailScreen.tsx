import { createRef, type ReactNode } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import type { Envelope } from '@/app/http/response';
import { oneAtATime } from '@/app/oneAtATime';
import type { Feed } from '@/app/records/feed';
import { NameApproveDialog } from '@/components/approval/NameApproveDialog';
import { topOverKeyboard } from '@/components/inputs/keyboard';
import { windowHeight } from '@/components/metrics';
import { colors } from '@/components/styles';
import { InitScreen, NavBar } from '@/components/uiKit';
import { toggleCollect } from '@/features/feed/actions/collect';
import { concerns } from '@/features/feed/actions/eventSubject';
import { pressLike, withLike } from '@/features/feed/actions/like';
import { getFeedInfoAPI } from '@/features/feed/api';
import { withNewComment, withoutComment, type CommentRecord } from '@/features/feed/comments/commentList';
import { NAME_APPROVE_TITLE } from '@/features/feed/comments/commentRules';
import { detailFields, type DetailFeed } from '@/features/feed/detail/detailFeed';
import { FeedMoreMenu } from '@/features/feed/menus/FeedMoreMenu';
import { CommentBarLayer } from './CommentBarLayer';
import { VideoBackButton, VideoBlock } from './VideoBlock';
import { VideoBottomBar } from './VideoBottomBar';
import { VideoCommentBar, type ReplyTarget } from './VideoCommentBar';
import { VideoCommentList } from './VideoCommentList';
import { VideoMenu } from './VideoMenu';

/** The post as the user has changed it, so that it can be handed whole to the bars and the staff menu. */
interface State extends DetailFeed {
  /** The post as it was loaded, for the host's player. */
  feed: Feed;
  showMenu: boolean;
  showNameApprove: boolean;
  /** The comment sheet is open. */
  commentShow: boolean;
  /** The comment bar is open. */
  keyboardShow: boolean;
  isEmotionsVisible: boolean;
  /** The comment bar's top edge on Android. */
  keyBoardTop: number;
}

/** The flag of the comment bar, or of the sheet. */
export type CommentView = 'keyboardShow' | 'commentShow';

const FROM = 'circle';

/** A video post in the host's player, with its actions and comments. A subclass lays out the body. */
export abstract class VideoDetailScreen extends InitScreen<'PlayVideoDetail', State> {
  private readonly sheet = createRef<VideoCommentList>();
  private readonly bar = createRef<VideoCommentBar>();
  private readonly staffMenu = createRef<FeedMoreMenu>();

  /** The top edge of the comment bar; none for a bar that stands on the window's bottom edge, or on the iOS keyboard. */
  protected abstract get commentBarTop(): number | undefined;

  override getInitState(): State {
    const _id = this.navigationParams._id ?? '';
    return {
      ...detailFields(),
      _id,
      feed: { _id },
      showMenu: false,
      showNameApprove: false,
      commentShow: false,
      keyboardShow: false,
      isEmotionsVisible: false,
      keyBoardTop: windowHeight,
    };
  }

  override getDataByApi() {
    return getFeedInfoAPI(this.state._id, this.navigationParams.flag || FROM);
  }

  override onRefreshSuccess({ data }: Envelope<Feed>) {
    return { ...detailFields(data), feed: { _id: this.state._id, ...data } };
  }

  override onMount() {
    const { _id } = this.state;
    this.listen('collect', (isFavorite) => concerns(_id) && this.markCollected(isFavorite));
    this.listen('delete', () => concerns(_id) && this.close());
    this.listen('deleteComment', (deletion) => this.accept((thread) => withoutComment(thread, deletion)));

    const keyboardEvents = [
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) =>
        this.setState({ keyBoardTop: topOverKeyboard(endCoordinates) }),
      ),
      Keyboard.addListener('keyboardDidHide', () =>
        this.setState(({ isEmotionsVisible }) =>
          isEmotionsVisible ? null : { keyboardShow: false, keyBoardTop: windowHeight },
        ),
      ),
    ];
    this.lifetime.add(() => keyboardEvents.forEach((subscription) => subscription.remove()));
  }

  override rootStyle() {
    return styles.root;
  }

  override stateStyle() {
    return styles.loadState;
  }

  override emptyTextStyle() {
    return styles.loadState;
  }

  override renderHeader() {
    return null;
  }

  override renderFloatViews() {
    const { commentShow, keyboardShow, showMenu, showNameApprove } = this.state;
    const hideNameApprove = () => this.setState({ showNameApprove: false });
    return (
      <>
        <VideoBackButton />
        {commentShow && (
          <VideoCommentList
            ref={this.sheet}
            feed={this.state}
            cancel={() => this.setState({ commentShow: false })}
            setReply={this._setReply}
            showKeyBord={() => this.setState({ keyboardShow: true })}
            onChange={(change) => this.accept(change)}
          />
        )}
        {keyboardShow && (
          <CommentBarLayer top={this.commentBarTop} onClose={() => this.setState({ keyboardShow: false })}>
            <VideoCommentBar
              ref={this.bar}
              feed={this.state}
              isEmotionsVisible={this.state.isEmotionsVisible}
              isEmotionsVisibleAction={(isEmotionsVisible) => this.setState({ isEmotionsVisible })}
              showNameApproveDialog={() => this.setState({ showNameApprove: true })}
              commentSucc={this._commentSucc}
            />
          </CommentBarLayer>
        )}
        <VideoMenu
          visible={showMenu}
          feed={this.state.feed}
          onManage={() => this.staffMenu.current?.toggle()}
          onClose={() => this.setState({ showMenu: false })}
        />
        <FeedMoreMenu ref={this.staffMenu} feed={this.state} from={FROM} />
        <NameApproveDialog
          visible={showNameApprove}
          title={NAME_APPROVE_TITLE}
          onCancel={hideNameApprove}
          onConfirm={hideNameApprove}
        />
      </>
    );
  }

  protected renderVideo(): ReactNode {
    return <VideoBlock feed={this.state.feed} onMore={this._showMenu} />;
  }

  protected renderBottomBar(): ReactNode {
    return (
      <VideoBottomBar
        feed={this.state}
        onWrite={() => this.turnToComments('keyboardShow')}
        onCollect={this._collect}
        onLike={this._like}
        onComments={() => this.turnToComments('commentShow')}
      />
    );
  }

  /** Opens the comment bar or the sheet from the bottom bar. */
  protected turnToComments(view: CommentView) {
    void this.setAsyncState({ [view]: true });
  }

  protected onCollected(isFavorite: boolean) {
    this.markCollected(isFavorite);
  }

  private markCollected(isFavorite: boolean) {
    this.accept(() => ({ isFavorite }));
  }

  private readonly _showMenu = () => this.setState({ showMenu: true });

  private readonly _like = oneAtATime(() =>
    pressLike(this.state, (liked) => this.accept((state) => withLike(state, liked))),
  );

  private readonly _collect = oneAtATime(() =>
    toggleCollect(this.state, (isFavorite) => this.onCollected(isFavorite)),
  );

  private readonly _setReply = (target: ReplyTarget) =>
    this.setState({ keyboardShow: true }, () => this.bar.current?.setReply(target));

  private readonly _commentSucc = async (record: CommentRecord | undefined, rowId: string | undefined) => {
    await this.setAsyncState({ keyboardShow: false });
    if (record) this.accept((thread) => withNewComment(thread, record, rowId));
    await (record ? this.setAsyncState(null) : this.onRefresh());
    this.sheet.current?.setList(this.state.list);
  };
}

const styles = StyleSheet.create({
  root: { backgroundColor: colors.black },
  loadState: { marginTop: NavBar.totalHeight + 30 },
});
