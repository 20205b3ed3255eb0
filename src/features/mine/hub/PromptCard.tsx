/*
 * Draws a prompt as a card with a picture, a title, notes and optional buttons. What a tap on the
 * card does depends on action: with a label the handler moves to the button, and without one the
 * whole card carries it. A caller that needs more than one button can pass its own as children.
 */
import X from 'lucide-react-native/icons/x';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { IconButton, PillButton, Text, Touchable } from '@/components/uiKit';

interface Props {
  picture: ReactNode;
  title: string;
  /**
   * Each note is its own React key, so the texts must differ from one another.
   */
  notes: string[];
  ground: string;
  /** The label of a button that runs `onPress`. Without it the whole card does. */
  action?: string;
  onPress?: () => unknown;
  /** Adds a close mark. */
  onClose?: () => unknown;
  /** Drawn below the texts. */
  children?: ReactNode;
}

export function PromptButton({
  quiet,
  ...props
}: {
  text: string;
  /**
   * Draws the button as an outline, for the lesser of two choices.
   */
  quiet?: boolean;
  onPress?: () => unknown;
}) {
  return <PillButton {...props} outlined={quiet} color={colors.ink} />;
}

/** Asks the user for one thing that is still missing. */
export function PromptCard({ picture, title, notes, ground, action, onPress, onClose, children }: Props) {
  // With an action the card's own onPress is undefined, so a tap beside the button does nothing.
  // An empty action text counts as none and leaves the handler on the card.
  return (
    <Touchable
      holdsButtons
      activeOpacity={0.8}
      style={[styles.card, { backgroundColor: ground }]}
      onPress={action ? undefined : onPress}
    >
      <View style={[commonStyles.row, styles.main]}>
        {picture}
        <View style={styles.texts}>
          <Text style={styles.title}>{title}</Text>
          {notes.map((note) => (
            <Text key={note} style={styles.note}>
              {note}
            </Text>
          ))}
        </View>
        {!!action && <PromptButton text={action} onPress={onPress} />}
        {onClose && <IconButton icon={X} label="关闭" size={16} color={colors.muted} onPress={onClose} />}
      </View>
      {children}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, marginHorizontal: pageMargin2, marginBottom: 10, padding: 12, borderRadius: 12 },
  main: { gap: 10 },
  texts: { flex: 1, gap: 3 },
  title: { fontSize: 14, fontWeight: '600', color: colors.ink },
  note: { fontSize: 11, color: colors.muted },
});
