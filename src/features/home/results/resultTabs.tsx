/*
 * The result lists that differ only in their request, title and rows. `ResultList` does the rest:
 * it calls `getPage` with the current word, leaves out the index for a first page, and gives the
 * number of rows held for a further one.
 */
import {
  getSearchCompanyMoreListAPI,
  getSearchInformationMoreListAPI,
  getSearchRelatedFeedMoreListAPI,
  getSearchTattooerMoreListAPI,
  type SearchArticle,
  type SearchTattooer,
} from '@/app/api/search';
import type { Company } from '@/app/records/company';
import type { Feed } from '@/app/records/feed';
import type { PictureSet } from '@/app/records/pictureSet';
import { colors } from '@/components/styles';
import type { Row } from '@/components/uiKit';
import { getPictureSetMoreListAPI } from '@/features/pictures/api';
import { PictureSetCard } from '@/features/pictures/components/PictureSetCard';
import { ArticleRow, RelatedFeedRow } from '../rows/pictureRows';
import { SearchCompanyRow } from '../rows/SearchCompanyRow';
import { SearchTattooerRow } from '../rows/SearchTattooerRow';
import { ResultList } from './ResultList';

export class SearchPictureSetTab extends ResultList<PictureSet> {
  protected readonly title = '相关图集';

  protected getPage(word: string, index?: number) {
    return getPictureSetMoreListAPI(word, index);
  }

  /**
   * The cards stand two to a row, as in the overview of all results.
   */
  override renderNumColumns() {
    return 2;
  }

  override renderItem = ({ item, index }: Row<PictureSet>) => <PictureSetCard data={item} index={index} />;
}

export class SearchInformationTab extends ResultList<SearchArticle> {
  protected readonly title = '文章';

  /**
   * Takes no index, so a second request would bring the same articles again. `canLoadMore`
   * therefore rules paging out.
   */
  protected getPage(word: string) {
    return getSearchInformationMoreListAPI(word);
  }

  override canLoadMore() {
    return false;
  }

  override renderItem = ({ item }: Row<SearchArticle>) => <ArticleRow item={item} />;
}

export class SearchTattooerTab extends ResultList<SearchTattooer> {
  protected readonly title = '纹身师';

  protected getPage(word: string, index?: number) {
    // Besides the word, the viewer's own city goes into the request, as it does for the shops.
    return getSearchTattooerMoreListAPI(this.ownerInfo.city, word, index);
  }

  override renderItem = ({ item }: Row<SearchTattooer>) => <SearchTattooerRow item={item} />;
}

export class SearchCompanyTab extends ResultList<Company> {
  /**
   * Typed as a plain string so that a subclass may set another title. Without that, a readonly
   * field would take the literal itself as its type and refuse any other text.
   */
  protected readonly title: string = '相关店铺';

  protected getPage(word: string, index?: number) {
    return getSearchCompanyMoreListAPI(this.ownerInfo.city, word, index);
  }

  override flatListStyle() {
    // Shops lie on the grey ground, but `NoResults` on white. A list that keeps its title does not
    // show that picture and stays grey even without rows.
    const showsNoResults = !this.keepsTitle && this.state.list.length === 0;
    return showsNoResults ? super.flatListStyle() : { backgroundColor: colors.ground };
  }

  override renderItem = ({ item, index }: Row<Company>) => <SearchCompanyRow item={item} index={index} />;
}

export class SearchRelatedFeedTab extends ResultList<Feed> {
  protected readonly title = '动态';

  protected getPage(word: string, index?: number) {
    return getSearchRelatedFeedMoreListAPI(word, index);
  }

  override renderItem = ({ item }: Row<Feed>) => <RelatedFeedRow item={item} />;
}
