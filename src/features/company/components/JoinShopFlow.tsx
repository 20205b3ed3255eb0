import { useImperativeHandle, useState, type Ref } from 'react';
import { getCompanyApplicationAPI } from '@/app/api/company';
import { navigation } from '@/app/navigation/navigation';
import { isNameApprove } from '@/app/roles';
import { getOwnerInfo } from '@/app/store/store';
import { JoinShopTipDialog } from '@/components/dialogs/JoinShopTipDialog';
import { NameApproveDialog } from '@/components/dialogs/NameApproveDialog';
import { CloseTipDialog } from '@/components/dialogs/TipDialog';
import { useWeixinCopy } from '@/components/weixinCopy';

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
  const [step, setStep] = useState<'ways' | 'approve' | 'service'>();
  const close = () => setStep(undefined);
  const weixin = useWeixinCopy(kefuWX, close);

  useImperativeHandle(ref, () => ({ start: () => setStep('ways') }));

  async function createCompany() {
    close();
    if (onCreate) return void onCreate();
    if (!isNameApprove(getOwnerInfo())) return setStep('approve');
    const res = await getCompanyApplicationAPI();
    if (!res.isOk) return;
    if (res.data.data) navigation.push('ShopCheckState', { checkInfo: JSON.stringify(res.data.data) });
    else navigation.push('createShop');
  }

  function contactService() {
    weixin.reset();
    setStep('service');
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
        chatWithKefu={contactService}
      />
      <CloseTipDialog
        visible={step === 'service'}
        title="微信号"
        content={kefuWX}
        rightTitle={weixin.isCopy ? '已复制，打开微信 >' : '复制微信'}
        onCancel={close}
        onConfirm={weixin.press}
      />
    </>
  );
}
