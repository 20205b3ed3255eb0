/*
 * Lists the users who liked the post in the route params: its `_id` loads them and its
 * `like_count` goes into the title.
 */
import { jsonParams } from '@/app/navigation/jsonParams';
import { getFeedLikeUserListAPI } from '../api';
import { LikersScreen } from './LikersScreen';

export class FeedLikeUserListScreen extends LikersScreen<'FeedLikeUserList'> {
  private readonly feed = jsonParams(this.navigationParams);

  override getDataByApi() {
    return getFeedLikeUserListAPI(this.feed._id ?? '');
  }

  protected override likeCount() {
    return this.feed.like_count;
  }
}
