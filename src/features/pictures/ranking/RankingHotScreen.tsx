/*
 * Shows the picture rankings as a waterfall under a banner, with filters for ranking and period.
 * Mounting and every new choice go through `_getData`, which hands the pager a request bound to
 * that choice; pages come back through `onPage` into `showList`, and `RANKINGS` tells how to read
 * and open an entry. Scrolling drives the rest: `_onScroll` decides when the title and the pinned
 * filters show, moves the fading bar and passes the event on to the pager.
 */
import { createRef } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { Listed } from '@/app/http/paging';
import { pictureHeight } from '@/app/pictureSize';
import { RankingBanner } from '@/assets/pictures/banners';
import { Waterfall, type WaterfallRef } from '@/components/layout/Waterfall';
import { windowWidth } from '@/components/metrics';
import { colors, layers } from '@/components/styles';
import { FadingTopBar, ScrollOffset } from '@/components/tabs/FadingTopBar';
import {
  CommonWithoutBottomLineNavBar,
  NavBar,
  NetImage,
  Touchable,
  WhiteScreen,
  type ScrollEvent,
} from '@/components/uiKit';
import { isIOS } from '@/platform/os';
import { ScrollPager } from '@/components/screens/ScrollPager';
import { RankingPeriod } from '../types';
import { RankingFilters } from './RankingFilters';
import { RANKINGS, type Ranking, type RankingEntry } from './rankings';

type State = {
  ranking: Ranking;
  /** Each ranking keeps its own. */
  periods: Record<Ranking, number>;
  /** Absent until the first page is in. */
  showList?: RankingEntry[];
  hasTitle: boolean;
  /**
   * While true, a second copy of the filters is drawn over the list; the one in the list's header
   * stays where it is.
   */
  isShowFiltrateTab: boolean;
};

/**
 * Half of what the window has left after 32 points: 171.5 at a window width of 375. Columns,
 * pictures and the height calculation all use it, so they must change together.
 */
const WIDTH = (windowWidth - 32) / 2;
const ROW_GAP = 7;
/** Android's floating bar leaves this much room above its content. */
const ANDROID_TOP = 30;

/**
 * Both the end of the bar's fade and the point where the filters are pinned, so the two happen at
 * the same offset.
 */
const fadeDistance = () => NavBar.totalHeightNew + (isIOS ? 0 : ANDROID_TOP);

export class RankingHotScreen extends WhiteScreen<'RankingHot', State> {
  /**
   * Kept out of the state, so the bar can follow each scroll event without a `setState` here.
   */
  private readonly offset = new ScrollOffset();
  private readonly grid = createRef<WaterfallRef<RankingEntry>>();
  private readonly pager = new ScrollPager<Listed<RankingEntry>>(this.lifetime, {
    entriesOf: (payload) => payload?.list ?? [],
    onPage: (payload, isFirst) => {
      // A first page replaces the list and later ones are appended: with 20 held, another 20 make
      // 40, but a new first page of 20 leaves 20. A missing payload counts as no entries.
      const held = isFirst ? [] : (this.state.showList ?? []);
      return this.setAsyncState({ showList: [...held, ...(payload?.list ?? [])] });
    },
  });

  override getInitState(): State {
    const periods = { downloads: RankingPeriod.week, likes: RankingPeriod.week };
    return { ranking: 'downloads', periods, hasTitle: false, isShowFiltrateTab: false };
  }

  override onMount() {
    this._getData(this.state.ranking, this.state.periods);
  }

  override renderHeader() {
    return null;
  }

  override renderBody() {
    const { showList, ranking } = this.state;
    // Only an absent list stops here. An empty one goes on, so the banner and the filters stay
    // usable when a choice has no entries.
    if (!showList) return null;
    const { pictureOf, open } = RANKINGS[ranking];
    // The waterfall is told this height plus `ROW_GAP`, while the picture is drawn without it,
    // which leaves 7 points free under each picture. Entries without a picture are filtered out
    // first, so the grid can hold fewer items than `showList`.
    const heightOf = (entry: RankingEntry) => pictureHeight(pictureOf(entry), WIDTH);
    return (
      <Waterfall
        ref={this.grid}
        data={showList.filter(pictureOf)}
        itemWidth={WIDTH}
        inset={8}
        heightForItem={(entry) => heightOf(entry) + ROW_GAP}
        renderItem={({ item }) => (
          <Touchable accessibilityLabel="查看图片" activeOpacity={0.8} onPress={() => open(item)}>
            <NetImage source={pictureOf(item)} style={[styles.picture, { height: heightOf(item) }]} />
          </Touchable>
        )}
        ListHeaderComponent={
          <View>
            <RankingBanner width={windowWidth} height={(windowWidth * 416) / 750} />
            {this.renderFilters(styles.overBanner)}
          </View>
        }
        onScroll={this._onScroll}
      />
    );
  }

  override renderFloatViews() {
    const { hasTitle, isShowFiltrateTab, showList } = this.state;
    return (
      <>
        <FadingTopBar offset={this.offset} from={0} to={fadeDistance()}>
          {(filled) => (
            <CommonWithoutBottomLineNavBar
              back
              // Without the banner, a light arrow would vanish on the white page.
              theme={filled || !showList ? 'white' : 'black'}
              title={hasTitle ? '图库热门榜' : ''}
              style={styles.bar}
            />
          )}
        </FadingTopBar>
        {isShowFiltrateTab && this.renderFilters(styles.pinned)}
      </>
    );
  }

  private renderFilters(style: StyleProp<ViewStyle>) {
    // Choosing a ranking passes `periods` on unchanged, and choosing a period replaces only the
    // current ranking's. With both on week, picking month under `downloads` leaves `likes` on
    // week.
    const { ranking, periods } = this.state;
    return (
      <RankingFilters
        ranking={ranking}
        period={periods[ranking]}
        style={style}
        onRanking={(chosen) => this.choose(chosen, periods)}
        onPeriod={(period) => this.choose(ranking, { ...periods, [ranking]: period })}
      />
    );
  }

  private _getData(ranking: Ranking, periods: State['periods']) {
    // The request uses the arguments and not `this.state`, because `choose` calls this right after
    // `setState`, when the state may still hold the previous choice.
    void this.pager.load((index) => RANKINGS[ranking].request({ index, type: periods[ranking] }));
  }

  private choose(ranking: Ranking, periods: State['periods']) {
    // The list jumps to the top and the offset is set by hand, so that the bar matches the cleared
    // flags at once and does not depend on a scroll event arriving.
    this.grid.current?.scrollToOffset({ offset: 0, animated: false });
    this.offset.set(0);
    this.setState({ ranking, periods, hasTitle: false, isShowFiltrateTab: false });
    this._getData(ranking, periods);
  }

  private readonly _onScroll = (event: ScrollEvent) => {
    const { y } = event.nativeEvent.contentOffset;
    // With a fade distance of 100, reaching 100 shows title and filters; back at 60 the filters go
    // and the title stays; at 0 the title goes too.
    const isShowFiltrateTab = y >= fadeDistance();
    // On the way back the title stays until the very top.
    const hasTitle = isShowFiltrateTab || (this.state.hasTitle && y > 0);
    // Scroll events come in quick succession, so the screen renders again only when one of the
    // flags flips.
    if (hasTitle !== this.state.hasTitle || isShowFiltrateTab !== this.state.isShowFiltrateTab) {
      this.setState({ hasTitle, isShowFiltrateTab });
    }
    this.offset.set(y);
    this.pager.onScroll(event);
  };
}

const styles = StyleSheet.create({
  picture: { width: WIDTH, borderRadius: 2, backgroundColor: colors.line },
  overBanner: { marginTop: -16, borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  bar: { backgroundColor: 'transparent', marginTop: isIOS ? 0 : ANDROID_TOP },
  pinned: {
    position: 'absolute',
    top: NavBar.totalHeightNew + (isIOS ? 0 : 20),
    left: 0,
    right: 0,
    zIndex: layers.floatingBar,
  },
});
