/*
 * Shows offers in a grid under a row of four pills: two direct filters, the region and the sort
 * menu. On mount it locates the device, and the region found there, or Beijing, makes the bar
 * appear. The sort to query by and the pill to highlight are kept apart: the filter and the menu's
 * last choice are stored beside the sort that the base class works with. Each handler therefore
 * updates its own field first and then passes the choice on to the base class.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import MapPin from 'lucide-react-native/icons/map-pin';
import Tag from 'lucide-react-native/icons/tag';
import { StyleSheet, View } from 'react-native';
import type { SalesQuery } from '@/app/api/specialOffers';
import { sales } from '@/app/host/sales';
import { navigation } from '@/app/navigation/navigation';
import { locate, type LocatedCity } from '@/app/regions';
import { isTattoo } from '@/app/roles';
import { toastError } from '@/app/toast';
import { FilterPill } from '@/components/dropDowns/FilterPill';
import { ANY_CODE, BEIJING } from '@/components/dropDowns/regionChoice';
import { colors, commonStyles, pageMargin } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, PillButton, Text, Touchable } from '@/components/uiKit';
import { kindName } from '../kinds';
import { FilteredScreen, type FilterState } from './FilteredScreen';
import { getShowAddressName, SORTS, type SalesRegion, type Sort } from './listRules';
import { SalesTattooGrid } from './offerLists';

interface State extends FilterState {
  locationCity?: LocatedCity;
  /** The selected one of the two direct filters; without one, the sort pill is selected. */
  filter?: Sort;
  /** The option last chosen in the sort menu. */
  menuSort?: Sort;
}

const TITLE = '特价纹身';
const FILTERS = [SORTS.signed, SORTS.newest];
/**
 * Together with the two direct filters these cover the five sorts, without overlap.
 */
const MENU_SORTS = [SORTS.smart, SORTS.nearest, SORTS.cheapest];
const ALL_BEIJING: SalesRegion = { provinceCode: BEIJING.provinceCode, cityCode: ANY_CODE, countyCode: '' };

/**
 * Leaves out the located name, so a region made here is labelled by its city code unless the
 * caller adds the name.
 */
const wholeCity = ({ provinceCode, cityCode }: LocatedCity): SalesRegion => ({
  provinceCode,
  cityCode,
  countyCode: ANY_CODE,
});

/** The offers of one kind or of all, beginning with the city that the device is in. */
export class SalesTattooListScreen extends FilteredScreen<'SalesTattooList', State> {
  override getInitState(): State {
    return { sort: SORTS.smart, location: '' };
  }

  override onMount() {
    void this.initData();
  }

  override renderHeader() {
    return (
      <CommonWithoutBottomLineNavBar
        back
        bottomLine
        title={this.specialType ? kindName(this.specialType, TITLE) : TITLE}
        renderRightView={() => isTattoo(this.ownerInfo) && <OwnOffersButton />}
      />
    );
  }

  override renderBar() {
    const { region, menu, filter, menuSort = SORTS.smart } = this.state;
    // There is no region until the device has been located or that has failed, and the region pill
    // needs one for its label.
    if (!region) return null;
    return (
      <View style={[commonStyles.row, styles.bar]}>
        {FILTERS.map((sort) => (
          <FilterPill
            compact
            key={sort.code}
            text={sort.name}
            chosen={sort === filter}
            onPress={() => this.chooseFilter(sort)}
          />
        ))}
        <FilterPill
          compact
          text={getShowAddressName(region)}
          icon={menu === 'region' ? ChevronUp : ChevronDown}
          onPress={() => this.setMenu('region')}
        />
        <FilterPill
          compact
          text={menuSort.name}
          chosen={!filter}
          icon={menu === 'sort' ? ChevronUp : ChevronDown}
          onPress={this._onSortPill}
        />
      </View>
    );
  }

  override renderList(query: SalesQuery) {
    return <SalesTattooGrid ref={this.attachList} query={query} />;
  }

  /**
   * The selection follows the menu's own last choice and not the current sort, which may be a
   * direct filter that this menu doesn't offer.
   */
  override getSortMenu() {
    return { options: MENU_SORTS, selected: this.state.menuSort?.code };
  }

  override chooseSort(sort: Sort) {
    // Sorts are compared by identity, so callers must pass the SORTS objects themselves and not
    // copies. The toast only informs: the sort is applied even without a location.
    if (sort === SORTS.nearest && !this.state.location) toastError('定位失败，请打开手机的定位功能');
    this.setState({ menuSort: sort });
    return super.chooseSort(sort);
  }

  override getRegionMenuProps() {
    const city = this.state.locationCity;
    // Without a located city the handler is undefined, so the row reads as failed and a tap on it
    // does nothing.
    const header = (
      <Touchable
        style={[commonStyles.row, styles.located]}
        onPress={city && (() => this.applyRegion({ ...wholeCity(city), cityName: city.cityName }))}
      >
        <MapPin size={13} color={colors.blue} />
        <Text style={styles.locatedName}>{city ? `定位:${city.cityName}` : '定位失败'}</Text>
      </Touchable>
    );
    return { withWhole: true, header };
  }

  private async initData() {
    const { position: location, city } = await locate(sales.getCityByLocation);
    // Location, city and region are set in one step, so that the bar first appears with all three
    // in agreement.
    this.setState({ location, locationCity: city, region: city ? wholeCity(city) : ALL_BEIJING });
  }

  private chooseFilter(sort: Sort) {
    // Marks the pill as chosen and unmarks the sort pill, while the menu's last choice stays as
    // that pill's label.
    this.setState({ filter: sort });
    return this.apply({ sort });
  }

  /**
   * Clearing the filter is what highlights the sort pill, since that pill counts as chosen when no
   * filter is set.
   */
  private readonly _onSortPill = () => {
    this.setState({ filter: undefined });
    return this.setMenu('sort');
  };
}

function OwnOffersButton() {
  return (
    <PillButton
      text="我的特价"
      icon={Tag}
      height={28}
      color={colors.ink}
      style={styles.own}
      onPress={() => navigation.push('MySaleTattooList')}
    />
  );
}

const styles = StyleSheet.create({
  own: { width: 81, marginRight: pageMargin, paddingHorizontal: 0 },
  bar: { height: 48, gap: 8, paddingHorizontal: pageMargin, backgroundColor: colors.white },
  located: { height: 46, gap: 2, paddingLeft: 12 },
  locatedName: { flex: 1, fontSize: 13 },
});
