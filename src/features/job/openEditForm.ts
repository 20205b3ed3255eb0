/*
 * Opens the recruitment form for a recruitment post and the job form for any other type, passing
 * the post as JSON text.
 */
import { navigation } from '@/app/navigation/navigation';
import type { EmploymentPost } from '@/app/records/employment';
import { FeedType } from '@/app/records/feed';

export const openEditForm = (post: EmploymentPost) =>
  navigation.push(post.type === FeedType.recruitment ? 'PublishRecruit' : 'PublishJob', {
    data: JSON.stringify(post),
  });
