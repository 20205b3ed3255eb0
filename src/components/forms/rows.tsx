import type { ComponentProps } from 'react';
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { pageMargin2 } from '../styles';
import { Horizontal } from '../widgets/Horizontal';
import { Input, type InputProps } from '../widgets/Input';
import { Switch } from '../widgets/Switch';
import { Text } from '../widgets/Text';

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

const styles = StyleSheet.create({
  row: {
    minHeight: 50,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: pageMargin2,
  },
  label: { fontSize: 15 },
  input: { flex: 1, alignSelf: 'stretch', paddingRight: 0, textAlign: 'right' },
});
