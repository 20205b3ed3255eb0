import { sameId } from '@/app/records/common';
import { FeedType, ReviewState, type Feed } from '@/app/records/feed';
import type { UserInfo } from '@/app/records/user';
import type { Article } from '../seed/articles';
import type { World } from '../seed/createWorld';

/** Whether a post or a manuscript is found by this search word. */
export const mentions =
  (word = '') =>
  (item: Feed) =>
    [item.tag, item.title, item.content].join().includes(word);

/** The sets that anybody may find. */
export const publicSets = ({ pictureSets }: World, word = '') =>
  pictureSets.all.filter(
    ({ isPublic, pictureCount, title }) => isPublic && pictureCount && title?.includes(word),
  );

export const mostLikedFirst = (a: { like_count?: number }, b: { like_count?: number }) =>
  (b.like_count ?? 0) - (a.like_count ?? 0);

/** The posts with pictures in one of `FeedChannel`. */
export const picturedIn = ({ feeds }: World, wanted: number) =>
  feeds.all.filter(({ channel, image_urls }) => channel.includes(wanted) && image_urls?.length);

export const freeManuscriptsOf = (world: World) =>
  listedManuscripts(world).filter(({ type }) => type === FeedType.freeManuscript);

export const articleUrl = ({ origin }: World, index: number) => `${origin}/web/article/${index}`;

/** An article as lists carry it. */
export function articleSummary(article: Article) {
  const { _id, title, url, img, cover, visitCount, comment_count, hot, categoryId } = article;
  return { _id, title, url, img, cover, visitCount, comment_count, hot, tip: categoryId ? '科普' : '精选' };
}

export const isOnShelf = ({ application, sale }: Feed) => application === ReviewState.approved && sale === 1;

/** The manuscripts that anybody may find, paid or free. */
export const listedManuscripts = ({ manuscripts }: World) => manuscripts.all.filter(isOnShelf);

/** A design's files, when it is free or this user has drawn or bought it. */
export function designFilesFor(world: World, _id: string, user?: UserInfo) {
  const design = world.manuscripts.find(_id);
  if (design?.type === FeedType.freeManuscript) return design.image_urls;
  const buyers = world.manuscriptOrders.filter(({ commodityInfo }) => commodityInfo?._id === _id);
  const owners = [design?.userInfo, ...buyers.map(({ buyerInfo }) => buyerInfo)];
  return owners.some((owner) => sameId(owner?.userId, user?.userId)) ? design?.manuscript_urls : undefined;
}
