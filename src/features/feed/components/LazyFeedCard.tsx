import { FeedCard, type FeedCardProps } from './FeedCard';
import { feedRow } from './feedRow';

/** The plain card as a list row. */
export const LazyFeedCard = feedRow<FeedCardProps>(FeedCard);
