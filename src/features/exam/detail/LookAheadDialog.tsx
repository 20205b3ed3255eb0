/*
 * Leads the user in two steps from an explanation of look-ahead lessons to the Weixin contact of
 * customer service. The first step only turns to the second, where useWeixinCopy runs the button:
 * the first press copies the number, and the next goes on to Weixin. The step is local state, so
 * it lasts only as long as the dialog is mounted.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ContactRow } from '@/components/contact/contactSheet';
import { useWeixinCopy } from '@/components/contact/weixinCopy';
import { DialogFrame } from '@/components/dialogs/DialogFrame';
import { colors } from '@/components/styles';
import { PillButton, Text } from '@/components/uiKit';

interface Props {
  wxNum: string;
  onClose: () => unknown;
}

/** Sends a tattooist without the look-ahead right to customer service. It starts afresh each time that it is mounted. */
export function LookAheadDialog({ wxNum, onClose }: Props) {
  const [showsContact, setShowsContact] = useState(false);
  // Called before the early return below, because React needs the same hooks in the same order on
  // every render, whichever step is shown. It also receives onClose, so the dialog can be closed
  // from the copy flow.
  const weixin = useWeixinCopy(wxNum, onClose);

  if (!showsContact) {
    return (
      <DialogFrame visible style={styles.explanation} onClose={onClose}>
        <Text style={styles.title}>关于超前点播</Text>
        <Text style={styles.text}>
          “超前点播”课程暂时仅供往期购买过Quorlin付费课程的老用户查看，请
          <Text style={styles.orange}>联系客服微信</Text>开通学习权限。
        </Text>
        <PillButton text="联系客服" height={40} onPress={() => setShowsContact(true)} />
      </DialogFrame>
    );
  }
  return (
    <DialogFrame visible style={styles.contact} onClose={onClose}>
      <Text style={styles.band}>联系方式</Text>
      <View style={styles.body}>
        <ContactRow icon={MessageCircle} label="微信" value={wxNum} />
        <PillButton
          text={weixin.isCopy ? '已复制，打开微信' : '复制'}
          icon={weixin.isCopy ? ChevronRight : undefined}
          height={40}
          style={styles.copy}
          onPress={weixin.press}
        />
        <Text style={styles.note}>*联系时注明来自Quorlin，更容易沟通哦！</Text>
      </View>
    </DialogFrame>
  );
}

/**
 * The reversed row of `copy` swaps the button's text and icon, which puts the chevron on the other
 * side of the text.
 */
const styles = StyleSheet.create({
  explanation: { gap: 16, padding: 22 },
  title: { fontSize: 17, fontWeight: 'bold', color: colors.ink, textAlign: 'center' },
  text: { fontSize: 14, lineHeight: 24 },
  orange: { color: colors.accent },
  contact: { overflow: 'hidden' },
  band: { paddingHorizontal: 20, fontSize: 14, lineHeight: 40, backgroundColor: colors.ground },
  body: { paddingHorizontal: 20 },
  copy: { flexDirection: 'row-reverse' },
  note: { marginVertical: 16, fontSize: 11, color: colors.muted, textAlign: 'center' },
});
