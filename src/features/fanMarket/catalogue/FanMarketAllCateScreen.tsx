/*
 * Fills the shared category screen with the sticker shop's data, links and sub-category cells.
 * Once the screen is ready it selects the category named in the navigation parameters, whose
 * details are then requested by id. The answer's sub-categories come back here to be drawn as
 * picture tiles or as text chips.
 */
import { StyleSheet, View } from 'react-native';
import { Chip } from '@/components/uiKit';
import { CategoryScreen, PANEL_WIDTH } from '@/features/market/category/CategoryScreen';
import { SubCateCard, SubCateTile } from '@/features/market/category/SubCateCard';
import type { MarketBanner, MarketCategory } from '@/features/market/types';
import { getCateAPI, getCateInfoAPI } from '../api';
import { stickerStore } from '../storefront';
import { openHostBanner, openStickerCategory } from './stickerLinks';

interface Props {
  data: MarketCategory;
}

/**
 * Three pictures share the panel less 60 for spacing. A panel of 275 gives 71.67, cut to 71 so
 * that rounding cannot make the three too wide.
 */
const PICTURE_SIDE = Math.trunc((PANEL_WIDTH - 60) / 3);

function FanMarketCateItem({ data }: Props) {
  return (
    <SubCateTile data={data} columns={3} side={PICTURE_SIDE} onPress={() => openStickerCategory(data)} />
  );
}

/** For a sub-category without a picture. */
function FanMarketCateButton({ data }: Props) {
  return (
    <View style={styles.cell}>
      <Chip text={data.name} style={styles.button} onPress={() => openStickerCategory(data)} />
    </View>
  );
}

export class FanMarketAllCateScreen extends CategoryScreen<'FanMarketAllCate'> {
  protected readonly shop = stickerStore;

  override getHeaderProps() {
    return { title: '全部分类', back: true };
  }

  override getDataByApi() {
    return getCateAPI();
  }

  override afterRef() {
    void this.select(this.rowOf(this.navigationParams.item));
  }

  protected requestInfo(_id: string) {
    return getCateInfoAPI(_id);
  }

  protected openBanner(banner: MarketBanner) {
    openHostBanner(banner);
  }

  /**
   * The choice is made for each category by itself, so tiles and chips can mix in one card; an
   * empty pic counts as none.
   */
  protected renderSubCategories(categories: MarketCategory[], name?: string) {
    return (
      <SubCateCard title={name}>
        {categories.map((category, index) =>
          category.pic ? (
            <FanMarketCateItem key={index} data={category} />
          ) : (
            <FanMarketCateButton key={index} data={category} />
          ),
        )}
      </SubCateCard>
    );
  }
}

/**
 * A chip takes at least a third of the width, like a tile, but a long name may widen it up to the
 * full row.
 */
const styles = StyleSheet.create({
  cell: { minWidth: '33.3%', maxWidth: '100%', alignItems: 'center', paddingHorizontal: 3 },
  button: { minWidth: PICTURE_SIDE, maxWidth: '100%' },
});
