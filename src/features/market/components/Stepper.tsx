/*
 * Draws a quantity between two step buttons and keeps no count of its own. A press goes straight
 * to the caller's handler, and the new quantity comes back through `count`.
 */
import { StyleSheet, View } from 'react-native';
import { colors, commonStyles } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';

interface Props {
  /**
   * Shown as it is given. When undefined the middle is blank, and its minimum width of 34 still
   * holds the buttons apart.
   */
  count: number | string | undefined;
  /** These two only set the look: the handlers decide what a press does. */
  canMinus?: boolean;
  canPlus?: boolean;
  onMinus: () => unknown;
  onPlus: () => unknown;
}

interface StepProps {
  sign: string;
  label: string;
  active: boolean;
  onPress: () => unknown;
}

/**
 * `active` changes only the border and the sign's colour. An inactive step still calls `onPress`,
 * so limits belong in the handler.
 */
function Step({ sign, label, active, onPress }: StepProps) {
  return (
    <Touchable
      accessibilityLabel={label}
      hitSlop={6}
      style={[commonStyles.center, styles.step, active && styles.activeStep]}
      onPress={onPress}
    >
      <Text style={[styles.sign, !active && styles.faint]}>{sign}</Text>
    </Touchable>
  );
}

/** "-", a quantity and "+". */
export function Stepper({ count, canMinus = true, canPlus = true, onMinus, onPlus }: Props) {
  // The number goes faint only when neither step is possible; with one of them left it keeps its
  // normal colour.
  return (
    <View style={commonStyles.row}>
      <Step sign="-" label="减少数量" active={canMinus} onPress={onMinus} />
      <Text style={[styles.count, !canMinus && !canPlus && styles.faint]}>{count}</Text>
      <Step sign="+" label="增加数量" active={canPlus} onPress={onPlus} />
    </View>
  );
}

const styles = StyleSheet.create({
  step: { width: 26, height: 24, borderWidth: 1, borderRadius: 4, borderColor: colors.line },
  activeStep: { borderColor: colors.faint },
  sign: { fontSize: 16, lineHeight: 19, color: colors.ink },
  count: { minWidth: 34, fontSize: 14, textAlign: 'center' },
  faint: { color: colors.faint },
});
