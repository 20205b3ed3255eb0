/*
 * Lists the shops with coupons for one city, under a banner and a city picker. Loading waits until
 * either the location has answered or the user has chosen a city, whichever comes first; isSettled
 * records this and guards onRefresh. Both paths write the city to the state, from which
 * getDataByApi, the labels and the empty text read it. The scroll position goes through a
 * ScrollOffset shared with the floating bars instead of the state. The city menu is placed by
 * menuTop, which depends on the row that was pressed.
 */
import { StyleSheet } from 'react-native';
import { passesLogin } from '@/app/loginGate';
import { navigation } from '@/app/navigation/navigation';
import { isOne } from '@/app/records/common';
import { getLocatedCity, hasLocationPermission } from '@/app/regions';
import { isTattoo } from '@/app/roles';
import { toastError } from '@/app/toast';
import { BEIJING, regionLabel, type RegionChoice } from '@/components/dropDowns/regionChoice';
import { RegionDropDown } from '@/components/dropDowns/RegionDropDown';
import { colors } from '@/components/styles';
import { ScrollOffset } from '@/components/tabs/FadingTopBar';
import { EmptyState, FooterAction, type Row, type ScrollEvent } from '@/components/uiKit';
import { companyActivityLis } from '../api';
import { CouponListScreen } from '../components/CouponListScreen';
import { isShopOwner } from '../shopRules';
import type { ActivityShop } from '../types';
import { ActivityShopCard } from './ActivityShopCard';
import { CityHeader, TopBars } from './cityBars';
import { CITY_ROW_HEIGHT, CITY_ROW_TOP, topBarHeight } from './layout';
import { LocationFailure } from './LocationFailure';
import { StoreCouponHintDialog } from './StoreCouponHintDialog';

interface State {
  selectedCity?: RegionChoice;
  /** The location has failed, and no city has been chosen since. */
  isUnlocated: boolean;
  /** Where the city menu hangs from, while it is open. */
  menuTop?: number;
}

/**
 * Undefined stands for a missing permission, and initData treats any empty result as a failed
 * location.
 */
async function locate() {
  return (await hasLocationPermission()) ? getLocatedCity() : undefined;
}

/** The shops of one city that offer coupons. */
export class StoreCouponListScreen extends CouponListScreen<'StoreCouponList', ActivityShop, State> {
  private readonly offset = new ScrollOffset();
  /** The location has answered, or the user has chosen. Nothing loads before. */
  private isSettled = false;

  override getInitState(): State {
    return { isUnlocated: false };
  }

  // The banner and the city menu are there whatever becomes of a load.
  override needInit() {
    return false;
  }

  override onMount() {
    void this.initData();
  }

  /**
   * Until the city is settled this resolves to false without a request, so no list is fetched for
   * a city that is about to change.
   */
  override async onRefresh() {
    return this.isSettled && super.onRefresh();
  }

  /**
   * Beijing is only a fallback for the request. It is not written to the state, so the label does
   * not name it.
   */
  override getDataByApi(isMore?: boolean) {
    const { provinceCode, cityCode } = this.state.selectedCity ?? BEIJING;
    return companyActivityLis({ province: provinceCode, city: cityCode, index: this.pageIndex(isMore) });
  }

  override rootStyle() {
    return styles.white;
  }

  override flatListStyle() {
    return styles.white;
  }

  override renderHeader() {
    return null;
  }

  /**
   * The offset feeds TopBars directly, and scrolling sets no state on this screen.
   */
  override _onScroll(event: ScrollEvent) {
    this.offset.onScroll(event);
  }

  override _getHeaderComponent() {
    return <CityHeader label={this.cityLabel} onChoose={this._openMenuUnderHeader} />;
  }

  /**
   * After a failed location the Beijing shops may still load, but the empty data keeps them out of
   * sight behind the failure notice. Footer and onEndReached are switched off with it, so the
   * emptied list does not ask for further pages.
   */
  override getListProps() {
    if (!this.state.isUnlocated) return {};
    const failure = <LocationFailure onChoose={this._openMenuUnderHeader} />;
    return { data: [], ListEmptyComponent: failure, ListFooterComponent: null, onEndReached: null };
  }

  override renderItem = ({ item }: Row<ActivityShop>) => <ActivityShopCard item={item} />;

  /**
   * Before the first load is done nothing is said, as the city cannot yet be called empty. For 河北省
   * the first line then reads 河北省暂无活动店铺.
   */
  override renderEmpty() {
    if (!this.isInitiated()) return null;
    const text = `${this.cityLabel}暂无活动店铺\n可选择查看其它城市`;
    return <EmptyState kind="location" width={140} top={4} text={text} />;
  }

  override renderFooter() {
    if (this.state.isUnlocated) return null;
    return isTattoo(this.ownerInfo) ? (
      <FooterAction text="活动报名" onPress={this._signUp} />
    ) : (
      <FooterAction text="我的优惠券" onPress={() => passesLogin() && navigation.push('MyCoupons')} />
    );
  }

  /**
   * The row under the top bar is in place already, so its handler opens the menu without
   * scrolling: the bar's height plus the 44 of the row. Tattooists do not get the hint dialog.
   */
  override renderFloatViews() {
    const { menuTop } = this.state;
    return (
      <>
        <TopBars
          offset={this.offset}
          label={this.cityLabel}
          onChoose={() => this.setState({ menuTop: topBarHeight() + CITY_ROW_HEIGHT })}
        />
        <RegionDropDown
          staysOpen
          visible={menuTop !== undefined}
          top={menuTop}
          selectedCity={this._selectedCity}
          closeAlert={() => this.setState({ menuTop: undefined })}
        />
        {!isTattoo(this.ownerInfo) && <StoreCouponHintDialog />}
      </>
    );
  }

  private get cityLabel() {
    return regionLabel(this.state.selectedCity ?? {});
  }

  private async initData() {
    const selectedCity = await locate();
    // A city that the user has chosen meanwhile stays.
    if (this.isSettled) return;
    // Set before reInit, since onRefresh would otherwise turn the load away.
    this.isSettled = true;
    this.setState({ selectedCity, isUnlocated: !selectedCity });
    this.reInit();
  }

  /**
   * The header's row moves with the list, so the list returns to the top first; only there does
   * the row end at the fixed height given to the menu.
   */
  private readonly _openMenuUnderHeader = () => {
    this.scrollToTop();
    this.setState({ menuTop: CITY_ROW_TOP + CITY_ROW_HEIGHT });
  };

  /**
   * Settling here does two things: it lets onRefresh through, and it makes an initData that is
   * still waiting drop its answer. The same update closes the menu and removes the failure notice.
   */
  private readonly _selectedCity = (selectedCity: RegionChoice) => {
    this.isSettled = true;
    this.setState({ selectedCity, isUnlocated: false, menuTop: undefined });
    this.requery();
  };

  /**
   * Membership is checked first. Without a company, v decides which explanation opens: 1 leads to
   * RecruitStudentExplain, 2 to NameApproveExplainRN. With a company only its owner reaches
   * Enrollment, and others get a toast.
   */
  private readonly _signUp = () => {
    const { ownerInfo } = this;
    if (!ownerInfo.company)
      navigation.push(isOne(ownerInfo.v) ? 'RecruitStudentExplain' : 'NameApproveExplainRN');
    else if (isShopOwner(ownerInfo)) navigation.push('Enrollment');
    else toastError('请联系主理人参与活动');
  };
}

const styles = StyleSheet.create({
  white: { backgroundColor: colors.white },
});
