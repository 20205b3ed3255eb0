/*
 * Builds the rows of the tattooist and shop rankings and provides a filter and a sort for such
 * lists. Each row starts from a stored record and gains counts and a distance, and withPlaces then
 * compares the finished rows within their city. Places depend on all the rows, so they are worked
 * out before a caller narrows the list by region. Neither ranking is sorted here; rankedBy does
 * that for a caller who names the scores.
 */
import type { ShopRankRecord } from '@/app/api/rankings';
import type { RegionCode } from '@/app/records/common';
import type { World } from '../seed/createWorld';
import { ids } from '../seed/ids';
import { scatter } from '../seed/lists';
import { listedShop } from '../seed/offers';
import { isTattooist } from '../seed/users';
import type { Fields } from './fields';
import { articleUrl } from './queries';

type Located = { province?: RegionCode; city?: RegionCode; area?: RegionCode };

const WEB_PAGE = 2;

/** A level that is missing or "0" does not narrow the list. */
export const liesIn = (fields: Fields) => (item: Located) =>
  (['province', 'city', 'area'] as const).every(
    (level) => !Number(fields[level]) || fields[level] === String(item[level]),
  );

/** Highest first by the first score, then by the next. */
export function rankedBy<Item>(items: Item[], ...scores: ((item: Item) => unknown)[]) {
  // Missing or non-numeric scores count as 0, which keeps NaN out of the sort.
  const scoreOf = (score: (item: Item) => unknown, item: Item) => Number(score(item)) || 0;
  // Sorts a copy, and the first difference that is not 0 decides: scores of 5, 1 against 5, 3 give
  // 0 and 2, so the second item leads.
  return [...items].sort(
    (a, b) => scores.map((score) => scoreOf(score, b) - scoreOf(score, a)).find(Boolean) ?? 0,
  );
}

/** The item's place among those of its city. */
function placeIn<Item extends Located>(all: Item[], item: Item, score: (item: Item) => number) {
  // Ties share a place: scores of 9, 7, 7 and 4 rank 1, 2, 2 and 4.
  const ahead = all.filter((other) => other.city === item.city && score(other) > score(item));
  return { city: item.city, ranking: ahead.length + 1 };
}

const popularity = ({ hot = 0 }: { hot?: number }) => hot;

/**
 * Negated so that the shortest distance is the highest score.
 */
export const closeness = ({ metres }: { metres: number }) => -metres;

/** Gives each row its place in its city's popularity ranking, and marks the nearest of each city. */
const withPlaces = <Item extends Located & { hot?: number; metres: number }>(rows: Item[]) =>
  rows.map((row) => ({
    ...row,
    cityRanking: placeIn(rows, row, popularity),
    nearest: placeIn(rows, row, closeness).ranking === 1,
  }));

export function rankedTattooists({ users, products }: World) {
  const artists = users.all.filter((user) => isTattooist(user) && !user.officialAccount && !user.banned);
  const rows = artists.map((userInfo) => {
    const { province, city, area, tattooStyle, tattooElement, follower_count, hot, workVYear } = userInfo;
    const seed = Number(userInfo.userId);
    const metres = 300 + scatter(seed, 12_000);
    const works = products.all.filter((work) => work.userInfo.userId === userInfo.userId);
    const continuousLogin = 20 + scatter(seed + 7, 300);
    return {
      userInfo,
      province,
      city,
      area,
      tattooStyle,
      tattooElement,
      follower_count,
      hot,
      workVYear,
      metres,
      distance: `${(metres / 1000).toFixed(1)}km`,
      bao_status: userInfo.bao ? userInfo.company?.company_sign_status : 0,
      productNum: works.length,
      products: works.slice(0, 5).map(({ _id, images }) => ({ _id, images })),
      continuousLogin,
      continuousLoginFirst: continuousLogin > 280,
      continuousFeed: Math.floor(continuousLogin / 4),
    };
  });
  // A second pass, because this place needs the continuousLogin of every artist in the city.
  return withPlaces(rows).map((row, _, all) => ({
    ...row,
    activityRanking: placeIn(all, row, ({ continuousLogin }) => continuousLogin),
  }));
}

function reviewsOf({ shopReviews }: World, companyId: string): ShopRankRecord {
  const assessmentNum = shopReviews.all.filter((review) => review.companyId === companyId).length;
  // A share of 92 is shown as 92% and as an assessment of 4.6.
  const share = 100 - scatter(Number(companyId), 16);
  return assessmentNum > 0 ? { assessmentNum, assessment: share / 20, assessmentRate: `${share}%` } : {};
}

export function rankedShops(world: World) {
  const rows = world.companies.all.map((shop) => {
    const listed = listedShop(world, shop);
    const members = world.users.pick(shop.clerkIdList);
    const teaches = shop.companyId === ids.companies.own;
    return {
      ...listed,
      ...reviewsOf(world, shop.companyId),
      metres: Math.round(parseFloat(listed.distance) * 1000),
      poNumber: world.products.all.filter(({ userInfo }) => members.includes(userInfo)).length,
      follower_count: members.reduce((sum, member) => sum + member.follower_count, 0),
      companyTraining: teaches ? { type: WEB_PAGE, url: articleUrl(world, 2) } : undefined,
    };
  });
  return withPlaces(rows);
}
