import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { navigation } from '@/app/navigation/navigation';
import { CompanyRole } from '@/app/records/company';
import { useOwnerInfo } from '@/app/store/useAppState';
import { toastError } from '@/app/toast';
import { JoinShopFlow } from '@/components/approval/JoinShopFlow';
import { canApply, isApproved } from './approvalStates';
import { CompanyApproveTipDialog } from './CompanyApproveTipDialog';

/** What a reference holds. */
export interface ShopApprovalFlow {
  start(): void;
}

interface Props {
  /** The real-name approval, which comes first. */
  v?: number;
  company_v?: number;
  /** 1 when the user belongs to a shop. */
  company?: number;
  /** The WeChat id of customer service. */
  kefuWX?: string;
  ref: Ref<ShopApprovalFlow>;
}

/** The next step towards a shop's business approval: the application, the shop's owner, or a shop to begin with. */
export function ShopApprovalFlow({ v, company_v, company, kefuWX, ref }: Props) {
  const { companyRole, companyOwnerInfo } = useOwnerInfo();
  const joinShop = useRef<JoinShopFlow>(null);
  const [showCompanyOwnerDialog, setShowCompanyOwnerDialog] = useState(false);
  const hide = () => setShowCompanyOwnerDialog(false);

  function start() {
    if (!canApply(company_v)) return;
    if (!isApproved(v)) toastError('请先完成实名认证');
    else if (company !== 1) joinShop.current?.start();
    else if (companyRole === CompanyRole.owner) navigation.push('CompanyApproveExplain');
    else setShowCompanyOwnerDialog(true);
  }
  useImperativeHandle(ref, () => ({ start }));

  return (
    <>
      <JoinShopFlow
        ref={joinShop}
        kefuWX={kefuWX}
        reason="您还未加入任何店铺，无法认证"
        onCreate={() => navigation.push('createShop')}
      />
      <CompanyApproveTipDialog
        visible={showCompanyOwnerDialog}
        companyV={company_v}
        userInfo={companyOwnerInfo}
        onCancel={hide}
        onConfirm={hide}
      />
    </>
  );
}
