import { BlackCommonNavBar, CommonWithoutBottomLineNavBar } from '@/components/uiKit';
import { getFeedsManuscriptListAPI, getManuscriptListAPI } from '../listApi';
import { ManuscriptListType } from '../types';
import { ManuscriptCardList } from './ManuscriptCardList';

/** Under this title the list is a search for the route's tag. */
const BY_TAG = '手稿推荐';

export class MSSimpleListScreen extends ManuscriptCardList<'MSSimpleList'> {
  override onMount() {
    this.listen('changeManuscript', this.reInit);
  }

  override getDataByApi(isMore: boolean, offset: number) {
    const { title, type, tag } = this.navigationParams;
    if (title !== BY_TAG) return getManuscriptListAPI(type, offset);
    return getFeedsManuscriptListAPI(ManuscriptListType.search, tag, isMore ? offset : undefined);
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title={this.navigationParams.title} />;
  }
}

/** The first page of a search, and no more. */
export class SearchMoreManuscriptScreen extends ManuscriptCardList<'SearchMoreManuscript'> {
  override getDataByApi() {
    return getFeedsManuscriptListAPI(ManuscriptListType.search, this.navigationParams.searchContent);
  }

  override canLoadMore() {
    return false;
  }

  override renderHeader() {
    return <BlackCommonNavBar back title={this.navigationParams.searchContent} />;
  }
}
