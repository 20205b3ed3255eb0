import { AppState, StyleSheet } from 'react-native';
import { getCityLatestList, type CityFeedsOrder } from '@/app/api/feedLists';
import { EventBus } from '@/app/eventBus';
import type { LocationInfo } from '@/app/host/modules/location';
import { sales } from '@/app/host/sales';
import { sentLength } from '@/app/http/encoding';
import type { Listed } from '@/app/http/paging';
import type { Envelope } from '@/app/http/response';
import { notYetHeld } from '@/app/lists';
import { sameId, type RegionCode } from '@/app/records/common';
import type { Feed } from '@/app/records/feed';
import { getLocatedPlace } from '@/app/regions';
import { isTourist } from '@/app/roles';
import { colors } from '@/components/styles';
import { EmptyState } from '@/components/uiKit';
import { isIOS } from '@/platform/os';
import { Invitation } from '../components/Invitation';
import { FeedsWithAdScreen } from '../feeds/FeedsWithAdScreen';
import { CityOrder, LocationBanner, LocationRow, OrderRow } from './headerRows';
import { inviteOnce } from './inviteOnce';

/** The device's place, and the city that the square has settled on. */
type Place = { locationInfo?: LocationInfo; cityCode?: RegionCode };
type State = {
  /** The device's place, once the tab has looked for it again. */
  locationInfo?: LocationInfo;
  chosenCity?: RegionCode;
  selectType: number;
  uiType?: number;
};
type CityPage = Envelope<Listed<Feed> & CityFeedsOrder>;

const ORDER_IS_SWITCHABLE = 1;

/** The recent posts of the city where the user is, or of the one where they are registered. */
export class CircleSameCityTab extends FeedsWithAdScreen<never, State, Place> {
  override getInitState(): State {
    return { selectType: CityOrder.hottest };
  }

  override onMount() {
    if (isIOS) {
      const watch = AppState.addEventListener(
        'change',
        (state) => state === 'active' && void this.relocate(),
      );
      this.lifetime.add(() => watch.remove());
      // The position comes some time after the user is back from allowing it.
      this.listenToHost('LocationReady', () => this.relocate());
    } else {
      this.listenToHost('locationChange', (reason) => reason === 'SameCityRefresh' && this.relocate());
    }
    if (!isTourist(this.ownerInfo)) void inviteOnce(() => this.location?.city);
  }

  /** The square may learn of the city only after the first load. */
  override componentDidUpdate({ cityCode }: Place) {
    const { props, shownCity } = this;
    if (props.cityCode !== cityCode && shownCity === props.cityCode) this.followPlace();
  }

  override getDataByApi(isMore: boolean) {
    const { selectType, listCount } = this.state;
    return getCityLatestList({ city: this.shownCity, type: selectType, index: isMore ? listCount : 0 });
  }

  override getFeeds({ data }: CityPage) {
    return data?.list ?? [];
  }

  override onRefreshSuccess(page: CityPage) {
    const { uiType, paramType = CityOrder.hottest } = page.data ?? {};
    const listCount = sentLength(this.getFeeds(page));
    return { ...super.onRefreshSuccess(page), listCount, uiType, selectType: paramType };
  }

  override onLoadMoreSuccess(page: CityPage) {
    const feeds = this.getFeeds(page);
    const listCount = this.state.listCount + sentLength(feeds);
    const data = { list: notYetHeld(this.state.list, feeds) };
    return { ...super.onLoadMoreSuccess({ ...page, data }), listCount };
  }

  override renderHeader() {
    const { list, uiType, selectType } = this.state;
    return (
      <>
        {this.location ? (
          <LocationRow city={this.location.city} link={this.cityLink()} />
        ) : (
          <LocationBanner />
        )}
        {list.length > 0 && (
          <OrderRow
            switchable={uiType === ORDER_IS_SWITCHABLE}
            order={selectType}
            onSelect={this._selectOrder}
          />
        )}
      </>
    );
  }

  override flatListStyle() {
    return styles.list;
  }

  override renderEmpty() {
    return <EmptyState kind="posts" top={120} />;
  }

  override render() {
    if (this.location || !isTourist(this.ownerInfo)) return super.render();
    return <Invitation picture="location" action="开启定位" onPress={sales.openLocation} />;
  }

  private get location() {
    return this.state.locationInfo ?? this.props.locationInfo;
  }

  private get shownCity() {
    const { chosenCity, locationInfo } = this.state;
    return chosenCity ?? locationInfo?.cityCode ?? this.props.cityCode;
  }

  /** Switches between the two cities, for a user who is away from the registered one. */
  private cityLink() {
    const located = this.location?.cityCode;
    const registered = this.ownerInfo.city;
    if (isTourist(this.ownerInfo) || !registered || sameId(registered, located)) return undefined;
    return sameId(this.shownCity, located)
      ? { text: '切换注册地', onPress: () => this.selectCity(registered, registered) }
      : { text: '切换到定位', onPress: () => this.selectCity(located) };
  }

  /** Without a choice the tab goes where the device is. */
  private selectCity(cityCode: RegionCode | undefined, chosenCity?: RegionCode) {
    this.setState({ chosenCity, selectType: CityOrder.hottest });
    this.requery();
    EventBus.fire('changeSameCity', { cityCode });
  }

  private readonly _selectOrder = (selectType: number) => {
    this.setState({ selectType });
    this.requery();
  };

  private async relocate() {
    const locationInfo = await getLocatedPlace();
    if (!locationInfo) return;
    const shownBefore = this.shownCity;
    await this.setAsyncState({ locationInfo });
    if (sameId(this.shownCity, shownBefore)) return this.reInit();
    this.followPlace();
    EventBus.fire('changeSameCity', { cityCode: this.shownCity });
  }

  /** `requery` without its spinner, which nobody here has asked for. */
  private followPlace() {
    this.beginQuery();
    this.reloadFromTop();
  }
}

const styles = StyleSheet.create({
  list: { backgroundColor: colors.white },
});
