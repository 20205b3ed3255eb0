import Lock from 'lucide-react-native/icons/lock';
import { StyleSheet, Text, View } from 'react-native';

import { palette } from '../palette';

const MARKS = {
  private: { text: '私密', backgroundColor: palette.slate },
  featured: { text: '精选', backgroundColor: palette.brand },
  updated: { text: '有更新', backgroundColor: palette.red },
};

type Props = { kind: keyof typeof MARKS };

/** Lays itself over the top left corner of a set's cover. All are of one size, so a later mark hides an earlier one. */
export function SetMark({ kind }: Props) {
  const { text, backgroundColor } = MARKS[kind];
  return (
    <View style={[styles.corner, { backgroundColor }]}>
      {kind === 'private' && <Lock size={10} color={palette.white} strokeWidth={2.5} />}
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
    width: 48,
    height: 20,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    borderBottomRightRadius: 10,
    pointerEvents: 'none',
  },
  text: { color: palette.white, fontSize: 11, fontWeight: '600' },
});
