/*
 * Works out a user's wallet from stored withdrawals, payments, appointments and design orders, and
 * handles withdrawing and binding a bank card. Whether a design sale is still in trade or a
 * withdrawal has arrived depends on its age at the time of the request. The totals and the lists
 * draw on the same helpers, which keeps them in step. A card must be bound before money can be
 * drawn.
 */
import { findBank } from '@/features/wallet/bank/banks';
import { INCOME, Movement, type AccountStreamItem, type UserWallet } from '@/features/wallet/types';
import { daysAgo, now } from '../../seed/time';
import type { User } from '../../seed/users';
import type { Payment, Withdrawal } from '../../seed/wallets';
import type { Backend } from '../Endpoints';
import { page } from '../paging';
import { refuse } from '../refuse';
import { adFreeCards } from './adFreeCards';
import { memberships } from './memberships';

const EXPENSE = 2;
const MANUSCRIPT_ORDER = 3;
const DAYS_IN_TRADE = 7;
const DAYS_TO_ARRIVE = 3;

/**
 * Clears the noise of floating-point sums: 0.1 + 0.2 gives 0.30000000000000004, which becomes 0.3.
 */
const toCents = (yuan: number) => Math.round(yuan * 100) / 100;

const total = (items: { amount: number }[]) => toCents(items.reduce((sum, { amount }) => sum + amount, 0));

/**
 * Sorts a copy, so stored arrays keep their order. Times are compared as text, which works only
 * while their text order is also their time order.
 */
function newestFirst<Item>(items: Item[], timeOf: (item: Item) => unknown) {
  return [...items].sort((a, b) => String(timeOf(b)).localeCompare(String(timeOf(a))));
}

/**
 * Only the last four digits of the card number go into the record. The empty default lets a
 * withdrawal without a card pass through.
 */
function withdrawalRecord({ amount, createdTime, bankcard = {} }: Withdrawal): AccountStreamItem {
  const { name, bank, cardNum } = bankcard;
  return {
    recordType: EXPENSE,
    type: Movement.withdrawal,
    amount,
    created: createdTime,
    bankcard: { name, bankName: findBank(bank)?.name, anonymityNum: cardNum?.slice(-4) },
  };
}

export function wallet(backend: Backend) {
  const { api, world } = backend;
  memberships(backend);
  adFreeCards(backend);

  const designSales = (user: User) =>
    world.manuscriptOrders
      .filter((order) => order.userInfo?.userId === user.userId && !world.wallets.cleared.has(order))
      .filter(({ createdTime }) => String(createdTime) > daysAgo(DAYS_IN_TRADE))
      .map((order) => ({
        ...order,
        orderType: MANUSCRIPT_ORDER,
        amount: Number(order.commodityInfo?.price),
      }));

  const inTrade = (user: User) =>
    newestFirst([...world.wallets.of(user).appointments, ...designSales(user)], (deal) => deal.createdTime);

  // The comparison runs before `===`. With a limit of 3 days, a withdrawal 4 days old gives true
  // and belongs to `drawn`, one a day old gives false and belongs to `drawing`, so each is in
  // exactly one of the two.
  const withdrawals = (hasArrived: boolean) => (user: User) =>
    world.wallets
      .of(user)
      .withdrawals.filter(({ createdTime }) => createdTime < daysAgo(DAYS_TO_ARRIVE) === hasArrived);
  const drawing = withdrawals(false);
  const drawn = withdrawals(true);

  function paymentRecord({ partnerId, ...payment }: Payment): AccountStreamItem {
    const partner = { userInfo: { nickname: world.users.get(partnerId).nickname } };
    return payment.type === Movement.transferOut
      ? { ...payment, recordType: EXPENSE, to: partner }
      : { ...payment, recordType: INCOME, from: partner };
  }

  function stream(user: User) {
    const held = world.wallets.of(user);
    // A cleared sale is among the payments.
    const sales = designSales(user).map(({ amount, createdTime, buyerInfo }) => ({
      recordType: INCOME,
      type: Movement.orderPayment,
      amount,
      created: createdTime,
      from: { userInfo: { nickname: buyerInfo?.nickname } },
    }));
    // Each kind of record must carry `created`, since the sort below reads nothing else.
    const records = [
      ...held.withdrawals.map(withdrawalRecord),
      ...held.payments.map(paymentRecord),
      ...sales,
    ];
    return newestFirst(records, ({ created }) => created);
  }

  api.get('/new/users/wallet', ({ user }): UserWallet => ({
    unconfirmedAmount: total(inTrade(user)),
    waitDrawAmount: toCents(world.wallets.of(user).balance),
    drawingAmount: total(drawing(user)),
    drawDoneAmount: total(drawn(user)),
  }));

  const lists: Record<string, (user: User) => object[]> = {
    'unconfirmed/list': inTrade,
    'waitDraw/list': drawing,
    'drawDone/list': drawn,
    accountStream: stream,
  };
  for (const [path, itemsOf] of Object.entries(lists))
    api.get(`/new/users/wallet/${path}`, ({ user, fields }) => ({ list: page(itemsOf(user), fields) }));

  api.post('/new/users/drawBill', ({ user }) => {
    const held = world.wallets.of(user);
    const { bankcard } = user;
    if (!bankcard) refuse(400, '请先绑定银行卡');
    if (held.balance < 1) refuse(400, '可提现金额不足');
    // The whole balance is drawn, so the amount has to be read before the balance is set to 0.
    const amount = toCents(held.balance);
    held.withdrawals.unshift({ billIds: [`922026${world.newId()}`], amount, createdTime: now(), bankcard });
    held.balance = 0;
  });

  api.post('/new/users/wallet/bindCard', ({ user, fields: { cardNum = '', name, bank } }) => {
    const digits = cardNum.replace(/\s/g, '');
    if (!/^\d{16,19}$/.test(digits)) refuse(400, '银行卡号有误');
    if (!findBank(bank)) refuse(400, '暂不支持该银行');
    // Binding puts a new object in place rather than changing the old one, so earlier withdrawals
    // keep the card they were made to.
    user.bankcard = { bank, cardNum: digits, name };
  });
}
