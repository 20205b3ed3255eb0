import type { SearchHotWord } from '@/app/api/search';
import { MANUSCRIPT_SEARCH_HISTORY_KEY } from '@/app/storage/keys';
import { clearSearchHistory, loadSearchHistory } from '@/app/storage/searchHistory';
import { HotWordsFrom, loadHotWords } from '@/components/search/entryState';
import { SearchHistoryWords } from '@/components/search/SearchHistoryWords';
import { SearchHotWords } from '@/components/search/SearchHotWords';
import { ManuscriptSearchBase, type SearchState } from './ManuscriptSearchBase';

interface State extends SearchState {
  hotWordList?: SearchHotWord[];
  historyList?: string[];
}

export class MSSearchScreen extends ManuscriptSearchBase<'MSSearch', State> {
  override onMount() {
    this.listen('changeManuscript', this.reInit);
    void loadHotWords(HotWordsFrom.manuscripts).then((hotWordList) => this.setState({ hotWordList }));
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
