import { deleteCompanyEnvironmentAPI, getCompanyEnvironmentListAPI } from '@/app/api/companyPictures';
import type { Envelope } from '@/app/http/response';
import { withoutIndex } from '@/app/lists';
import { ACTION_FAILED, toastError, toastFailure } from '@/app/toast';
import { AlbumScreen, type AlbumPicture } from './AlbumScreen';

export class RNShopEnvScreen extends AlbumScreen {
  protected readonly title = '店内环境';
  protected readonly album = 'environment';

  override getDataByApi(_isMore: boolean, offset: number) {
    return getCompanyEnvironmentListAPI(this.companyId, offset);
  }

  override getRows({ data }: Envelope<string[]>) {
    return data?.map((image) => ({ image }));
  }

  /** The list that is sent replaces the shop's, so it must hold every other photo, loaded here or not. */
  protected async requestDeletion(picture: AlbumPicture) {
    const heldAt = this.state.list.indexOf(picture);
    const photos = await this.allPhotos();
    if (!photos) return undefined;
    const place = photos[heldAt] === picture.image ? heldAt : photos.indexOf(picture.image ?? '');
    // Without the photo, the list would go out whole and pass for a deletion.
    if (place < 0 || photos.length === 1) {
      toastError(place < 0 ? ACTION_FAILED : '至少保留一张店铺环境的图片');
      return undefined;
    }
    return deleteCompanyEnvironmentAPI(this.companyId, withoutIndex(photos, place));
  }

  /** Read anew, as a colleague may have added some. */
  private async allPhotos() {
    const photos: string[] = [];
    for (let hasMore = true; hasMore;) {
      const res = await getCompanyEnvironmentListAPI(this.companyId, photos.length);
      if (!res.isOk) {
        toastFailure(res);
        return undefined;
      }
      const page = res.data.data ?? [];
      hasMore = !!res.data.hasMore;
      // A server that repeats itself never comes to the rest.
      if (hasMore && page.every((photo) => photos.includes(photo))) {
        toastError(ACTION_FAILED);
        return undefined;
      }
      photos.push(...page);
    }
    return photos;
  }
}
