import type { Post } from '@sandbox/seed/feeds';
import { cycle, times } from '@sandbox/seed/lists';
import type { Feed } from '@/app/records/feed';
import type { Rig } from './Probe';

export const FIRST_PAGE = 10;
export const FURTHER_PAGE = 30;

/** A copy of a post, with pictures of its own: one seen before would still be in memory. */
const copyOf = (post: Post, index: number): Post =>
  JSON.parse(JSON.stringify(post).replaceAll(/\/cdn\/(\w+)-/g, `/cdn/$1-${index}-`));

/** Replaces the servers' posts with copies of the hot ones, so that every further page holds the same mix of cards. */
export async function seedHotPosts({ world, origin }: Rig, count: number): Promise<Feed[]> {
  async function fetchHot(limit: number): Promise<Feed[]> {
    const reply = await fetch(`${origin}/api/new/feeds/latest/hot/fans?limit=${limit}`);
    return (await reply.json()).data;
  }

  const models = world.feeds.pick((await fetchHot(FURTHER_PAGE)).map(({ _id }) => _id));
  const now = Date.now();
  world.feeds.all = times(count, (index) => {
    const created = new Date(now - index * 60_000).toISOString();
    return {
      ...copyOf(cycle(models, index % FURTHER_PAGE), index),
      _id: `long-${index}`,
      created,
      updated: created,
    };
  });
  return fetchHot(count);
}
