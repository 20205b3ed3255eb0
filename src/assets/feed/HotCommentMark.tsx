import Flame from 'lucide-react-native/icons/flame';
import { StyleSheet, Text, View } from 'react-native';

import { palette } from '../palette';

export function HotCommentMark() {
  return (
    <View style={styles.pill}>
      <Flame size={11} color={palette.white} fill={palette.white} />
      <Text allowFontScaling={false} style={styles.text}>
        热评
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    width: 48,
    height: 18,
    borderRadius: 9,
    backgroundColor: palette.red,
  },
  text: { color: palette.white, fontSize: 11, fontWeight: '600', includeFontPadding: false },
});
