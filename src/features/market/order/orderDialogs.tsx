/*
 * Puts a question between the buyer's press and an order change that is hard to take back. The
 * texts and the width are fixed here, while visibility and both answers stay with the caller.
 */
import { StyleSheet } from 'react-native';
import type { CommonDialogProps } from '@/components/dialogs/CommonDialog';
import { ConfirmDialog } from '@/components/dialogs/ConfirmDialog';

type Props = Pick<CommonDialogProps, 'visible' | 'onCancel' | 'onConfirm'>;

export function ConfirmReceiptDialog(props: Props) {
  return (
    <ConfirmDialog {...props} title="确认您已收到货物？" confirmText="确定收货" containerStyle={styles.box} />
  );
}

export function CancelOrderDialog(props: Props) {
  // The spread comes first, so the texts below win over the caller's props.
  return (
    <ConfirmDialog
      {...props}
      title="确定取消订单？"
      cancelText="再想想"
      confirmText="确定取消"
      containerStyle={styles.box}
    />
  );
}

const styles = StyleSheet.create({
  box: { width: 247 },
});
