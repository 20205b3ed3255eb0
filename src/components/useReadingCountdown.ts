import { SECOND_MS, useTimeLeft } from './useTimeLeft';

const READING_SECONDS = 30;

/** The text of a commitment letter's button while the letter must still be read, and nothing afterwards. */
export function useReadingCountdown(): string | undefined {
  // The 0 shows for a second too.
  const seconds = useTimeLeft((READING_SECONDS + 1) * SECOND_MS) / SECOND_MS - 1;
  return seconds >= 0 ? `阅读倒计时（${seconds}）` : undefined;
}
