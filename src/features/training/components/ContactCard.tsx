/*
 * Provides the pieces of a contact dialog: a frame for the rows, the line with the number of views
 * left, and the copying of a WeChat id. The caller owns the visibility and passes in the content.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { copyText } from '@/app/clipboard';
import { toast, toastError } from '@/app/toast';
import { DialogFrame } from '@/components/dialogs/DialogFrame';
import { colors } from '@/components/styles';
import { Text } from '@/components/uiKit';

interface Props {
  visible?: boolean;
  onCancel: () => unknown;
  /** The `ContactRow`s. */
  children: ReactNode;
}

export function ContactCard({ visible, onCancel, children }: Props) {
  return (
    <DialogFrame visible={visible} style={styles.card} onBackdropPress={onCancel}>
      {children}
    </DialogFrame>
  );
}

/** The line that counts the views left today; `count` is highlighted. */
export function ViewsLeft({ before, count, after }: { before: string; count: string; after: string }) {
  // The parts are joined without spaces, so any spacing must come inside the strings.
  return (
    <Text style={styles.views}>
      {before}
      <Text style={styles.count}>{count}</Text>
      {after}
    </Text>
  );
}

/** Copies a WeChat id, or says that there is none. */
export function copyWxNum(wxNum: string | undefined, { silent = false } = {}) {
  // A missing or empty id ends here with the error toast, even when silent.
  if (!wxNum) return toastError('对方未留下微信');
  copyText(wxNum);
  // `silent` drops only the success toast; the text is copied either way.
  if (!silent) toast('复制成功');
}

const styles = StyleSheet.create({
  card: { width: 285, paddingHorizontal: 20, paddingVertical: 8 },
  views: { marginTop: 2, marginBottom: 12, fontSize: 12, color: colors.muted, textAlign: 'center' },
  count: { fontWeight: '600', color: colors.accent },
});
