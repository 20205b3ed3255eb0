/*
 * Ranks tattooists by one style and one city, either of which the user can change in place. The
 * title in state drives both the list's query and the bars, while a second request fetches the
 * style's record for the banner. Scrolling fades in the top bar and later pins the style bar under
 * it; both depend on fadeEnd, which is worked out from the bar's place in the list.
 */
import { View } from 'react-native';
import { sales } from '@/app/host/sales';
import { LatestRequest } from '@/app/LatestRequest';
import { getLocatedCity } from '@/app/regions';
import { BEIJING } from '@/components/dropDowns/regionChoice';
import type { Row, ScrollEvent } from '@/components/uiKit';
import { getRankList, getTattooStyle } from '../api';
import { BannerSheet } from '../region/bars';
import { EmptyCityNotice } from '../region/EmptyCityNotice';
import { regionFilter } from '../region/regionFilter';
import { RegionRankScreen, type RegionState } from '../region/RegionRankScreen';
import { TattooistRankRow } from '../rows/TattooistRankRow';
import { RankAuth, RankListType, RankOrder, type RankItem, type TattooStyleItem } from '../types';
import {
  STYLE_BANNER_HEIGHT,
  STYLE_BAR_HEIGHT,
  StyleBanner,
  StyleBar,
  StyleTopBar,
  topBarHeight,
} from './styleBars';
import { StyleSelectDialog } from './StyleSelectDialog';

interface State extends RegionState {
  /** The style's name. */
  title: string;
  /**
   * Stays an empty object until the first record arrives, so the banner must cope with having no
   * data.
   */
  headerSource: TattooStyleItem;
  /** The top bar names the style from when it has filled in until the list is back at its top. */
  hasTitle: boolean;
  showStyleDialog: boolean;
}

/** The approved tattooists of a city who are good at one style, the most popular first. */
export class StyleRankingScreen extends RegionRankScreen<'StyleRanking', RankItem, State> {
  /**
   * Lets loadRecord tell whether a later call has overtaken it.
   */
  private readonly records = new LatestRequest(this.lifetime);

  override getInitState(): State {
    const { title = '' } = this.navigationParams;
    return { title, selectedCity: BEIJING, headerSource: {}, hasTitle: false, showStyleDialog: false };
  }

  override onMount() {
    void this.loadRecord(this.state.title);
  }

  override getBannerHeight() {
    return STYLE_BANNER_HEIGHT;
  }

  override getPinnedBarBottom() {
    return topBarHeight() + STYLE_BAR_HEIGHT;
  }

  override locate() {
    return getLocatedCity(sales.getCityByLocation);
  }

  /**
   * An empty title is sent as undefined, so the query names no style.
   */
  override getDataByApi(_isMore: boolean, offset: number) {
    return getRankList({
      index: offset,
      listType: RankListType.tattooists,
      type: RankOrder.popularity,
      style: this.state.title || undefined,
      ...regionFilter(this.state.selectedCity),
      auth: RankAuth.approved,
    });
  }

  /**
   * The title has two thresholds, so that it doesn't flicker around one. If fadeEnd is 200, it
   * appears at 200, stays while the list goes back to 20, and disappears at 0. State is set only
   * on a change, which spares a render for each scroll event.
   */
  override _onScroll(event: ScrollEvent) {
    super._onScroll(event);
    const { y } = this.offset;
    const hasTitle = y >= this.fadeEnd || (y > 0 && this.state.hasTitle);
    if (hasTitle !== this.state.hasTitle) this.setState({ hasTitle });
  }

  /**
   * The top bar floats over the banner instead and is drawn in renderFloatViews.
   */
  override renderHeader() {
    return null;
  }

  override _getHeaderComponent() {
    return (
      <View>
        <StyleBanner record={this.state.headerSource} />
        <BannerSheet>{this.renderBar(this.openFromTop)}</BannerSheet>
      </View>
    );
  }

  override renderPinnedBar() {
    return this.renderBar(this.openUnderPinnedBar);
  }

  override renderNotice() {
    return (
      <EmptyCityNotice
        text={'该城市还未收录\n特长此风格的纹身师，请选择请他城市'}
        cityLabel={this.cityLabel}
        cityAction={this.openFromTop}
      />
    );
  }

  override renderItem = ({ item }: Row<RankItem>) => <TattooistRankRow item={item} />;

  /**
   * The pinned bar sits at topBarHeight, directly below the top bar, and gets the same fadeEnd at
   * which the top bar has filled in.
   */
  override renderFloatViews() {
    const { title, hasTitle, showStyleDialog } = this.state;
    return (
      <>
        <StyleTopBar offset={this.offset} to={this.fadeEnd} title={hasTitle ? title : ''} />
        {this.renderPinned(this.fadeEnd, topBarHeight())}
        <StyleSelectDialog
          visible={showStyleDialog}
          closeAlert={() => this.setState({ showStyleDialog: false })}
          selectAction={this._chooseStyle}
        />
        {this.renderCityDialog()}
      </>
    );
  }

  /**
   * The scroll offset at which the list's own bar touches the top bar's lower edge: a bar at 300
   * under a top bar of 88 gives 212.
   */
  private get fadeEnd() {
    return this.barOffset - topBarHeight();
  }

  /**
   * The two bars differ only in onCity, as the city dialog opens from another position when the
   * bar is pinned.
   */
  private renderBar(onCity: () => unknown) {
    return (
      <StyleBar title={this.state.title} city={this.cityLabel} onStyle={this._openStyles} onCity={onCity} />
    );
  }

  /**
   * When styles are switched quickly, a slow reply for the former one is dropped by isCurrent. A
   * failed or empty reply leaves the banner's present record in place.
   */
  private async loadRecord(name: string) {
    const isCurrent = this.records.begin();
    const res = await getTattooStyle({ name });
    const headerSource = res.isOk ? res.data.data?.[0] : undefined;
    if (isCurrent() && headerSource) this.setState({ headerSource });
  }

  /**
   * The city dialog is closed first so that the two don't stand open together.
   */
  private readonly _openStyles = () => {
    this.closeCityDialog();
    this.setState({ showStyleDialog: true });
  };

  /**
   * The list and the banner's record are loaded separately. loadRecord gets the new title as an
   * argument, so it doesn't depend on when the state is updated.
   */
  private readonly _chooseStyle = (title: string) => {
    this.setState({ title, hasTitle: false, showStyleDialog: false });
    this.requery();
    void this.loadRecord(title);
  };
}
