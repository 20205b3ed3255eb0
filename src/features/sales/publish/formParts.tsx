/*
 * Lays out the rows of the publish forms: a labelled block, a text box in such a block, and a row
 * of chips. None of them keeps a value: it comes in through the props, and each change goes back
 * through a callback.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Chip, Input, Text } from '@/components/uiKit';
import type { InputProps } from '@/components/widgets/Input';
import type { Choice } from './draftRules';

interface FieldProps {
  label: string;
  /** Follows the label, in grey. */
  aside?: ReactNode;
  children: ReactNode;
}

/**
 * The aside is wrapped in a Text, so it may be a plain string or nested texts. An empty one draws
 * nothing.
 */
export function Field({ label, aside, children }: FieldProps) {
  return (
    <View style={styles.field}>
      <View style={[commonStyles.row, styles.heading]}>
        <Text style={styles.label}>{label}</Text>
        {!!aside && <Text style={styles.aside}>{aside}</Text>}
      </View>
      {children}
    </View>
  );
}

/**
 * multiline and the style follow the spread, so a caller cannot change them through the input
 * props. The label also names the input for accessibility, since the heading is a separate text.
 */
export function TextBox({ label, isLong, ...input }: InputProps & { label: string; isLong?: boolean }) {
  return (
    <Field label={label}>
      <Input
        {...input}
        multiline
        accessibilityLabel={label}
        style={[styles.input, isLong && styles.longInput]}
      />
    </Field>
  );
}

interface ChoiceProps {
  choices: Choice[];
  /** The code of the chosen one. */
  chosen: string;
  onChoose: (choice: Choice) => unknown;
}

/**
 * Chips are compared by code, not by text. A code that matches no choice, as in a draft without
 * one, leaves them all plain.
 */
export function ChoiceRow({ choices, chosen, onChoose }: ChoiceProps) {
  return (
    <View style={styles.choices}>
      {choices.map((choice) => (
        <Chip
          key={choice.code}
          text={choice.label}
          look={choice.code === chosen ? 'dark' : 'plain'}
          selected={choice.code === chosen}
          style={styles.choice}
          onPress={() => onChoose(choice)}
        />
      ))}
    </View>
  );
}

/**
 * One line fills the input exactly: 11 + 20 + 11 = 42. The long one has room for four: 22 + 4 × 20
 * = 102.
 */
const styles = StyleSheet.create({
  field: { marginTop: 18, paddingHorizontal: pageMargin2 },
  heading: { gap: 4, marginBottom: 10 },
  label: { fontSize: 15, fontWeight: '600', color: colors.ink },
  aside: { fontSize: 12, color: colors.muted },
  input: { height: 42, padding: 11, borderRadius: 8, lineHeight: 20, backgroundColor: colors.ground },
  longInput: { height: 102 },
  choices: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  choice: { minWidth: 64 },
});
