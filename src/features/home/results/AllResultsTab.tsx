/*
 * Searches for all kinds of results at once and shows them, or the empty picture if the server has
 * nothing. The first word comes from the props, later ones by the `searchTabTap` event, and both
 * go through `onSubmit`.
 */
import { Keyboard } from 'react-native';
import { getSearchResultAPI, type SearchAllResult } from '@/app/api/search';
import { LatestRequest } from '@/app/LatestRequest';
import { toastMessage } from '@/app/toast';
import { EventBus, NoResults, WhiteScreen } from '@/components/uiKit';
import { AllResults } from './AllResults';
import { SEARCH_FAILED, type ResultListProps } from './ListSearch';

interface State {
  /**
   * Stored beside `found`, so that the links of the sections open the word now being searched, not
   * the first one.
   */
  word: string;
  found: SearchAllResult;
  showEmptyView: boolean;
}

/** The first tab of the search. It alone ends that screen's overlay. */
export class RawHomeSearchScreen extends WhiteScreen<never, State, ResultListProps> {
  private readonly searches = new LatestRequest(this.lifetime);

  override getInitState(): State {
    return { word: this.props.searchWord, found: {}, showEmptyView: false };
  }

  override onMount() {
    this.listenOnTop('searchTabTap', ({ searchWord }) => this.onSubmit(searchWord));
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
    const isLatest = this.searches.begin();
    Keyboard.dismiss();
    this.setState({ word, found: {} });

    const res = await getSearchResultAPI(word, this.ownerInfo.city);
    // An outdated answer must leave the overlay alone as well: the newer search is still running
    // and will end it.
    if (!isLatest()) return;

    const found = res.isOk ? res.data.data : undefined;
    if (!res.isOk) toastMessage(res, SEARCH_FAILED);
    // A success without a payload shows the empty picture. A failure leaves `found` empty and the
    // picture off, so the page is blank beneath the toast.
    this.setState({ found: found ?? {}, showEmptyView: res.isOk && !found });
    EventBus.fire('dismissSearchLoading');
  }
}
