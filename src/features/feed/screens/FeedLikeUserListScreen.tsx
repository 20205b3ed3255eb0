import type { FollowItem } from '@/app/api/following';
import type { Envelope } from '@/app/http/response';
import { jsonParams } from '@/app/navigation/jsonParams';
import { getFeedLikeUserListAPI } from '../api';
import { LikersScreen } from './LikersScreen';

export class FeedLikeUserListScreen extends LikersScreen<'FeedLikeUserList'> {
  private readonly feed = jsonParams(this.navigationParams);

  override getDataByApi() {
    return getFeedLikeUserListAPI(this.feed._id ?? '');
  }

  override getRows({ data }: Envelope<FollowItem[]>) {
    return data;
  }

  protected override likeCount() {
    return this.feed.like_count;
  }
}
