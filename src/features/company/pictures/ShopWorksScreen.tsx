import { deleteCompanyWorkAPI, getCompanyWorkListAPI, type CompanyWork } from '@/app/api/companyPictures';
import type { Listed } from '@/app/http/paging';
import type { Envelope } from '@/app/http/response';
import { EmptyState } from '@/components/uiKit';
import { AlbumScreen, type AlbumPicture } from './AlbumScreen';

export class ShopWorksScreen extends AlbumScreen {
  protected readonly title = '店铺作品';
  protected readonly album = 'works';

  override getDataByApi(_isMore: boolean, offset: number) {
    return getCompanyWorkListAPI(this.companyId, offset);
  }

  override getRows({ data }: Envelope<Listed<CompanyWork>>) {
    return data?.list;
  }

  override renderEmpty() {
    return <EmptyState kind="pictures" />;
  }

  protected requestDeletion({ _id = '' }: AlbumPicture) {
    return deleteCompanyWorkAPI(_id);
  }
}
