/*
 * Wraps the shared text button in the look of an account form's main button.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '@/components/styles';
import { TextButton } from '@/components/uiKit';

interface Props {
  text: string;
  disabled?: boolean;
  onPress: () => unknown;
  style?: StyleProp<ViewStyle>;
}

/** The dark pill that sends an account form. */
export function SubmitButton({ text, disabled, onPress, style }: Props) {
  // The dark fill is added only while the button is enabled, and leaving out `disabled` counts as
  // enabled. The caller's style comes last, so it can override both.
  return (
    <TextButton
      text={text}
      disable={disabled}
      onPress={onPress}
      style={[styles.button, !disabled && styles.active, style]}
    />
  );
}

const styles = StyleSheet.create({
  button: {
    alignSelf: 'stretch',
    height: 46,
    marginTop: 32,
    borderRadius: 23,
    fontSize: 16,
    fontWeight: '600',
    color: colors.white,
  },
  active: { backgroundColor: colors.ink },
});
