/*
 * Keeps each user's ad-free cards and the period they buy. Watched videos advance a card's task, a
 * finished task adds a card to the stock, and using a card moves it to the history and extends
 * periodEnd. The info route computes its totals from this account on every request. Accounts live
 * in memory for as long as the server that registered the feature.
 */
import type { FreeAdInfo } from '@/features/wallet/adFree/types';
import { daysAgo, now } from '../../seed/time';
import { isNewcomer, type User } from '../../seed/users';
import type { Backend } from '../Endpoints';
import { page } from '../paging';
import { refuse } from '../refuse';

const HOUR_MS = 3_600_000;
const USED_SHOWN = 4;

/**
 * Card type 1 takes one video and gives 6 hours, up to twice a day; type 3 takes five videos and
 * gives 48 hours.
 */
const KINDS = [
  { type: 1, hours: 6, actionTarget: 1, dailyLimit: 2 },
  { type: 2, hours: 24, actionTarget: 3, dailyLimit: 1 },
  { type: 3, hours: 48, actionTarget: 5, dailyLimit: 1 },
];

const [SHORT, DAY] = [1, 2];

/** One kind of card as a user has it: the progress of its task, the cards earned today, and those held. */
const stockOf = (kind: (typeof KINDS)[number], num: number) => ({
  ...kind,
  actionId: `ad-task-${kind.type}`,
  cardId: `ad-card-${kind.type}`,
  actionProcess: 0,
  earned: 0,
  num,
});

/**
 * A newcomer starts with no cards and no history. Others start with two short cards and nine used
 * ones.
 */
function seedAccount(user: User) {
  const hasPast = !isNewcomer(user);
  return {
    stocks: KINDS.map((kind) => stockOf(kind, hasPast && kind.type === SHORT ? 2 : 0)),
    /** Newest first. */
    used: Array.from({ length: hasPast ? 9 : 0 }, (_, index) => {
      // Indexes 1, 4 and 7 become day cards, so the nine entries add up to 6 × 6 + 3 × 24 = 108
      // hours.
      const type = index % 3 === 1 ? DAY : SHORT;
      return { cardId: `ad-card-${type}`, type, updated: daysAgo(2.31 + index * 3.173) };
    }),
    periodEnd: 0,
  };
}

const hoursOf = (type: number) => KINDS.find((kind) => kind.type === type)?.hours ?? 0;

/** Ad-free cards: earned by videos, spent on a period that grows with each one. */
export function adFreeCards({ api }: Backend) {
  const accounts = new Map<string, ReturnType<typeof seedAccount>>();
  // Seeds the account on first access and stores it, so later calls change the same object.
  function accountOf(user: User) {
    const account = accounts.get(user.userId) ?? seedAccount(user);
    accounts.set(user.userId, account);
    return account;
  }

  api.get('/new/users/freeAd/info', ({ user }): FreeAdInfo => {
    const { stocks, used, periodEnd } = accountOf(user);
    // accumulative and countdown are in seconds. A task at its daily limit reports full progress,
    // because the stored progress has already wrapped to 0. usedList is cut to USED_SHOWN, and
    // usedMore says whether the history holds more.
    return {
      accumulative: used.reduce((sum, { type }) => sum + hoursOf(type) * 3600, 0),
      countdown: Math.max(0, Math.round((periodEnd - Date.now()) / 1000)),
      actionList: stocks.map(({ actionId, type, actionTarget, actionProcess, dailyLimit, earned }) => ({
        actionId,
        type,
        actionTarget,
        dailyLimit,
        actionProcess: earned < dailyLimit ? actionProcess : actionTarget,
        status: Number(earned >= dailyLimit),
      })),
      cardList: stocks.filter(({ num }) => num > 0).map(({ cardId, type, num }) => ({ cardId, type, num })),
      usedList: used.slice(0, USED_SHOWN),
      usedMore: Number(used.length > USED_SHOWN),
      adActionType: 1,
      totalUnUsedCardNum: stocks.reduce((sum, { num }) => sum + num, 0),
    };
  });

  // The stand-in host reports here, as an ad network would.
  api.post('/ads/card/watched', ({ user, fields }) => {
    const stock = accountOf(user).stocks.find(({ actionId }) => actionId === fields._id);
    if (!stock || stock.earned >= stock.dailyLimit) refuse(400, '今日已领完');
    // With a target of 3 the progress runs 1, 2, 0, and the return to 0 marks the finished task. A
    // target of 1 gives 0 at once, so every video earns a card.
    stock.actionProcess = (stock.actionProcess + 1) % stock.actionTarget;
    if (stock.actionProcess > 0) return;
    stock.earned += 1;
    stock.num += 1;
  });

  api.post('/new/users/freeAd/card/use', ({ user, fields }) => {
    const account = accountOf(user);
    const stock = account.stocks.find(({ cardId }) => cardId === fields.cardId);
    // Refuses an unknown card as well as one whose stock is 0, so num cannot drop below zero.
    if (!stock?.num) refuse(400, '卡片不存在');
    stock.num -= 1;
    account.used.unshift({ cardId: stock.cardId, type: stock.type, updated: now() });
    // Hours are added to whichever is later, the end of the running period or now. With 2 hours
    // left a 6-hour card leaves 8; after a lapse it gives exactly 6.
    account.periodEnd = Math.max(account.periodEnd, Date.now()) + stock.hours * HOUR_MS;
  });

  api.get('/new/users/freeAd/card/used/list', ({ user, fields }) => ({
    list: page(accountOf(user).used, fields),
  }));
}
