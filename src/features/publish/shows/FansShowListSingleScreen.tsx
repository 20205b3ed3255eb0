/*
 * Lists fan shows as big cards over shaded edges, beginning with the show named in the route. The
 * list's scroll events are handed to the publish button through a ref, which lets the button slide
 * without rendering the screen. Pressing that button passes the login gate before an application
 * starts. The event fired after a successful application opens the success dialog.
 */
import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { passesLogin } from '@/app/loginGate';
import type { Feed } from '@/app/records/feed';
import { colors } from '@/components/styles';
import {
  BigPictureListScreen,
  NavBarWithoutBottomLine,
  Text,
  type Row,
  type ScrollEvent,
} from '@/components/uiKit';
import { isAndroid } from '@/platform/os';
import { getFansShowWithFirstAPI } from './api';
import { applyForFanShow } from './applyForFanShow';
import { BIG_CARD, FansShowBigItem } from './FansShowBigItem';
import { FansShowSuccessDialog } from './FansShowSuccessDialog';
import { BottomShade, TopShade } from './Shade';
import { asListPage } from './showPaging';
import { ShowPublishButton } from './ShowPublishButton';

/**
 * Space to keep free above the list. Android adds the status bar height to the bar's own total.
 */
const HEADER_HEIGHT =
  NavBarWithoutBottomLine.totalHeight + (isAndroid ? NavBarWithoutBottomLine.newStatusBarHeight : 0);

/** One fan show, followed by more. */
export class FansShowListSingleScreen extends BigPictureListScreen<
  'FansShowListSingle',
  Feed,
  { showDialog?: boolean }
> {
  private readonly publishButton = createRef<ShowPublishButton>();

  /**
   * `showDialog` has no initial value here, so it is undefined, and the dialog closed, until the
   * first event.
   */
  override onMount() {
    this.listenOnTop('publishFansShow', () => this.setState({ showDialog: true }));
  }

  /**
   * The same `showId` goes out with every page, and `offset` alone moves the request on. Without a
   * route parameter the id falls back to an empty string.
   */
  override getDataByApi(_isMore: boolean, offset: number) {
    const showId = this.navigationParams.showId ?? '';
    return asListPage(getFansShowWithFirstAPI({ showId, index: offset }));
  }

  override _onScroll(event: ScrollEvent) {
    this.publishButton.current?.onScroll(event);
  }

  override _onScrollBeginDrag(event: ScrollEvent) {
    this.publishButton.current?.onScrollBeginDrag(event);
  }

  override headerPosition() {
    return true;
  }

  override getHeaderProps() {
    return { title: 'Quorlin粉秀' };
  }

  override _getSeparatorHeight() {
    return BIG_CARD.gap;
  }

  /**
   * The padding belongs to the content and not to the list, so cards can scroll up behind the
   * header. The refresh spinner is moved down by the same height, or it would appear under the
   * header.
   */
  override getListProps() {
    return {
      style: styles.list,
      contentContainerStyle: styles.belowHeader,
      progressViewOffset: HEADER_HEIGHT,
    };
  }

  /**
   * Before the first load the padding comes from this wrapper. Afterwards the list content brings
   * its own, and keeping the wrapper would add the space twice.
   */
  override renderBody() {
    return this.isInitiated() ? (
      super.renderBody()
    ) : (
      <View style={styles.belowHeader}>{super.renderBody()}</View>
    );
  }

  override rowHeight() {
    return 400;
  }

  /**
   * The heading for further shows hangs under the first row, between the requested show and the
   * rest.
   */
  override renderItem = ({ item, index }: Row<Feed>) => (
    <View>
      <FansShowBigItem item={item} imageWidth={BIG_CARD.width} />
      {index === 0 && <Text style={styles.more}>更多Quorlin粉秀</Text>}
    </View>
  );

  /**
   * The shade is drawn first, so the dialog and the button lie above it.
   */
  override renderFloatViews() {
    return (
      <>
        <BottomShade />
        <FansShowSuccessDialog
          visible={this.state.showDialog}
          zIndex={0}
          onCancel={() => this.setState({ showDialog: false })}
        />
        <ShowPublishButton
          ref={this.publishButton}
          onPress={() => passesLogin() && applyForFanShow(this.nav)}
        />
      </>
    );
  }

  override renderExtraView() {
    return <TopShade />;
  }
}

const styles = StyleSheet.create({
  list: { backgroundColor: 'transparent' },
  belowHeader: { paddingTop: HEADER_HEIGHT },
  more: {
    marginTop: 30,
    marginBottom: 5,
    fontSize: 16,
    fontWeight: 'bold',
    textAlign: 'center',
    color: colors.white,
  },
});
