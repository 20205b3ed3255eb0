import type { Feed } from '@/app/records/feed';

/** Each kind of page that lists cards hears a menu event of its own. */
export type FeedMenuEvent = `${'' | 'Topic' | 'Home' | 'User' | 'Found'}FeedMenuDialogNotice`;

export interface FeedMenuRequest {
  /** Where the pressed button is on the screen. */
  pageX: number;
  pageY: number;
  feed: Feed;
  /** Told the new state once the menu has collected or uncollected the post. */
  collect: (isFavorite: boolean) => unknown;
}
