import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '@/components/styles';
import { PillButton } from '@/components/uiKit';

interface Props {
  text: string;
  /** Grey, and deaf to presses. */
  disabled?: boolean;
  /** False only greys it: it still reports presses, so that its page can say what is missing. */
  active?: boolean;
  color?: string;
  outlined?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress: () => unknown;
}

export function WideButton(props: Props) {
  const { text, disabled, active = !disabled, color = colors.accent, outlined, style, onPress } = props;
  return (
    <PillButton
      text={text}
      height={48}
      color={active ? color : colors.faint}
      outlined={outlined}
      disabled={disabled}
      activeOpacity={active ? 0.8 : 1}
      style={[styles.button, style]}
      onPress={onPress}
    />
  );
}

/** The dark button under a form's fields. */
export function SubmitButton({ style, ...button }: Props) {
  return <WideButton color={colors.ink} style={[styles.submit, style]} {...button} />;
}

const styles = StyleSheet.create({
  button: { alignSelf: 'stretch' },
  submit: { marginTop: 32 },
});
