import type { AdPlaceholder } from '@/app/ads/listAds';
import type { Feed } from '@/app/records/feed';
import type { AppState } from '@/app/store/appState';

/** The `circleLocation` by which a recommend block names its list. */
export const BlockLocation = { selection: 0, hot: 1, latest: 2, inbox: 3 } as const;

/** Each block's row type and its key in the host's state, in the order of insertion. */
const BLOCKS = [
  ['commonTopics', 'commonTopics'],
  ['recommendTopic', 'feedRecommendTopic'],
  ['feedRecommendList', 'feedRecommendList'],
  ['pictureSetRecommendList', 'pictureSetRecommendList'],
  ['feedRecommendInterLocution', 'feedRecommendInterLocution'],
] as const;

/** Stands in a list where a block of the host's state is drawn. */
export interface BlockRow {
  type: (typeof BLOCKS)[number][0];
}

export type ContentRow = Feed | BlockRow;
export type ListRow = ContentRow | AdPlaceholder;

export const isBlockRow = (row: ListRow): row is BlockRow => BLOCKS.some(([type]) => type === row.type);

export const isFeedRow = (row: ListRow): row is Feed => '_id' in row;

type Placement = BlockRow & { position: number };

/** In the hot list a block follows exactly `position` posts, however many blocks come before it. */
const afterPosts = (blocks: Placement[]) =>
  blocks
    .filter(({ type }) => type !== 'recommendTopic')
    .sort((a, b) => a.position - b.position)
    .map(({ type, position }, earlier) => ({ type, position: position + earlier }));

/** A first page with the blocks of its list spliced in. */
export function withBlocks(feeds: Feed[], app: AppState, location: number): ContentRow[] {
  const blocks = BLOCKS.filter(([, key]) => app[key]?.circleLocation === location).map(([type, key]) => ({
    type,
    position: Number(app[key]?.position) || 0,
  }));
  const rows: ContentRow[] = [...feeds];
  for (const { type, position } of location === BlockLocation.hot ? afterPosts(blocks) : blocks) {
    rows.splice(position, 0, { type });
  }
  return rows;
}
