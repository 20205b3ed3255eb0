/*
 * Produces the posts of the second-hand market as a plain array, newest first. One inner function
 * makes a post from a seller and an index, and the index picks the goods, the number of pictures
 * and the visit count. City and contact details are read from the seller's record, so the users
 * must exist beforehand.
 */
import { secondHandFeed } from '@/features/job/secondHand/content';
import { newPost, type Post } from './feeds';
import { ids } from './ids';
import { cycle, scatter, times } from './lists';
import type { Cdn } from './pictures';
import { nameOfRegion } from './places';
import type { Table } from './Table';
import { daysAgo, hoursAgo } from './time';
import type { User } from './users';

/** What the CDN draws for a goods picture goes by its number. */
const Drawing = { cartridges: 0, machine: 1, inks: 2 };

// prettier-ignore
const goods = [
  ['马达笔，带电源和脚踏', '今年三月', '1380 元', '680 元', '九成新，换机器了所以转。交易方式：面交或者快递都可以。', Drawing.machine],
  ['一体针 1203RL 两盒', '上个月', '260 元', '150 元', '型号买错了，独立灭菌包装都没拆，有效期还有三年。', Drawing.cartridges],
  ['色料十二色套装', '今年六月', '960 元', '600 元', '全新未开封，展会上多拿了一套，有购买记录。', Drawing.inks],
  ['无线纹身笔，双电池', '去年十月', '2600 元', '1500 元', '行程 3.5，打雾很稳，一块电池能用五个小时。', Drawing.machine],
  ['黑灰雾色料四瓶', '两个月前', '420 元', '260 元', '改做彩色用不上了，封口完好，打包出。', Drawing.inks],
] as const;

const SELLERS = ['10017', '10020', '10023', '10019', '10022', '10021'];
const PICTURE_COUNTS = [3, 1, 4, 2];

export function seedSecondHand(cdn: Cdn, users: Table<User>) {
  function offer(_id: string, sellerId: string, created: string, index: number): Post {
    const seller = users.get(sellerId);
    const [productName, buyTime, buyPrice, transferPrice, otherDesc, drawing] = cycle(goods, index);
    const city = { cityCode: String(seller.city), cityName: nameOfRegion(seller.city) };
    const contact = { phoneNum: seller.phonenum ?? '', wxNum: seller.wxNum ?? '' };
    // Multiplying by three and adding the drawing keeps the remainder equal to the drawing: the
    // first machine picture is 20 * 3 + 1 = 61, and the next ones are 64 and 67.
    const pictures = times(cycle(PICTURE_COUNTS, index), (n) =>
      cdn(`goods-${(index + n + 20) * 3 + drawing}_W_800X800`),
    );
    return {
      ...newPost(_id, seller, created),
      ...secondHandFeed(
        { ...city, ...contact, productName, buyTime, buyPrice, transferPrice, otherDesc },
        pictures,
      ),
      visitCount: 40 + scatter(index, 900),
    };
  }

  // The generated offers are 18 to 62 days old. Their goods start from index 1, since the first
  // offer has taken index 0.
  return [
    offer(ids.feeds.secondHand, ids.users.unapproved, hoursAgo(30), 0),
    ...times(23, (n) => offer(`second-hand-${n + 1}`, cycle(SELLERS, n), daysAgo(18 + n * 2), n + 1)),
  ];
}
