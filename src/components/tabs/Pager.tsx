import { Children, useEffect, useRef, useState, type ReactNode } from 'react';
import { ScrollView, View, type StyleProp, type ViewStyle } from 'react-native';
import { windowWidth } from '../metrics';
import { commonStyles } from '../styles';
import { TabPage } from './TabPage';

interface Props {
  /** The page in view, from 0. */
  index: number;
  /** Whether the move to a new `index` slides. */
  animated?: boolean;
  style?: StyleProp<ViewStyle>;
  /** The pages, all built at once. */
  children: ReactNode;
}

/** Window-wide pages side by side, which only code moves. */
export function Pager({ index, animated = true, style, children }: Props) {
  const strip = useRef<ScrollView>(null);
  const [firstOffset] = useState({ x: index * windowWidth, y: 0 });

  useEffect(() => {
    strip.current?.scrollTo({ x: index * windowWidth, animated });
  }, [index, animated]);

  return (
    <ScrollView
      ref={strip}
      horizontal
      pagingEnabled
      scrollEnabled={false}
      scrollsToTop={false}
      contentOffset={firstOffset}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={[commonStyles.fill, style]}
    >
      {Children.toArray(children).map((page, place) => (
        <View key={place} aria-hidden={place !== index} style={{ width: windowWidth, height: '100%' }}>
          <TabPage distance={Math.abs(place - index)}>{page}</TabPage>
        </View>
      ))}
    </ScrollView>
  );
}
