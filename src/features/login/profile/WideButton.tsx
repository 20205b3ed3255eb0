/*
 * A full-width pill button whose inactive state changes its colour and press effect but not its
 * behaviour.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { palette } from '@/assets/palette';
import { colors, commonStyles } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';

interface Props {
  text: string;
  /** Only the look: an inactive button still reports presses, so that its page can say what is missing. */
  active?: boolean;
  /**
   * Applied last, so it wins over the button's own height and colours, the inactive grey included.
   */
  style?: StyleProp<ViewStyle>;
  textColor?: string;
  onPress: () => unknown;
}

/**
 * Inactive, it keeps an opacity of 1 while pressed, so it gives no sign of a press, yet `onPress`
 * still runs.
 */
export function WideButton({ text, active = true, style, textColor = colors.white, onPress }: Props) {
  return (
    <Touchable
      activeOpacity={active ? 0.8 : 1}
      style={[commonStyles.center, styles.button, !active && styles.inactive, style]}
      onPress={onPress}
    >
      <Text style={[styles.text, { color: textColor }]}>{text}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { height: 50, borderRadius: 25, backgroundColor: colors.accent },
  inactive: { backgroundColor: palette.greyLight },
  text: { fontSize: 16, fontWeight: '600' },
});
