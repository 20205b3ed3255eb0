import { getSearchTagAPI, type SearchHotWord } from '@/app/api/search';
import { MANUSCRIPT_SEARCH_HISTORY_KEY } from '@/app/storage/keys';
import { clearSearchHistory, loadSearchHistory } from '@/app/storage/searchHistory';
import { SearchHistoryWords } from '@/components/search/SearchHistoryWords';
import { SearchHotWords } from '@/components/search/SearchHotWords';
import { ManuscriptSearchBase, type SearchState } from './ManuscriptSearchBase';

interface State extends SearchState {
  hotWordList?: SearchHotWord[];
  historyList?: string[];
}

const MANUSCRIPT_HOT_WORDS = 3;

export class MSSearchScreen extends ManuscriptSearchBase<'MSSearch', State> {
  override onMount() {
    this.listen('changeManuscript', this.reInit);
    void getSearchTagAPI(MANUSCRIPT_HOT_WORDS).then(
      (res) => res.isOk && this.setState({ hotWordList: res.data.data?.list }),
    );
    void loadSearchHistory(MANUSCRIPT_SEARCH_HISTORY_KEY).then((historyList) =>
      this.setState({ historyList }),
    );
  }

  override renderSuggestions() {
    return (
      <>
        <SearchHotWords hotWordList={this.state.hotWordList} onPress={this._submit} />
        <SearchHistoryWords
          wordList={this.state.historyList}
          onPress={this._submit}
          deleteHistoryList={this._clearHistory}
        />
      </>
    );
  }

  private readonly _clearHistory = async () =>
    this.setState({ historyList: await clearSearchHistory(MANUSCRIPT_SEARCH_HISTORY_KEY) });
}
