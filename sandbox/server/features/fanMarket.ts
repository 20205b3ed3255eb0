/*
 * Serves the sticker shop from one shelf of world.mall: home page, categories, goods, cart and
 * customer service. The catalogue and price helpers do the look-ups, and the handlers here choose
 * between single skus and whole products. The cart's contents are kept by the shelf per user,
 * while totals are worked out on each request.
 */
import { parseRecord } from '@/app/json';
import type { OffDutyInfo } from '@/features/fanMarket/api';
import { canBuy } from '@/features/market/cart/cartRules';
import type { MarketBanner } from '@/features/market/types';
import type { Spu } from '../../seed/mall/Shelf';
import { STICKER_OFFERS } from '../../seed/mall/stickers';
import type { Backend } from '../Endpoints';
import { cartLines, serveCart } from '../mallCart';
import {
  leadSkus,
  listed,
  listedSpu,
  productPage,
  skusOnSale,
  spusIn,
  subCategoriesOf,
} from '../mallCatalogue';
import { goodsLine } from '../mallPrices';
import { page } from '../paging';

const OFFICE_HOURS = { from: 9, to: 21 };

/** In yuan, after the full reduction. */
function totalAmountOf(lines: ReturnType<typeof goodsLine>[]) {
  // Line prices are in tenths of a yuan, which is why the yuan amounts of the offer are multiplied
  // by 10 and the result is divided by 10.
  const sum = (counted: typeof lines) =>
    counted.reduce((total, { price, quantity }) => total + price * quantity, 0);
  const { cashBackFrom, cashBack } = STICKER_OFFERS;
  // Only tagged lines count towards the threshold, but the reduction comes off the whole sum, and
  // once. Were cashBackFrom 100 and cashBack 10, tagged lines of 1000 plus others of 200 would
  // give (1200 - 100) / 10 = 110 yuan.
  const isReduced = sum(lines.filter(({ cashBackTag }) => cashBackTag)) >= cashBackFrom * 10;
  return (sum(lines) - (isReduced ? cashBack * 10 : 0)) / 10;
}

/** The sticker shop's catalogue, cart and customer service. */
export function fanMarket({ market, world }: Backend) {
  const shelf = world.mall.sticker;
  const banner = (serial: number, type: number): MarketBanner => ({
    pic: world.cdn(`banner-sticker-${serial}_W_690X250`),
    type,
    url: `${world.origin}/web/article/${serial + 1}`,
  });
  // The product's id moves to spu_id, and _id is blanked after the spread so that the entry cannot
  // be taken for a sku.
  const wholeProduct = (spu: Spu) => ({ ...listedSpu(shelf, spu), _id: undefined, spu_id: spu._id });

  market.get('/mall/sticker/homepage', ({ fields }) => {
    // Every fourth item stands for a whole product.
    const goods = leadSkus(shelf).map((sku, index) =>
      index % 4 === 3 ? wholeProduct(shelf.spus.get(sku.spu_id)) : listed(sku),
    );
    return { banner: [banner(0, 3), banner(1, 2)], select: page(goods, fields) };
  });
  market.get('/mall/sticker/category/list', () => subCategoriesOf(shelf));
  market.get('/mall/sticker/category/info', ({ fields }) => ({
    banner: [banner(1, 2)],
    subCategory: subCategoriesOf(shelf, shelf.categories.get(fields._id)._id),
  }));
  market.get('/mall/sticker/commodity/list', ({ fields }) => ({
    list: page(spusIn(shelf, fields.category_id), fields).map(wholeProduct),
  }));
  market.get('/mall/sticker/commodity/list/skusByspu', ({ fields }) => {
    // A spu_id asks for the skus of that one product; without it the answer is the lead skus of
    // the category's products.
    const skus = fields.spu_id
      ? skusOnSale(shelf, fields.spu_id)
      : leadSkus(shelf, spusIn(shelf, fields.category_id));
    return { list: page(skus, fields).map(listed) };
  });
  market.get('/mall/sticker/commoditypage', ({ fields }) => ({
    ...productPage(world, shelf, fields),
    freeShipping: STICKER_OFFERS.freeShipping,
  }));

  serveCart(market, '/mall/sticker/cart', shelf);
  market.get('/mall/sticker/cart/list', ({ user }) => {
    const list = cartLines(shelf, user);
    // Lines that fail canBuy stay in the list but add nothing to the total.
    return { list, totalAmount: totalAmountOf(list.filter(canBuy)) };
  });
  market.get('/mall/sticker/cart/select/totalAmount', ({ fields }) => {
    // skus maps sku ids to counts. Prices are looked up on the shelf and the cart is not
    // consulted, so the sum follows the request's own quantities.
    const quantities = Object.entries(parseRecord(fields.skus));
    return {
      totalAmount: totalAmountOf(
        quantities.map(([_id, count]) => goodsLine(shelf.skus.get(_id), Number(count))),
      ),
    };
  });

  market.get('/mall/sticker/user/info', ({ user }) => ({ cartCount: shelf.cartOf(user.userId).size }));
  market.get('/mall/sticker/customer/service', (): OffDutyInfo => {
    const { from, to } = OFFICE_HOURS;
    const hour = new Date().getHours();
    // type is 1 from 9:00 until just before 21:00 by the server's local clock: hour 20 gives 1,
    // hour 21 gives 0.
    return {
      type: Number(hour >= from && hour < to),
      fanShopKefuWX: 'quorlin_tiezhi',
      list: [
        { title: '服务时间：', content: `每天 ${from}:00 至 ${to}:00` },
        { title: '发货说明：', content: '下午四点前付款的订单当天发出' },
      ],
    };
  });
}
