/*
 * Sets the shared defaults for the lists in this part of the app, on top of FeedsScreen. A
 * subclass has to supply emptyKind, which renderEmpty turns into a picture, and may override the
 * rest. Rows that are posts can be drawn with renderPost.
 */
import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { RouteName } from '@/app/navigation/routeParams';
import type { Feed } from '@/app/records/feed';
import type { EmptyKind } from '@/assets/empty/EmptyPicture';
import { colors, pageBgColor } from '@/components/styles';
import { EmptyState, FeedsScreen } from '@/components/uiKit';
import { CircleFeedItem } from '@/features/feed/components/CircleFeedItem';

/** A list of the user's own: on white, without a header or an end text, and with a picture when it is empty. */
export abstract class MineListScreen<
  Route extends RouteName,
  Item extends object,
  Props extends object = object,
> extends FeedsScreen<Route, Item, object, Props> {
  abstract emptyKind(): EmptyKind;

  override reportsRefresh() {
    return false;
  }

  override renderHeader(): ReactNode {
    return null;
  }

  override renderEmpty(): ReactElement | null {
    return <EmptyState kind={this.emptyKind()} />;
  }

  override getListFooterNoMoreText() {
    return '';
  }

  /**
   * An override replaces this style whole, so the white ground is lost unless the subclass sets it
   * again.
   */
  override flatListStyle(): StyleProp<ViewStyle> {
    return styles.list;
  }

  /**
   * The ref is keyed by the post's id, so a list using this needs posts with distinct ids.
   */
  protected renderPost(post: Feed) {
    return <CircleFeedItem ref={this.rowRef(post._id)} data={post} />;
  }
}

export const GreyBand = () => <View style={styles.band} />;

const styles = StyleSheet.create({
  list: { backgroundColor: colors.white },
  band: { height: 8, backgroundColor: pageBgColor },
});
