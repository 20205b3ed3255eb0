/*
 * Serves the equipment market: its home page, channels, categories, brands, search, special offers
 * and cart. Nearly everything is read from one shelf, either as products or as SKUs, and converted
 * by listed or listedSpu for the client. The offer lists are small functions shared by the home
 * page and their own endpoints, so both show the same goods. Membership is looked up per viewer
 * and added to the product page, the cart and the user's summary.
 */
import { isStaff } from '@/app/roles';
import type { MarketHomeData } from '@/features/market/home/api';
import { Seckill, type MarketBanner } from '@/features/market/types';
import { BRANDS } from '../../seed/mall/equipment';
import type { Sku } from '../../seed/mall/Shelf';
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
import { membershipOf, SECKILL_NOTE, YEARLY_SAVING } from '../mallPrices';
import { page } from '../paging';

/**
 * Prices split at 2000, which belongs to the second channel; the first goes by membership, so a
 * SKU can be in it and in one of the others. The skip name comes from the position: the third
 * channel is rivuv_channel_tab_3, which a home page banner points to, so reordering the channels
 * would redirect that banner.
 */
const CHANNELS = [
  { _id: 'channel-1', name: '会员专区', stylized_font: 1, has: (sku: Sku) => sku.membership === 1 },
  { _id: 'channel-2', name: '进阶器材', has: ({ price }: Sku) => price >= 2000 },
  { _id: 'channel-3', name: '日常耗材', has: ({ price }: Sku) => price < 2000 },
].map((channel, index) => ({ ...channel, skip: `rivuv_channel_tab_${index + 1}` }));

const HOT_WORDS = ['power-v', '一体针', '色料', '修复', '电池', '墨鹰'];

/** The equipment market's catalogue and cart. */
export function market({ api, market: server, world }: Backend) {
  const shelf = world.mall.equipment;
  // The condition sees the raw SKU, before listed converts it for the client.
  const leads = (has: (sku: Sku) => unknown) => leadSkus(shelf).filter(has).map(listed);
  const banner = (serial: number, type: number, url: string): MarketBanner => ({
    pic: world.cdn(`banner-mall-${serial}_W_690X250`),
    type,
    url,
  });

  // This and the lists below are functions, so each request sees the shelf as it is then.
  const hot = () => leads(({ membership }) => membership);
  const rebates = () => leads(({ rebate_price }) => rebate_price);
  const postFree = () => leads(({ post_free }) => post_free);
  const promotions = () => leads(({ salePromotion }) => salePromotion);
  const seckills = () => leads(({ seckillAt }) => seckillAt);
  // Cheap goods, leaving out those with a seckill. A SKU at 699 qualifies and one at 700 does not.
  const forNewcomers = () => leads(({ price, seckillAt }) => price < 700 && !seckillAt);

  server.get('/mall/homepage', (): MarketHomeData => {
    // Sold-out and not running seckills are kept off the home page, though the seckill lists still
    // contain them. The time shown is that of the first one left, or undefined if none is.
    const running = seckills().filter(({ state, stock }) => state === Seckill.running && stock);
    // Called without a parent, this gives the top categories; the home page adds four chosen
    // subcategories to them.
    const topLevel = subCategoriesOf(shelf);
    return {
      banner: [
        banner(0, 1, '/products?type=leastGood'),
        banner(1, 2, 'rivuv_channel_tab_3'),
        banner(2, 2, 'membership'),
      ],
      category: [...topLevel, ...shelf.categories.pick(['cate-1-1', 'cate-2-1', 'cate-3-2', 'cate-5-1'])],
      sec_kill: running,
      sec_kill_time: running[0]?.time_kill,
      hotGoods_tattooist: hot().slice(0, 4),
      rebate: rebates().slice(0, 2),
      salePromotion: promotions(),
      freeDeliver: postFree().slice(0, 2),
      noviciate_tattooist: forNewcomers().slice(0, 2),
      goods: topLevel.slice(0, 2).map((category) => ({
        category,
        type: 'spu',
        list: spusIn(shelf, category._id)
          .slice(0, 2)
          .map((spu) => listedSpu(shelf, spu)),
      })),
    };
  });
  server.get('/mall/channel/list', () => CHANNELS);
  server.get('/mall/channel/goods/list', ({ fields }) => {
    // With an unknown channel the condition is never true, so the answer is an empty list.
    const channel = CHANNELS.find(({ _id }) => _id === fields.channel_id);
    return {
      list: page(
        leads((sku) => channel?.has(sku)),
        fields,
      ),
    };
  });
  // So that the red packet can be seen, the staff member's seeded orders do not count.
  server.get('/user/order/welfare', ({ user }) => ({
    isFirstOrder: !world.buyers.orders.all.some(
      ({ userId, payBy }) => userId === user.userId && (payBy || !isStaff(user)),
    ),
    amount: '30',
  }));

  server.get('/mall/category/list', () => subCategoriesOf(shelf));
  api.get('/new/mall/category/info', ({ fields }) => {
    const { _id, name } = shelf.categories.get(fields._id);
    // Top categories alternate between two banner pictures: the one at index 2 gets picture 0 and
    // the one at index 3 gets picture 1.
    const serial = subCategoriesOf(shelf).findIndex((category) => category._id === _id) % 2;
    return {
      banner: [banner(serial, 1, `/products?type=SPUs&_id=${_id}&title=${name}`)],
      subCategory: subCategoriesOf(shelf, _id),
    };
  });
  // A tree of two levels: each top category with its direct subcategories.
  server.get('/commodity/list/category', () =>
    subCategoriesOf(shelf).map((category) => ({
      ...category,
      children: subCategoriesOf(shelf, category._id),
    })),
  );
  // The picture number is given before filtering, so a brand keeps its picture whichever category
  // is asked for. Brands without a product in the category are dropped.
  server.get('/commodity/list/brand', ({ fields }) =>
    BRANDS.map((brand, index) => ({ ...brand, pic: world.cdn(`brand-${index + 1}`) })).filter(({ _id }) =>
      spusIn(shelf, fields.category_id).some(({ brand_id }) => brand_id === _id),
    ),
  );

  server.get('/commodity/list', ({ fields }) => {
    // Without a brand_id products of all brands pass.
    const spus = spusIn(shelf, fields.category_id).filter(
      ({ brand_id }) => !fields.brand_id || brand_id === fields.brand_id,
    );
    // Cut to a page first, so only the products on it are converted.
    return { list: page(spus, fields).map((spu) => listedSpu(shelf, spu)) };
  });
  server.get('/commodity/list/skusByspu', ({ fields }) => ({
    list: page(skusOnSale(shelf, shelf.spus.get(fields.spu_id)._id), fields).map(listed),
  }));
  server.get('/mall/search/key/list', () =>
    HOT_WORDS.map((tag, index) => ({ tag, recommend: Number(index < 2) })),
  );
  server.get('/mall/search/commodity/list', ({ fields }) => {
    // The search word arrives URI-encoded; it is decoded, trimmed and lowercased to match the text
    // below.
    const word = decodeURI(fields.search ?? '')
      .trim()
      .toLowerCase();
    // Title and supplier are searched as one text, so either may contain the word.
    const found = skusOnSale(shelf).filter(({ title, supplier }) =>
      `${title} ${supplier}`.toLowerCase().includes(word),
    );
    return { list: page(found, fields).map(listed) };
  });

  server.get('/rebate/list', rebates);
  server.get('/freeDeliver/list', postFree);
  server.get('/salePromotion/list', promotions);
  // The same handler answers under two paths.
  server.get('/seckill/list', seckills);
  server.get('/mall/seckill/list', seckills);
  api.get('/new/mall/hotGoods/list', hot);
  api.get('/new/mall/noviciate/list', forNewcomers);
  // The last ten of the lead SKUs, in shelf order.
  api.get('/new/mall/leastGoods/list', () => leadSkus(shelf).slice(-10).map(listed));

  // Takes the viewer rather than the user, since the page can be asked for without one.
  server.get('/mall/commoditypage', ({ fields, viewer }) => ({
    ...productPage(world, shelf, fields),
    userMembership: { membership: membershipOf(world, viewer) },
  }));

  serveCart(server, '/cart', shelf);
  server.get('/mall/cart/list', ({ user }) => {
    // Looked up once, so the cart lines and the membership in the answer rest on the same value.
    const membership = membershipOf(world, user);
    return {
      list: cartLines(shelf, user, membership),
      membership,
      seckillDes: SECKILL_NOTE,
      saveMoney: YEARLY_SAVING,
    };
  });
  // cartCount is the number of entries in the cart.
  server.get('/mall/user/info', ({ user }) => ({
    cartCount: shelf.cartOf(user.userId).size,
    wxNum: 'quorlin_qicai',
    membership: membershipOf(world, user),
    saveMoney: YEARLY_SAVING,
  }));
}
