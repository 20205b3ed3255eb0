/*
 * Lists one city's recommended shops or tattooists under a collapsing header with two tabs. The
 * city comes from the navigation parameters, and the tab in the state picks both the request and
 * the card. Scroll events go to a shared `ScrollOffset`, which `CityHeader` listens to.
 */
import { StyleSheet } from 'react-native';
import {
  getRecommendCompanyListAPI,
  getRecommendTattooersListAPI,
  type ShopRankRecord,
  type TattooerRankRecord,
} from '@/app/api/rankings';
import { sales } from '@/app/host/sales';
import { sameId } from '@/app/records/common';
import { WhiteListScreen } from '@/components/screens/WhiteListScreen';
import { ScrollOffset } from '@/components/tabs/FadingTopBar';
import type { Row, ScrollEvent } from '@/components/uiKit';
import { RankTabs } from '../RankTabs';
import { ShopRankCard } from '../rows/shopRows';
import { CityHeader } from './CityHeader';
import { TattooerRankCard } from './TattooerRankCard';

/** A shop or a tattooist, as the tab says. */
type Entry = ShopRankRecord & TattooerRankRecord;

type Tab = 'shops' | 'tattooists';

const TABS = [
  { label: '纹身店', value: 'shops' },
  { label: '纹身师', value: 'tattooists' },
] as const;

/** A city's recommended shops and tattooists. Only the first page of each shows. */
export class TattooCityScreen extends WhiteListScreen<'TattooCity', Entry, { tab: Tab }> {
  /**
   * Kept out of the state, so that scrolling does not render the whole screen again.
   */
  private readonly offset = new ScrollOffset();

  override getInitState() {
    return { tab: 'shops' as const };
  }

  override async getDataByApi() {
    const { city } = this.navigationParams;
    // Chosen before the `await`, so a tab change while the position is being found cannot alter
    // which list this call asks for.
    const request = this.state.tab === 'shops' ? getRecommendCompanyListAPI : getRecommendTattooersListAPI;
    // A failed lookup gives an empty position instead of an error, so the list loads without it.
    const position = await sales.location().catch(() => '');
    return request(city, position, sameId(city, this.ownerInfo.city) ? 1 : '');
  }

  override canLoadMore() {
    return false;
  }

  override _getSeparatorHeight() {
    return 10;
  }

  override _onScroll(event: ScrollEvent) {
    this.offset.onScroll(event);
  }

  override renderHeader() {
    const { image, cityName, cityPinyin } = this.navigationParams;
    return (
      <CityHeader offset={this.offset} image={image} cityName={cityName} cityPinyin={cityPinyin}>
        <RankTabs<Tab> tabs={TABS} current={this.state.tab} style={styles.tabs} onSelect={this._selectTab} />
      </CityHeader>
    );
  }

  /**
   * The card follows the current tab, as the entries themselves do not say what they are.
   */
  override renderItem = ({ item, index }: Row<Entry>) =>
    this.state.tab === 'shops' ? (
      <ShopRankCard item={item} />
    ) : (
      <TattooerRankCard item={item} index={index} />
    );

  private readonly _selectTab = (tab: Tab) => {
    // The old entries go together with the tab change, since they would otherwise be drawn with
    // the other tab's card until the reply comes.
    this.setState({ tab, list: [] });
    this.requery();
  };
}

const styles = StyleSheet.create({
  tabs: { justifyContent: 'space-evenly' },
});
