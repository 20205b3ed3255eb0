import { deleteCompanyWorkAPI, getCompanyWorkListAPI } from '@/app/api/companyPictures';
import { EmptyState } from '@/components/uiKit';
import { AlbumScreen, type AlbumPicture } from './AlbumScreen';

export class ShopWorksScreen extends AlbumScreen {
  protected readonly title = '店铺作品';
  protected readonly album = 'works';

  override getDataByApi(_isMore: boolean, offset: number) {
    return getCompanyWorkListAPI(this.companyId, offset);
  }

  override renderEmpty() {
    return <EmptyState kind="pictures" />;
  }

  protected requestDeletion({ _id = '' }: AlbumPicture) {
    return deleteCompanyWorkAPI(_id);
  }
}
