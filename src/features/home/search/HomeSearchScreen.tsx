import { Keyboard, StyleSheet } from 'react-native';
import { SEARCH_HISTORY_KEY } from '@/app/storage/keys';
import { AdBanner } from '@/components/ads/AdBanner';
import { HotWordsFrom, loadHotWords, searchHistory, type EntryState } from '@/components/search/entryState';
import { ScrollTabBar } from '@/components/tabs/ScrollTabBar';
import { tabUnderline } from '@/components/tabs/tabUnderline';
import { TabView } from '@/components/tabs/TabView';
import { EventBus, Loading, WhiteScreen } from '@/components/uiKit';
import { RawHomeSearchScreen } from '../results/AllResultsTab';
import { RawMoreProductTabScreen } from '../results/MoreProductTabScreen';
import {
  SearchCompanyTab,
  SearchInformationTab,
  SearchPictureSetTab,
  SearchRelatedFeedTab,
  SearchTattooerTab,
} from '../results/resultTabs';
import { SearchManuscriptTab } from '../results/SearchManuscriptTab';
import { RankingLinks } from './RankingLinks';
import { SearchEntry } from './SearchEntry';
import { SearchHeader } from './SearchHeader';

interface State extends EntryState {
  /** Until the first search. */
  showSearchHotWord: boolean;
  showLoading: boolean;
}

const TABS = [
  ['全部', RawHomeSearchScreen],
  ['作品', RawMoreProductTabScreen],
  ['手稿', SearchManuscriptTab],
  ['图集', SearchPictureSetTab],
  ['文章', SearchInformationTab],
  ['纹身师', SearchTattooerTab],
  ['纹身店', SearchCompanyTab],
  ['动态', SearchRelatedFeedTab],
] as const;

export class HomeSearchScreen extends WhiteScreen<'HomeSearch', State> {
  private readonly history = searchHistory(SEARCH_HISTORY_KEY, (historyList) =>
    this.setState({ historyList }),
  );

  override getInitState(): State {
    return { word: '', showSearchHotWord: true, showLoading: false };
  }

  override onMount() {
    this.listen('showSearchLoading', () => this.setState({ showLoading: true }));
    this.listen('dismissSearchLoading', () => this.setState({ showLoading: false }));
    this.history.load();
    void loadHotWords(HotWordsFrom.home).then((hotWordList) => this.setState({ hotWordList }));
  }

  override renderHeader() {
    return <SearchHeader value={this.state.word} onSubmit={this._submit} />;
  }

  override renderBody() {
    if (this.state.showSearchHotWord) {
      return (
        <SearchEntry state={this.state} onSubmit={this._submit} onClearHistory={this.history.clear}>
          <RankingLinks counted />
          <AdBanner slot="searchAdType" open={this.navigationParams.open ?? 0} />
        </SearchEntry>
      );
    }
    return (
      <TabView
        // Every tab must hear every word, whether or not it has been shown.
        lazy={false}
        tabs={TABS.map(([title, List]) => ({ title, scene: <List searchWord={this.state.word} /> }))}
        renderTabBar={(bar) => (
          <ScrollTabBar
            {...bar}
            style={styles.bar}
            tabStyle={styles.tab}
            textStyle={styles.title}
            underlineStyle={tabUnderline(30, 2)}
          />
        )}
      />
    );
  }

  override renderFloatViews() {
    return <Loading visible={this.state.showLoading} text="正在搜索..." />;
  }

  private readonly _submit = (word: string) => {
    Keyboard.dismiss();
    this.setState({ word, showLoading: true, showSearchHotWord: false });
    EventBus.fire('searchTabTap', { searchWord: word });
    this.history.add(word);
  };
}

const styles = StyleSheet.create({
  bar: { height: 40 },
  tab: { paddingLeft: 15, paddingRight: 15 },
  title: { fontSize: 15 },
});
