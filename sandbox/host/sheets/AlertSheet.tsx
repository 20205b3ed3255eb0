/*
 * Draws a centred dialog over a veil and passes true or false to onAnswer, depending on the button
 * pressed. It keeps no state and does not take itself down, so whoever shows it has to remove it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { palette } from '../look';
import { SheetButton } from './SheetButton';

export interface AlertContent {
  title: string;
  message: string;
  /** The labels of the buttons. Without `no` there is only one. */
  yes: string;
  no?: string;
}

interface Props extends AlertContent {
  /**
   * The veil has no press handler, so a tap outside the box gives no answer.
   */
  onAnswer(agreed: boolean): void;
}

/**
 * The test on `no` is against undefined, so even an empty label draws the second button and its
 * divider. Without it, flex lets `yes` fill the row.
 */
export function AlertSheet({ title, message, yes, no, onAnswer }: Props) {
  return (
    <View style={styles.veil}>
      <View role="alertdialog" aria-label={title} style={styles.box}>
        <View style={styles.texts}>
          <Text style={styles.title}>{title}</Text>
          <Text style={styles.message}>{message}</Text>
        </View>
        <View style={styles.buttons}>
          {no !== undefined && <SheetButton label={no} style={styles.no} onPress={() => onAnswer(false)} />}
          <SheetButton label={yes} bold style={styles.yes} onPress={() => onAnswer(true)} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  veil: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: palette.veil },
  box: { width: 276, borderRadius: 14, backgroundColor: palette.surface },
  texts: { gap: 6, paddingHorizontal: 18, paddingVertical: 20 },
  title: { fontSize: 17, fontWeight: '600', color: palette.text, textAlign: 'center' },
  message: { fontSize: 13, lineHeight: 19, color: palette.text, textAlign: 'center' },
  buttons: { flexDirection: 'row', borderTopWidth: StyleSheet.hairlineWidth, borderColor: palette.line },
  no: { flex: 1, borderRightWidth: StyleSheet.hairlineWidth, borderColor: palette.line },
  yes: { flex: 1 },
});
