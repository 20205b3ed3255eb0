import type { CompanyActivity } from './types';

/** How often a page with countdowns reads the clock. */
export const CLOCK_TICK_MS = 60_000;

/** The whole seconds from `now` to the end of the enrolment; 0 once it is over. */
export const secondsToEnrol = (
  { registrationEndTime }: Pick<CompanyActivity, 'registrationEndTime'>,
  now: number,
) => Math.max(0, Math.floor((Number(registrationEndTime) - now) / 1000) || 0);

export function formatTime(seconds: number) {
  const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, '0');
  return {
    days: Math.floor(seconds / 86_400),
    hours: twoDigits((seconds / 3600) % 24),
    minutes: twoDigits((seconds / 60) % 60),
  };
}
