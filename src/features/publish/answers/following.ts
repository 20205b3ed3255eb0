import { isOne } from '@/app/records/common';
import type { InterLocution } from '@/app/records/interLocution';

export const isFollowed = ({ favorite }: InterLocution) => isOne(favorite);

export function withFollow(topic: InterLocution, followed: boolean): InterLocution {
  // A reload may have brought the change before the answer did.
  if (isFollowed(topic) === followed) return topic;
  const count = (Number(topic.follower_count) || 0) + (followed ? 1 : -1);
  return { ...topic, favorite: followed ? '1' : '0', follower_count: Math.max(0, count) };
}
