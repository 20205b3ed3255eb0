import MessageCircle from 'lucide-react-native/icons/message-circle';
import { StyleSheet } from 'react-native';
import { ContactRow } from '@/components/contact/contactSheet';
import { DialogFrame } from '@/components/dialogs/DialogFrame';
import { TimedToastView } from '@/components/dialogs/TimedToastView';
import { colors } from '@/components/styles';
import { PillButton, Text } from '@/components/uiKit';
import { ContactCard, copyWxNum, ViewsLeft } from '../components/ContactCard';
import type { CultivationContact } from '../types';

interface Props {
  visible: boolean;
  onCancel: () => unknown;
}

export function WeChatCard({ contact, ...card }: Props & { contact?: CultivationContact }) {
  const { wxNum = '', wxLimitNum = '' } = contact ?? {};
  return (
    <ContactCard {...card}>
      <ContactRow
        icon={MessageCircle}
        label="微信"
        value={wxNum}
        action="复制"
        onPress={() => copyWxNum(wxNum)}
      />
      <ViewsLeft before="提示：今天还可查看" count={`${wxLimitNum}个`} after="爱好者微信" />
    </ContactCard>
  );
}

export function PublishFirstCard({ visible, onCancel, onPublish }: Props & { onPublish: () => unknown }) {
  return (
    <DialogFrame visible={visible} style={styles.card} onBackdropPress={onCancel}>
      <Text style={styles.text}>{'只有先发布招生信息\n才可给咨询者发送招生信息'}</Text>
      <PillButton text="发布招生信息" height={42} onPress={onPublish} />
    </DialogFrame>
  );
}

export function SentTip({ onDismiss }: { onDismiss: () => unknown }) {
  return (
    <TimedToastView
      time={2000}
      message={'您的招生信息已发送给对方\n您还可以继续发送私信进行补充说明哦！'}
      style={styles.tip}
      textStyle={styles.tipText}
      containerStyle={styles.undimmed}
      onDismiss={onDismiss}
    />
  );
}

const styles = StyleSheet.create({
  card: { gap: 20, padding: 24 },
  text: { fontSize: 15, lineHeight: 26, textAlign: 'center' },
  tip: { maxWidth: 300, padding: 16, backgroundColor: 'rgba(0,0,0,0.8)' },
  tipText: { fontSize: 14, lineHeight: 24, color: colors.white, textAlign: 'center' },
  undimmed: { backgroundColor: 'transparent' },
});
