/*
 * Draws a tilted seal of two nested borders around a short state text. `kind` picks the text and
 * one colour, which both borders and the text share. The box ignores touches.
 */
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '../colors';

const STAMPS = {
  inReview: { text: '审核中', color: colors.accent },
  rejected: { text: '未通过', color: colors.red },
  offShelf: { text: '已下架', color: colors.secondary },
  soldOut: { text: '已售罄', color: colors.slate },
};

export type StampKind = keyof typeof STAMPS;

type Props = { kind: StampKind; style?: StyleProp<ViewStyle> };

/** A round seal in a box of 70. */
export function ManuscriptStamp({ kind, style }: Props) {
  const { text, color } = STAMPS[kind];
  // Font scaling is off because the seal has a fixed size that enlarged text could outgrow.
  return (
    <View style={[styles.box, style]}>
      <View style={[styles.seal, { borderColor: color }]}>
        <View style={[styles.ring, { borderColor: color }]}>
          <Text allowFontScaling={false} style={[styles.text, { color }]}>
            {text}
          </Text>
        </View>
      </View>
    </View>
  );
}

/**
 * The radii follow from the box: 70 less padding of 5 a side gives a seal of 60, radius 30; its
 * border and padding then leave a ring of 52, radius 26.
 */
const styles = StyleSheet.create({
  box: { width: 70, height: 70, padding: 5, pointerEvents: 'none' },
  seal: {
    flex: 1,
    padding: 2,
    borderWidth: 2,
    borderRadius: 30,
    backgroundColor: '#ffffffe0',
    transform: [{ rotate: '18deg' }],
  },
  ring: { flex: 1, alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderRadius: 26 },
  text: { fontSize: 13, fontWeight: '700' },
});
