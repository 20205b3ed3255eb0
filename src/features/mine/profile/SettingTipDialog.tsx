/*
 * Shows a confirm dialog for as long as its owner holds a tip; confirming goes to the name
 * approval through the phone gate.
 */
import { navigation } from '@/app/navigation/navigation';
import { useNav } from '@/app/navigation/ScreenNav';
import { ConfirmDialog } from '@/components/dialogs/ConfirmDialog';
import { runGatedEntry } from '../entry';
import type { ApprovalTip } from './profileRules';

interface Props {
  /** Without one nothing shows. */
  tip?: ApprovalTip;
  onCancel: () => unknown;
}

/** Leads to the real-name approval, and stays open beneath it. */
export function SettingTipDialog({ tip, onCancel }: Props) {
  const nav = useNav();
  // Confirming does not clear the tip. `UserSettingScreen` judges it again through `remainingTip`
  // when its record reloads.
  const _custom = () => runGatedEntry(nav, { needsPhone: true, open: () => navigation.push('NameApprove') });
  return (
    <ConfirmDialog
      visible={Boolean(tip)}
      title={tip?.content}
      cancelText="以后再说"
      confirmText={tip?.customText}
      onCancel={onCancel}
      onConfirm={_custom}
    />
  );
}
