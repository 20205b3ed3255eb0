/*
 * Offers customer service's WeChat id for copying, then reports it with a toast and closes through
 * the owner's `onCancel`. The owner's other dialog props are spread last, so they override the
 * defaults set here.
 */
import { copyText } from '@/app/clipboard';
import { toast } from '@/app/toast';
import { Dialog, type DialogProps } from '../dialogs/Dialog';

interface Props extends DialogProps {
  /** Customer service's WeChat id. */
  keFuNum?: string;
}

export function KeFuDialog({ keFuNum, ...dialog }: Props) {
  function copy() {
    copyText(keFuNum);
    toast('复制成功！');
    dialog.onCancel?.();
  }

  return (
    <Dialog
      title="客服微信号"
      content={`微信：${keFuNum ?? ''}`}
      confirmText="复制微信"
      onConfirm={copy}
      {...dialog}
    />
  );
}
