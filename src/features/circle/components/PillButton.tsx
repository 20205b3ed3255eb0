/*
 * Draws a rounded button whose corner radius and text size both follow from its height. The
 * caller's style comes last, so it can override the shape and the ground.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { palette } from '@/assets/palette';
import { colors, commonStyles } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';

type Props = {
  text: string;
  onPress: () => unknown;
  height?: number;
  /** Grey in place of orange. */
  quiet?: boolean;
  style?: StyleProp<ViewStyle>;
};

/**
 * The height from which the text grows from 12 to 15: the default 28 keeps the small text, and 42
 * gets the large.
 */
const LARGE_FROM = 40;

export function PillButton({ text, onPress, height = 28, quiet, style }: Props) {
  // A radius of half the height makes the ends half circles: 28 gives 14.
  const shape = { height, borderRadius: height / 2 };
  return (
    <Touchable
      style={[commonStyles.center, styles.pill, shape, quiet && styles.quiet, style]}
      onPress={onPress}
    >
      <Text style={[styles.text, height >= LARGE_FROM && styles.largeText, quiet && styles.quietText]}>
        {text}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: { minWidth: 62, paddingHorizontal: 12, backgroundColor: colors.accent },
  quiet: { backgroundColor: '#f2f3f5' },
  text: { fontSize: 12, fontWeight: '500', color: colors.white },
  largeText: { fontSize: 15 },
  quietText: { color: palette.inkMuted },
});
