import { FeedType, type Feed } from '@/app/records/feed';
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

export const freeManuscriptsOf = ({ manuscripts }: World) =>
  manuscripts.all.filter(({ type }) => type === FeedType.freeManuscript);

export const articleUrl = ({ origin }: World, index: number) => `${origin}/web/article/${index}`;
