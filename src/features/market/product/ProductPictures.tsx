/*
 * Shows a product's pictures as a carousel, one window width to a page, with a "1/5" counter in
 * the corner. The carousel reports its page through `setIndex`, and that one piece of state drives
 * the counter.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { windowWidth } from '@/components/metrics';
import { colors } from '@/components/styles';
import { Carousel } from '@/components/tabs/Carousel';
import { NetImage, Text } from '@/components/uiKit';

interface Props {
  pictures?: string[];
  height: number;
  /** Draws each picture whole instead of filling the frame. */
  whole?: boolean;
  /** Laid over the pictures. */
  children?: ReactNode;
}

/**
 * Spread into the image when `whole` is set. When it is not, a falsy value is spread, which adds
 * no props, and NetImage keeps its own defaults.
 */
const WHOLE = { resizeMode: 'contain', quality: 2, resizeModeValue: 0 } as const;

/** The pictures at the top of a product page, with a page counter. Nothing shows without any. */
export function ProductPictures({ pictures, height, whole, children }: Props) {
  // Counts from 0, so the counter adds 1. The hook stands before the early return because React
  // needs the same hooks on each render.
  const [index, setIndex] = useState(0);
  // The array check also turns away a value of another type that came with the data, on which
  // `map` would throw.
  if (!Array.isArray(pictures) || pictures.length === 0) return null;
  return (
    <View style={styles.frame}>
      <Carousel height={height} onIndexChange={setIndex}>
        {pictures.map((picture, page) => (
          <NetImage
            key={page}
            {...(whole && WHOLE)}
            source={picture}
            style={{ width: windowWidth, height }}
          />
        ))}
      </Carousel>
      <Text style={styles.counter}>{`${index + 1}/${pictures.length}`}</Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { backgroundColor: colors.white },
  counter: {
    position: 'absolute',
    right: 15,
    bottom: 18,
    paddingHorizontal: 9,
    borderRadius: 10,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 20,
    color: colors.white,
    backgroundColor: 'rgba(0,0,0,0.45)',
  },
});
