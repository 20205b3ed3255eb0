import type { ComponentProps } from 'react';
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { colors, pageMargin2 } from '../styles';
import { Arrow } from '../widgets/Arrow';
import { Horizontal } from '../widgets/Horizontal';
import { Input, type InputProps } from '../widgets/Input';
import { Switch } from '../widgets/Switch';
import { Text } from '../widgets/Text';
import { Touchable } from '../widgets/Touchable';

type RowInputProps = InputProps & { label: string };

type RowSwitchProps = ComponentProps<typeof Switch> & { label: string; labelStyle?: StyleProp<TextStyle> };

export function RowInput({ label, style, ...input }: RowInputProps) {
  return (
    <Horizontal style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      <Input accessibilityLabel={label} {...input} style={[styles.input, style]} />
    </Horizontal>
  );
}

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
  value: string;
  /** Shown in grey while there is no value. */
  placeholder?: string;
  onPress: () => unknown;
}

/** A row whose value is chosen elsewhere. */
export function RowLink({ label, value, placeholder, onPress }: RowLinkProps) {
  return (
    <Touchable style={[styles.row, styles.link]} onPress={onPress}>
      <Text style={styles.label}>{label}</Text>
      <Text numberOfLines={1} style={[styles.value, !value && styles.placeholder]}>
        {value || placeholder}
      </Text>
      <Arrow />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 50,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: pageMargin2,
  },
  label: { fontSize: 15 },
  input: { flex: 1, alignSelf: 'stretch', paddingRight: 0, textAlign: 'right' },
  link: { flexDirection: 'row', gap: 4, paddingRight: 11 },
  value: { flex: 1, marginLeft: 11, fontSize: 14, textAlign: 'right' },
  placeholder: { color: colors.placeholder },
});
