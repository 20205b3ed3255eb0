/*
 * Picks the wording of a confirm dialog from the signed-in owner's record and sends the user to
 * the approval screen on confirm. Everything else passes through to `ConfirmDialog`.
 */
import { StyleSheet } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { isAnnualReviewDue } from '@/app/roles';
import { useOwnerInfo } from '@/app/store/useAppState';
import type { CommonDialogProps } from '../dialogs/CommonDialog';
import { ConfirmDialog } from '../dialogs/ConfirmDialog';

type Props = Omit<CommonDialogProps, 'renderTitleView'>;

/** Asks for the real-name approval, or for its yearly review when that is due. Confirming opens the approval screen. */
export function NameApproveDialog({
  title,
  confirmText,
  onConfirm,
  wrapperStyle,
  btnStyle,
  ...dialog
}: Props) {
  // Read through a hook, so the wording follows the store while the dialog is mounted.
  const isReviewDue = isAnnualReviewDue(useOwnerInfo());

  function confirm() {
    navigation.push('NameApprove');
    // The caller still has to hide the dialog: `JoinShopFlow` passes its `close` for this.
    onConfirm?.();
  }

  // A due review overrides the caller's `title` but not its `confirmText`.
  return (
    <ConfirmDialog
      {...dialog}
      title={isReviewDue ? '您的实名认证已过期\n专属特权已关闭，请及时年审' : title || '您未实名认证'}
      confirmText={confirmText || (isReviewDue ? '立即年审' : '立即认证')}
      wrapperStyle={[styles.backdrop, wrapperStyle]}
      btnStyle={btnStyle ?? styles.cell}
      ruleStyle={styles.rule}
      onConfirm={confirm}
    />
  );
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: 'rgba(0,0,0,0.7)' },
  rule: { height: 1, marginHorizontal: 6, backgroundColor: 'rgba(0,0,0,0.08)' },
  cell: { height: 42 },
});
