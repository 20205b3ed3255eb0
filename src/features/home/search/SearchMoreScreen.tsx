import type { ComponentType } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { EventBus, Loading, WhiteScreen } from '@/components/uiKit';
import type { ResultListProps } from '../results/ListSearch';
import { RawMoreProductTabScreen } from '../results/MoreProductTabScreen';
import { ResultKind } from '../results/resultKinds';
import { SearchPictureSetTab } from '../results/resultTabs';
import { SearchManuscriptTab } from '../results/SearchManuscriptTab';
import {
  SearchMoreCompanyList,
  SearchMoreInformationList,
  SearchMoreRelatedFeedList,
  SearchMoreTattooerList,
} from '../results/searchMoreLists';
import { SearchHeader } from './SearchHeader';

interface State {
  word: string;
  showLoading: boolean;
}

const LISTS: Partial<Record<number, ComponentType<ResultListProps>>> = {
  [ResultKind.works]: RawMoreProductTabScreen,
  [ResultKind.sets]: SearchPictureSetTab,
  [ResultKind.articles]: SearchMoreInformationList,
  [ResultKind.users]: SearchMoreTattooerList,
  [ResultKind.shops]: SearchMoreCompanyList,
  [ResultKind.feeds]: SearchMoreRelatedFeedList,
  [ResultKind.manuscripts]: (props) => <SearchManuscriptTab {...props} title="纹身手稿" />,
};

/** All the results of one kind, under a search bar of their own. */
export class SearchMoreScreen extends WhiteScreen<'SearchMorePictureSet', State> {
  private readonly List = LISTS[Number(this.navigationParams.type)];

  override getInitState(): State {
    return { word: this.navigationParams.searchContent ?? '', showLoading: true };
  }

  override onMount() {
    this.listen('showSearchMoreLoading', () => this.setState({ showLoading: true }));
    this.listen('dismissSearchMoreLoading', () => this.setState({ showLoading: false }));
  }

  override renderHeader() {
    return <SearchHeader value={this.state.word} inputStyle={styles.input} onSubmit={this._submit} />;
  }

  override renderBody() {
    return this.List ? <this.List isMore searchWord={this.state.word} /> : null;
  }

  override renderFloatViews() {
    // Without a list nothing would ever end the overlay.
    return <Loading visible={this.state.showLoading && !!this.List} text="正在搜索..." />;
  }

  private readonly _submit = (word: string) => {
    Keyboard.dismiss();
    this.setState({ word, showLoading: true });
    EventBus.fire('searchMoreTap', { searchWord: word });
  };
}

const styles = StyleSheet.create({
  input: { borderRadius: 15 },
});
