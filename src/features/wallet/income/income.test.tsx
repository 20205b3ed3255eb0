/*
 * Tests the income pages from the outside: a stubbed server answers by method and path, the
 * screens are shown or opened by route name, and the checks read visible texts, toasts and pushed
 * routes. `server.hold` keeps a reply back until the function it returns is called, which lets a
 * test look at or leave a page while a request is under way. The last group also calls the text
 * helpers directly.
 */
import {
  advance,
  fire,
  host,
  lastPush,
  open,
  press,
  pressAll,
  pushes,
  reachEnd,
  server,
  settle,
  show,
  stack,
  texts,
  toasts,
} from '@sandbox/testing';
import { AppointmentOrderItem } from './AppointmentOrderItem';
import { appointmentStatus, halfDay } from './texts';
import { WalletSummaryView } from './WalletSummaryView';

const WALLET = 'GET /new/users/wallet';
const OWN_INFO = 'GET /new/user/info';

const showSummary = () => show(<WalletSummaryView />, { user: 'tattooist' });
/**
 * Keeps just the texts made of digits and dots, so titles and hints such as "满100元可提现" fall out.
 */
const figures = () => texts().filter((text) => /^[\d.]+$/.test(text));

describe('the summary', () => {
  test('shows zeros, then the amounts as sent, and keeps them when a reload fails', async () => {
    // `drawingAmount` is left out on purpose of the check: four zeros at first, but three figures
    // once the reply has landed.
    server.reply(WALLET, { unconfirmedAmount: 12, waitDrawAmount: 0.5, drawDoneAmount: 1234567 });
    const release = server.hold(WALLET);
    await showSummary();
    expect(figures()).toEqual(['0', '0', '0', '0']);
    release();
    await settle();
    expect(figures()).toEqual(['12', '0.5', '1234567']);

    // The event makes the page load again. That the old amounts survive the failure is seen from
    // the pushed `waitDrawAmount`, still 0.5.
    server.fail(WALLET, { msg: '钱包维护中' });
    await fire('withdrawCashSuccess');
    expect(toasts()).toEqual(['钱包维护中']);
    await press('交易完成');
    expect(lastPush()).toMatchObject({ name: 'CanWithdrawCash', params: { waitDrawAmount: 0.5 } });
  });

  test.each([
    [{ bankcard: { bank: 'X' } }, { name: 'MyBankCard', params: { bankcard: { bank: 'X' } } }],
    [{}, { name: 'BandingBankCard', params: { backTime: 1 } }],
  ])('the bank card of %j opens %j', async (userInfo, push) => {
    // The wallet itself has no reply set here, since the case depends on the user's info alone.
    await showSummary();
    server.reply(OWN_INFO, { userInfo });
    await press('我的银行卡');
    expect(pushes()).toMatchObject([push]);
  });

  test('the bank card stays closed once the user has gone on to another page', async () => {
    await open('OrderAndIncome', { user: 'tattooist' });
    // The held reply keeps the bank card press pending while the next press opens the account
    // details over the page.
    const release = server.hold(OWN_INFO);
    await pressAll('订单收入', '我的银行卡', '账户明细');
    release();
    await settle();
    // Going back uncovers the hub. A bank card page pushed by the late reply would still show up
    // in the stack.
    host.core.screens.back();
    await advance(1000);
    expect(stack()).toEqual(['OrderAndIncome']);
  });
});

describe('the lists', () => {
  // A full page of 20 makes the list ask on from offset 20, while 19 rows mark the end and no
  // second request follows. The bare case sends the array itself instead of wrapping it in `list`,
  // and must page the same way.
  test.each([
    [20, 'listed', ['0', '20']],
    [19, 'listed', ['0']],
    [20, 'bare', ['0', '20']],
  ])('after a page of %i, %s, the offsets asked for are %j', async (length, form, offsets) => {
    const path = 'GET /new/users/wallet/waitDraw/list';
    const bill = { billIds: ['A1', 'A2'], amount: 12, createdTime: '2019-05-01 09:05:00' };
    const list = Array.from({ length }, () => bill);
    server.reply(path, form === 'bare' ? list : { list });
    await open('InWithdraw');
    expect(texts()).toEqual(expect.arrayContaining(['订单号：A1', '2019-05-01 09:05']));
    await reachEnd();
    expect(server.requests(path).map(({ query }) => query.index)).toEqual(offsets);
  });

  // The second record has no `recordType` and so counts as spending. The third has a kind without
  // words, which leaves just its badge, time and amount.
  test('the stream takes its badge and sign from the direction, and its words from the kind', async () => {
    const created = '2019-05-01 09:05:00';
    const time = '交易时间：2019年5月1日 09:05';
    server.reply('GET /new/users/wallet/accountStream', {
      list: [
        { recordType: 1, type: 2, amount: 8, created, to: { userInfo: { nickname: '阿树' } } },
        {
          type: 4,
          amount: 90,
          created,
          bankcard: { name: '程澈', bankName: '招商银行', anonymityNum: '2468' },
        },
        { recordType: 1, type: 9, amount: 1.5, created },
      ],
    });
    // The slice below cuts off the first and the last text on the page, so that the rows' texts
    // are compared in full and in order.
    await open('AccountDetails');
    // prettier-ignore
    expect(texts().slice(1, -1)).toEqual([
      '收', '转账支付', '收款人：阿树', time, '+ 8元',
      '支', '提现', '(招商银行 尾号2468)', '持卡人：程澈', time, '- 90元',
      '收', time, '+ 1.5元',
    ]);
  });

  // The second deal has no `orderType` and so falls to the appointment card, where status 7 reads
  // "待确认", the tattooist's wording.
  test('a deal is a manuscript only with order type 3', async () => {
    server.reply('GET /new/users/wallet/unconfirmed/list', {
      list: [
        { orderType: 3, buyerInfo: { nickname: '阿树' } },
        { orderStatus: 7, remark: '锦鲤' },
      ],
    });
    await open('InTrade');
    expect(texts()).toEqual(expect.arrayContaining(['购买人：阿树', '待确认', '需求描述：锦鲤']));
  });
});

describe('an appointment', () => {
  const order = { _id: 'a1', tattooistName: '阿澈', customerInfo: { nickname: '阿树' } };

  // Platform and role change together: the tattooist's case on ios expects the whole order as
  // JSON, the customer's on android the id with `isFans`. Each card names the other party.
  test.each([
    ['ios', true, '阿树', { order: JSON.stringify(order) }],
    ['android', false, '阿澈', { orderId: 'a1', isFans: true }],
  ] as const)(
    'on %s, for the tattooist: %s, names %s and pushes %j',
    async (platform, isTattoo, name, params) => {
      await show(<AppointmentOrderItem data={order} isTattoo={isTattoo} />, { platform });
      await press(name);
      expect(lastPush()).toMatchObject({ name: 'OrderInfoNoCommodity', params });
    },
  );

  // The three cases are a status with two texts, one with a single text shared by both sides, and
  // one that the table doesn't hold.
  test.each([
    [7, '等待纹身师确认', '待确认'],
    [10, '待服务', '待服务'],
    [3, '', ''],
  ])('status %i reads "%s" for the customer and "%s" for the tattooist', (status, ...sides) => {
    expect([appointmentStatus(status, false), appointmentStatus(status, true)]).toEqual(sides);
  });

  // 11:59 and 12:00 sit on either side of the boundary; a missing time must give an empty text,
  // not a lone half of the day.
  test('the afternoon begins at noon', () => {
    const times = ['2024-03-05 11:59:00', '2024-03-05 12:00:00', undefined];
    expect(times.map(halfDay)).toEqual(['2024-03-05 上午', '2024-03-05 下午', '']);
  });
});
