import { ManuscriptResultsScreen } from '@/features/manuscript/components/ManuscriptResultsScreen';
import { getSearchManuscriptMoreListAPI } from '@/features/manuscript/listApi';
import { ResultTitle } from '../rows/ResultTitle';
import { ListSearch, type ResultListProps } from './ListSearch';

interface Props extends ResultListProps {
  title?: string;
}

export class SearchManuscriptTab extends ManuscriptResultsScreen<Props> {
  private readonly search = new ListSearch(this.props, this.lifetime);

  override onMount() {
    this.search.follow('both', { onWord: () => this.dropRunningLoads(), onDue: this.reInit });
  }

  override getDataByApi(isMore?: boolean) {
    const page = getSearchManuscriptMoreListAPI(
      this.search.word,
      isMore ? this.state.list.length : undefined,
    );
    return isMore ? page : this.search.firstPage(page);
  }

  override _getHeaderComponent() {
    return this.state.list.length > 0 ? <ResultTitle>{this.props.title ?? '相关手稿'}</ResultTitle> : null;
  }
}
