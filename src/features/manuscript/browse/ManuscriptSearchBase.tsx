import type { ReactNode } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import type { RouteName } from '@/app/navigation/routeParams';
import { MANUSCRIPT_SEARCH_HISTORY_KEY } from '@/app/storage/keys';
import { addSearchWord } from '@/app/storage/searchHistory';
import { colors, pageBgColor } from '@/components/styles';
import { Body, EmptyState, NavBar, NewSearchBar } from '@/components/uiKit';
import { ManuscriptWaterfall } from '../components/ManuscriptWaterfall';
import { getFeedsManuscriptListAPI } from '../listApi';
import { ManuscriptListType } from '../types';

export interface SearchState {
  /** Missing until the first search. */
  word?: string;
}

/** A search bar over suggestions, which give way to the results for good. */
export abstract class ManuscriptSearchBase<
  Route extends RouteName,
  State extends SearchState,
> extends ManuscriptWaterfall<Route, State> {
  abstract renderSuggestions(): ReactNode;

  override getDataByApi(isMore: boolean, offset: number) {
    return getFeedsManuscriptListAPI(ManuscriptListType.search, this.state.word, isMore ? offset : undefined);
  }

  override renderHeader() {
    const { word } = this.state;
    return (
      <NewSearchBar
        placeholder="搜索你需要的手稿"
        value={word}
        style={[styles.bar, word ? styles.grey : styles.white]}
        inputStyle={!!word && styles.white}
        onSubmit={this._submit}
      />
    );
  }

  override renderBody() {
    return this.state.word ? (
      super.renderBody()
    ) : (
      <Body style={styles.white}>{this.renderSuggestions()}</Body>
    );
  }

  override flatListStyle() {
    return styles.results;
  }

  override renderEmpty() {
    return <EmptyState kind="search" text="搜索结果为空" width={166} top={190} />;
  }

  protected readonly _submit = (word: string) => {
    if (!word) return;
    Keyboard.dismiss();
    // With nothing to show meanwhile, a search that fails must not read as one that found nothing.
    this.setState((state) => ({ ...state, word, initiateState: state.list.length > 0 ? 1 : 0 }));
    this.requery();
    void addSearchWord(MANUSCRIPT_SEARCH_HISTORY_KEY, word);
  };
}

const styles = StyleSheet.create({
  bar: { height: NavBar.statusBarH + 46, borderBottomWidth: 0 },
  white: { backgroundColor: colors.white },
  grey: { backgroundColor: pageBgColor },
  results: { paddingTop: 10 },
});
