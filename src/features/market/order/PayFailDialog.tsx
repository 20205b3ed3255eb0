import { StyleSheet, View } from 'react-native';
import { PayFailPicture } from '@/assets/marketOrders/PayFailPicture';
import { DialogFrame } from '@/components/dialogs/DialogFrame';
import { colors, commonStyles } from '@/components/styles';
import { PillButton, Text } from '@/components/uiKit';

interface Props {
  visible: boolean;
  rightTitle?: string;
  onCancel: () => unknown;
  /** The user asks for customer service's WeChat id. */
  onServerDialog: () => unknown;
  onConfirm: () => unknown;
}

export function PayFailDialog({
  visible,
  rightTitle = '继续支付',
  onCancel,
  onServerDialog,
  onConfirm,
}: Props) {
  return (
    <DialogFrame visible={visible} dim={0.6} style={styles.box} onClose={onCancel}>
      <Text style={styles.title}>您未成功支付</Text>
      <PayFailPicture />
      <Text style={styles.hint}>{'支付失败，您可添加客服微信\n咨询详细信息'}</Text>
      <View style={[commonStyles.row, styles.buttons]}>
        <PillButton
          text="添加客服微信"
          height={36}
          color={colors.green}
          style={commonStyles.fill}
          onPress={onServerDialog}
        />
        <PillButton text={rightTitle} height={36} style={commonStyles.fill} onPress={onConfirm} />
      </View>
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  box: {
    width: 263,
    alignItems: 'center',
    gap: 14,
    paddingTop: 26,
    paddingBottom: 20,
    paddingHorizontal: 16,
  },
  title: { fontSize: 17, fontWeight: '700', color: colors.ink },
  hint: { fontSize: 13, lineHeight: 20, color: colors.muted, textAlign: 'center' },
  buttons: { alignSelf: 'stretch', gap: 10, marginTop: 4 },
});
