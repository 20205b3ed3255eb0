import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { palette } from '@/assets/palette';
import { colors, commonStyles } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';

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
  const tint = active ? color : palette.greyLight;
  const look = outlined ? { borderWidth: 1.5, borderColor: tint } : { backgroundColor: tint };
  return (
    <Touchable
      disabled={disabled}
      activeOpacity={active ? 0.8 : 1}
      style={[commonStyles.center, styles.button, look, style]}
      onPress={onPress}
    >
      <Text style={[styles.text, { color: outlined ? tint : colors.white }]}>{text}</Text>
    </Touchable>
  );
}

/** The dark button under a form's fields. */
export function SubmitButton({ style, ...button }: Props) {
  return <WideButton color={colors.ink} style={[styles.submit, style]} {...button} />;
}

const styles = StyleSheet.create({
  button: { alignSelf: 'stretch', height: 48, borderRadius: 24 },
  text: { fontSize: 16, fontWeight: '600' },
  submit: { marginTop: 32 },
});
