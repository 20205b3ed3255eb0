/*
 * Shows a flame and a short caption in a red pill of fixed size, with font scaling off so that
 * large system text cannot outgrow it.
 */
import Flame from 'lucide-react-native/icons/flame';
import { StyleSheet, Text, View } from 'react-native';
import { colors } from '../colors';

export function HotCommentMark() {
  return (
    <View style={styles.pill}>
      <Flame size={11} color={colors.white} fill={colors.white} />
      <Text allowFontScaling={false} style={styles.text}>
        热评
      </Text>
    </View>
  );
}

/**
 * A radius of 9 is half the height, which rounds the ends fully.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    width: 48,
    height: 18,
    borderRadius: 9,
    backgroundColor: colors.red,
  },
  text: { color: colors.white, fontSize: 11, fontWeight: '600', includeFontPadding: false },
});
