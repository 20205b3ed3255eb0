/*
 * Tells a user about the privileges of a verified name before the first lesson opens. It has a
 * single button, and only reports the answer: the page stores the mark and opens the lesson.
 */
import { StyleSheet } from 'react-native';
import { DialogButtons } from '@/components/dialogs/DialogButtons';
import { DialogFrame } from '@/components/dialogs/DialogFrame';
import { colors } from '@/components/styles';
import { Text } from '@/components/uiKit';

interface Props {
  visible: boolean;
  onSubmit: () => unknown;
  /** Android's back key: the lesson stays closed. */
  onCancel: () => unknown;
}

/**
 * The text is a string in braces because plain JSX text would fold its line break into a space.
 */
export function NameApproveTipDialog({ visible, onSubmit, onCancel }: Props) {
  return (
    <DialogFrame visible={visible} onBackKey={onCancel}>
      <Text style={styles.text}>{'您已实名认证\n拥有免广告与超前点播特权'}</Text>
      <DialogButtons single height={48} confirmStyle={styles.confirm} onConfirm={onSubmit} />
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  text: { margin: 26, fontSize: 16, lineHeight: 28, color: colors.ink, textAlign: 'center' },
  confirm: { fontSize: 15, color: colors.accent },
});
