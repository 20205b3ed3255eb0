import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { colors } from '@/components/styles';
import { Text } from '@/components/uiKit';
import { NoteDialog } from '../NoteDialog';

interface Props {
  visible: boolean;
  title: string;
  /** The starting text. From then on the dialog keeps its own, also after a cancel. */
  content: string;
  confirmText?: string;
  onCancel: () => unknown;
  onConfirm: (remark: string) => unknown;
}

export function TransferRemarkDialog({ title, content, ...dialog }: Props) {
  const [value, setValue] = useState(content);
  return (
    <NoteDialog
      {...dialog}
      input={{
        value,
        onChangeText: setValue,
        autoFocus: true,
        maxLength: 10,
        placeholder: '收款方可见，最多10个字',
        returnKeyType: 'done',
      }}
    >
      <Text style={styles.title}>{title}</Text>
    </NoteDialog>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 16, fontWeight: '600', color: colors.ink, textAlign: 'center' },
});
