/*
 * Shows a sheet with three ways to reach a poster: WeChat, phone and private chat. The owner holds
 * a reference, hands over the contact data with `setData` and opens the sheet with `toggle`. The
 * shared contact hook supplies the visibility and the first two actions, while the chat is handled
 * here.
 */
import MessageCircle from 'lucide-react-native/icons/message-circle';
import MessagesSquare from 'lucide-react-native/icons/messages-square';
import Phone from 'lucide-react-native/icons/phone';
import { useImperativeHandle, useState, type Ref } from 'react';
import { StyleSheet } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import type { Id } from '@/app/records/common';
import { ContactRow, useContactSheet } from '@/components/contact/contactSheet';
import { DialogFrame } from '@/components/dialogs/DialogFrame';
import { Arrow, Divider, Touchable } from '@/components/uiKit';

/** What a reference to the sheet holds. */
export interface JobContactDialog {
  setData(wxnum?: string, phonenum?: string, userId?: Id): void;
  toggle(): void;
}

/** The ways to reach a poster. Whoever opens it has decided that the viewer may see them. */
export function JobContactDialog({ ref }: { ref?: Ref<JobContactDialog> }) {
  const [poster, setPoster] = useState<{ wxnum?: string; phonenum?: string; userId?: Id }>({});
  const { wxnum = '', phonenum = '', userId = '' } = poster;
  const { showsRows, callDialog, weixin, dial, hide, toggle } = useContactSheet(wxnum, phonenum);

  // Without a dependency list the handle is rebuilt after each render, so it carries the hook's
  // current `toggle`.
  useImperativeHandle(ref, () => ({
    // Replaces all three values together; a number that the new poster lacks cannot linger from
    // the previous one.
    setData: (wxnum, phonenum, userId) => setPoster({ wxnum, phonenum, userId }),
    toggle,
  }));

  function chat() {
    // Closed first, or the sheet would still be open when the user comes back from the chat.
    hide();
    navigation.push('Chat', { userId: String(userId) });
  }

  return (
    <>
      <DialogFrame visible={showsRows} dim={0.3} style={styles.box} onBackdropPress={hide}>
        <ContactRow
          icon={MessageCircle}
          label="微信"
          value={wxnum}
          action={weixin.isCopy ? '打开微信' : '复制'}
          onPress={weixin.press}
        />
        <Divider />
        <ContactRow icon={Phone} label="电话" value={phonenum} action="拨打" onPress={dial} />
        <Divider />
        <Touchable onPress={chat}>
          <ContactRow icon={MessagesSquare} value="私聊">
            <Arrow />
          </ContactRow>
        </Touchable>
      </DialogFrame>
      {callDialog}
    </>
  );
}

const styles = StyleSheet.create({
  box: { width: 230, paddingHorizontal: 10 },
});
