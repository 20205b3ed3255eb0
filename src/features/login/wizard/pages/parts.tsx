import { StyleSheet, View } from 'react-native';
import { palette } from '@/assets/palette';
import { colors } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';
import { warn } from '../../notices';
import { toggled } from '../../profile/answers';
import type { WizardForm } from '../wizardForm';

export interface PageProps {
  form: WizardForm;
  onChange: (patch: Partial<WizardForm>) => unknown;
}

interface ChipsProps<Id> {
  chips: { id: Id; title?: string }[];
  chosen: Id[];
  /** How many may be chosen, and what one more is told. */
  limit: { most: number; text: string };
  /** The colour of a chosen chip. */
  color: string;
  onChange: (chosen: Id[]) => unknown;
}

export function Chips<Id extends string | number>({ chips, chosen, limit, color, onChange }: ChipsProps<Id>) {
  function toggle(id: Id) {
    if (!chosen.includes(id) && chosen.length >= limit.most) warn(limit.text);
    else onChange(toggled(chosen, id));
  }

  return (
    <View style={styles.chips}>
      {chips.map(({ id, title }) => {
        const selected = chosen.includes(id);
        return (
          <Touchable
            key={id}
            aria-selected={selected}
            style={[styles.chip, selected && { backgroundColor: color }]}
            onPress={() => toggle(id)}
          >
            <Text style={[styles.chipText, selected && styles.chosenText]}>{title}</Text>
          </Touchable>
        );
      })}
    </View>
  );
}

export function Counter({ text, most }: { text: string; most: number }) {
  return <Text style={[styles.counter, text.length > most && styles.over]}>{`${text.length}/${most}`}</Text>;
}

export function Notes({ lines }: { lines: string[] }) {
  return (
    <View style={styles.notes}>
      {lines.map((line) => (
        <Text key={line} style={styles.note}>
          {line}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  chip: {
    minWidth: 56,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 18,
    backgroundColor: palette.ground,
  },
  chipText: { fontSize: 14, lineHeight: 20, textAlign: 'center' },
  chosenText: { color: colors.white },
  counter: { fontSize: 12, color: colors.muted, textAlign: 'right' },
  over: { color: palette.red },
  notes: { gap: 8, marginTop: 20 },
  note: { fontSize: 12, color: colors.muted },
});
