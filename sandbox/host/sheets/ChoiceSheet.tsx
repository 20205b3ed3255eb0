/*
 * Draws a sheet at the bottom of its parent with an optional subject card, one button for each
 * choice, and a cancel button in a box of its own. The type parameter ties the choices to the
 * answer: pressing one calls onAnswer with its value. The sheet keeps no state and leaves its
 * removal to whoever shows it.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { palette, safeArea } from '../look';
import { SheetButton } from './SheetButton';

export interface ChoiceContent<Value> {
  title: string;
  /** What the choice is about, such as the link to share. */
  subject?: { picture?: string; headline?: string; lines?: (string | undefined)[] };
  /**
   * Labels also serve as React keys, so they must differ within one sheet; values may repeat.
   */
  choices: { label: string; value: Value; destructive?: boolean }[];
}

interface Props<Value> extends ChoiceContent<Value> {
  /**
   * The value is optional. If Value itself includes undefined, such a choice cannot be told from
   * an answer without one.
   */
  onAnswer(value?: Value): void;
}

/**
 * `!!` turns an empty picture into false, since React Native does not accept a bare string inside
 * a View. Missing and empty lines are filtered out, so callers can pass optional fields as they
 * are.
 */
export function ChoiceSheet<Value>({ title, subject, choices, onAnswer }: Props<Value>) {
  // Replaces the bottom part of the veil's padding of 8: an inset of 34 leaves 42 below the cancel
  // button.
  return (
    <View style={[styles.veil, { paddingBottom: 8 + safeArea().bottom }]}>
      <View role="dialog" aria-label={title} style={styles.groups}>
        <View style={styles.group}>
          <Text style={styles.title}>{title}</Text>
          {subject && (
            <View style={styles.subject}>
              {!!subject.picture && <Image source={{ uri: subject.picture }} style={styles.picture} />}
              <View style={styles.subjectTexts}>
                <Text numberOfLines={2} style={styles.headline}>
                  {subject.headline}
                </Text>
                {subject.lines?.filter(Boolean).map((line, index) => (
                  <Text key={index} numberOfLines={1} style={styles.line}>
                    {line}
                  </Text>
                ))}
              </View>
            </View>
          )}
          {choices.map(({ label, value, destructive }) => (
            <SheetButton
              key={label}
              label={label}
              destructive={destructive}
              style={styles.choice}
              onPress={() => onAnswer(value)}
            />
          ))}
        </View>
        <SheetButton label="取消" bold style={styles.group} onPress={onAnswer} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  veil: { flex: 1, justifyContent: 'flex-end', padding: 8, backgroundColor: palette.veil },
  groups: { gap: 8 },
  group: { borderRadius: 14, backgroundColor: palette.surface },
  title: { padding: 14, fontSize: 13, fontWeight: '600', color: palette.muted, textAlign: 'center' },
  subject: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 14,
    marginBottom: 14,
    padding: 12,
    borderRadius: 10,
    backgroundColor: palette.page,
  },
  picture: { width: 56, height: 56, borderRadius: 8 },
  subjectTexts: { flex: 1, gap: 3 },
  headline: { fontSize: 15, fontWeight: '600', color: palette.text },
  line: { fontSize: 12, color: palette.muted },
  choice: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: palette.line },
});
