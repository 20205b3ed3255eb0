import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { SalesQuery } from '@/app/api/specialOffers';
import { OptionDropDown } from '@/components/dropDowns/OptionDropDown';
import { commonStyles } from '@/components/styles';
import { Screen } from '@/components/uiKit';
import { regionQuery, type SalesRegion, type Sort } from './listRules';
import type { SalesList } from './offerLists';
import { RegionMenu } from './RegionMenu';

export type Menu = 'region' | 'sort';

export interface FilterState {
  /** What every request asks for. */
  region?: SalesRegion;
  /** What the region menu shows, once a tap has taken it away from `region`. */
  marked?: SalesRegion;
  sort: Sort;
  menu?: Menu;
  /** The device's position; empty when it has none. */
  location: string;
}

/** A list of offers under a bar, from which a region menu and a sort menu hang. */
export abstract class FilteredScreen<
  Route extends 'SalesChoiceTabList' | 'SalesTattooList',
  State extends FilterState = FilterState,
> extends Screen<Route, State, object, FilterState> {
  protected list: SalesList | null = null;

  abstract renderBar(): ReactNode;

  abstract renderList(query: SalesQuery): ReactNode;

  /** The sort menu's rows, and the one that is marked. */
  abstract getSortMenu(): { options: Sort[]; selected?: number };

  chooseSort(sort: Sort) {
    return this.apply({ sort });
  }

  getRegionMenuProps(): { withWhole?: boolean; header?: ReactNode } {
    return {};
  }

  override renderBody() {
    const { region, marked = region, sort, menu, location } = this.state;
    const query = { specialType: this.specialType, type: sort.code, location };
    return (
      <>
        {this.renderBar()}
        <View style={commonStyles.fill}>
          {region && this.renderList({ ...query, ...regionQuery(region, this.ownerInfo.city) })}
          {marked && (
            <RegionMenu
              {...this.getRegionMenuProps()}
              visible={menu === 'region'}
              marked={marked}
              closeAlert={this._closeMenu}
              onMark={(tapped) => this.patch({ marked: tapped })}
              onApply={this.applyRegion}
            />
          )}
          <OptionDropDown
            {...this.getSortMenu()}
            visible={menu === 'sort'}
            closeAlert={this._closeMenu}
            onSelect={(option) => this.chooseSort(option)}
          />
        </View>
      </>
    );
  }

  /** As it arrived; empty for all kinds. */
  protected get specialType() {
    return (this.navigationParams as { specialType?: number | string }).specialType ?? '';
  }

  protected readonly attachList = (list: SalesList | null) => {
    this.list = list;
  };

  protected setMenu(menu: Menu) {
    return this.patch({ menu: this.state.menu === menu ? undefined : menu });
  }

  /** Closes the menus and reloads from the top. */
  protected async apply(change: Partial<FilterState>) {
    const drawn = this.list;
    await this.patch({ ...change, menu: undefined });
    // A list that the change has only just put there loads by itself.
    if (this.list === drawn) drawn?.requery();
  }

  protected readonly applyRegion = (region: SalesRegion) => this.apply({ region, marked: undefined });

  private patch(change: Partial<FilterState>) {
    return this.setAsyncState(change);
  }

  private readonly _closeMenu = () => this.patch({ menu: undefined });
}
