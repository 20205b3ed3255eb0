/*
 * Tells the user to ask the administrator for a change of address, and offers the administrator's
 * WeChat id for copying. It keeps no state: the parent decides when it is visible and hides it
 * through `closeAlert`, which runs both on dismissal and after a copy.
 */
import { StyleSheet, View } from 'react-native';
import { copyText } from '@/app/clipboard';
import { toast } from '@/app/toast';
import { DialogFrame } from '@/components/dialogs/DialogFrame';
import { colors } from '@/components/styles';
import { ArrowLink, Divider, Text } from '@/components/uiKit';

interface Props {
  visible: boolean;
  /** The administrator's WeChat id. */
  wxKefu?: string;
  closeAlert: () => unknown;
}

/**
 * The default keeps the template below from printing "undefined" while the app's settings hold no
 * id.
 */
export function AddressChangeNoticeDialog({ visible, wxKefu = '', closeAlert }: Props) {
  function copy() {
    copyText(wxKefu);
    toast('复制成功');
    closeAlert();
  }

  return (
    <DialogFrame visible={visible} onClose={closeAlert}>
      <View style={styles.lines}>
        <Text style={styles.line}>为了保障店铺地址真实有效</Text>
        <Text style={styles.line}>请联系管理员协助修改</Text>
        <Text style={styles.weChat}>{`管理员微信：${wxKefu}`}</Text>
      </View>
      <Divider />
      <ArrowLink
        text="复制管理员微信"
        color={colors.accent}
        fontSize={15}
        style={styles.action}
        onPress={copy}
      />
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  lines: { alignItems: 'center', paddingTop: 36, paddingBottom: 24, paddingHorizontal: 16 },
  line: { fontSize: 16, lineHeight: 25, fontWeight: '600', color: colors.ink },
  weChat: { marginTop: 12, fontSize: 13, color: colors.secondary },
  action: { height: 50, justifyContent: 'center' },
});
