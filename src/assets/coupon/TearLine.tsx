import { StyleSheet, View } from 'react-native';
import Svg, { Line } from 'react-native-svg';

import { colors } from '../colors';

const NOTCH = 16;

/** The perforation across a ticket. `ground` is the colour of the page, which shows in the notches. */
export function TearLine({ ground }: { ground: string }) {
  return (
    <View style={styles.strip}>
      <View style={[styles.notch, { backgroundColor: ground }]} />
      <View style={styles.line}>
        <Svg width="100%" height={2}>
          <Line x1={0} y1={1} x2="100%" y2={1} stroke={colors.mist} strokeDasharray="4 4" />
        </Svg>
      </View>
      <View style={[styles.notch, { backgroundColor: ground }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignItems: 'center', gap: 6, marginHorizontal: -NOTCH / 2 },
  notch: { width: NOTCH, height: NOTCH, borderRadius: NOTCH / 2 },
  line: { flex: 1 },
});
