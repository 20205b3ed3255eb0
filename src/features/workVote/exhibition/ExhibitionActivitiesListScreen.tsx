import type { Envelope } from '@/app/http/response';
import { ListScreen, type Row } from '@/components/uiKit';
import { getExhibitionListAPI, type Exhibition, type ExhibitionFilter } from './api';
import { ExhibitionItem } from './ExhibitionItem';

interface Props {
  /** Takes effect at the next refresh. */
  keyword: ExhibitionFilter;
  /** The rows of this filter show now. */
  onListed: (filter: ExhibitionFilter) => unknown;
}

export class ExhibitionActivitiesListScreen extends ListScreen<never, Exhibition, object, Props> {
  private askedFilter?: ExhibitionFilter;
  /** That of the rows held, which further pages keep. */
  private shownFilter?: ExhibitionFilter;

  override renderHeader() {
    return null;
  }

  override getDataByApi(isMore: boolean, offset: number) {
    if (!isMore) this.askedFilter = this.props.keyword;
    return getExhibitionListAPI(isMore ? this.shownFilter : this.askedFilter, offset);
  }

  override onRefreshSuccess(envelope: Envelope) {
    this.shownFilter = this.askedFilter;
    return super.onRefreshSuccess(envelope);
  }

  override afterRef() {
    this.props.onListed(this.shownFilter ?? {});
  }

  override _getSeparatorHeight() {
    return 1;
  }

  override renderItem = ({ item }: Row<Exhibition>) => <ExhibitionItem data={item} />;
}
