import Ellipsis from 'lucide-react-native/icons/ellipsis';
import ShieldUser from 'lucide-react-native/icons/shield-user';
import { createRef, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { EventBus } from '@/app/eventBus';
import { oneAtATime } from '@/app/oneAtATime';
import { sameId } from '@/app/records/common';
import { isGM } from '@/app/roles';
import { AdBanner } from '@/components/ads/AdBanner';
import { colors, pageMargin2 } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, IconButton, type ScrollEvent } from '@/components/uiKit';
import { toggleCollect } from '../actions/collect';
import { fireAbout } from '../actions/eventSubject';
import { FeedAuthorHeader } from '../components/FeedAuthorHeader';
import { detailMenuPageY } from '../menus/detailMenuPageY';
import { FeedMenuDialog } from '../menus/FeedMenuDialog';
import { AuthorBar, AuthorPill, AuthorRow } from './authorRows';
import { FeedAdminGridMenu } from './FeedAdminGridMenu';
import { PostBlocks } from './PostBlocks';
import { RawBaseDetailScreen } from './RawBaseDetailScreen';

/** From here down the author has scrolled out of sight. */
const AUTHOR_BAR_OFFSET = 80;

/** One post with its comments. */
export class RawFeedDetailScreen extends RawBaseDetailScreen {
  protected override drawsAllRows = Boolean(this.navigationParams.needScrollToIndex);
  private readonly adminMenu = createRef<FeedAdminGridMenu>();
  private owesScrollToComment = this.navigationParams.needScrollToIndex;

  override getFrom() {
    return 'circle';
  }

  override onMount() {
    super.onMount();
    this.listenToHost('refresh', (_id) => sameId(_id, this.state._id) && this.reInit());
  }

  override afterRef() {
    if (!this.owesScrollToComment) return;
    this.owesScrollToComment = false;
    this.scrollOnceDrawn(() => {
      const found = this.state.list.findIndex(({ _id }) => sameId(_id, this.navigationParams.commentId));
      this.scrollToIndex({ index: Math.max(0, found), viewPosition: 0 });
    });
  }

  override _onScroll({ nativeEvent }: ScrollEvent) {
    const showUserHeader = nativeEvent.contentOffset.y < AUTHOR_BAR_OFFSET;
    if (showUserHeader !== this.state.showUserHeader) this.setState({ showUserHeader });
  }

  override rootStyle() {
    return styles.white;
  }

  override flatListStyle() {
    return styles.white;
  }

  override renderHeader() {
    if (!this.state.showUserHeader) return this.renderUserInfo();
    return (
      <CommonWithoutBottomLineNavBar
        back
        title="动态详情"
        rightLabel="更多"
        renderRightView={() => <Ellipsis size={22} color={colors.ink} />}
        rightEvent={this._customRight}
      />
    );
  }

  override _getHeaderComponent() {
    return (
      <PostBlocks
        feed={this.state}
        author={this.renderUserHeader()}
        manager={this.renderManager()}
        tags={this.renderGalleryTags()}
        adBanner={this._showAdBannerViewWithLogic()}
        onCollect={this.collect}
        onLike={this._like}
      />
    );
  }

  override renderFloatViews(): ReactNode {
    return (
      <>
        {super.renderFloatViews()}
        <FeedMenuDialog
          isFromDetail
          visible={this.state.showDialog}
          params={{ pageY: detailMenuPageY(), feed: this.state, collect: this._onMenuCollected }}
          onCancel={() => this.setState({ showDialog: false })}
        />
        <FeedAdminGridMenu ref={this.adminMenu} feed={this.state} from={this.getFrom()} />
      </>
    );
  }

  renderUserHeader(): ReactNode {
    return <AuthorRow author={this.renderAuthor(false)}>{this.renderAuthorButtons()}</AuthorRow>;
  }

  renderUserInfo(): ReactNode {
    return (
      <AuthorBar author={this.renderAuthor(true)} onMore={this._customRight}>
        {this.renderAuthorButtons()}
      </AuthorBar>
    );
  }

  renderAuthor(inBar: boolean): ReactNode {
    const avatarStyle = inBar && styles.flush;
    return (
      <FeedAuthorHeader canPress userInfo={this.state.userInfo} showCity={!inBar} avatarStyle={avatarStyle} />
    );
  }

  renderAuthorButtons(): ReactNode {
    return this.renderFollowButton('+ 关注');
  }

  renderGalleryTags(): ReactNode {
    return null;
  }

  _showAdBannerViewWithLogic(): ReactNode {
    return <AdBanner slot="feedDetailAdType" />;
  }

  protected renderFollowButton(followText: string) {
    const { isFollow } = this.state;
    return <AuthorPill text={isFollow ? '已关注' : followText} quiet={isFollow} onPress={this._follow} />;
  }

  private renderManager() {
    if (!isGM(this.ownerInfo)) return null;
    return (
      <IconButton
        icon={ShieldUser}
        label="管理"
        size={20}
        color={colors.accent}
        style={styles.manager}
        onPress={() => this.adminMenu.current?.toggle()}
      />
    );
  }

  private readonly _customRight = () => this.setState({ showDialog: true });

  private readonly collect = oneAtATime(() =>
    toggleCollect(this.state, (isFavorite) => {
      fireAbout(this.state._id, 'collect', isFavorite);
      this.tellLists(isFavorite);
    }),
  );

  private readonly _onMenuCollected = (isFavorite: boolean) => {
    this.accept(() => ({ isFavorite }));
    this.tellLists(isFavorite);
  };

  private tellLists(isFavorite: boolean) {
    EventBus.fire('feedCollect', { isFavorite, _id: this.state._id });
  }
}

const styles = StyleSheet.create({
  white: { backgroundColor: colors.white },
  flush: { marginLeft: 0 },
  manager: { paddingHorizontal: pageMargin2 },
});
