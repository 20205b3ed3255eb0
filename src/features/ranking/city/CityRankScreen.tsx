import { StyleSheet, View } from 'react-native';
import type { ApiResponse } from '@/app/http/response';
import { isRecord } from '@/app/json';
import type { RouteName } from '@/app/navigation/routeParams';
import { isOne, sameId } from '@/app/records/common';
import { getLocatedCity } from '@/app/regions';
import { RankBanner, type RankBannerKind } from '@/assets/ranking/RankBanner';
import { BEIJING, type RegionChoice } from '@/components/dropDowns/regionChoice';
import { scaled, windowWidth } from '@/components/metrics';
import { getIsShowPopularityActive } from '../api';
import { RankNavBar } from '../RankNavBar';
import { RankTabs } from '../RankTabs';
import { BannerSheet, BarRow, Pill, PinnedCity } from '../region/bars';
import { EmptyCityNotice } from '../region/EmptyCityNotice';
import { regionFilter, whenOn } from '../region/regionFilter';
import { RegionRankScreen, type RegionState } from '../region/RegionRankScreen';
import { CityTab, type CityRankQuery, type TabSwitches } from '../types';

export interface CityRanking<Item> {
  title: string;
  banner: RankBannerKind;
  /** The server can switch off the tabs that rank, and those number their rows. */
  tabs: { label: string; value: number; switchedBy?: keyof TabSwitches }[];
  request: (query: CityRankQuery) => Promise<ApiResponse<Item[]>>;
}

interface State extends RegionState {
  currentIndex: number;
  switches: TabSwitches;
  /** Only a choice in the dialog sets it, never the located city. */
  sameCity: boolean;
}

/** The tattooists or the shops of one city, ranked in several ways. */
export abstract class CityRankScreen<Route extends RouteName, Item> extends RegionRankScreen<
  Route,
  Item,
  State
> {
  protected abstract readonly ranking: CityRanking<Item>;

  override getInitState(): State {
    return {
      selectedCity: BEIJING,
      currentIndex: CityTab.recommended,
      switches: { isShowPopularity: 1, isShowActive: 1 },
      sameCity: false,
    };
  }

  override getBannerHeight() {
    return scaled(228);
  }

  override locate() {
    return getLocatedCity();
  }

  override onCityChosen({ cityCode }: RegionChoice) {
    this.setState({ sameCity: sameId(cityCode, this.ownerInfo.city) });
  }

  override getDataByApi(isMore: boolean, offset: number) {
    const { selectedCity, sameCity, currentIndex } = this.state;
    if (!isMore) void this.loadSwitches();
    const region = regionFilter(selectedCity);
    return this.ranking.request({ index: offset, ...region, sameCity: whenOn(sameCity), type: currentIndex });
  }

  override renderHeader() {
    return <RankNavBar title={this.ranking.title} />;
  }

  override _getHeaderComponent() {
    return (
      <View>
        <RankBanner kind={this.ranking.banner} width={windowWidth} height={this.getBannerHeight()} />
        <Pill look="glass" label={this.cityLabel} style={styles.city} onPress={this.openUnderBanner} />
        <BannerSheet>
          <BarRow>
            <RankTabs {...this.tabProps} style={styles.spreadTabs} />
          </BarRow>
        </BannerSheet>
      </View>
    );
  }

  override renderPinnedBar() {
    return (
      <BarRow>
        <RankTabs {...this.tabProps} style={styles.pinnedTabs} />
        <PinnedCity label={this.cityLabel} isOpen={this.isCityDialogOpen} onPress={this.openUnderPinnedBar} />
      </BarRow>
    );
  }

  override renderNotice() {
    const isPopularity = this.state.currentIndex === CityTab.popularity;
    return <EmptyCityNotice text={isPopularity ? '还未开通人气榜\n可先查看其他城市' : undefined} />;
  }

  /** What both kinds of card are told of the list. */
  protected get cardProps() {
    const { currentIndex } = this.state;
    return {
      currentIndex,
      isShowTopIcon: this.ranking.tabs.some(({ value, switchedBy }) => value === currentIndex && switchedBy),
      selectCurrentIndexAction: (tab: number) => tab !== currentIndex && this._selectTab(tab),
    };
  }

  private get tabProps() {
    const { currentIndex, switches } = this.state;
    const tabs = this.ranking.tabs.filter(
      ({ value, switchedBy }) => !switchedBy || isOne(switches[switchedBy]) || value === currentIndex,
    );
    return { tabs, current: currentIndex, onSelect: this._selectTab };
  }

  private async loadSwitches() {
    const isCurrent = this.watchForRefresh();
    const res = await getIsShowPopularityActive(regionFilter(this.state.selectedCity));
    if (isCurrent() && res.isOk && isRecord(res.data.data)) this.setState({ switches: res.data.data });
  }

  private readonly _selectTab = (currentIndex: number) => {
    this.setState({ currentIndex });
    this.requery();
  };
}

const styles = StyleSheet.create({
  city: { position: 'absolute', top: scaled(150), left: 37 },
  spreadTabs: { flex: 1, justifyContent: 'space-around' },
  pinnedTabs: { gap: scaled(12) },
});
