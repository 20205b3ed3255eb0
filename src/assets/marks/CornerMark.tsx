import Lock from 'lucide-react-native/icons/lock';
import { StyleSheet, Text, View } from 'react-native';
import { colors } from '../colors';

/** A set's three marks are of one width, so that a later one hides an earlier one. */
const MARKS = {
  original: { text: '原创', width: 40, backgroundColor: colors.accent },
  private: { text: '私密', width: 48, backgroundColor: colors.slate },
  featured: { text: '精选', width: 48, backgroundColor: colors.accent },
  updated: { text: '有更新', width: 48, backgroundColor: colors.red },
};

type Props = { kind: keyof typeof MARKS };

/** Lays itself over the top left corner of its parent. */
export function CornerMark({ kind }: Props) {
  const { text, ...look } = MARKS[kind];
  return (
    <View style={[styles.corner, look]}>
      {kind === 'private' && <Lock size={10} color={colors.white} strokeWidth={2.5} />}
      <Text allowFontScaling={false} style={styles.text}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  corner: {
    position: 'absolute',
    top: 0,
    left: 0,
    height: 20,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    borderBottomRightRadius: 10,
    pointerEvents: 'none',
  },
  text: { color: colors.white, fontSize: 11, fontWeight: '600' },
});
