/*
 * Shows the WeChat and phone number of an admission post, with the count of views left today. The
 * parent owns `contact`: setting it opens the sheet and `onClose` is expected to clear it.
 */
import MessageCircle from 'lucide-react-native/icons/message-circle';
import Phone from 'lucide-react-native/icons/phone';
import { callNumber, ContactRow } from '@/components/contact/contactSheet';
import { Divider } from '@/components/uiKit';
import { ContactCard, copyWxNum, ViewsLeft } from '../components/ContactCard';
import type { CultivationContact } from '../types';

interface Props {
  /** The sheet shows while there is one. */
  contact?: CultivationContact;
  onClose: () => unknown;
}

export function TrainingContactDialog({ contact, onClose }: Props) {
  // The sheet is also rendered while there is no contact, so every field needs a default. The
  // empty texts also stand in for single fields that the server left out.
  const { wxNum = '', phoneNum = '', wxLimitNum = '' } = contact ?? {};

  // Closes the sheet before dialling. `phoneNum` was read during this render, so it is still at
  // hand after the parent has cleared the contact.
  function call() {
    onClose();
    callNumber(phoneNum);
  }

  return (
    <ContactCard visible={!!contact} onCancel={onClose}>
      <ContactRow
        icon={MessageCircle}
        label="联系微信"
        value={wxNum}
        action="复制"
        onPress={() => copyWxNum(wxNum, { silent: true })}
      />
      <Divider />
      <ContactRow icon={Phone} label="联系电话" value={phoneNum} action="拨打" onPress={call} />
      <ViewsLeft before="今天还可查看" count={String(wxLimitNum)} after="个招生信息" />
    </ContactCard>
  );
}
