import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { DropPanel } from '@/components/dropDowns/DropPanel';
import { FilterBar } from '@/components/dropDowns/FilterBar';
import { OptionColumn } from '@/components/dropDowns/OptionColumn';
import { colors, commonStyles } from '@/components/styles';
import { BlackCommonNavBar, Screen } from '@/components/uiKit';
import { getExhibitionCategory, type ExhibitionFilter, type ExhibitionPlace } from './api';
import { ExhibitionActivitiesListScreen } from './ExhibitionActivitiesListScreen';
import {
  citiesOf,
  filterMenus,
  withChoice,
  type FilterMenu,
  type MenuItem,
  type MenuKey,
} from './filterMenus';

interface State {
  /** Without them there are no menus. */
  places?: ExhibitionPlace[];
  searchKey: ExhibitionFilter;
  /** The choices that have replaced their tabs' titles. */
  titles: Partial<Record<MenuKey, string>>;
  openMenu?: MenuKey;
}

export class ExhibitionActivitiesScreen extends Screen<'ExhibitionActivities', State> {
  private readonly list = createRef<ExhibitionActivitiesListScreen>();

  override getInitState(): State {
    return { searchKey: {}, titles: {} };
  }

  override onMount() {
    void this.loadPlaces();
  }

  override renderHeader() {
    return <BlackCommonNavBar back title="活动" />;
  }

  override renderBody() {
    const { places, searchKey, titles, openMenu } = this.state;
    const menus = places ? filterMenus(places) : [];
    const open = menus.find(({ key }) => key === openMenu);
    const cells = menus.map(({ key, title }) => ({
      label: titles[key] ?? title,
      isSet: key === openMenu,
      onPress: () => this.setState({ openMenu: key === openMenu ? undefined : key }),
    }));
    return (
      <>
        <FilterBar cells={cells} style={styles.bar} />
        <View style={commonStyles.fill}>
          <ExhibitionActivitiesListScreen ref={this.list} keyword={searchKey} onListed={this._nameCountry} />
          {open && this.renderPanel(open)}
        </View>
      </>
    );
  }

  private renderPanel({ key, items }: FilterMenu) {
    const { places = [], searchKey } = this.state;
    const cities = key === 'sponsorCountry' ? citiesOf(places, searchKey.sponsorCountry) : [];
    return (
      <DropPanel
        visible
        dim={0.7}
        style={styles.panel}
        closeAlert={() => this.setState({ openMenu: undefined })}
      >
        <OptionColumn
          options={items}
          selected={searchKey[key] ?? items[0]?.code}
          side={cities.length > 0}
          style={commonStyles.fill}
          onSelect={(item) => this.choose(key, item)}
        />
        {cities.length > 0 && (
          <OptionColumn
            options={cities}
            selected={searchKey.sponsorCity}
            style={styles.cities}
            onSelect={({ name, code }) => this.apply(key, name, { ...searchKey, sponsorCity: String(code) })}
          />
        )}
      </DropPanel>
    );
  }

  private async loadPlaces() {
    const res = await getExhibitionCategory();
    if (res.isOk) this.setState({ places: Array.isArray(res.data.data) ? res.data.data : [] });
  }

  /** A country chosen without a city takes effect with the next load, whatever that is for. */
  private readonly _nameCountry = ({ sponsorCountry, sponsorCity }: ExhibitionFilter) => {
    if (sponsorCountry && !sponsorCity)
      this.setState(({ titles }) => ({ titles: { ...titles, sponsorCountry } }));
  };

  private choose(key: MenuKey, item: MenuItem) {
    const searchKey = withChoice(this.state.searchKey, key, item);
    // A country waits for its city.
    if (key === 'sponsorCountry' && item.code) this.setState({ searchKey });
    else void this.apply(key, item.name, searchKey);
  }

  private async apply(key: MenuKey, title: string, searchKey: ExhibitionFilter) {
    await this.setAsyncState({
      searchKey,
      titles: { ...this.state.titles, [key]: title },
      openMenu: undefined,
    });
    this.list.current?.requery();
  }
}

const styles = StyleSheet.create({
  bar: { height: 50 },
  panel: { flexDirection: 'row', maxHeight: '75%' },
  cities: { flex: 1, borderLeftWidth: 2, borderLeftColor: colors.line },
});
