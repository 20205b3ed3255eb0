/*
 * Draws the sections of `state.list` in React Native's `SectionList`, while `PagedScreen` supplies
 * what moves them: the scroll handlers, the pull, the loading of further pages and the footer. A
 * subclass fills in the row and header drawers and may override the small style and switch
 * methods, which are read again at each draw. Scrolling from code goes through the inherited
 * `scroll` and a ref to the mounted list.
 */
import { createRef, type ReactElement, type ReactNode } from 'react';
import { SectionList, type SectionListScrollParams, type StyleProp, type ViewStyle } from 'react-native';
import type { RouteName } from '@/app/navigation/routeParams';
import { WINDOW_SIZE } from './ListScreen';
import { PagedScreen, type Row } from './PagedScreen';

type ItemOf<Section extends { data: unknown[] }> = Section['data'][number];

/** A paged list whose `list` holds sections, each with its rows in `data`. */
export abstract class SectionListScreen<
  Route extends RouteName,
  Section extends { data: unknown[] },
  State extends object = object,
  Props extends object = object,
> extends PagedScreen<Route, Section, State, Props> {
  /**
   * Null until `renderSuccessBody` has mounted the list, so its readers use optional calls.
   */
  private list = createRef<SectionList<ItemOf<Section>, Section>>();

  /**
   * The list calls this without a receiver; an arrow function in a field keeps `this` bound to the
   * screen.
   */
  renderItem = (_row: Row<ItemOf<Section>> & { section: Section }): ReactElement | null => null;

  abstract _renderSectionHeader(info: { section: Section }): ReactElement | null;

  /** Whether pulling refreshes. */
  needRefresh(): boolean {
    return true;
  }

  isStickySectionHeadersEnabled(): boolean {
    return false;
  }

  sectionListStyle(): StyleProp<ViewStyle> {
    return null;
  }

  sectionListContentStyle(): StyleProp<ViewStyle> {
    return null;
  }

  /**
   * Does nothing for a section that is not there, as in an empty list. The test sits inside the
   * callback, so it reads the sections held when the scroll runs, not when it was asked for.
   */
  scrollToIndex(location: SectionListScrollParams) {
    this.scroll(() => {
      if (this.state.list[location.sectionIndex]) this.list.current?.scrollToLocation(location);
    });
  }

  /**
   * `SectionList` counts a section's header as item 0, so this aims at the first header, not at
   * the first row.
   */
  scrollToTop() {
    this.scrollToIndex({ sectionIndex: 0, itemIndex: 0, animated: false });
  }

  scrollToOffset({ offset, animated }: { offset: number; animated?: boolean }) {
    this.scroll(() => this.list.current?.getScrollResponder()?.scrollTo({ y: offset, animated }));
  }

  /**
   * Counts rows, not sections: sections of 3, 0 and 2 rows give 5.
   */
  protected override rowCount() {
    return this.state.list.reduce((count, { data }) => count + data.length, 0);
  }

  // Headers take part in the turns too, so the number of rows does not tell.
  protected override drawsAtOnce() {
    return false;
  }

  /**
   * Rows are keyed by their position within the section, so an inserted row shifts the keys after
   * it. Without `needRefresh` no `onRefresh` is passed, which leaves the list without a pull
   * control. A jump to a row not yet measured falls back to an estimate: index 30 at an average of
   * 80 points scrolls to 2,400.
   */
  override renderSuccessBody(): ReactNode {
    return (
      <SectionList<ItemOf<Section>, Section>
        ref={this.list}
        {...this.scrollHandlers}
        sections={this.state.list}
        keyExtractor={(_item, index) => String(index)}
        renderItem={this.renderItem}
        renderSectionHeader={(info) => this._renderSectionHeader(info)}
        stickySectionHeadersEnabled={this.isStickySectionHeadersEnabled()}
        ListHeaderComponent={this._getHeaderComponent()}
        ItemSeparatorComponent={this.rowSeparator}
        ListFooterComponent={this.renderListFooter()}
        refreshing={this.isSpinning}
        onRefresh={this.needRefresh() ? this.pull : undefined}
        onEndReached={this.loadMore}
        onEndReachedThreshold={0.1}
        onContentSizeChange={this.onContentSizeChange}
        windowSize={WINDOW_SIZE}
        onScrollToIndexFailed={({ index, averageItemLength }) =>
          this.scrollToOffset({ offset: index * averageItemLength })
        }
        style={this.sectionListStyle()}
        contentContainerStyle={this.sectionListContentStyle()}
      />
    );
  }
}
