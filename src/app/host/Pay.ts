import { hostModule } from './hostModule';

export const Pay = {
  /** "1" when paid, "0" when cancelled, anything else when the payment failed. */
  async toPayClient(charge: unknown) {
    try {
      return await hostModule('Pay').toPayClient(JSON.stringify(charge));
    } catch {
      return '-1';
    }
  },
};
