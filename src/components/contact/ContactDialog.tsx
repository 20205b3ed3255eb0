/*
 * Shows a WeChat id and a phone number in a dialog that its owner drives through a reference.
 * `useContactDialog` keeps the two details and joins them to the steps of `useContactSheet`;
 * `ContactRows` draws the result as two rows and a hint. The details live in state rather than in
 * props, so they have to be set before the dialog is opened.
 */
import MessageCircle from 'lucide-react-native/icons/message-circle';
import Phone from 'lucide-react-native/icons/phone';
import { useImperativeHandle, useState, type Ref } from 'react';
import { StyleSheet } from 'react-native';
import { DialogFrame } from '../dialogs/DialogFrame';
import { colors } from '../styles';
import { Divider } from '../widgets/Divider';
import { Text } from '../widgets/Text';
import { ContactRow, useContactSheet } from './contactSheet';

/** What a reference to the dialog holds. */
export interface ContactDialog {
  setData(wxNum?: string, phone?: string): void;
  toggle(): void;
}

/** The state behind a dialog that is driven through such a reference. */
export function useContactDialog(ref?: Ref<ContactDialog>) {
  const [contact, setContact] = useState({ wxNum: '', phone: '' });
  const sheet = useContactSheet(contact.wxNum, contact.phone);

  useImperativeHandle(ref, () => ({
    // Replaces both details at once: `setData('abc')` leaves the phone as '', so a number from an
    // earlier call can't linger. An empty id still shows its row, and pressing that row's button
    // gives an error toast.
    setData: (wxNum = '', phone = '') => setContact({ wxNum, phone }),
    toggle: sheet.toggle,
  }));

  // The result carries the details and the sheet's steps side by side, which is why `ContactRows`
  // can take everything from one `sheet` prop.
  return { ...contact, ...sheet };
}

interface RowsProps {
  sheet: ReturnType<typeof useContactDialog>;
  weixinLabel: string;
  phoneLabel: string;
}

export function ContactRows({ sheet: { wxNum, phone, weixin, dial }, weixinLabel, phoneLabel }: RowsProps) {
  return (
    <>
      <ContactRow
        icon={MessageCircle}
        label={weixinLabel}
        value={wxNum}
        action={weixin.isCopy ? '打开微信' : '复制'}
        onPress={weixin.press}
      />
      <Divider />
      <ContactRow icon={Phone} label={phoneLabel} value={phone} action="拨打" onPress={dial} />
      <Text style={styles.hint}>*联系时注明来自Quorlin，更容易沟通哦</Text>
    </>
  );
}

/** A seller's WeChat id and phone number. The screen calls `setData`, then `toggle`; the dialog hides itself. */
export function ContactDialog({ ref }: { ref?: Ref<ContactDialog> }) {
  const sheet = useContactDialog(ref);
  // Covers two views: in 'call' this is the question before dialling, and in 'hidden' the same
  // element draws nothing, because `CommonDialog` returns null while not visible.
  if (!sheet.showsRows) return sheet.callDialog;
  return (
    <DialogFrame visible style={styles.box} onClose={sheet.hide}>
      <Text style={styles.title}>联系方式</Text>
      <ContactRows sheet={sheet} weixinLabel="联系微信" phoneLabel="联系电话" />
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  box: { width: 290, padding: 20, borderRadius: 9 },
  title: { marginBottom: 6, fontSize: 17, fontWeight: 'bold', color: colors.ink, textAlign: 'center' },
  hint: { marginTop: 4, fontSize: 11, color: colors.muted, textAlign: 'center' },
});
