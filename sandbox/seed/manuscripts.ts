/*
 * Builds a table of designs, some free and some for sale, from short rows, and a list of orders
 * for the paid ones. In seedManuscripts a row's position decides its id, age, pictures and visit
 * count, and the row's own extras are laid on top. seedManuscriptOrders looks designs and buyers
 * up by id, so both tables must be filled before it runs, and orderOf shapes each pair into an
 * order.
 */
import { FeedType, ReviewState } from '@/app/records/feed';
import type { Manuscript } from '@/app/records/manuscript';
import type { ManuscriptOrder } from '@/features/manuscript/types';
import { newPost, type Post } from './feeds';
import { ids } from './ids';
import { cycle, scatter, times } from './lists';
import { genreTagsOf, motifs, sketch, tagOf, type Cdn, type Motif } from './pictures';
import { Table } from './Table';
import { hoursAgo } from './time';
import type { User } from './users';

export type Design = Post & Manuscript;

const { tattooist, owner, master, freelancer } = ids.users;
/**
 * Also the switch between the two kinds: a row at this price becomes a freeManuscript and gets
 * none of the sale fields.
 */
const FREE = 0;

// prettier-ignore
const designs: [authorId: string, title: string, Motif, price: number, Partial<Design>?][] = [
  [master, '荆棘与玫瑰', 'rose', 128], ['10023', '山间月', 'mountain', FREE],
  [owner, '鲤跃龙门半甲', 'koi', 499, { manuscriptType: 1, stock: 1 }], ['10019', '蝶恋', 'butterfly', FREE],
  ['10021', '十二瓣曼陀罗', 'mandala', 68], ['10022', '双飞燕', 'swallow', FREE],
  [tattooist, '雨后新荷', 'lotus', 99], [freelancer, '衔尾', 'snake', FREE],
  ['10020', '夜行者', 'moth', 268], ['10018', '月相一组', 'moon', FREE],
  ['10022', '真心与匕首', 'dagger', 39.9], [tattooist, '一叶轻舟', 'wave', FREE],
  ['10017', '富贵长春', 'peony', 188], ['10019', '窗台上的迷迭香', 'sprig', FREE],
  ['10023', '旅人的罗盘', 'compass', 58], [freelancer, '风的形状', 'feather', FREE],
  [master, '落在肩上的蝶', 'butterfly', 88], [owner, '浪花练习稿', 'wave', FREE],
  ['10021', '月下飞蛾', 'moth', 9.9], ['10017', '半开', 'lotus', FREE],
  ['10018', '小小锦鲤', 'koi', FREE], [master, '一枝芍药', 'peony', FREE],
  [owner, '白蛇', 'snake', 399, { manuscriptType: 1, stock: 0 }],
  [tattooist, '千里江山', 'mountain', 299, { application: ReviewState.inReview }],
  [tattooist, '双鱼', 'koi', 158, { application: ReviewState.rejected, remark: '图片带有水印，请上传原图' }],
  [tattooist, '残荷', 'lotus', 79, { sale: 0 }],
];

const advice = [
  '适合小臂或小腿，建议不小于十二厘米。',
  '线稿和上色稿都在，可以直接转印。',
  '放在肩胛或大腿外侧最舒展。',
  '细节比较多，缩小时请适当删减。',
];

export function seedManuscripts(cdn: Cdn, users: Table<User>) {
  // Ids come from the row's position, so inserting a row in the middle renumbers those after it,
  // and the orders below name manuscript-11 and manuscript-17 literally.
  const items = designs.map(([authorId, title, motif, price, more], index): Design => {
    const shape = cycle(['tall', 'square', 'tall'] as const, index);
    // Rows get three, two, one, then three pictures again. Variants start at index * 10, so row 4
    // uses 40, 41 and so on, and no two rows share a drawing.
    const urls = times(3 - (index % 3), (n) => cdn(sketch(motif, index * 10 + n, shape)));
    // Applied only when the price is not FREE. Both manuscript lists are the same array as
    // image_urls, so changing one in place changes all three.
    const forSale = {
      type: FeedType.paidManuscript,
      price,
      stock: 20,
      manuscript_urls: urls,
      manuscript_detail_urls: urls,
      manuscript_video_url: index % 4 === 0 ? cdn('video/sample.mp4') : '',
    };
    // Spread order matters: the sale fields replace what newPost set, and the row's extras come
    // last. That is how the white snake at 399 ends with stock 0 instead of 20.
    return {
      ...newPost(`manuscript-${index + 1}`, users.get(authorId), hoursAgo(7.5 + index * 29)),
      title,
      content: `原创${motifs[motif].element}手稿。${cycle(advice, index)}`,
      tag: tagOf(motif),
      genreTagStr: genreTagsOf(motif),
      image_urls: urls,
      application: ReviewState.approved,
      sale: 1,
      recommend: Number(index < 12),
      visitCount: 80 + scatter(index, 5000),
      ...(price === FREE ? { type: FeedType.freeManuscript } : forSale),
      ...more,
    };
  });
  return new Table('手稿', '_id', items);
}

export function orderOf(
  design: Design,
  buyerInfo: User,
  billId: string,
  createdTime: string,
): ManuscriptOrder {
  // The seller is the design's own userInfo. The price is copied, so a later change to the design
  // leaves the order's amount alone.
  const { _id, image_urls: pics, price, userInfo } = design;
  return { billId, createdTime, commodityInfo: { _id, pics, price }, userInfo, buyerInfo, orderType: 3 };
}

/** The paid orders, newest first. */
export function seedManuscriptOrders(manuscripts: Table<Design>, users: Table<User>) {
  const { fan, otherFan } = ids.users;
  const { bought, onShelf, offShelf, soldOut } = ids.manuscripts;
  // prettier-ignore
  const sales = [
    [fan, bought], [otherFan, onShelf], [fan, onShelf], [tattooist, 'manuscript-17'],
    [owner, 'manuscript-11'], [otherFan, soldOut], [master, offShelf],
  ];
  // Both the bill number and the time fall with the index: the first order ends in 640 and is 5
  // hours old, the second ends in 603 and is 26 hours old.
  return sales.map(([buyerId, _id], index) =>
    orderOf(
      manuscripts.get(_id),
      users.get(buyerId),
      `92202518${640 - index * 37}`,
      hoursAgo(5 + index * 21),
    ),
  );
}
