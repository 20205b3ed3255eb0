/*
 * Plays the cashier: a sheet shows the charge and lets the tester pick how the payment ends.
 * Whether money moves and what the layer hears are separate, so the server can record a payment
 * that the app is told was cancelled.
 */
import type { PayModule } from '@/app/host/modules/pay';
import { parseRecord } from '@/app/json';
import type { Bill } from '../../seed/Bills';
import type { HostCore } from '../HostCore';
import { choose } from '../sheets/prompts';

const PAID = '1';
const CANCELLED = '0';
const FAILED = '-1';

const CHANNELS: Record<string, string> = { wx: '微信', alipay: '支付宝' };

/**
 * The answer may be a promise that never settles; returned from the async method, it leaves the
 * caller waiting for good.
 */
interface Outcome {
  takesMoney: boolean;
  answer: string | Promise<string>;
}

/** A provider may take the money and report a cancel, or nothing when the user comes back by the task switcher. */
const CHOICES: { label: string; value: Outcome; destructive?: boolean }[] = [
  { label: '确认支付', value: { takesMoney: true, answer: PAID } },
  { label: '已扣款，返回“取消”', value: { takesMoney: true, answer: CANCELLED } },
  { label: '已扣款，没有返回', value: { takesMoney: true, answer: new Promise(() => {}) } },
  { label: '模拟失败', value: { takesMoney: false, answer: FAILED }, destructive: true },
];

export function createPay(core: HostCore): PayModule {
  return {
    async toPayClient(chargeJson) {
      const { bill_id, channel = '', subject, yuan } = parseRecord<Bill>(chargeJson);
      const outcome = await choose(core, {
        title: `${CHANNELS[channel] ?? ''}收银台`,
        subject: {
          headline: subject ? `${subject} ¥${yuan}` : chargeJson,
          lines: ['模拟支付，不会产生任何费用'],
        },
        choices: CHOICES,
      });
      if (!outcome) return CANCELLED;
      // Only an outcome that takes money for a known bill asks the server. If the server does not
      // accept it, even "确认支付" answers -1.
      const isTaken =
        !outcome.takesMoney || !bill_id || (await core.notifyServer('/cashier/paid', { bill_id }));
      return isTaken ? outcome.answer : FAILED;
    },
  };
}
