import { navigation } from '@/app/navigation/navigation';
import { ConfirmDialog } from '@/components/dialogs/ConfirmDialog';
import { runEntry } from '../entry';
import type { ApprovalTip } from './profileRules';

interface Props {
  /** Without one nothing shows. */
  tip?: ApprovalTip;
  onCancel: () => unknown;
}

const _custom = () => runEntry({ needsPhone: true, open: () => navigation.push('NameApprove') });

/** Leads to the real-name approval, and stays open beneath it. */
export function SettingTipDialog({ tip, onCancel }: Props) {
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
