import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { ReactElement, Ref } from 'react';
import { StyleSheet, View } from 'react-native';

export type WaterfallRef<Item> = FlashListRef<Item>;

interface Props<Item> extends Omit<FlashListProps<Item>, 'renderItem'> {
  ref?: Ref<WaterfallRef<Item>>;
  /** The width of a slot, which is centred in its column. */
  itemWidth: number;
  /** Kept free on both sides of the columns; the header spans it. */
  inset: number;
  /** The height of an item's slot, the gap below it included. */
  heightForItem: (item: Item) => number;
  renderItem: (row: { item: Item; index: number }) => ReactElement | null;
}

/** Columns, two by default, whose items have heights of their own. */
export function Waterfall<Item>({ itemWidth, inset, heightForItem, renderItem, ...list }: Props<Item>) {
  return (
    <FlashList
      masonry
      numColumns={2}
      scrollEventThrottle={16}
      renderItem={({ item, index }) => (
        // The key keeps a recycled slot from handing one card's state to the next.
        <View key={index} style={[styles.slot, { width: itemWidth, height: heightForItem(item) }]}>
          {renderItem({ item, index })}
        </View>
      )}
      ListHeaderComponentStyle={{ marginHorizontal: -inset }}
      contentContainerStyle={{ paddingHorizontal: inset }}
      maintainVisibleContentPosition={{ disabled: true }}
      showsVerticalScrollIndicator={false}
      {...list}
    />
  );
}

const styles = StyleSheet.create({
  slot: { alignSelf: 'center' },
});
