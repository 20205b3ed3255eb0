/*
 * Lists the offers of one kind under a bar with a region cell and a sort cell. The sort in the
 * state decides which list is drawn and whether a location must be there first. The location is
 * asked for on mount and arrives later through the state, which then lets the waiting list appear.
 */
import type { SalesQuery } from '@/app/api/specialOffers';
import { sales } from '@/app/host/sales';
import { FilterBar } from '@/components/dropDowns/FilterBar';
import { BEIJING } from '@/components/dropDowns/regionChoice';
import { BlackCommonNavBar } from '@/components/uiKit';
import { isSeckill, kindName } from '../kinds';
import { FilteredScreen, type FilterState, type Menu } from './FilteredScreen';
import { getShowAddressName, listsShops, needsLocation, SORTS } from './listRules';
import { SalesChoiceList, SalesShopList } from './offerLists';

const FIRST_REGION = { provinceCode: BEIJING.provinceCode, cityCode: '', countyCode: '' };

/** The offers of one kind: by shop under three of its sorts, one by one under the other two. */
export class SalesChoiceTabListScreen extends FilteredScreen<'SalesChoiceTabList'> {
  override getInitState(): FilterState {
    return {
      region: FIRST_REGION,
      sort: isSeckill(this.specialType) ? SORTS.smart : SORTS.newest,
      location: '',
    };
  }

  override onMount() {
    void this.locate();
  }

  override renderHeader() {
    return <BlackCommonNavBar back title={kindName(this.specialType)} />;
  }

  override renderBar() {
    const { region = FIRST_REGION, sort, menu } = this.state;
    // A cell counts as set while its own menu is the open one, whatever has been chosen in it.
    const cell = (own: Menu, label: string) => ({
      label,
      isSet: menu === own,
      onPress: () => this.setMenu(own),
    });
    return (
      <FilterBar divided cells={[cell('region', getShowAddressName(region)), cell('sort', sort.name)]} />
    );
  }

  override getSortMenu() {
    return { options: Object.values(SORTS), selected: this.state.sort.code };
  }

  override renderList(query: SalesQuery) {
    const { sort, location } = this.state;
    // Without a location no list is mounted under the sorts with codes 1 and 2, so no request goes
    // out for them.
    if (!location && needsLocation(sort)) return null;
    const List = listsShops(sort) ? SalesShopList : SalesChoiceList;
    return <List ref={this.attachList} query={query} />;
  }

  private async locate() {
    // A rejected call and an empty answer both end as no location.
    this.setState({ location: (await sales.location().catch(() => '')) || '' });
  }
}
