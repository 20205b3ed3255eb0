import { Keyboard, StyleSheet, View } from 'react-native';
import { MARKET_SEARCH_HISTORY_KEY } from '@/app/storage/keys';
import { searchHistory } from '@/components/search/entryState';
import { SearchHistoryWords } from '@/components/search/SearchHistoryWords';
import { HotWordsRoom } from '@/components/search/SearchHotWords';
import { WordBlock } from '@/components/search/wordChips';
import { colors, commonStyles } from '@/components/styles';
import { Body, Chip, type Row } from '@/components/uiKit';
import { marketPage } from '../components/pageStyles';
import { MarketGoodsItem } from '../goods/MarketGoodsItem';
import { GoodsListScreen } from '../lists/GoodsListScreen';
import type { MarketCommodity } from '../types';
import { getMallSearchTagAPI, searchSKUAPI, type HotWord } from './api';
import { GoodsSearchBar } from './GoodsSearchBar';

interface State {
  /** What the field holds. */
  text: string;
  /** What was searched for last, and what further pages go by. */
  word: string;
  /** Missing until they have loaded. */
  hotWords?: HotWord[];
  historyList: string[];
  showPanel: boolean;
  showChip: boolean;
}

export class MarketSearchScreen extends GoodsListScreen<'MarketSearchProducts', State> {
  private readonly history = searchHistory(MARKET_SEARCH_HISTORY_KEY, (historyList) =>
    this.setState({ historyList }),
  );

  override getInitState(): State {
    return { text: '', word: '', historyList: [], showPanel: true, showChip: false };
  }

  override needInit() {
    return false;
  }

  override onMount() {
    this.history.load();
    void getMallSearchTagAPI().then((res) => {
      const words = res.isOk && res.data.data;
      this.setState({ hotWords: Array.isArray(words) ? words : [] });
    });
  }

  override getDataByApi(_isMore: boolean, offset: number) {
    return searchSKUAPI(this.state.word, offset);
  }

  override afterRef() {
    // Without its chip the user is already at the next word.
    if (this.state.showChip) Keyboard.dismiss();
  }

  override getEmptyText() {
    return this.state.isRefreshing ? '加载中...' : '没有对应商品';
  }

  override getListProps() {
    return { ...super.getListProps(), contentContainerStyle: marketPage.topGap };
  }

  override renderHeader() {
    return (
      <GoodsSearchBar
        text={this.state.text}
        showChip={this.state.showChip}
        onChangeText={(text) => this.setState({ text, showChip: false })}
        onFocus={() => this.setState({ showChip: false })}
        onClear={() => this.setState({ text: '', showChip: false, showPanel: true })}
        onSubmit={() => this._search(this.state.text)}
      />
    );
  }

  override renderSuccessBody() {
    const { showPanel } = this.state;
    return (
      <>
        {showPanel && this.renderPanel()}
        <View style={showPanel ? styles.hidden : commonStyles.fill}>{super.renderSuccessBody()}</View>
      </>
    );
  }

  override renderItem = ({ item }: Row<MarketCommodity>) => <MarketGoodsItem data={item} />;

  private renderPanel() {
    const { hotWords, historyList } = this.state;
    return (
      <Body style={styles.panel}>
        {!hotWords && <HotWordsRoom />}
        {!!hotWords?.length && (
          <WordBlock title="热门搜索">
            {hotWords.map(({ tag = '', recommend }, index) => (
              <Chip
                key={index}
                text={tag}
                look={recommend === 1 ? 'stressed' : 'plain'}
                onPress={() => this._search(tag)}
              />
            ))}
          </WordBlock>
        )}
        <SearchHistoryWords
          wordList={historyList}
          onPress={this._search}
          deleteHistoryList={this.history.clear}
        />
      </Body>
    );
  }

  private readonly _search = (word: string) => {
    if (!word) return;
    this.setState({ text: word, word, showPanel: false, showChip: true });
    this.requery();
    this.history.add(word);
  };
}

const styles = StyleSheet.create({
  panel: { backgroundColor: colors.white },
  hidden: { display: 'none' },
});
