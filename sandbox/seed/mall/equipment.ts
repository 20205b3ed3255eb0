/*
 * Seeds the shelf of the equipment market from a table of rows. Each row becomes a product whose
 * specs are multiplied out into SKUs by `productOf`; the row's optional function then adds what is
 * special about the offer, such as a member price, a seckill or a rebate. Brand, pictures, place
 * and supplier follow from the row's position. Once the shelf stands, two products get extra
 * fields by id, so those lines depend on the order of the rows too.
 */
import { OFF_SHELF, Seckill } from '@/features/market/types';
import { cycle } from '../lists';
import type { Cdn } from '../pictures';
import { categoriesOf, productOf, specId, valueId, type ProductDraft } from './products';
import { Shelf, type Sku } from './Shelf';

const HOUR = 3_600_000;

/**
 * Position gives the ids: the category '2-1' of a row means the second key here and its first
 * child. The keys must also stay in step with DRAWINGS.
 */
const CATEGORIES = {
  纹身机: ['马达笔', '线圈机'],
  针嘴: ['一体针', '传统长针'],
  色料: ['黑灰色料', '彩色套装'],
  电源: ['无线电源', '台式电源'],
  护理耗材: ['修复护理', '转印清洁'],
};

/** What the CDN draws for each top-level category. */
const DRAWINGS = ['machine', 'needles', 'inks', 'power', 'care'];

export const BRANDS = ['墨鹰', '青锋', '朱雀', '北辰', '山海', '白泽'].map((name, index) => ({
  _id: `brand-${index + 1}`,
  name,
}));

/**
 * Used twice: flattened as the values of a spec in ROWS, and grouped in the strategy of the same
 * product. Sharing the names keeps the value ids of both equal.
 */
const NEEDLE_GROUPS = { 圆收口: ['3RL', '5RL', '9RL'], 弧形排针: ['9RM', '13RM'] };

const COLOURS = { 颜色: ['曜石黑', '中国红', '香槟金'] };
const VOLUMES = { 容量: ['30ml', '120ml'] };

/**
 * Gets the SKU's final price and its position. The result is laid over the common fields, so it
 * can replace any of them.
 */
type Extras = (price: number, index: number) => Partial<Sku>;

/**
 * Takes 95% and 88% of the price, rounded to tens: 12990 gives 12340 and 11430.
 */
const member: Extras = (price) => ({
  membership: 1,
  membershipPrice: Math.round(price * 0.095) * 10,
  superMembershipPrice: Math.round(price * 0.088) * 10,
});

/**
 * The higher former price is 130%, so 355 gives 460. The stock goes round by position, which
 * leaves the third SKU sold out.
 */
const onSale: Extras = (price, index) => ({
  salePromotion: 1,
  price_cost: Math.round(price * 0.13) * 10,
  stock: cycle([8, 36, 0], index),
});

/**
 * The deadline counts from the moment of seeding. Here `price` is already the lowered one and
 * `price_cost` is 140% of it, so 990 gives 1390. `extra` comes last so that a row can replace the
 * stock of 18.
 */
const running =
  (hours: number, extra?: Partial<Sku>): Extras =>
  (price) => ({
    seckill_status: Seckill.running,
    seckillAt: Date.now() + hours * HOUR,
    price_cost: Math.round(price * 0.14) * 10,
    stock: 18,
    ...extra,
  });

/**
 * Before the start `price` stays the normal one, and the lowered price and its stock have fields
 * of their own: 6800 gives a `price_seckill` of 4760.
 */
const coming =
  (hours: number): Extras =>
  (price) => ({
    seckill_status: Seckill.coming,
    seckillAt: Date.now() + hours * HOUR,
    price_seckill: Math.round(price * 0.07) * 10,
    stock_seckill: 20,
  });

/**
 * A tenth of the price, rounded to tens: 4580 gives 460.
 */
const rebate: Extras = (price) => ({ rebate_price: Math.round(price / 100) * 10 });
const postFree: Extras = () => ({ post_free: 1 });

type Row = [
  title: string,
  category: string,
  price: number,
  specs: ProductDraft['specs'],
  slogan?: string,
  Extras?,
];

// A product's id follows its position here; `ids.goods` names the notable ones.
const ROWS: Row[] = [
  [
    'Power-V 无线纹身笔',
    '1-1',
    12990,
    { ...COLOURS, 行程: ['3.5mm', '4.0mm'] },
    '割线打雾一支搞定',
    (price, index) => ({ ...member(price, index), post_free: 1, label: ['爆款'] }),
  ],
  [
    '安全回弹一体针 20支装',
    '2-1',
    680,
    { 针型: Object.values(NEEDLE_GROUPS).flat() },
    '独立灭菌包装',
    member,
  ],
  ['纯黑割线色料', '3-1', 990, VOLUMES, '黑度高，不易晕色', running(5.5)],
  ['迷你无线电池', '4-1', 2590, { 接口: ['RCA', 'DC'] }, '续航八小时', running(5.5, { super_kill: 1 })],
  ['手工纯铜线圈机', '1-2', 6800, { 用途: ['割线', '打雾'] }, '老师傅逐台调校', coming(3)],
  ['草本修复膏', '5-1', 355, { 规格: ['15g', '50g', '150g'] }, '清爽不油腻', onSale],
  ['东方传统十二色套装', '3-2', 4580, VOLUMES, '朱红靛蓝一次配齐', rebate],
  ['双路数显电源', '4-2', 3990, COLOURS, undefined, postFree],
  ['学徒入门全套装', '1-1', 5990, {}, '开箱即可练习', postFree],
  [
    '转印凝胶',
    '5-2',
    125,
    { 容量: ['60ml', '250ml', '500ml'] },
    undefined,
    (_, index) => cycle([{}, { stock: 0 }, { status: OFF_SHELF }], index),
  ],
  [
    '轻羽短款马达笔',
    '1-1',
    8990,
    COLOURS,
    '仅重118克',
    (price, index) => ({ ...member(price, index), label: ['新品'] }),
  ],
  ['灰阶打雾四件套', '3-1', 2280, VOLUMES, undefined, rebate],
  ['传统长针 50支装', '2-2', 450, { 针型: ['5RL', '7M1', '11M1'] }, undefined, postFree],
  ['透气修复贴膜', '5-1', 590, { 长度: ['5米', '10米'] }, '防水透气，一贴三天', onSale],
  ['磁吸快充电池双只装', '4-1', 4290, {}, undefined, running(5.5, { stock: 1 })],
  ['水彩风八色套装', '3-2', 3280, {}, '通透好过渡', coming(60)],
  ['绿皂清洁浓缩液', '5-2', 290, { 容量: ['500ml', '1L'] }, undefined, member],
  ['点刺专用一体针', '2-1', 720, { 针型: ['1RL', '3RL'] }, undefined, rebate],
  ['可调行程直驱机', '1-1', 15800, COLOURS, '六档行程随手切换', member],
  ['复古铁框打雾机', '1-2', 4200, {}, undefined, running(5.5, { stock: 0 })],
];

export function seedEquipment(cdn: Cdn) {
  // Products stay below serial 200 and categories start at 300, so the two never share a picture.
  const picture = (top: number, serial: number) => cdn(`goods-${cycle(DRAWINGS, top)}-${serial}`);

  const products = ROWS.map(([name, category, basePrice, specs, slogan, extras], row) => {
    const brand = cycle(BRANDS, row);
    // Each row has ten serials to itself. In '2-1' the parse stops at the dash, and 2 - 1 picks
    // 'needles'; the first picture of that second row is `goods-needles-10`.
    const draw = (serial: number) => picture(Number.parseInt(category, 10) - 1, row * 10 + serial);
    return productOf({
      _id: `goods-${row + 1}`,
      title: `${brand.name} ${name}`,
      category_id: `cate-${category}`,
      brand_id: brand._id,
      specs,
      sku(index) {
        // Each further SKU costs about 5% of the base more, in tens: 12990 is followed by 13640,
        // then 14290.
        const price = basePrice + index * Math.round(basePrice / 200) * 10;
        return {
          price,
          slogan,
          membership: 0,
          pic: [draw(index), draw(index + 1), draw(index + 2)],
          brand: brand.name,
          place: row % 4 === 3 ? undefined : cycle(['浙江义乌', '广东深圳', '江苏苏州'], row),
          supplier: row % 2 ? '杭州青锋器材有限公司' : '广州墨鹰贸易有限公司',
          description: [
            {
              key: 'text',
              value: `${name}由${brand.name}原厂直供，每一批次都经过抽检。收货七天内未拆封可退换。`,
            },
            { key: 'pic', value: `${draw(7)}_W_750X560` },
            { key: 'text', value: '请存放在阴凉干燥处。一次性耗材切勿重复使用。' },
            { key: 'pic', value: `${draw(8)}_W_750X750` },
          ],
          ...extras?.(price, index),
        };
      },
    });
  });

  const shelf = new Shelf(
    categoriesOf('cate', CATEGORIES, (top, sub) => picture(top, 300 + sub)),
    products,
  );
  // Each group maps value ids to names, as in `value-3RL` to `3RL`.
  const groups = Object.entries(NEEDLE_GROUPS).map(([group, values]) => [
    group,
    Object.fromEntries(values.map((value) => [valueId(value), value])),
  ]);
  // These ids stand for the second and ninth rows. A row inserted before them would hand the
  // strategy and `buy_now` to other products.
  shelf.spus.get('goods-2').strategy = { [specId('针型')]: Object.fromEntries(groups) };
  shelf.spus.get('goods-9').buy_now = 1;
  return shelf;
}
