import type { DateInput } from '@/components/dateFormat';

/** Watching videos for one kind of card. */
export interface FreeAdTask {
  /** The host has the view credited to it. */
  actionId: string;
  /** The kind of card: 1 for 6 hours, 2 for 24, 3 for 48. */
  type?: number;
  /** The complete views that it needs, and those done. */
  actionTarget?: number;
  actionProcess?: number;
  /** The cards that it gives a day. */
  dailyLimit?: number;
  /** 0 while it can be done today. */
  status?: number;
}

export interface FreeAdCard {
  cardId: string;
  /** As a task's. */
  type?: number;
  /** How many of them the user holds. */
  num?: number;
  /** When it was used. */
  updated?: DateInput;
}

export interface FreeAdInfo {
  /** All ad-free time so far, in seconds. */
  accumulative?: number;
  /** The seconds left of the running period; 0 or less without one. */
  countdown?: number;
  actionList?: FreeAdTask[];
  cardList?: FreeAdCard[];
  usedList?: FreeAdCard[];
  /** 1 when more cards were used than `usedList` holds. */
  usedMore?: number;
  /** The ad type for the host's rewarded videos. */
  adActionType?: number;
  totalUnUsedCardNum?: number;
}
