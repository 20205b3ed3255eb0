import type { EventHandler } from '@/app/eventBus';
import type { ScreenNav } from '@/app/navigation/ScreenNav';
import { oneAtATime } from '@/app/oneAtATime';
import { withProgress, type OnProgress } from '@/app/progress';
import { toastMessage } from '@/app/toast';
import { writeOffDiscount } from '../api';

/** A page's handler of `ScanResults`. Several pages may be listening, so each writes off only the codes that it asked for. */
export function writeOffScans(
  from: 'Enrollment' | 'RNMine',
  nav: ScreenNav,
  showProgress: OnProgress,
): EventHandler<'ScanResults'> {
  const writeOff = oneAtATime(
    async (number: string) => {
      const res = await withProgress(showProgress, writeOffDiscount({ number }), '正在核销');
      if (res.isOk) nav.push('Verification', { data: JSON.stringify(res.data.data ?? {}) });
      else toastMessage(res);
    },
    (number) => number,
  );
  return (scan) => scan?.data && scan.from === from && writeOff(scan.data);
}
