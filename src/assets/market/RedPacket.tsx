/*
 * Paints the packet from back to front: a dark back, a gold slip tilted by 8 degrees, then the red
 * front, whose curved rim covers the lower part of the slip. The two texts are native ones, placed
 * over the drawing by absolute position.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Circle, G, Path, Rect } from 'react-native-svg';
import { Artwork } from '../Artwork';
import { colors, metals } from '../colors';

/**
 * This must match the drawing's view box, so that one unit is one point and the texts' offsets fit
 * the shapes.
 */
export const RED_PACKET = { width: 235, height: 320 };

const { gold } = metals;

/** An open red packet. The slip that sticks out has room for an amount, and the front for a button. */
export function RedPacket() {
  // The texts centre on this wrapper, which sets no width, so they line up only where the parent
  // lets it shrink to the drawing's 235.
  return (
    <View>
      <Artwork {...RED_PACKET} viewBox="0 0 235 320">
        <Rect y={84} width={235} height={150} rx={16} fill="#c3241a" />
        <G transform="rotate(-8 117 100)">
          <Rect x={27} y={16} width={181} height={190} rx={10} fill={gold.light} />
          <Rect
            x={34}
            y={23}
            width={167}
            height={180}
            rx={6}
            fill="none"
            stroke={gold.main}
            strokeDasharray="3 4"
          />
        </G>
        <Path d="M0 140q117 70 235 0v164a16 16 0 0 1-16 16H16a16 16 0 0 1-16-16z" fill={colors.red} />
        <Path d="M1 141q116 69 233 0" fill="none" stroke={gold.main} strokeWidth={3} />
        <Circle cx={117.5} cy={178} r={21} fill={gold.main} stroke={gold.light} strokeWidth={2} />
        <Path
          d="m110 168 7.5 9 7.5-9M109 178h17M109 184h17M117.5 177v13"
          fill="none"
          stroke={gold.deep}
          strokeWidth={2.5}
        />
      </Artwork>
      <Text style={[styles.words, styles.title]}>首单红包（元）</Text>
      <Text style={[styles.words, styles.line]}>新人专享，下单立减</Text>
    </View>
  );
}

/**
 * The title repeats the slip's tilt. Its `left` of -10 moves its centre 5 points to the left, the
 * side to which the slip's top leans.
 */
const styles = StyleSheet.create({
  words: { position: 'absolute', left: 0, right: 0, textAlign: 'center' },
  title: {
    top: 33,
    left: -10,
    fontSize: 14,
    fontWeight: '600',
    color: gold.deep,
    transform: [{ rotate: '-8deg' }],
  },
  line: { top: 214, fontSize: 16, fontWeight: '700', color: gold.light },
});
