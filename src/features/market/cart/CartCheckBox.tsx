import Check from 'lucide-react-native/icons/check';
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { marketColors } from '@/assets/market/marketColors';
import { colors, commonStyles } from '@/components/styles';
import { Touchable } from '@/components/uiKit';

interface Props {
  on: boolean;
  isGray?: boolean;
  /** What a screen reader says for a box without text. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  onPress: () => unknown;
  /** Drawn to the right of the box. */
  children?: ReactNode;
}

export function CartCheckBox({ on, isGray, label, style, onPress, children }: Props) {
  return (
    <Touchable
      accessibilityRole="checkbox"
      aria-checked={on}
      accessibilityLabel={label}
      style={[commonStyles.row, style]}
      onPress={onPress}
    >
      <View style={[commonStyles.center, styles.box, isGray && styles.gray, on && styles.ticked]}>
        {on && <Check size={12} color={colors.white} strokeWidth={3.5} />}
      </View>
      {children}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: { width: 18, height: 18, borderWidth: 1, borderRadius: 9, borderColor: colors.faint },
  gray: { borderColor: colors.mist, backgroundColor: colors.line },
  ticked: { borderColor: marketColors.action, backgroundColor: marketColors.action },
});
