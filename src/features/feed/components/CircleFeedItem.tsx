/*
 * Lets a list hand its post over as `data`, which becomes the card's `feed`; other props pass
 * through unchanged.
 */
import type { Feed } from '@/app/records/feed';
import { CircleFeedCard, type CircleFeedCardProps } from './CircleFeedCard';
import { feedRow } from './feedRow';

interface Props extends Omit<CircleFeedCardProps, 'feed'> {
  data: Feed;
}

/** The community card as a list row. */
export const CircleFeedItem = feedRow(({ data, ...card }: Props) => <CircleFeedCard {...card} feed={data} />);
