/*
 * Draws one text button, 50 points high, with its label centred. The caller's style comes after
 * the base style and can override it, while the faded look comes last and so wins over both as
 * long as the button is pressed or disabled.
 */
import { Pressable, StyleSheet, Text, type StyleProp, type ViewStyle } from 'react-native';
import { palette } from '../look';

interface Props {
  label: string;
  /**
   * Changes the colour alone, so it combines freely with `bold`, which changes the weight alone.
   */
  destructive?: boolean;
  bold?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress(): void;
}

export function SheetButton({ label, destructive, bold, disabled, style, onPress }: Props) {
  return (
    <Pressable
      accessibilityRole="button"
      disabled={disabled}
      style={({ pressed }) => [styles.button, style, (pressed || disabled) && styles.faded]}
      onPress={() => onPress()}
    >
      <Text style={[styles.label, destructive && styles.destructive, bold && styles.bold]}>{label}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { height: 50, paddingHorizontal: 16, alignItems: 'center', justifyContent: 'center' },
  faded: { opacity: 0.4 },
  label: { fontSize: 17, color: palette.action },
  destructive: { color: palette.danger },
  bold: { fontWeight: '600' },
});
