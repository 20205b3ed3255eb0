import { createRef, type ReactElement, type ReactNode } from 'react';
import { Dimensions, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { RouteName } from '@/app/navigation/routeParams';
import { Waterfall, type WaterfallRef } from '../layout/Waterfall';
import { pageBgColor } from '../styles';
import { ListFooter } from './LoadStates';
import { PagedScreen, type Row, type ScrollEvent } from './PagedScreen';

const LOAD_MORE_DISTANCE = 1200;

/** Whether so little of a scroll view is left below the screen that the next page should start loading. */
export function isNearEnd({ nativeEvent: { contentSize, layoutMeasurement, contentOffset } }: ScrollEvent) {
  return contentSize.height - layoutMeasurement.height - contentOffset.y < LOAD_MORE_DISTANCE;
}

/** A paged list in columns whose items have heights of their own. What the columns leave of the width is spread evenly around them. */
export abstract class ListWaterFallScreen<
  Route extends RouteName,
  Item,
  State extends object = object,
  Props extends object = object,
> extends PagedScreen<Route, Item, State, Props> {
  /** The offset at which the last drag began. */
  protected scrollViewStartOffsetY = 0;
  private list = createRef<WaterfallRef<Item>>();

  renderItem = (_row: Row<Item>): ReactElement | null => null;

  /** The height of an item's slot, the gap below it included. */
  heightForItem(_item: Item): number {
    return 100;
  }

  renderNumColumns(): number {
    return 1;
  }

  preferColumnWidth(): number {
    return (Dimensions.get('window').width - 20) / 2;
  }

  /** Kept free on both sides of the columns. By default the gaps at the edges equal those between the columns. */
  sideInset(): number {
    const columns = this.renderNumColumns();
    return (
      Math.max(0, Dimensions.get('window').width - columns * this.preferColumnWidth()) / (columns + 1) / 2
    );
  }

  /** Whether `renderEmpty` stands in place of a waterfall without items. */
  needEmptyView(): boolean {
    return true;
  }

  flatListStyle(): StyleProp<ViewStyle> {
    return null;
  }

  override _onScroll(event: ScrollEvent) {
    if (this.hasRested && isNearEnd(event)) this.loadMore();
  }

  override _onScrollBeginDrag(event: ScrollEvent) {
    this.scrollViewStartOffsetY = event.nativeEvent.contentOffset.y;
  }

  scrollToTop() {
    this.scroll(() => this.list.current?.scrollToOffset({ offset: 0, animated: false }));
  }

  scrollToEnd() {
    this.scroll(() => this.list.current?.scrollToEnd());
  }

  scrollToIndex(request: { index: number; animated?: boolean }) {
    this.scroll(() => void this.list.current?.scrollToIndex(request));
  }

  override renderListFooter(): ReactElement | null {
    return this.state.list.length > 0 ? <ListFooter text={this.footerText()} height={50} /> : null;
  }

  override renderSuccessBody(): ReactNode {
    const { list, isRefreshing } = this.state;
    if (this.needEmptyView() && !isRefreshing && list.length === 0) return this.renderEmpty();

    return (
      <View style={[styles.waterfall, this.flatListStyle()]}>
        <Waterfall
          ref={this.list}
          {...this.scrollHandlers}
          data={list}
          numColumns={this.renderNumColumns()}
          itemWidth={this.preferColumnWidth()}
          inset={this.sideInset()}
          heightForItem={(item) => this.heightForItem(item)}
          renderItem={this.renderItem}
          ListHeaderComponent={this._getHeaderComponent()}
          ListFooterComponent={this.renderListFooter()}
          refreshing={this.isSpinning}
          onRefresh={this.pull}
          onContentSizeChange={this.onContentSizeChange}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  waterfall: { flex: 1, backgroundColor: pageBgColor },
});
