import { useContext, useImperativeHandle, useLayoutEffect, useRef, useState, type Ref } from 'react';
import { FlatList, type FlatListProps } from 'react-native';
import { CollapsiblePageContext } from './SharedHeader';

type Props<Item> = FlatListProps<Item> & { ref?: Ref<FlatList<Item> | null> };

/** For a page that nobody has looked at: enough to fill the screen, should a swipe bring it in. */
const FIRST_SCREEN_ONLY = { initialNumToRender: 3, windowSize: 1 };

/** The list of one page of a `CollapsibleTabView`. Its `onScroll` is heard only while the page is in front. */
export function CollapsibleList<Item>({ ref, ...props }: Props<Item>) {
  const {
    header,
    page = 0,
    isInFront = true,
    inset,
    minHeight,
    refreshing,
    onRefresh,
  } = useContext(CollapsiblePageContext) ?? {};
  const list = useRef<FlatList<Item>>(null);
  const [wasInFront, setWasInFront] = useState(isInFront);
  if (isInFront && !wasInFront) setWasInFront(true);

  useImperativeHandle<FlatList<Item> | null, FlatList<Item> | null>(ref, () => list.current, []);
  useLayoutEffect(() => (list.current ? header?.addPage(page, list.current) : undefined), [header, page]);

  return (
    <FlatList
      showsVerticalScrollIndicator={false}
      {...props}
      {...(wasInFront ? undefined : FIRST_SCREEN_ONLY)}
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
