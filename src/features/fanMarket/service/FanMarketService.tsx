import { useImperativeHandle, useState, type Ref } from 'react';
import { useOneAtATime } from '@/components/hooks';
import { offDutyTipInfoAPI, type OffDutyInfo } from '../api';
import { FanShopKefuDialog } from './FanShopKefuDialog';
import { OffDutyTipDialog } from './OffDutyTipDialog';

const ON_DUTY = 1;

/** What a reference to it holds. */
export interface FanMarketService {
  /** Asks whether customer service is on duty, and shows the dialog that fits. A failure counts as on duty. */
  contact(): unknown;
}

/** The sticker shop's customer service. It goes among a screen's float views. */
export function FanMarketService({ ref }: { ref: Ref<FanMarketService> }) {
  const [showKeFuDialog, setShowKeFuDialog] = useState(false);
  const [offDuty, setOffDuty] = useState<OffDutyInfo>();

  const contact = useOneAtATime(async () => {
    const res = await offDutyTipInfoAPI();
    const info = res.isOk ? res.data.data : undefined;
    if (info && info.type !== ON_DUTY) setOffDuty(info);
    else setShowKeFuDialog(true);
  });
  useImperativeHandle(ref, () => ({ contact }));

  return (
    <>
      <FanShopKefuDialog visible={showKeFuDialog} onCancel={() => setShowKeFuDialog(false)} />
      {offDuty && <OffDutyTipDialog info={offDuty} onClose={() => setOffDuty(undefined)} />}
    </>
  );
}
