/*
 * Renders a fixed caption in a small tilted frame, which keeps its size whatever text size the
 * system is set to.
 */
import { StyleSheet, Text } from 'react-native';

import { colors } from '../colors';

/** The seal at the corner of a customer's review. */
export const ReviewSeal = () => (
  <Text allowFontScaling={false} style={styles.seal}>
    顾客点评
  </Text>
);

/**
 * `alignSelf` makes the frame hug the words instead of stretching across a column.
 */
const styles = StyleSheet.create({
  seal: {
    alignSelf: 'flex-start',
    marginTop: 4,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderColor: colors.accentSoft,
    borderRadius: 4,
    fontSize: 10,
    lineHeight: 17,
    color: colors.accent,
    transform: [{ rotate: '-6deg' }],
  },
});
