/*
 * Form rows that pair a label with a text field, a switch, a link-like value or a tall text area.
 * The value and its changes pass through to the wrapped widget or come from the caller; the rows
 * keep none of it. The label also names the control for accessibility in the input, switch and
 * text area rows.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { colors, pageMargin2 } from '../styles';
import { Arrow } from '../widgets/Arrow';
import { Horizontal } from '../widgets/Horizontal';
import { Input, type InputProps } from '../widgets/Input';
import { Switch } from '../widgets/Switch';
import { Text } from '../widgets/Text';
import { Touchable } from '../widgets/Touchable';

type RowInputProps = InputProps & { label: string; labelStyle?: StyleProp<TextStyle> };

type RowSwitchProps = ComponentProps<typeof Switch> & { label: string; labelStyle?: StyleProp<TextStyle> };

/**
 * The spread follows `accessibilityLabel`, so a caller can override that name. `style` is taken
 * out of the rest and merged after the row's own, so it can't wipe out the base style.
 */
export function RowInput({ label, labelStyle, style, ...input }: RowInputProps) {
  return (
    <Horizontal style={styles.row}>
      <Text style={[styles.label, labelStyle]}>{label}</Text>
      <Input accessibilityLabel={label} {...input} style={[styles.input, style]} />
    </Horizontal>
  );
}

/**
 * The label was taken out of the props to be drawn, so it has to be handed to the switch again.
 */
export function RowSwitch({ label, labelStyle, ...toggle }: RowSwitchProps) {
  return (
    <Horizontal style={styles.row}>
      <Text style={[styles.label, labelStyle]}>{label}</Text>
      <Switch {...toggle} label={label} />
    </Horizontal>
  );
}

interface RowLinkProps {
  label: string;
  /**
   * An empty text counts as no value and brings up the placeholder.
   */
  value: string;
  /** Shown in grey while there is no value. */
  placeholder?: string;
  labelStyle?: StyleProp<TextStyle>;
  /**
   * Applied before the placeholder style, so the grey wins while the value is empty.
   */
  valueStyle?: StyleProp<TextStyle>;
  /**
   * Hides the arrow alone: a tap still works if there is an `onPress`. A fixed value keeps its
   * arrow unless this is set.
   */
  noArrow?: boolean;
  /** Without it the value is fixed. */
  onPress?: () => unknown;
}

/** A row whose value is chosen elsewhere. */
export function RowLink({
  label,
  value,
  placeholder,
  labelStyle,
  valueStyle,
  noArrow,
  onPress,
}: RowLinkProps) {
  return (
    <Touchable disabled={!onPress} style={[styles.row, styles.link]} onPress={onPress}>
      <Text style={[styles.label, labelStyle]}>{label}</Text>
      <Text numberOfLines={1} style={[styles.value, valueStyle, !value && styles.placeholder]}>
        {value || placeholder}
      </Text>
      {!noArrow && <Arrow />}
    </Touchable>
  );
}

/** A label above a field of four lines. */
export function RowTextArea({ label, labelStyle, style, ...input }: RowInputProps) {
  // The caller's props come after `multiline` and `numberOfLines`, so they can replace them. The
  // style's height of 84 is four lines of 21.
  return (
    <View style={styles.area}>
      <Text style={[styles.label, labelStyle]}>{label}</Text>
      <Input
        multiline
        numberOfLines={4}
        accessibilityLabel={label}
        {...input}
        style={[styles.lines, style]}
      />
    </View>
  );
}

/**
 * In `link`, `paddingRight` overrides only the right half of the row's `paddingHorizontal`.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 50,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: pageMargin2,
  },
  label: { fontSize: 15 },
  input: { flex: 1, alignSelf: 'stretch', paddingRight: 0, textAlign: 'right' },
  area: { gap: 10, padding: pageMargin2 },
  lines: { height: 84, padding: 0, lineHeight: 21 },
  link: { flexDirection: 'row', gap: 4, paddingRight: 11 },
  value: { flex: 1, marginLeft: 11, fontSize: 14, textAlign: 'right' },
  placeholder: { color: colors.placeholder },
});
