/*
 * Frames the caller's content, one input and a pair of buttons as a dialog. The text lives with
 * the caller: it comes in as `input.value` and goes back through `onConfirm`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DialogButtons } from '@/components/dialogs/DialogButtons';
import { DialogFrame } from '@/components/dialogs/DialogFrame';
import { colors } from '@/components/styles';
import { Input, type InputProps } from '@/components/widgets/Input';

interface Props {
  visible: boolean;
  /**
   * `value` is required here because confirming reads it from the props, not from the input
   * itself.
   */
  input: InputProps & { value: string };
  confirmText?: string;
  onCancel: () => unknown;
  onConfirm: (note: string) => unknown;
  /** Drawn above the input. */
  children: ReactNode;
}

/** Asks for one line of text. The return key confirms like the button. */
export function NoteDialog({ visible, input, confirmText, onCancel, onConfirm, children }: Props) {
  // Nothing is awaited or closed here; the dialog stays up until the caller hides it.
  const confirm = () => void onConfirm(input.value);
  // `style` and `onSubmitEditing` follow the spread, so they replace the same props in `input`.
  return (
    <DialogFrame visible={visible} style={styles.box} onBackKey={onCancel}>
      <View style={styles.body}>
        {children}
        <Input {...input} style={styles.input} onSubmitEditing={confirm} />
      </View>
      <DialogButtons height={48} confirmText={confirmText} onCancel={onCancel} onConfirm={confirm} />
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  // Raised, to stay clear of the keyboard.
  box: { marginBottom: 160 },
  body: { gap: 14, padding: 20 },
  input: { height: 38, borderRadius: 6, backgroundColor: colors.ground },
});
