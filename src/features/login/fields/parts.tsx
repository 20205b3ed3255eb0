/*
 * Supplies the shared pieces of the login fields: the row, the text input, the divider, the clear
 * button and the calling code button. They hold no state; a field puts the others inside a
 * `FieldRow` and passes in values and handlers.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import CircleX from 'lucide-react-native/icons/circle-x';
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { CountryCode } from '@/app/api/session';
import { colors, commonStyles } from '@/components/styles';
import { Divider, IconButton, Input, Text, Touchable } from '@/components/uiKit';
import type { InputProps } from '@/components/widgets/Input';

interface RowProps {
  /** A white pill, in place of the underlined row. */
  pill?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * The caller's style comes last and overrides that of the pill or the line.
 */
export function FieldRow({ pill, style, children }: RowProps) {
  return <View style={[commonStyles.row, pill ? styles.pill : styles.line, style]}>{children}</View>;
}

/**
 * A caller can replace the selection colour and the capitalisation, since its props are spread
 * after them. The style is taken out beforehand, because the spread would otherwise carry it in
 * place of the merged one.
 */
export function FieldInput({ style, ...input }: InputProps) {
  return <Input selectionColor={colors.red} autoCapitalize="none" {...input} style={[styles.input, style]} />;
}

export function FieldDivider() {
  return <Divider vertical inset={14} thickness={1} color={colors.line} style={styles.divider} />;
}

export function ClearButton({ onPress }: { onPress: () => unknown }) {
  return (
    <IconButton
      icon={CircleX}
      label="清空"
      size={19}
      color={colors.white}
      fill={colors.faint}
      onPress={onPress}
    />
  );
}

interface CodeProps {
  countryCode: CountryCode;
  /**
   * May also be false or undefined, which draws nothing.
   */
  icon?: ReactNode;
  onPress: () => unknown;
}

export function CountryCodeButton({ countryCode, icon, onPress }: CodeProps) {
  return (
    <Touchable accessibilityHint="选择国家或地区" style={[commonStyles.row, styles.code]} onPress={onPress}>
      {icon}
      <Text style={styles.codeText}>{`+${countryCode}`}</Text>
      <ChevronDown size={14} color={colors.ink} />
    </Touchable>
  );
}

/**
 * The pill's radius is half its height, 24 of 48, which makes its ends round. The input's `flex:
 * 1` takes the spare width and so pushes a clear or captcha button to the right edge. The code
 * button stretches to the full height of the row, so that its touch area does too.
 */
const styles = StyleSheet.create({
  line: {
    height: 45,
    marginTop: 10,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.mist,
  },
  pill: {
    height: 48,
    paddingHorizontal: 16,
    borderRadius: 24,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.mist,
    backgroundColor: colors.white,
  },
  input: { flex: 1, height: '100%', padding: 0, fontSize: 15, color: colors.ink },
  divider: { marginHorizontal: 11 },
  code: { alignSelf: 'stretch', gap: 4 },
  codeText: { fontSize: 15, fontWeight: '600', color: colors.ink },
});
