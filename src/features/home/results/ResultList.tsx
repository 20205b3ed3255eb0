/*
 * The common part of the paged result lists: a subclass supplies a title, `getPage` and the
 * drawing of a row. `ListSearch` holds the word and reports new ones, upon which running loads are
 * dropped at once and the list is queried again after a short delay. First pages pass through it
 * so that it can end the overlay and tell a refused search from a refused pull.
 */
import type { ReactElement } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import type { ApiResponse } from '@/app/http/response';
import { colors } from '@/components/styles';
import { Divider, ListScreen, NoResults } from '@/components/uiKit';
import { ResultTitle } from '../rows/ResultTitle';
import { ListSearch, type ResultListProps } from './ListSearch';

/** One kind of search result, paged, inside a search screen. */
export abstract class ResultList<Item, State extends object = object> extends ListScreen<
  never,
  Item,
  State,
  ResultListProps
> {
  protected abstract readonly title: string;
  /** Also when it is empty. */
  protected readonly keepsTitle: boolean = false;
  protected readonly lineAboveTitle: boolean = false;
  protected readonly search = new ListSearch(this.props, this.lifetime, this.nav);

  /** `index` is the number of rows held, and absent for a first page. */
  protected abstract getPage(word: string, index?: number): Promise<ApiResponse>;

  override onMount() {
    // Called through arrow functions, so that a subclass's overrides of the two methods take
    // effect.
    this.search.follow({
      onWord: () => this.onWord(),
      onDue: () => this.onSearchDue(),
    });
  }

  protected onWord() {
    this.dropRunningLoads();
  }

  protected onSearchDue() {
    this.requery();
  }

  override getDataByApi(isMore: boolean, offset: number) {
    const { word } = this.search;
    // Only first pages decide the outcome of a search; further ones leave the overlay alone.
    return isMore ? this.getPage(word, offset) : this.search.firstPage(this.getPage(word));
  }

  override onRefreshFailed() {
    return this.search.failure;
  }

  override rootStyle() {
    return styles.white;
  }

  override flatListStyle(): StyleProp<ViewStyle> {
    return styles.white;
  }

  override renderHeader() {
    return null;
  }

  override _getHeaderComponent(): ReactElement | null {
    // Without rows the title gives way to `NoResults`, unless the subclass keeps it.
    if (!this.keepsTitle && this.state.list.length === 0) return null;
    return (
      <>
        {this.lineAboveTitle && <Divider />}
        <ResultTitle>{this.title}</ResultTitle>
      </>
    );
  }

  override renderEmpty() {
    return this.keepsTitle ? super.renderEmpty() : <NoResults />;
  }
}

const styles = StyleSheet.create({
  white: { backgroundColor: colors.white },
});
