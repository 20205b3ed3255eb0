import { Keyboard } from 'react-native';
import type { PictureSet } from '@/app/records/pictureSet';
import { PICTYRE_SEARCH_HISTORY_KEY } from '@/app/storage/keys';
import { HotWordsFrom, loadHotWords, searchHistory, type EntryState } from '@/components/search/entryState';
import { EmptyState, type Row } from '@/components/uiKit';
import { getPictureSetListAPI } from '@/features/pictures/api';
import { PictureSetCard } from '@/features/pictures/components/PictureSetCard';
import { WhiteGridScreen } from '@/components/screens/WhiteGridScreen';
import { SearchEntry } from './SearchEntry';
import { SearchHeader } from './SearchHeader';

interface State extends EntryState {
  /** Until the first search. */
  showSearchHotWord: boolean;
}

/** Searches the picture sets, and lists them in place of its hot words. */
export class PicturesSearchScreen extends WhiteGridScreen<'PicturesSearch', PictureSet, State> {
  private readonly history = searchHistory(PICTYRE_SEARCH_HISTORY_KEY, (historyList) =>
    this.setState({ historyList }),
  );

  override getInitState(): State {
    return { word: '', showSearchHotWord: true };
  }

  override onMount() {
    this.listen('changeManuscript', this.reInit);
    this.history.load();
    void loadHotWords(HotWordsFrom.pictureSets).then((hotWordList) => this.setState({ hotWordList }));
  }

  override getDataByApi(_isMore: boolean, offset: number) {
    return getPictureSetListAPI(null, offset, this.state.word);
  }

  override getListFooterNoMoreText() {
    return '';
  }

  override renderHeader() {
    return <SearchHeader placeholder="搜索图集" value={this.state.word} onSubmit={this._submit} />;
  }

  override renderSuccessBody() {
    if (!this.state.showSearchHotWord) return super.renderSuccessBody();
    return <SearchEntry state={this.state} onSubmit={this._submit} onClearHistory={this.history.clear} />;
  }

  override renderItem = ({ item, index }: Row<PictureSet>) => <PictureSetCard data={item} index={index} />;

  override renderEmpty() {
    return <EmptyState kind="search" text="搜索结果为空" width={166} top={180} />;
  }

  private readonly _submit = (word: string) => {
    Keyboard.dismiss();
    // The rows loaded for no word lie hidden until now, and must not pass for results.
    if (this.state.showSearchHotWord) this.setState({ initiateState: 0, list: [] });
    this.setState({ word, showSearchHotWord: false });
    this.requery();
    this.history.add(word);
  };
}
