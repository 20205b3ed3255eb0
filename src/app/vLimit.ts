import { sales } from './host/sales';

const REFUSALS: unknown[] = [0, '0', '', false];

/** Asks the host whether the user may like, comment, post or answer now. When not, the host itself says why. */
export async function passesVLimit(): Promise<boolean> {
  try {
    return !REFUSALS.includes(await sales.showVLimit());
  } catch {
    return false;
  }
}
