/*
 * Draws a coloured ribbon with a short text on it, both taken from a table by kind. The shape lies
 * absolutely behind the text, and a caller's style comes last, so it can place the ribbon or
 * override its box.
 */
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { Path } from 'react-native-svg';

import { Artwork } from '../Artwork';
import { colors } from '../colors';

/**
 * Each width is fixed to suit its text, which is why the text must not grow with the system font
 * size.
 */
const RIBBONS = {
  beginner: { text: '零基础', width: 80, color: colors.accent },
  artStudent: { text: '学过美术', width: 97, color: colors.blue },
  tattooist: { text: '想进修', width: 80, color: colors.slate },
  apprentice: { text: '招收学徒', width: 88, color: colors.accent },
  class: { text: '培训班招生', width: 97, color: colors.blue },
};

export type RibbonKind = keyof typeof RIBBONS;

const HEIGHT = 22;

/** Names the kind of a card, at its top left corner. */
export function CornerRibbon({ kind, style }: { kind: RibbonKind; style?: StyleProp<ViewStyle> }) {
  const { text, width, color } = RIBBONS[kind];
  // For a width of 80 the top edge ends at (80, 0), the slant reaches (73, 16) and the curve meets
  // the bottom at (64, 22).
  return (
    <View style={[{ width }, styles.ribbon, style]}>
      <Artwork width={width} height={HEIGHT} viewBox={`0 0 ${width} ${HEIGHT}`} style={styles.cloth}>
        <Path d={`M0 ${HEIGHT}V9a9 9 0 0 1 9-9h${width - 9}l-7 16q-3 6-9 6z`} fill={color} />
      </Artwork>
      <Text allowFontScaling={false} style={styles.text}>
        {text}
      </Text>
    </View>
  );
}

/**
 * The right padding shifts the centred text to the left, away from the slanted end.
 */
const styles = StyleSheet.create({
  ribbon: { height: HEIGHT, justifyContent: 'center', paddingRight: 6 },
  cloth: { position: 'absolute' },
  text: { fontSize: 12, fontWeight: '700', color: colors.white, textAlign: 'center' },
});
