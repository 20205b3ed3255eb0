/*
 * Seeds the sticker shop: a table of designs, each sold in two sizes and two pack counts, and one
 * care product that is no sticker. Prices, tags and labels are worked out from the row and the
 * SKU's position, so moving a design changes its offer as well as its id. The amounts in the
 * cash-back and postage tags come from the exported offers, which keeps the texts in line with
 * them.
 */
import { OFF_SHELF } from '@/features/market/types';
import { cycle } from '../lists';
import { art, motifs, sketch, type Cdn, type Motif } from '../pictures';
import { categoriesOf, productOf } from './products';
import { Shelf } from './Shelf';

/** The sticker shop's activities, in yuan. */
export const STICKER_OFFERS = { cashBackFrom: 49, cashBack: 5, freeShipping: 29 };

const CATEGORIES = {
  风格: ['东方传统', '小清新', '暗黑', '几何'],
  部位: ['手臂', '锁骨', '脚踝'],
  周边: ['贴后护理'],
};

/**
 * The first four designs also lend their sketches to the four style categories, in the same order.
 * The category itself takes the last design, since its `sub` of 0 gives 0 + 13 - 1 = 12.
 */
const DESIGNS: [Motif, name: string, category: string][] = [
  ['koi', '锦鲤跃浪', '1-1'],
  ['rose', '一枝玫瑰', '1-2'],
  ['moth', '月下飞蛾', '1-3'],
  ['compass', '远行罗盘', '1-4'],
  ['peony', '富贵牡丹', '1-1'],
  ['butterfly', '水彩蝴蝶', '2-2'],
  ['wave', '浮世浪花', '2-1'],
  ['sprig', '山野小枝', '2-3'],
  ['snake', '灵蛇绕臂', '2-1'],
  ['lotus', '水墨莲花', '1-1'],
  ['moon', '星月夜', '1-2'],
  ['mandala', '点刺曼陀罗', '1-4'],
  ['swallow', '归燕', '2-2'],
];

const SIZES = ['小号', '大号'];
/**
 * In the order of SIZES.
 */
const MEASURES = ['6×6cm', '12×15cm'];

function seedSticker(cdn: Cdn, [motif, name, category]: (typeof DESIGNS)[number], row: number) {
  const { cashBackFrom, cashBack, freeShipping } = STICKER_OFFERS;
  const part = cycle(['手臂#小腿', '锁骨#手腕', '后背#手臂', '脚踝#耳后'], row);
  return productOf({
    _id: `sticker-${row + 1}`,
    title: `${name} 防水纹身贴`,
    category_id: `sticker-cate-${category}`,
    specs: { 尺寸: SIZES, 张数: ['2张', '5张'] },
    sku(index) {
      // The first design costs 99, 159, 219 and 279 in its four variants.
      const price = cycle([99, 129, 159, 89], row) + index * 60;
      // The pack count varies fastest, so positions 0 and 1 are the small size and 2 and 3 the
      // large one. A third pack count would break the division by 2.
      const measure = cycle(MEASURES, Math.floor(index / 2));
      // The spread at the end comes last to override the stock. It applies to the fifth design
      // alone: `sticker-5-2` has 3 left, `sticker-5-3` is sold out and `sticker-5-4` is off the
      // shelf. For other rows it spreads false, which adds nothing.
      return {
        price,
        price_cost: row % 2 ? undefined : price + 70,
        pic: [sketch(motif, index + 1, 'square'), art(motif, 1, 'square'), art(motif, 2, 'square')].map(cdn),
        slogan: row % 3 ? undefined : '草本果汁，可留两周',
        label: row % 5 === 1 ? ['新品'] : undefined,
        sticker: 1,
        styleTags: motifs[motif].style,
        elementTags: motifs[motif].element,
        partTags: part,
        sizeTags: measure,
        sizeAndPartTag: `${measure} | 适合${part.replace('#', '、')}`,
        cashBackTag: row % 4 === 3 ? undefined : `满${cashBackFrom}减${cashBack}`,
        postageTag: `满${freeShipping}包邮`,
        description: [
          { key: 'text', value: '撕去透明膜，图案朝下贴在干净的皮肤上，用湿毛巾按压三十秒后揭开。' },
          { key: 'pic', value: cdn(sketch(motif, 5)) },
          { key: 'pic', value: cdn(art(motif, 3, 'wide')) },
        ],
        ...(row === 4 && cycle([{}, { stock: 3 }, { stock: 0 }, { status: OFF_SHELF }], index)),
      };
    },
  });
}

export function seedStickers(cdn: Cdn) {
  // Without specs there is still one combination, the empty one, so this yields a single SKU,
  // `sticker-care-1`.
  const care = productOf({
    _id: 'sticker-care',
    title: '纹身贴定色喷雾',
    category_id: 'sticker-cate-3-1',
    specs: {},
    sku: () => ({
      price: 199,
      pic: [cdn('goods-care-41')],
      brand: '白泽',
      place: '广东广州',
      supplier: '广州墨鹰贸易有限公司',
      description: [{ key: 'text', value: '贴好后喷一层，颜色更自然，不反光。' }],
    }),
  });
  // Parts of the body go without pictures.
  const categories = categoriesOf('sticker-cate', CATEGORIES, (top, sub) =>
    cycle(
      [cdn(sketch(cycle(DESIGNS, sub + DESIGNS.length - 1)[0], 1, 'square')), '', cdn('goods-care-41')],
      top,
    ),
  );
  return new Shelf(categories, [...DESIGNS.map((design, row) => seedSticker(cdn, design, row)), care]);
}
