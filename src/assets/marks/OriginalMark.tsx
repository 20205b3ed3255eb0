/*
 * Shows a fixed label on a coloured tab of 40 by 20 whose only rounded corner is the lower right
 * one, with an optional style from the caller.
 */
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { palette } from '../palette';

type Props = { style?: StyleProp<ViewStyle> };

/** Lays itself over the top left corner of its parent. */
export function OriginalMark({ style }: Props) {
  // The caller's style comes last, so it can override the position or any other value of the tab.
  return (
    <View style={[styles.corner, style]}>
      <Text allowFontScaling={false} style={styles.text}>
        原创
      </Text>
    </View>
  );
}

/**
 * With `pointerEvents` at none, a touch on the tab goes to whatever lies beneath it.
 */
const styles = StyleSheet.create({
  corner: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: 40,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomRightRadius: 10,
    backgroundColor: palette.brand,
    pointerEvents: 'none',
  },
  text: { color: palette.white, fontSize: 11, fontWeight: '600' },
});
