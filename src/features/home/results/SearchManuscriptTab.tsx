/*
 * Gives the manuscript results the same search behaviour as `ResultList`. Its base class is
 * another one, so it connects `ListSearch` itself: follow the words, pass first pages through it,
 * and take the failure state from it.
 */
import { ManuscriptResultsScreen } from '@/features/manuscript/components/ManuscriptResultsScreen';
import { getSearchManuscriptMoreListAPI } from '@/features/manuscript/listApi';
import { ResultTitle } from '../rows/ResultTitle';
import { ListSearch, type ResultListProps } from './ListSearch';

interface Props extends ResultListProps {
  title?: string;
}

export class SearchManuscriptTab extends ManuscriptResultsScreen<Props> {
  private readonly search = new ListSearch(this.props, this.lifetime, this.nav);

  override onMount() {
    this.search.follow({ onWord: () => this.dropRunningLoads(), onDue: this.requery });
  }

  override getDataByApi(isMore: boolean, offset: number) {
    // The offset is left out for a first page, even though the caller passes one.
    const page = getSearchManuscriptMoreListAPI(this.search.word, isMore ? offset : undefined);
    return isMore ? page : this.search.firstPage(page);
  }

  override onRefreshFailed() {
    return this.search.failure;
  }

  override _getHeaderComponent() {
    return this.state.list.length > 0 ? <ResultTitle>{this.props.title ?? '相关手稿'}</ResultTitle> : null;
  }
}
