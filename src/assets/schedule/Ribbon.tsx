/*
 * Draws a paper scroll of fixed size with folded ends and lays a heading over its middle band,
 * announced as a header to screen readers.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Path } from 'react-native-svg';

import { Artwork } from '../Artwork';
import { colors } from '../colors';

/** A scroll that carries a heading. */
export function Ribbon({ caption }: { caption: string }) {
  // The tails are painted first, then the folds, and the band last, so that it covers their inner
  // ends.
  return (
    <View>
      <Artwork width={140} height={38} viewBox="0 0 140 38">
        <Path d="M2 10h28v26H2l9-13zM138 10h-28v26h28l-9-13z" fill={colors.accentSoft} />
        <Path d="m20 30 10 6v-6zM120 30l-10 6v-6z" fill={colors.accent} />
        <Path d="M20 2h100v28H20z" fill={colors.accentPale} stroke={colors.accentSoft} />
      </Artwork>
      <Text accessibilityRole="header" style={styles.caption}>
        {caption}
      </Text>
    </View>
  );
}

/**
 * A top of 2 and a line height of 28 match the band, which runs from y 2 to 30, so one line of
 * text sits in its middle. The text is centred over the View, which should therefore stay as wide
 * as the drawing.
 */
const styles = StyleSheet.create({
  caption: {
    position: 'absolute',
    top: 2,
    left: 0,
    right: 0,
    fontSize: 15,
    lineHeight: 28,
    fontWeight: 'bold',
    color: colors.red,
    textAlign: 'center',
  },
});
