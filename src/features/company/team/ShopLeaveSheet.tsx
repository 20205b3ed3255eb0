import { useImperativeHandle, useState, type Ref } from 'react';
import { ActionSheet } from '@/components/dialogs/ActionSheet';
import { colors } from '@/components/styles';
import { Dialog } from '@/components/uiKit';

/** What a reference holds. */
export interface ShopLeaveSheet {
  toggle(): void;
}

interface Props {
  /** The title of the confirmation that follows the sheet. */
  question: string;
  /** The member has confirmed. */
  exit: () => unknown;
  ref?: Ref<ShopLeaveSheet>;
}

/** Lets a member leave their shop. */
export function ShopLeaveSheet({ question, exit, ref }: Props) {
  const [step, setStep] = useState<'sheet' | 'question'>();
  const close = () => setStep(undefined);

  useImperativeHandle(ref, () => ({ toggle: () => setStep((shown) => (shown ? undefined : 'sheet')) }));

  function confirm() {
    close();
    return exit();
  }

  return (
    <>
      <ActionSheet
        visible={step === 'sheet'}
        actions={[{ text: ' 退出本店', color: colors.red, onPress: () => setStep('question') }]}
        onCancel={close}
      />
      <Dialog visible={step === 'question'} title={question} onCancel={close} onConfirm={confirm} />
    </>
  );
}
