import type { PayModule } from '@/app/host/modules/pay';
import { parseRecord } from '@/app/json';
import type { Bill } from '../../seed/Bills';
import type { HostCore } from '../HostCore';
import { choose } from '../sheets/prompts';

const PAID = '1';
const CANCELLED = '0';
const FAILED = '-1';

const CHANNELS: Record<string, string> = { wx: '微信', alipay: '支付宝' };

export function createPay(core: HostCore): PayModule {
  return {
    async toPayClient(chargeJson) {
      const { bill_id, channel = '', subject, yuan } = parseRecord<Bill>(chargeJson);
      const result = await choose(core, {
        title: `${CHANNELS[channel] ?? ''}收银台`,
        subject: {
          headline: subject ? `${subject} ¥${yuan}` : chargeJson,
          lines: ['模拟支付，不会产生任何费用'],
        },
        choices: [
          { label: '确认支付', value: PAID },
          { label: '模拟失败', value: FAILED, destructive: true },
        ],
      });
      if (result !== PAID || !bill_id) return result ?? CANCELLED;
      return (await core.notifyServer('/cashier/paid', { bill_id })) ? PAID : FAILED;
    },
  };
}
