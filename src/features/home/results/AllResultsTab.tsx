import { Keyboard } from 'react-native';
import { getSearchResultAPI, type SearchAllResult } from '@/app/api/search';
import { toast } from '@/app/toast';
import { EventBus, WhiteScreen } from '@/components/uiKit';
import { NoResults } from '@/components/widgets/NoResults';
import { AllResults } from './AllResults';
import { SEARCH_FAILED, type ResultListProps } from './ListSearch';

interface State {
  word: string;
  found: SearchAllResult;
  showEmptyView: boolean;
}

/** The first tab of the search. It alone ends that screen's overlay. */
export class RawHomeSearchScreen extends WhiteScreen<never, State, ResultListProps> {
  private latestSearch = 0;

  override getInitState(): State {
    return { word: this.props.searchWord, found: {}, showEmptyView: false };
  }

  override onMount() {
    this.listen('searchTabTap', ({ searchWord }) => this.onSubmit(searchWord));
    void this.onSubmit(this.props.searchWord);
  }

  override renderHeader() {
    return null;
  }

  override renderBody() {
    const { word, found, showEmptyView } = this.state;
    return showEmptyView ? <NoResults /> : <AllResults word={word} found={found} />;
  }

  private async onSubmit(word: string) {
    const search = ++this.latestSearch;
    Keyboard.dismiss();
    this.setState({ word, found: {} });

    const res = await getSearchResultAPI(word, this.ownerInfo.city);
    if (search !== this.latestSearch || this.lifetime.isOver) return;

    const found = res.isOk ? res.data.data : undefined;
    if (!res.isOk) toast(res.data.msg || SEARCH_FAILED);
    this.setState({ found: found ?? {}, showEmptyView: res.isOk && !found });
    EventBus.fire('dismissSearchLoading');
  }
}
