/*
 * Tells the user that customer service is off duty, lists the notice lines from the server, and
 * offers a WeChat id through a single button. The first press copies the id and the next one opens
 * WeChat, with the label following `weixin.isCopy`. Unlike the dialog for duty hours, it takes the
 * id from the server's answer and not from the settings.
 */
import Headset from 'lucide-react-native/icons/headset';
import { StyleSheet, View } from 'react-native';
import { useWeixinCopy } from '@/components/contact/weixinCopy';
import { DialogFrame } from '@/components/dialogs/DialogFrame';
import { colors, commonStyles } from '@/components/styles';
import { Arrow, Divider, Text, Touchable } from '@/components/uiKit';
import type { OffDutyInfo } from '../api';

interface Props {
  info: OffDutyInfo;
  onClose: () => unknown;
}

/** Says when customer service is back, and offers its WeChat id for leaving a message. */
export function OffDutyTipDialog({ info, onClose }: Props) {
  // `onClose` goes in without a reset. `FanMarketService` mounts this dialog only while it holds
  // an off-duty answer, so closing unmounts it and the copied state goes with it.
  const weixin = useWeixinCopy(info.fanShopKefuWX, onClose);
  // `visible` is fixed for the same reason: being mounted is what shows the dialog. A missing
  // `list` leaves out the paragraphs. Nothing is put between title and content, so the title has
  // to bring its own colon: 时间： and 九点起 read 时间：九点起.
  return (
    <DialogFrame visible dim={0.7} style={styles.card} onClose={onClose}>
      <View style={[commonStyles.center, styles.icon]}>
        <Headset size={28} color={colors.blue} />
      </View>
      <Text style={styles.title}>温馨提示，客服已下班</Text>
      <Divider />
      {info.list?.map(({ title, content }, index) => (
        <Text key={index} style={styles.paragraph}>
          {title}
          <Text style={styles.content}>{content}</Text>
        </Text>
      ))}
      <Touchable style={[commonStyles.row, styles.button]} onPress={weixin.press}>
        <Text style={styles.label}>{weixin.isCopy ? '已复制，打开微信' : '复制客服微信'}</Text>
        <Arrow color={colors.white} />
      </Touchable>
      <Text style={styles.hint}>（添加后可直接通过微信为客服留言）</Text>
    </DialogFrame>
  );
}

/**
 * The icon's radius of 27 is half its side of 54, which makes it a circle; the button's 20 is half
 * its height, which rounds its ends fully.
 */
const styles = StyleSheet.create({
  card: { width: 288, gap: 12, padding: 22 },
  icon: { alignSelf: 'center', width: 54, height: 54, borderRadius: 27, backgroundColor: '#eaf1ff' },
  title: { fontSize: 16, fontWeight: '700', color: colors.ink, textAlign: 'center' },
  paragraph: { fontSize: 13, lineHeight: 20 },
  content: { color: colors.muted },
  button: {
    height: 40,
    justifyContent: 'center',
    marginTop: 6,
    borderRadius: 20,
    backgroundColor: colors.blue,
  },
  label: { fontSize: 15, fontWeight: '600', color: colors.white },
  hint: { fontSize: 11, color: colors.red, textAlign: 'center' },
});
