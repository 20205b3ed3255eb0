/*
 * Draws the pieces that the wizard's pages share: a wrapping row of selectable chips, a length
 * counter and a column of notes. None of them keeps state, so the chosen ids and the text come in
 * as props. A tap on a chip hands the caller a whole new selection, which a page passes on as a
 * patch of the form.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { dropPinyinGaps } from '@/app/http/encoding';
import { toggled } from '@/app/lists';
import { toastError } from '@/app/toast';
import { colors } from '@/components/styles';
import { Chip, Text } from '@/components/uiKit';
import type { ChipLook } from '@/components/widgets/Chip';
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
  chosenLook: ChipLook;
  chipStyle?: StyleProp<ViewStyle>;
  onChange: (chosen: Id[]) => unknown;
}

export function Chips<Id extends string | number>({
  chips,
  chosen,
  limit,
  chosenLook,
  chipStyle,
  onChange,
}: ChipsProps<Id>) {
  function toggle(id: Id) {
    // A chosen id can still be removed at the limit; only an extra one is refused. With three of
    // three chosen, a tap on one of them goes to `toggled`, and a tap on a fourth shows the toast
    // and leaves the selection alone.
    if (!chosen.includes(id) && chosen.length >= limit.most) toastError(limit.text);
    else onChange(toggled(chosen, id));
  }

  return (
    <View style={styles.chips}>
      {chips.map(({ id, title }) => {
        const selected = chosen.includes(id);
        return (
          <Chip
            key={id}
            text={title}
            selected={selected}
            look={selected ? chosenLook : 'plain'}
            style={[styles.chip, chipStyle]}
            onPress={() => toggle(id)}
          />
        );
      })}
    </View>
  );
}

export function Counter({ text, most }: { text: string; most: number }) {
  // Pinyin gaps are left out, so the number agrees with the length that `faultOf` checks.
  const { length } = dropPinyinGaps(text);
  return <Text style={[styles.counter, length > most && styles.over]}>{`${length}/${most}`}</Text>;
}

/**
 * Each line is its own key, so the lines of one call have to differ.
 */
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
  chip: { height: 36, paddingHorizontal: 16 },
  counter: { fontSize: 12, color: colors.muted, textAlign: 'right' },
  over: { color: colors.red },
  notes: { gap: 8, marginTop: 20 },
  note: { fontSize: 12, color: colors.muted },
});
