/*
 * Derives three tables from the seeded shops: pictures of works, reviews and requests to join.
 * Works and reviews are generated per shop, with the shop's position choosing how many there are
 * and where the lists of motifs, texts and reviewers start. Reviews name a clerk of the shop, so
 * users must have joined their shops before this runs. Records point back to their shop by
 * companyId, which the exported filter uses.
 */
import type { CompanyAssessment } from '@/app/api/companyAssessments';
import type { CompanyWork } from '@/app/api/companyPictures';
import type { Shop } from './companies';
import { ids } from './ids';
import { cycle, times } from './lists';
import { art, motifs, type Cdn, type Motif } from './pictures';
import { Table } from './Table';
import { daysAgo } from './time';
import type { User } from './users';

type OfShop<Item> = Item & { companyId: string };

export type ShopReview = OfShop<CompanyAssessment>;

/**
 * Object.keys returns plain strings, hence the cast. The order of the keys decides which picture a
 * work or review gets.
 */
const MOTIFS = Object.keys(motifs) as Motif[];
const REVIEWERS = [ids.users.otherFan, '10024', '10025', '10026', '10027', '10028', '10029', '10030'];

/** By the shop's place in the seed. The last one has only just opened. */
const WORK_COUNTS = [24, 12, 9, 4, 6, 0];
/**
 * Read through cycle, as the work counts are, so a seventh shop would start over with 12. A shop
 * with a count above 0 needs at least one clerk, because its reviews mention one.
 */
const REVIEW_COUNTS = [12, 6, 4, 3, 2, 0];

// prettier-ignore
const REVIEWS: [content: string, marks: [total: number, effect: number, place: number, service: number], pictures: number][] = [
  ['手稿改了三遍都没有不耐烦，针具当面拆封，线条比我想的还要细。恢复了一个月，颜色很稳，已经约了第二个。', [5, 5, 5, 5], 5],
  ['第一次纹身，全程都在确认我疼不疼。店里很干净，还送了修复膏。', [5, 5, 4, 5], 2],
  ['效果没得说，就是周末人多，等了四十分钟才开始。', [4, 5, 4, 3], 0],
  ['遮盖十年前的旧图，现在完全看不出原来的样子。', [5, 5, 5, 4], 3],
  ['图还不错，位置有点难找，建议门口加个指示牌。', [3, 4, 2, 3], 1],
  ['和朋友一起来的，报价清楚，没有任何加项。', [5, 4, 5, 5], 0],
  ['约好的时间被改了两次，希望排期能再靠谱一点。', [2, 3, 3, 1], 0],
];

function seedWorks(cdn: Cdn, shops: Shop[]) {
  return shops.flatMap(({ companyId }, place) =>
    times(cycle(WORK_COUNTS, place), (index): OfShop<CompanyWork> => ({
      _id: `shop-work-${companyId}-${index + 1}`,
      image: cdn(art(cycle(MOTIFS, place * 5 + index), 20 + index, 'square')),
      companyId,
    })),
  );
}

function seedReviews(cdn: Cdn, shops: Shop[], users: Table<User>) {
  return shops.flatMap(({ companyId, clerkIdList }, place) =>
    times(cycle(REVIEW_COUNTS, place), (index): ShopReview => {
      // Shop 0 with index 7 reuses the first text but has the eighth reviewer, as there are seven
      // texts and eight reviewers. Later reviews are older and less liked: index 11 is 101 days
      // old with 4 likes, and a fifteenth would fall below zero.
      const [content, [total, effect, environment, service], pictures] = cycle(REVIEWS, place + index);
      return {
        _id: `shop-review-${companyId}-${index + 1}`,
        userInfo: users.get(cycle(REVIEWERS, place + index)),
        atUserList: [users.get(cycle(clerkIdList, index))],
        created: daysAgo(2 + index * 9),
        totalAssessment: total,
        effectAssessment: effect,
        environmentAssessment: environment,
        serviceAssessment: service,
        image_urls: times(pictures, (shot) => cdn(art(cycle(MOTIFS, place + index), 40 + shot, 'square'))),
        like_count: 26 - index * 2,
        visitCount: 486 - index * 31,
        content,
        companyId,
      };
    }),
  );
}

/** What hangs on the shops: works, reviews and requests to join. */
export function seedShopRecords(cdn: Cdn, { all: shops }: Table<Shop>, users: Table<User>) {
  const requests = [ids.users.freelancer, '10021'].map((userId, index) => ({
    _id: `join-request-${index + 1}`,
    userInfo: users.get(userId),
    companyId: ids.companies.own as string,
  }));
  return {
    shopWorks: new Table('作品', '_id', seedWorks(cdn, shops)),
    shopReviews: new Table('评价', '_id', seedReviews(cdn, shops, users)),
    joinRequests: new Table('申请', '_id', requests),
  };
}

/**
 * An undefined id gives an empty list, since the records carry a string companyId.
 */
export const ofShop = <Item extends { companyId: string }>({ all }: Table<Item>, id: string | undefined) =>
  all.filter(({ companyId }) => companyId === id);
