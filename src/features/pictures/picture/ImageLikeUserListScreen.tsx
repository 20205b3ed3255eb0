import type { FollowItem } from '@/app/api/following';
import type { Listed } from '@/app/http/paging';
import type { Envelope } from '@/app/http/response';
import { jsonParams } from '@/app/navigation/jsonParams';
import type { PictureSetPicDetail } from '@/app/records/pictureSet';
import { getImageLikeUserListAPI } from '@/features/feed/api';
import { LikersScreen } from '@/features/feed/screens/LikersScreen';

export class ImageLikeUserListScreen extends LikersScreen<'ImageLikeUserList'> {
  private readonly picture = jsonParams<PictureSetPicDetail>(this.navigationParams);

  override getDataByApi() {
    return getImageLikeUserListAPI(this.picture._id?.$id ?? '');
  }

  override getRows({ data }: Envelope<Listed<FollowItem>>) {
    return data?.list;
  }

  protected override likeCount() {
    return this.picture.like_count;
  }

  protected override avatarSize() {
    return 48;
  }
}
