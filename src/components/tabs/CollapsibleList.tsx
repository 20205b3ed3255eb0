import { useContext, useImperativeHandle, useLayoutEffect, useRef, type Ref } from 'react';
import { FlatList, type FlatListProps } from 'react-native';
import { CollapsiblePageContext } from './SharedHeader';

type Props<Item> = FlatListProps<Item> & { ref?: Ref<FlatList<Item> | null> };

/** The list of one page of a `CollapsibleTabView`. Its `onScroll` is heard only while the page is in front. */
export function CollapsibleList<Item>({ ref, ...props }: Props<Item>) {
  const {
    header,
    page = 0,
    inset,
    minHeight,
    refreshing,
    onRefresh,
  } = useContext(CollapsiblePageContext) ?? {};
  const list = useRef<FlatList<Item>>(null);

  useImperativeHandle<FlatList<Item> | null, FlatList<Item> | null>(ref, () => list.current, []);
  useLayoutEffect(() => (list.current ? header?.addPage(page, list.current) : undefined), [header, page]);

  return (
    <FlatList
      showsVerticalScrollIndicator={false}
      {...props}
      ref={list}
      refreshing={refreshing}
      onRefresh={onRefresh}
      progressViewOffset={inset}
      contentContainerStyle={[props.contentContainerStyle, { paddingTop: inset, minHeight }]}
      scrollEventThrottle={16}
      onScroll={(event) => {
        if (header?.noteScroll(page, event.nativeEvent.contentOffset.y) !== false) props.onScroll?.(event);
      }}
      // A list that is built late can catch up with the header only once it has a size.
      onContentSizeChange={(width, height) => {
        header?.align(page);
        props.onContentSizeChange?.(width, height);
      }}
    />
  );
}
