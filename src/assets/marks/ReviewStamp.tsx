/*
 * Draws a tilted double ring with a short status text in the middle. The kind chooses the words
 * and one ink, which colours both rings and the text alike, and the caller may ask for a backing
 * or add a style of its own.
 */
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '../colors';

interface Props {
  kind: keyof typeof STAMPS;
  /** On white, so that it can be read over a picture. */
  backed?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * The keys are the values that `kind` accepts, so a new row here is all that a further stamp
 * needs.
 */
const STAMPS = {
  closed: { text: '已关闭', ink: colors.muted },
  ended: { text: '已结束', ink: colors.secondary },
  soldOut: { text: '已抢光', ink: colors.slate },
  inReview: { text: '审核中', ink: colors.accent },
  expired: { text: '已过期', ink: colors.white },
  used: { text: '已使用', ink: colors.muted },
  writtenOff: { text: '已核销', ink: colors.red },
  submitted: { text: '已提交', ink: colors.white },
  unsubmitted: { text: '未提交', ink: colors.yellow },
  beforeTattoo: { text: '纹身前', ink: colors.white },
  offShelf: { text: '已下架', ink: colors.secondary },
  outOfStock: { text: '已售罄', ink: colors.slate },
  rejected: { text: '未通过', ink: colors.red },
};

/** A round rubber stamp, 70 across. */
export function ReviewStamp({ kind, backed, style }: Props) {
  const { text, ink } = STAMPS[kind];
  // Later styles win: `backed` lifts the opacity from 0.85 to 1 and adds the ground, and the
  // caller's style can still override both. Without `backed` the array holds false or undefined
  // there, which React Native skips.
  return (
    <View style={[styles.outerRing, backed && styles.backed, { borderColor: ink }, style]}>
      <View style={[styles.innerRing, { borderColor: ink }]}>
        <Text allowFontScaling={false} style={[styles.text, { color: ink }]}>
          {text}
        </Text>
      </View>
    </View>
  );
}

/**
 * The inner ring is a true circle only while the numbers agree: 70 less a border of 2 and a
 * padding of 3 on either side leaves 60, and its radius is 30. Change one and the others must
 * follow.
 */
const styles = StyleSheet.create({
  outerRing: {
    width: 70,
    height: 70,
    padding: 3,
    borderRadius: 35,
    borderWidth: 2,
    opacity: 0.85,
    transform: [{ rotate: '-18deg' }],
    pointerEvents: 'none',
  },
  backed: { opacity: 1, backgroundColor: '#ffffffe0' },
  innerRing: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 30,
    borderWidth: 1,
    borderStyle: 'dashed',
  },
  text: { fontSize: 15, fontWeight: '700' },
});
