import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { EventBus } from '@/app/eventBus';
import { navigation } from '@/app/navigation/navigation';
import { withProgress, type OnProgress } from '@/app/progress';
import { useOwnerInfo } from '@/app/store/useAppState';
import { toastError, toastMessage } from '@/app/toast';
import { DialogFrame } from '@/components/dialogs/DialogFrame';
import { useOneAtATime } from '@/components/hooks';
import { Dialog } from '@/components/uiKit';
import { registrationActivities } from '../api';
import { mayEnrol, passesMaximum } from '../shopRules';
import type { CompanyActivity } from '../types';
import { LetterStep, QuantityStep } from './commitmentSteps';

interface Props {
  item: CompanyActivity;
  /** The page's busy overlay, which must lie above this dialog. */
  onProgress: OnProgress;
  /** A tap around the dialog, or an enrolment. Resolves once the dialog is gone. */
  cancel: () => Promise<unknown>;
  /** A way out of the notice. Resolves once the dialog is gone. */
  closeAlert: () => Promise<unknown>;
}

/** Enrols the shop: the letter, then the quantity. It starts afresh each time that it is mounted. */
export function CommitmentDialog({ item, onProgress, cancel, closeAlert }: Props) {
  const ownerInfo = useOwnerInfo();
  const [step, setStep] = useState<'letter' | 'quantity' | 'notice'>('letter');

  const enrol = useOneAtATime(async (availableNum: string) => {
    if (!availableNum) return toastError('请输入数量');
    if (!passesMaximum(availableNum, item.maximum)) return;
    if (!mayEnrol(ownerInfo)) return setStep('notice');
    Keyboard.dismiss();
    const form = { companyId: ownerInfo.companyId, activitiesId: item._id, availableNum };
    const res = await withProgress(onProgress, registrationActivities(form), '正在报名');
    if (!res.isOk) return toastMessage(res);
    await cancel();
    EventBus.fire('EnrollmentRefresh');
  });

  const _toApprove = useOneAtATime(async () => {
    navigation.push('ShopApprove');
    await closeAlert();
  });

  if (step === 'notice') {
    return (
      <Dialog
        visible
        content={'为保障交易风险 活动仅限\n签约店铺和营业认证店铺参与'}
        confirmText="立即认证"
        onCancel={closeAlert}
        onConfirm={_toApprove}
        onBackdropPress={cancel}
      />
    );
  }
  return (
    <DialogFrame visible dim={0.6} style={styles.box} onBackdropPress={cancel}>
      {step === 'letter' ? (
        <LetterStep item={item} onAgreed={() => setStep('quantity')} />
      ) : (
        <QuantityStep item={item} onSubmit={enrol} />
      )}
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  box: { width: 310, maxWidth: '92%', maxHeight: '84%', overflow: 'hidden' },
});
