import { Dialog, type DialogProps } from '@/components/dialogs/Dialog';

/** Tells a tattooist without the guarantee why they cannot recruit. */
export function SignedOnlyDialog(props: Pick<DialogProps, 'visible' | 'onCancel' | 'onConfirm'>) {
  return (
    <Dialog
      {...props}
      content={'为保障学员安全，只有签约认证的\n纹身师可发布招生信息'}
      confirmText="了解签约"
    />
  );
}
