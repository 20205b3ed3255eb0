import { Fragment, createRef, type ReactNode } from 'react';
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import type { RouteName } from '@/app/navigation/routeParams';
import { isIOS } from '@/platform/os';
import { pageBgColor } from '../styles';
import { ListScreen } from './ListScreen';

/** Rows under a header and a bar that stays at the top once it gets there. Further pages load only through `onLoadMore`. */
export abstract class ListScreenStickyHeader<
  Route extends RouteName,
  Item,
  State extends object = object,
  Props extends object = object,
> extends ListScreen<Route, Item, State, Props> {
  private scrollView = createRef<ScrollView>();
  private headHeight = 0;

  _getHeader(): ReactNode {
    return null;
  }

  _getHeaderSticky(): ReactNode {
    return null;
  }

  scrollToStickyHeader() {
    this.scrollToOffset({ offset: this.headHeight, animated: false });
  }

  override scrollToOffset({ offset, animated }: { offset: number; animated?: boolean | null }) {
    this.scroll(() => this.scrollView.current?.scrollTo({ y: offset, animated: animated ?? true }));
  }

  override scrollToEnd() {
    this.scroll(() => this.scrollView.current?.scrollToEnd());
  }

  override renderSuccessBody(): ReactNode {
    const { list, enable } = this.state;
    return (
      <ScrollView
        ref={this.scrollView}
        {...this.scrollHandlers}
        stickyHeaderIndices={[1]}
        refreshControl={<RefreshControl refreshing={this.isSpinning} onRefresh={this.pull} />}
        scrollEnabled={enable}
        keyboardDismissMode={isIOS ? 'on-drag' : 'none'}
        keyboardShouldPersistTaps="handled"
        style={[styles.list, this.flatListStyle()]}
      >
        <View onLayout={({ nativeEvent }) => (this.headHeight = nativeEvent.layout.height)}>
          {this._getHeader()}
        </View>
        <View>{this._getHeaderSticky()}</View>
        {this._getHeaderComponent()}
        {list.map((item, index) => (
          <Fragment key={this._keyExtractor(item, index)}>{this.renderItem({ item, index })}</Fragment>
        ))}
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  list: { backgroundColor: pageBgColor },
});
