/*
 * Draws a question with a cancel and a confirm button and leaves the outcome to its caller. It
 * keeps no state and its frame is visible as long as it is mounted, so the caller shows it by
 * rendering it and must stop rendering it to close it.
 */
import { StyleSheet, View } from 'react-native';
import { DialogButtons } from '@/components/dialogs/DialogButtons';
import { DialogFrame } from '@/components/dialogs/DialogFrame';
import { colors, commonStyles } from '@/components/styles';
import { Text } from '@/components/uiKit';

interface Props {
  question: string;
  dim: number;
  /**
   * Runs for the cancel button and for the back key alike.
   */
  onCancel: () => unknown;
  /**
   * The card does not close itself after this; the caller has to remove it.
   */
  onConfirm: () => unknown;
}

/** The question that staff answer before a moderation. */
export function ConfirmCard({ question, dim, onCancel, onConfirm }: Props) {
  return (
    <DialogFrame visible dim={dim} style={styles.card} onBackKey={onCancel}>
      <View style={[commonStyles.fill, commonStyles.center]}>
        <Text style={styles.question}>{question}</Text>
      </View>
      <DialogButtons
        height={48}
        cancelStyle={styles.cancel}
        confirmStyle={styles.confirm}
        onCancel={onCancel}
        onConfirm={onConfirm}
      />
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  card: { width: 281, height: 167 },
  question: { marginHorizontal: 20, fontSize: 16, lineHeight: 24, color: colors.ink, textAlign: 'center' },
  cancel: { fontSize: 15, color: colors.muted },
  confirm: { fontSize: 15, fontWeight: 'bold', color: colors.accent },
});
