/*
 * Shows a dashed picture frame with a touch point and a finger on it, above a line of text that
 * asks for a tap on the background.
 */
import Pointer from 'lucide-react-native/icons/pointer';
import { StyleSheet, Text, View } from 'react-native';
import { Circle, Path, Rect } from 'react-native-svg';

import { Artwork } from '../Artwork';
import { colors } from '../colors';

/** A finger on a picture, for dark grounds. */
export function TapBackgroundPicture() {
  // The drawing's size equals its view box, so one unit is one layout point and the finger, which
  // lies outside the drawing, can be placed in the same coordinates.
  return (
    <View>
      <Artwork width={190} height={140} viewBox="0 0 190 140">
        <Rect
          x={10}
          y={2}
          width={170}
          height={104}
          rx={10}
          fill="none"
          stroke={colors.white}
          strokeDasharray="6 6"
        />
        <Path d="m28 88 30-44 22 30 12-14 22 28z" fill={colors.white} fillOpacity={0.3} />
        <Circle cx={134} cy={54} r={24} fill={colors.accent} fillOpacity={0.3} />
        <Circle cx={134} cy={54} r={13} fill={colors.accent} />
      </Artwork>
      <View style={styles.finger}>
        <Pointer size={64} color={colors.white} strokeWidth={1.3} />
      </View>
      <Text style={styles.words}>轻点背景，换一张喜欢的图</Text>
    </View>
  );
}

/**
 * The finger's box starts 21 left of and 6 above the touch point at (134, 54), so move both
 * together.
 */
const styles = StyleSheet.create({
  finger: { position: 'absolute', top: 48, left: 113 },
  words: { fontSize: 15, color: colors.white, textAlign: 'center' },
});
