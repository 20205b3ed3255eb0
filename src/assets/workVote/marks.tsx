/*
 * Holds small golden decorations for the contest's pages. They share the gold tones but no state,
 * and each can be used alone.
 */
import Award from 'lucide-react-native/icons/award';
import Headset from 'lucide-react-native/icons/headset';
import { StyleSheet, Text, View } from 'react-native';
import { Path } from 'react-native-svg';
import { Artwork } from '../Artwork';
import { colors } from '../colors';
import { gold } from './contestColors';

/** Customer service, 60 across with its shadow. */
export function ServiceMark() {
  // Font scaling is off because the icon and the text have to fit in a circle of fixed size.
  return (
    <View style={styles.service}>
      <Headset size={21} color={gold.main} />
      <Text allowFontScaling={false} style={styles.serviceText}>
        客服
      </Text>
    </View>
  );
}

/** A golden tag beside a name. */
export function HonourBadge({ text = '评委' }: { text?: string }) {
  return (
    <View style={styles.honour}>
      <Award size={12} color={gold.deep} />
      <Text allowFontScaling={false} style={styles.honourText}>
        {text}
      </Text>
    </View>
  );
}

/** A line that thins out towards its ends. */
export function Flourish({ width }: { width: number }) {
  // Two curves run between the same end points and bow up and down by 1 in the middle, so the line
  // is 2 thick there and thins to nothing at the ends.
  return (
    <Artwork width={width} height={6} viewBox={`0 0 ${width} 6`}>
      <Path d={`M0 3Q${width / 2} 1 ${width} 3Q${width / 2} 5 0 3z`} fill={gold.deep} />
    </Artwork>
  );
}

/** A ribbon with forked ends, behind whatever its parent holds. */
export function RibbonGround({ width, height, color }: { width: number; height: number; color: string }) {
  // The notch is a third of the height deep. For 90 by 30 the right end runs from (90, 0) in to
  // (80, 15) and out to (90, 30), and the left end mirrors it.
  const fork = height / 3;
  // Nothing sets a stacking order, so the ribbon has to be rendered before its siblings to lie
  // behind them.
  return (
    <Artwork width={width} height={height} viewBox={`0 0 ${width} ${height}`} style={styles.behind}>
      <Path
        d={`M0 0H${width}l${-fork} ${height / 2}L${width} ${height}H0l${fork} ${-height / 2}z`}
        fill={color}
      />
    </Artwork>
  );
}

/**
 * The service circle is 52 across plus a margin of 4 on each side, which makes 60. Its radius must
 * stay half of 52 to keep it round.
 */
const styles = StyleSheet.create({
  service: {
    width: 52,
    height: 52,
    margin: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 26,
    borderWidth: 1,
    borderColor: gold.deep,
    backgroundColor: colors.ink,
    boxShadow: '0 2px 6px rgba(0,0,0,0.3)',
  },
  serviceText: { fontSize: 10, color: gold.light },
  honour: {
    height: 19,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    paddingHorizontal: 6,
    borderRadius: 10,
    backgroundColor: gold.light,
  },
  honourText: { fontSize: 10, fontWeight: '600', color: gold.deep },
  behind: { position: 'absolute', top: 0, left: 0 },
});
