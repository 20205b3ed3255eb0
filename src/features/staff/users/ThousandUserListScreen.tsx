/*
 * Shows the users of one plan and lets staff narrow them by region, certification, sort and
 * remarks. The chosen filters and the open panel live in the state: a cell of the bar opens a
 * panel, and a choice there is merged into the filters, closes the panel and loads the list again.
 * The same filters feed the labels, the query and the time that each row shows.
 */
import { navigation } from '@/app/navigation/navigation';
import { FILTER_BAR_HEIGHT, FilterBar, type FilterCell } from '@/components/dropDowns/FilterBar';
import { OptionDropDown } from '@/components/dropDowns/OptionDropDown';
import { ANY_CODE, regionLabel } from '@/components/dropDowns/regionChoice';
import { RegionDropDown } from '@/components/dropDowns/RegionDropDown';
import { WhiteListScreen } from '@/components/screens/WhiteListScreen';
import { CommonNavBar, NavBar, type Row } from '@/components/uiKit';
import { getThousandList } from '../api';
import { isThousandPlan, planWords } from '../plan';
import type { MaintainedUser } from '../types';
import { MaintenanceItem } from './MaintenanceItem';
import { FILTER_OPTIONS, filterQuery, type Filters, type OptionFilter } from './userFilters';

interface State {
  filters: Filters;
  /**
   * One key for the panels together, so opening one closes another. Undefined means that none is
   * open.
   */
  openPanel?: keyof Filters;
}

/** All users of a plan, under a row of filters. */
export class ThousandUserListScreen extends WhiteListScreen<'ThousandUserList', MaintainedUser, State> {
  override getInitState(): State {
    return { filters: {} };
  }

  override renderHeader() {
    const { type } = this.navigationParams;
    const { name, ownUsers } = planWords(type);
    const { region, condition, sort, remark } = this.state.filters;
    // Only the thousand programme can be filtered by certification. Other plans get a fixed "已签约"
    // cell without `onPress`, so nothing there opens the `condition` panel.
    const cells = [
      this.cell('region', '城市', region && regionLabel(region)),
      isThousandPlan(type)
        ? this.cell('condition', '认证', condition?.name)
        : { label: '已签约', isSet: true },
      this.cell('sort', '排序', sort?.name),
      this.cell('remark', '备注', remark?.name),
    ];
    return (
      <>
        <CommonNavBar
          back
          title={name}
          customRight={ownUsers}
          rightEvent={() => navigation.push('Maintenance', { type })}
        />
        <FilterBar cells={cells} />
      </>
    );
  }

  /**
   * Untouched filters come out of `filterQuery` as undefined and are not sent. A further page uses
   * the same filters as the first, with the offset added.
   */
  override getDataByApi(isMore: boolean, offset: number) {
    const { type } = this.navigationParams;
    return getThousandList({ type, index: isMore ? offset : undefined, ...filterQuery(this.state.filters) });
  }

  /**
   * Passes on the code of the sort, so a row shows the time that the order is based on. With code
   * '4', for example, that is `productTimes`.
   */
  override renderItem = ({ item }: Row<MaintainedUser>) => (
    <MaintenanceItem data={item} type={this.navigationParams.type} sort={this.state.filters.sort?.code} />
  );

  override renderFloatViews() {
    return (
      <>
        <RegionDropDown
          staysOpen
          {...this.panel('region')}
          firstRow="country"
          selectedCity={(region) => this.choose({ region })}
        />
        {this.renderOptions('condition')}
        {this.renderOptions('sort')}
        {this.renderOptions('remark')}
      </>
    );
  }

  /**
   * An untouched filter marks the `ANY_CODE` row as selected although the state has no entry for
   * it. Actually choosing "不限" does store an entry, which is then sent as '0'.
   */
  private renderOptions(filter: OptionFilter) {
    return (
      <OptionDropDown
        {...this.panel(filter)}
        options={FILTER_OPTIONS[filter]}
        selected={this.state.filters[filter]?.code ?? ANY_CODE}
        onSelect={(option) => this.choose({ [filter]: option })}
      />
    );
  }

  /**
   * The label is the choice if there is one, otherwise the name of the filter. A chosen "不限"
   * therefore counts as set and replaces the name, because only undefined means untouched.
   */
  private cell(filter: keyof Filters, name: string, chosen?: string): FilterCell {
    return {
      label: chosen ?? name,
      isSet: chosen !== undefined,
      onPress: () => this.setState({ openPanel: filter }),
    };
  }

  /**
   * Props that the region panel and the option panels have in common. `top` adds the heights of
   * the navigation bar and the filter bar, so a panel starts right below both.
   */
  private panel(filter: keyof Filters) {
    return {
      visible: this.state.openPanel === filter,
      top: NavBar.totalHeight + FILTER_BAR_HEIGHT,
      closeAlert: () => this.setState({ openPanel: undefined }),
    };
  }

  /**
   * The updater merges into the latest filters, so picking a sort keeps a region chosen earlier.
   * `requery` is given as the callback because it must run after the state has changed; called
   * directly after `setState`, it could still load with the old filters.
   */
  private choose(choice: Filters) {
    this.setState(
      ({ filters }) => ({ filters: { ...filters, ...choice }, openPanel: undefined }),
      this.requery,
    );
  }
}
