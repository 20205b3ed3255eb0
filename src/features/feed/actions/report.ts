import { navigation } from '@/app/navigation/navigation';
import { AccuseType } from '@/app/records/accuseTypes';
import type { Feed } from '@/app/records/feed';
import { isWorkPost } from './share';

/** What the report and removal forms show of a post. */
export const previewOf = ({ title, content, image_urls }: Feed) => ({
  title,
  content,
  image: image_urls?.[0] ?? '',
});

/** Reports the post itself, whatever it shows. */
export const reportPost = (feed: Feed) =>
  navigation.push('Accuse', { accuseType: AccuseType.feed, feedId: feed._id, ...previewOf(feed) });

export function reportFeed(feed: Feed) {
  if (!isWorkPost(feed)) return reportPost(feed);
  navigation.push('Accuse', { accuseType: AccuseType.work, productId: feed.productId, ...previewOf(feed) });
}
