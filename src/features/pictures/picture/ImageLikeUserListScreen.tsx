import { jsonParams } from '@/app/navigation/jsonParams';
import type { PictureSetPicDetail } from '@/app/records/pictureSet';
import { getImageLikeUserListAPI } from '@/features/feed/api';
import { LikersScreen } from '@/features/feed/screens/LikersScreen';

export class ImageLikeUserListScreen extends LikersScreen<'ImageLikeUserList'> {
  private readonly picture = jsonParams<PictureSetPicDetail>(this.navigationParams);

  override getDataByApi() {
    return getImageLikeUserListAPI(this.picture._id?.$id ?? '');
  }

  protected override likeCount() {
    return this.picture.like_count;
  }

  protected override avatarSize() {
    return 48;
  }
}
