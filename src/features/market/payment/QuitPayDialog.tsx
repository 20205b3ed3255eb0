/*
 * Asks whether to leave an unpaid order, and keeps no state: the owner sets `visible` and has to
 * clear it in `onStay`.
 */
import { StyleSheet, View } from 'react-native';
import { ContentDialog } from '@/components/dialogs/ContentDialog';
import { colors } from '@/components/styles';
import { Text } from '@/components/uiKit';

interface Props {
  visible?: boolean;
  onLeave: () => unknown;
  onStay: () => unknown;
}

/**
 * The confirm button means staying and the cancel button means leaving. The back key counts as
 * staying, so pressing it twice does not abandon the payment.
 */
export function QuitPayDialog({ visible, onLeave, onStay }: Props) {
  return (
    <ContentDialog
      visible={visible}
      contentView={
        <View style={styles.content}>
          <Text style={styles.title}>确认要离开订单支付？</Text>
          <Text style={styles.warning}>您的订单在半小时内未支付将被取消，请尽快完成支付</Text>
        </View>
      }
      cancelText="确认离开"
      confirmText="继续支付"
      onCancel={onLeave}
      onConfirm={onStay}
      onBackKey={onStay}
    />
  );
}

const styles = StyleSheet.create({
  content: { gap: 10, padding: 22 },
  title: { fontSize: 16, fontWeight: '700', color: colors.ink, textAlign: 'center' },
  warning: { fontSize: 13, lineHeight: 20, color: colors.secondary, textAlign: 'center' },
});
