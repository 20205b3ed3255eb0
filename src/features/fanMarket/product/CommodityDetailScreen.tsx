/*
 * Fills the shared product page with the sticker shop's content. The base class decides when to
 * load and draw; the overrides supply the request, the top block, the details, the favourites and
 * the prices. One screen serves both stickers and other goods, and `isSticker` picks the facts and
 * picture widths for each. Customer service sits among the float views and is reached through a
 * ref.
 */
import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { passesLogin } from '@/app/loginGate';
import { windowWidth } from '@/components/metrics';
import { colors } from '@/components/styles';
import { Text } from '@/components/uiKit';
import { ReducedPrice } from '@/features/market/components/Price';
import { ActivityTags } from '@/features/market/components/tags';
import { GoodsNote } from '@/features/market/goods/GoodsRow';
import { kindByIds } from '@/features/market/goods/openGoods';
import { productStyles, SupplierFacts } from '@/features/market/product/productBlocks';
import { ProductDescription } from '@/features/market/product/ProductDescription';
import { ProductPictures } from '@/features/market/product/ProductPictures';
import { ProductScreen } from '@/features/market/product/ProductScreen';
import { STATUS_BAR_HEIGHT, TOP_BAR_HEIGHT } from '@/features/market/product/ProductTopBar';
import type { MarketCommodity, MarketSku } from '@/features/market/types';
import { getSKUDetailAPI } from '../api';
import { FanMarketCommodity, stickerHeight } from '../catalogue/FanMarketCommodity';
import { FanMarketService } from '../service/FanMarketService';
import { stickerStore } from '../storefront';
import { ActivityBanner } from './ActivityBanner';
import { StickerFacts } from './StickerFacts';

/**
 * The comparison is strict, so goods whose `sticker` is missing or anything but the number 1 are
 * shown as ordinary goods with supplier facts.
 */
const isSticker = ({ sticker }: MarketSku) => sticker === 1;

/** The second item of a sticker's description is the design itself, which stands free. */
const stickerWidthAt = (position: number) => (position === 1 ? windowWidth - 150 : windowWidth);

export class CommodityDetailScreen extends ProductScreen<'CommodityDetail'> {
  protected readonly shop = stickerStore;

  /**
   * Filled once `renderFloatViews` has mounted the service, and null before that.
   */
  private readonly service = createRef<FanMarketService>();

  /**
   * The call to `super` keeps the base page's own float views; without the service beside them,
   * `onKeFuPress` would have nothing to call.
   */
  override renderFloatViews() {
    return (
      <>
        {super.renderFloatViews()}
        <FanMarketService ref={this.service} />
      </>
    );
  }

  protected requestPage(skuId?: string, spuId?: string) {
    return getSKUDetailAPI(skuId, spuId);
  }

  /**
   * Goods without pictures, whether `pic` is missing or empty, need the larger top padding.
   * `belowBar` comes last in the style array, so its `paddingTop` replaces that of `top`. Goods
   * without a `cashBackTag` get a gap 8 high in place of the band.
   */
  protected renderTop(sku: MarketSku) {
    return (
      <View style={[styles.top, !sku.pic?.length && styles.belowBar]}>
        <ProductPictures pictures={sku.pic} height={stickerHeight(windowWidth)} whole={isSticker(sku)} />
        {sku.cashBackTag ? <ActivityBanner sku={sku} /> : <View style={styles.gap} />}
        <View style={productStyles.summary}>
          <View style={productStyles.prices}>
            <ReducedPrice goods={sku} size={26} />
            <ActivityTags goods={sku} />
          </View>
          <Text style={productStyles.title}>{sku.title}</Text>
          <GoodsNote text={sku.sizeAndPartTag} />
        </View>
      </View>
    );
  }

  /**
   * The threshold comes with the loaded page: 99 reads 满99包邮, and a missing one reads 满0包邮.
   */
  protected getPromises() {
    return ['优选产品', `满${this.state.page.freeShipping ?? 0}包邮`, '售后保障'];
  }

  /**
   * Positions count from 0, so in a window 390 wide the second item of a sticker's description is
   * 240 wide and the others are 390. Ordinary goods pass no `widthAt`.
   */
  protected renderDetails(sku: MarketSku) {
    return (
      <>
        {isSticker(sku) ? <StickerFacts sku={sku} /> : <SupplierFacts sku={sku} />}
        <ProductDescription items={sku.description} widthAt={isSticker(sku) ? stickerWidthAt : undefined} />
      </>
    );
  }

  /**
   * A whole product among the favourites carries an `_id` of its own, which `openSticker` would
   * take for a single item's. The kind is therefore worked out from the ids and handed over with
   * the item. The key is the index, as a favourite may lack an id.
   */
  protected renderFavorite(item: MarketCommodity, index: number) {
    return <FanMarketCommodity key={index} data={item} type={kindByIds(item)} />;
  }

  protected renderPickerPrice(sku: MarketSku) {
    return <ReducedPrice goods={sku} size={22} />;
  }

  /**
   * Does nothing while the service is not mounted.
   */
  protected onKeFuPress() {
    this.service.current?.contact();
  }

  /** A tourist may look at the specs through the "已选" row; confirming asks for the login. */
  protected alertPress(from: 'bar' | 'choiceRow') {
    // The check of `from` comes first, so for the row `passesLogin` is not called at all and
    // cannot bring up the login.
    return from === 'choiceRow' || passesLogin();
  }
}

const styles = StyleSheet.create({
  top: { paddingTop: STATUS_BAR_HEIGHT, backgroundColor: colors.white },
  belowBar: { paddingTop: TOP_BAR_HEIGHT },
  gap: { height: 8 },
});
