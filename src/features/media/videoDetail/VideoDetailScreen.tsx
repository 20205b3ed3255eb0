/*
 * Keeps one video post in state and gives the bottom bar, comment sheet, comment bars and staff
 * menu that same state to read. Loading fills it; later likes, collects and comments, made here or
 * announced by events, are merged into it through `accept`, so the views stay in step. The player
 * and the more menu get the untouched loaded record in `feed` instead. Comment bars live in a list
 * beside the sheet, so a send can finish after its bar or the sheet has gone.
 */
import { createRef, type ReactNode } from 'react';
import { Keyboard, StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import type { Envelope } from '@/app/http/response';
import { oneAtATime } from '@/app/oneAtATime';
import { sameId } from '@/app/records/common';
import type { Feed } from '@/app/records/feed';
import { NameApproveDialog } from '@/components/approval/NameApproveDialog';
import { topOverKeyboard } from '@/components/inputs/keyboard';
import { windowHeight } from '@/components/metrics';
import { colors, commonStyles } from '@/components/styles';
import { InitScreen, NavBar } from '@/components/uiKit';
import { toggleCollect } from '@/features/feed/actions/collect';
import { followCount, tellComment } from '@/features/feed/actions/comment';
import { concerns } from '@/features/feed/actions/eventSubject';
import { pressLike, withLike } from '@/features/feed/actions/like';
import { getFeedInfoAPI } from '@/features/feed/api';
import { withNewComment, withoutComment, type CommentRecord } from '@/features/feed/comments/commentList';
import { NAME_APPROVE_TITLE } from '@/features/feed/comments/commentRules';
import {
  closed,
  interrupted,
  opened,
  shownOpening,
  withChange,
  without,
  type Opening,
  type ReplyTarget,
} from '@/features/feed/comments/openings';
import { detailFields, type DetailFeed } from '@/features/feed/detail/detailFeed';
import { FeedMoreMenu } from '@/features/feed/menus/FeedMoreMenu';
import { measuredHeight } from '../players/hostPlayer';
import { CommentBarLayer } from './CommentBarLayer';
import { VideoBackButton, VideoBlock } from './VideoBlock';
import { VideoBottomBar } from './VideoBottomBar';
import { VideoCommentBar } from './VideoCommentBar';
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
  /** The comment bars: at most one shows, and others may still be sending. */
  bars: Opening[];
  /**
   * While true, a vanishing keyboard leaves the bars as they are, because the emoji panel stands
   * in its place.
   */
  isEmotionsVisible: boolean;
  /** The comment bar's top edge on Android. */
  keyBoardTop: number;
  /**
   * Height of the body as last laid out; the window's height serves until the first layout
   * arrives.
   */
  pageHeight: number;
}

/**
 * The `flag` of the detail request when the route brings none, and the `from` of the staff menu.
 */
const FROM = 'circle';

/** A video post in the host's player, with its actions and comments. A subclass lays out the body. */
export abstract class VideoDetailScreen extends InitScreen<'PlayVideoDetail', State> {
  private readonly sheet = createRef<VideoCommentList>();
  private readonly staffMenu = createRef<FeedMoreMenu>();

  /** The top edge of the comment bar; none for a bar that stands on the window's bottom edge, or on the iOS keyboard. */
  protected abstract get commentBarTop(): number | undefined;

  /**
   * Before the first answer only the route's id is known, so `feed` starts as a bare record with
   * that id.
   */
  override getInitState(): State {
    const _id = this.navigationParams._id ?? '';
    return {
      ...detailFields(),
      _id,
      feed: { _id },
      showMenu: false,
      showNameApprove: false,
      commentShow: false,
      bars: [],
      isEmotionsVisible: false,
      keyBoardTop: windowHeight,
      pageHeight: windowHeight,
    };
  }

  override getDataByApi() {
    return getFeedInfoAPI(this.state._id, this.navigationParams.flag || FROM);
  }

  /**
   * A reload replaces both the changeable fields and `feed`. The known `_id` comes first in the
   * spread: an id in the answer wins, and an answer without one still leaves `feed` with an id.
   */
  override onRefreshSuccess({ data }: Envelope<Feed>) {
    return { ...detailFields(data), feed: { _id: this.state._id, ...data } };
  }

  /**
   * `collect` and `delete` bring no id that is read here, so `concerns` decides whether they are
   * about this post. `commentAdded` and `feedLike` carry the id themselves. `deleteComment` goes
   * to `withoutComment` unfiltered, which has to leave the thread alone when the deletion belongs
   * elsewhere.
   */
  override onMount() {
    const { _id } = this.state;
    this.listen('collect', (isFavorite) => concerns(_id) && this.markCollected(isFavorite));
    this.listen('delete', () => concerns(_id) && this.close());
    this.listen('deleteComment', (deletion) => this.accept((thread) => withoutComment(thread, deletion)));
    this.listen(
      'commentAdded',
      ({ record, rowId, ...post }) =>
        sameId(post._id, _id) && this.accept((thread) => withNewComment(thread, record, rowId)),
    );
    this.listen(
      'feedLike',
      (like) => sameId(like._id, _id) && this.accept((state) => withLike(state, like.liked)),
    );

    // Hiding the keyboard normally interrupts the open bar, which keeps its draft, and resets the
    // top edge. With the emoji panel showing, the updater returns null, so nothing changes and the
    // bar stays where the keyboard had put it.
    const keyboardEvents = [
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) =>
        this.setState({ keyBoardTop: topOverKeyboard(endCoordinates) }),
      ),
      Keyboard.addListener('keyboardDidHide', () =>
        this.setState(({ isEmotionsVisible, bars }) =>
          isEmotionsVisible ? null : { bars: interrupted(bars), keyBoardTop: windowHeight },
        ),
      ),
    ];
    // `Keyboard` listeners belong to the whole app, so left in place they would go on calling
    // `setState` for a screen that has gone.
    this.lifetime.add(() => keyboardEvents.forEach((subscription) => subscription.remove()));
  }

  override componentDidUpdate(_props: object, before: this['state']) {
    followCount(before, this.state);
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

  /**
   * No bar at the top: the back button floats over the page instead, and the load states keep
   * their own distance through `loadState`.
   */
  override renderHeader() {
    return null;
  }

  override renderBody() {
    return (
      <View style={commonStyles.fill} onLayout={this._measure}>
        {super.renderBody()}
      </View>
    );
  }

  /**
   * The sheet is mounted only while open, so its ref is null in between. The bars are siblings of
   * the sheet, not children, so closing it doesn't unmount a bar that is still sending.
   */
  override renderFloatViews() {
    const { commentShow, showMenu, showNameApprove } = this.state;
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
            showKeyBord={this._write}
            onChange={(change) => this.accept(change)}
          />
        )}
        {this.state.bars.map(this._renderBar)}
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

  /**
   * Takes `state.feed`, which is set only at the start and on a load, so a like or a new comment
   * doesn't hand the player another record.
   */
  protected renderVideo(): ReactNode {
    return <VideoBlock feed={this.state.feed} pageHeight={this.state.pageHeight} onMore={this._showMenu} />;
  }

  protected renderBottomBar(): ReactNode {
    return (
      <VideoBottomBar
        feed={this.state}
        onWrite={() => this.turnToComments(this._write)}
        onCollect={this._collect}
        onLike={this._like}
        onComments={() => this.turnToComments(() => this.setState({ commentShow: true }))}
      />
    );
  }

  /** `turn` opens the comment bar or the sheet, from the bottom bar. */
  protected turnToComments(turn: () => void) {
    // Runs at once here. An override can add work around it, such as a reload at the first turn,
    // without touching the bottom bar.
    turn();
  }

  /**
   * A bar that is away, for instance still sending, doesn't count as writing.
   */
  protected get isWriting() {
    return shownOpening(this.state.bars) !== undefined;
  }

  /**
   * Called only for the user's own press. The `collect` event goes straight to `markCollected`, so
   * whatever a subclass adds here isn't repeated for events.
   */
  protected onCollected(isFavorite: boolean) {
    this.markCollected(isFavorite);
  }

  private markCollected(isFavorite: boolean) {
    this.accept(() => ({ isFavorite }));
  }

  // A phone empties the event before the state changes.
  private readonly _measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    this.setState(({ pageHeight }) => ({ pageHeight: measuredHeight(layout.height, pageHeight) }));

  private readonly _showMenu = () => this.setState({ showMenu: true });

  /**
   * A second press while the first request runs is dropped. The state is read at the press, so the
   * next one acts on the current like.
   */
  private readonly _like = oneAtATime(() => pressLike(this.state));

  private readonly _collect = oneAtATime(() =>
    toggleCollect(this.state, (isFavorite) => this.onCollected(isFavorite)),
  );

  /**
   * The key is the opening's id, so a bar keeps its component, text and running request while
   * others come and go. `onClose` gives the draft up; the back key only interrupts, as a hidden
   * keyboard does.
   */
  private readonly _renderBar = ({ id, isAway, replyComment, rowId }: Opening) => (
    <CommentBarLayer
      key={id}
      isAway={isAway}
      top={this.commentBarTop}
      onClose={() => this.setState(({ bars }) => ({ bars: closed(bars) }))}
      onBackKey={() => this.setState(({ bars }) => ({ bars: interrupted(bars) }))}
    >
      <VideoCommentBar
        isAway={isAway}
        feed={this.state}
        replyComment={replyComment}
        isEmotionsVisible={this.state.isEmotionsVisible}
        isEmotionsVisibleAction={(isEmotionsVisible) => this.setState({ isEmotionsVisible })}
        showNameApproveDialog={() => this.setState({ showNameApprove: true })}
        onChange={(changes) => this.setState(({ bars }) => ({ bars: withChange(bars, id, changes) }))}
        commentSucc={(record) => {
          // The bar goes before the comment is added. `rowId` comes from the opening this bar was
          // rendered for, so it still names the right row if another bar has opened meanwhile.
          this.setState(({ bars }) => ({ bars: without(bars, id) }));
          return this.addComment(record, rowId);
        }}
      />
    </CommentBarLayer>
  );

  private readonly _write = () => this.setState(({ bars }) => ({ bars: opened(bars) }));

  /**
   * The emoji panel is switched off in the same update, so a reply starts with the keyboard.
   */
  private readonly _setReply = (target: ReplyTarget) =>
    this.setState(({ bars }) => ({ bars: opened(bars, target), isEmotionsVisible: false }));

  /**
   * With a record, the comment is announced and the empty state update is awaited, so that
   * `this.state.list` already holds it below. Without one there is nothing to insert, so the whole
   * post is loaded again.
   */
  private async addComment(record: CommentRecord | undefined, rowId: string | undefined) {
    if (record) tellComment(this.state, record, rowId);
    await (record ? this.setAsyncState(null) : this.onRefresh());
    // The open sheet shows a list of its own and must be given the new one; if it is closed, there
    // is nothing to update.
    this.sheet.current?.setList(this.state.list);
  }
}

const styles = StyleSheet.create({
  root: { backgroundColor: colors.black },
  loadState: { marginTop: NavBar.totalHeight + 30 },
});
