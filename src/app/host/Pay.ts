import { hostModule } from './hostModule';
import { isBeingCovered } from './openings';

/** The host reads the charge as the server sent it, and the null fields of a reply arrive here as undefined ones. */
const nullAgain = (_name: string, value: unknown) => (value === undefined ? null : value);

export const Pay = {
  /** "1" when paid, "0" when cancelled, anything else when the payment failed. */
  async toPayClient(charge: unknown) {
    try {
      return await hostModule('Pay').toPayClient(JSON.stringify(charge, nullAgain));
    } catch {
      return '-1';
    } finally {
      // The user is back, and may try again at once.
      isBeingCovered.set(false);
    }
  },
};
