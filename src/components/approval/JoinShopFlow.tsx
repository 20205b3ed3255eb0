import { useImperativeHandle, useState, type Ref } from 'react';
import { useNav } from '@/app/navigation/ScreenNav';
import { toShopCreation } from '@/app/navigation/toShopCreation';
import { isNameApprove } from '@/app/roles';
import { getOwnerInfo } from '@/app/store/store';
import { WeixinIdDialog } from '../contact/WeixinIdDialog';
import { JoinShopTipDialog } from './JoinShopTipDialog';
import { NameApproveDialog } from './NameApproveDialog';

/** What a reference holds. */
export interface JoinShopFlow {
  start(): void;
}

interface Props {
  /** The WeChat id of customer service. */
  kefuWX?: string;
  /** Replaces the real-name dialog's own title. */
  approveTitle?: string;
  /** Why a shop is needed here. */
  reason?: string;
  /** Replaces the approval check and the search for a pending application. */
  onCreate?: () => unknown;
  ref?: Ref<JoinShopFlow>;
}

/** Leads a tattooist without a shop to the creation form, to their pending application or to customer service. */
export function JoinShopFlow({
  kefuWX = '',
  approveTitle,
  reason = '请根据实际情况加入店铺',
  onCreate,
  ref,
}: Props) {
  const nav = useNav();
  const [step, setStep] = useState<'ways' | 'approve' | 'service'>();
  const close = () => setStep(undefined);

  useImperativeHandle(ref, () => ({ start: () => setStep('ways') }));

  function createCompany() {
    close();
    if (onCreate) return void onCreate();
    if (!isNameApprove(getOwnerInfo())) return setStep('approve');
    void toShopCreation(nav);
  }

  return (
    <>
      <NameApproveDialog
        visible={step === 'approve'}
        title={approveTitle}
        onCancel={close}
        onConfirm={close}
      />
      <JoinShopTipDialog
        visible={step === 'ways'}
        titleDesc={reason}
        onCancel={close}
        onConfirm={createCompany}
        chatWithKefu={() => setStep('service')}
      />
      <WeixinIdDialog visible={step === 'service'} wxNum={kefuWX} onClose={close} />
    </>
  );
}
