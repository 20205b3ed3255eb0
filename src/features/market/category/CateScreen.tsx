/*
 * Fills in the shared category screen for the equipment shop: its list and detail requests, banner
 * links, search bar and two-column tiles. It selects the first row to begin with and then moves to
 * the row of the category given in the navigation parameters, so a category named there costs a
 * second detail request unless it is in the first row.
 */
import { StyleSheet, View } from 'react-native';
import { BackButton } from '@/components/bars/BarButton';
import { commonStyles, pageMargin2 } from '@/components/styles';
import { NavBar } from '@/components/uiKit';
import { marketPage } from '../components/pageStyles';
import { SearchHint } from '../components/SearchHint';
import { openCategory } from '../goods/openGoods';
import { openMarketBanner } from '../home/bannerLinks';
import { equipmentStore } from '../storefront';
import type { MarketBanner, MarketCategory } from '../types';
import { getCateAPI, getCateInfoAPI } from './api';
import { CategoryScreen } from './CategoryScreen';
import { SubCateCard, SubCateTile } from './SubCateCard';

export class CateScreen extends CategoryScreen<'Cate'> {
  protected readonly shop = equipmentStore;

  /** A sub-category's goods open at once, and this screen waits beneath them. */
  override onMount() {
    const { item } = this.navigationParams;
    if (item?.parent_id) openCategory(item);
  }

  override getDataByApi() {
    return getCateAPI();
  }

  override afterRef() {
    // The move is skipped if another row was pressed while the first answer was on its way, so the
    // user's choice stands. An empty list also answers false and ends here.
    void this.select(0).then(
      (isUntouched) => isUntouched && this.onMenuPress(this.rowOf(this.navigationParams.item)),
    );
  }

  override renderHeader() {
    return (
      <NavBar style={marketPage.lineless}>
        <View style={[commonStyles.fill, commonStyles.row, styles.bar]}>
          <BackButton />
          <SearchHint />
        </View>
      </NavBar>
    );
  }

  /** The two columns show from the start, and stay empty after a failure. */
  override renderBody() {
    return this.renderSuccessBody();
  }

  /**
   * A press on the selected row sends nothing and leaves a request on its way undisturbed. This
   * also stops the opening move when the wanted row is already row 0.
   */
  protected override onMenuPress(index: number) {
    if (index !== this.state.selectedIndex) super.onMenuPress(index);
  }

  protected requestInfo(_id: string) {
    return getCateInfoAPI(_id);
  }

  protected openBanner(banner: MarketBanner) {
    openMarketBanner(banner);
  }

  /**
   * The parent's name is not needed, because the card has a fixed title here.
   */
  protected renderSubCategories(categories: MarketCategory[]) {
    return (
      <SubCateCard title="精品分类">
        {categories.map((category, index) => (
          <SubCateTile
            key={index}
            data={category}
            columns={2}
            side={68}
            onPress={() => openCategory(category)}
          />
        ))}
      </SubCateCard>
    );
  }
}

const styles = StyleSheet.create({
  bar: { paddingRight: pageMargin2 },
});
