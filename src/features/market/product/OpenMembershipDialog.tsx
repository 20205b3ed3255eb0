import { StyleSheet } from 'react-native';
import { ConfirmDialog } from '@/components/dialogs/ConfirmDialog';

interface Props {
  /** It shows while there is one. */
  dialogText?: string;
  onCancel: () => unknown;
  onConfirm: () => unknown;
}

/** Says that a seckill is for members, and offers to become one. */
export function OpenMembershipDialog({ dialogText, ...handlers }: Props) {
  return (
    <ConfirmDialog
      visible={!!dialogText}
      title={dialogText}
      confirmText="开通会员"
      containerStyle={styles.box}
      {...handlers}
    />
  );
}

const styles = StyleSheet.create({
  box: { width: 247 },
});
