import type { PayModule } from '@/app/host/modules/pay';
import type { HostCore } from '../HostCore';
import { choose } from '../sheets/prompts';

export function createPay(core: HostCore): PayModule {
  return {
    async toPayClient(chargeJson) {
      const result = await choose(core, {
        title: '收银台',
        subject: { headline: '模拟支付，不会产生任何费用', lines: [chargeJson] },
        choices: [
          { label: '确认支付', value: '1' },
          { label: '模拟失败', value: '-1', destructive: true },
        ],
      });
      return result ?? '0';
    },
  };
}
