/*
 * Lists today's recommended tattoo as a large card, followed by more of the same, over a picture
 * background with dark gradients at both ends. Pages are fetched by offset, and the cards come
 * from BestTattooItem. When a card reports a collect, the screen rewrites the matching rows and
 * sets the toast text; dismissing the toast clears that text again.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { getRecommendTattooListAPI, type RecommendHistoryItem } from '@/app/api/gallery';
import { colors } from '@/components/styles';
import { BigPictureListScreen, NavBarWithoutBottomLine, Text, type Row } from '@/components/uiKit';
import { BestTattooItem } from './BestTattooItem';
import { CollectToastView } from './CollectToastView';
import { collectToast, withCollect, type Collect, type CollectToastState } from './pickMarks';

const { newStatusBarHeight, height: headerHeight } = NavBarWithoutBottomLine;
/**
 * Both gradient ends are black and differ only in opacity, so the fade adds no other tint on the
 * way.
 */
const CLEAR = 'rgba(0,0,0,0)';
const SHADE = 'rgba(0,0,0,0.45)';

/** Today's recommended tattoo, followed by more. */
export class RecommendTattooListScreen extends BigPictureListScreen<
  'RecommendTattooList',
  RecommendHistoryItem,
  CollectToastState
> {
  override getHeaderProps() {
    return { title: '今日推荐' };
  }

  override headerPosition() {
    return true;
  }

  override getDataByApi(_isMore: boolean, offset: number) {
    // showId is optional in the route and is sent as an empty text when absent.
    return getRecommendTattooListAPI(offset, this.navigationParams.showId ?? '');
  }

  override getSubject({ feed }: RecommendHistoryItem) {
    return feed;
  }

  override flatListStyle() {
    return styles.list;
  }

  override stateStyle() {
    return styles.belowHeader;
  }

  override emptyTextStyle() {
    return styles.belowHeader;
  }

  override _getSeparatorHeight() {
    return 13;
  }

  override rowHeight() {
    return 400;
  }

  /**
   * The first row also carries the heading for everything after it. `_collected` is declared
   * further down, which works because it is read when a row renders and not when this field is
   * set.
   */
  override renderItem = ({ item, index }: Row<RecommendHistoryItem>) => (
    <>
      <BestTattooItem item={item} onCollected={this._collected} />
      {index === 0 && <Text style={styles.more}>更多作品推荐</Text>}
    </>
  );

  override renderFloatViews() {
    return (
      <>
        <LinearGradient colors={[CLEAR, SHADE]} style={[styles.shade, styles.bottomShade]} />
        <CollectToastView
          message={this.state.toastViewTitle}
          onDismiss={() => this.setState({ toastViewTitle: undefined })}
        />
      </>
    );
  }

  override renderExtraView() {
    return <LinearGradient colors={[SHADE, CLEAR]} style={[styles.shade, styles.topShade]} />;
  }

  /**
   * As a field it remains the same function for the life of the screen, so the memoised cards do
   * not render again merely because of a new callback.
   */
  private readonly _collected = (collect: Collect) => {
    // withCollect keeps the item objects of the other rows, so only cards of this post receive a
    // changed item.
    this.accept(({ list }) => ({ list: withCollect(list, collect) }));
    this.setState(collectToast(collect));
  };
}

/**
 * The header lies over the content, so the list is moved down by status bar plus header. The
 * gradients ignore touches, otherwise they would block the cards beneath them.
 */
const styles = StyleSheet.create({
  list: { marginTop: newStatusBarHeight + headerHeight, backgroundColor: 'transparent' },
  belowHeader: { marginTop: newStatusBarHeight + headerHeight + 10 },
  more: {
    marginTop: 24,
    marginBottom: 9,
    fontSize: 15,
    fontWeight: '600',
    color: colors.white,
    textAlign: 'center',
  },
  shade: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
  topShade: { top: 0, height: 110 + newStatusBarHeight },
  bottomShade: { bottom: 0, height: 113 },
});
