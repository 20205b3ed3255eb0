import { ids } from '@sandbox/seed/ids';
import { personas } from '@sandbox/seed/personas';
import {
  advance,
  fire,
  hear,
  host,
  lastPush,
  open,
  press,
  pressAll,
  server,
  settle,
  stack,
  texts,
  toasts,
  type,
} from '@sandbox/testing';
import { navigation } from '@/app/navigation/navigation';
import { Membership } from '../types';
import { CancelReason } from './marketOrderUtils';

describe('a payment whose answer', () => {
  test.each(['comes after the pay page was left', 'never comes'])('%s shows on the order', async (when) => {
    const isNever = when === 'never comes';
    const renewed = hear('userInfoChange');
    await open('OrderDetail');
    let answer = (_result: string) => {};
    host.answer('Pay.toPayClient', () => new Promise((resolve) => (answer = resolve)));
    await pressAll('去付款', /^微信支付￥/);
    const pay = () => server.world.bills.pay(String(server.requests('GET /pay/native/charge')[0]?.query._id));

    if (isNever) pay();
    await press('关闭');
    await advance(200);
    expect([stack(), texts().includes('去付款')]).toEqual([['OrderDetail'], !isNever]);

    if (!isNever) {
      pay();
      answer('1');
      await settle();
    }
    expect(texts()).toContain('交易成功');
    expect(texts()).not.toContain('去付款');
    expect(renewed).toHaveBeenCalled();
  });
});

test('an order whose money the host has taken is not offered for payment again', async () => {
  await open('OrderDetail');
  await pressAll('去付款', /^微信支付￥/, '确认支付');
  navigation.goBack(true);
  await advance(1000);
  expect([stack(), texts().includes('去付款')]).toEqual([['OrderDetail'], false]);
});

describe('the order that a checkout has made', () => {
  const ORDER = 'POST /mall/order';
  const made = () => server.world.buyers.orders.all.filter(({ payBy }) => payBy);

  const payMade = () => server.world.bills.pay(made()[0]?.bill_id);

  /** Orders with a coupon, which the order holds, and comes back from the pay page. */
  async function orderAndLeave() {
    await open('MarketToOrder', { params: { skus: JSON.stringify({ [ids.goods.machine]: 1 }) } });
    await press('立即付款');
    expect([made().length, !!made()[0]?.coupon]).toEqual([1, true]);
    await pressAll('返回', '确认离开');
    await advance(1000);
    expect(stack()).toEqual(['MarketToOrder']);
  }

  test.each<[string, () => unknown, orders: string[], opened: string]>([
    ['is paid when nothing has changed', () => {}, ['open'], 'OrderPay'],
    [
      'gives way to one with a remark',
      () => type('给商家留言备注', '周末送'),
      ['open', 'cancelled'],
      'OrderPay',
    ],
    [
      'gives way to one for another address',
      () => fire('addressSelected', server.world.buyers.addresses.get('address-10002-2')),
      ['open', 'cancelled'],
      'OrderPay',
    ],
    [
      'gives way to one at another price',
      () => fire('couponChanged', { ...made()[0], needPay: 12_345 }),
      ['open', 'cancelled'],
      'OrderPay',
    ],
    ['is forgotten once its time is over', () => advance(31 * 60_000), ['open', 'timedOut'], 'OrderPay'],
    ['gives way to one of two pieces', () => press('增加数量'), ['open', 'cancelled'], 'OrderPay'],
    ['is opened once it is paid', payMade, ['paid'], 'OrderDetail'],
    [
      'is opened once it is paid, and read no more, when two pieces are wanted',
      async () => {
        payMade();
        const release = server.hold('POST /mall/order/check');
        await press('增加数量');
        release();
      },
      ['paid'],
      'OrderDetail',
    ],
  ])('%s', async (_what, change, states, opened) => {
    await orderAndLeave();
    await change();
    await press('立即付款');
    const stateOf = ({ status, cancel }: ReturnType<typeof made>[number]) =>
      status ? 'paid' : ['open', 'cancelled', '', '', 'timedOut'][Number(cancel ?? 0)];
    expect([made().map(stateOf), toasts(), lastPush()?.name]).toEqual([states, [], opened]);
    expect(made()[0]?.coupon).toBeDefined();
  });

  test('is opened, not cancelled, while the shop has yet to hear of its payment', async () => {
    await orderAndLeave();
    await pressAll('立即付款', /^微信支付￥/, '确认支付');
    // The phone's own way back.
    navigation.goBack(true);
    await advance(1000);
    await type('给商家留言备注', '周末送');
    await press('立即付款');
    expect([stack(), texts().includes('去付款')]).toEqual([['MarketToOrder', 'OrderDetail'], true]);
    await advance(3000);
    expect([made().length, texts().includes('交易成功')]).toEqual([1, true]);
  });

  test('is left alone while its pay page is open, and makes way for member prices afterwards', async () => {
    await open('MarketToOrder', { params: { skus: JSON.stringify({ [ids.goods.machine]: 1 }) } });
    await press('立即付款');
    server.world.mall.memberships.set(personas.tattooist.userId, Membership.super);
    await fire('userInfoChange');
    await advance(3000);
    expect(made().map(({ cancel }) => cancel)).toEqual([undefined]);

    await pressAll('返回', '确认离开');
    await advance(2000);
    await press('立即付款');
    const [second, first] = made();
    expect([first?.cancel, second?.cancel]).toEqual([CancelReason.buyer, undefined]);
    expect(second?.coupon?._id).toBe(first?.coupon?._id);
    expect(second?.needPay).toBeLessThan(Number(first?.needPay));
  });

  test.each<[string, wait: number, answer: string | undefined]>([
    ['has yet to say how its payment went', 2000, undefined],
    ['has yet to close its pay page', 0, undefined],
    ['calls its payment cancelled, which the shop may know better in some seconds', 2000, '0'],
  ])('is not cancelled when the host %s', async (_what, wait, answer) => {
    await open('MarketToOrder', { params: { skus: JSON.stringify({ [ids.goods.machine]: 1 }) } });
    let say = (_answer: string) => {};
    host.answer('Pay.toPayClient', () => new Promise((resolve) => (say = resolve)));
    await pressAll('立即付款', /^微信支付￥/);
    navigation.goBack(true);
    await advance(wait);
    if (answer) say(answer);
    await pressAll('增加数量', '立即付款');
    expect([made().map(({ cancel }) => cancel), stack()]).toEqual([
      [undefined],
      ['MarketToOrder', 'OrderDetail'],
    ]);
  });

  test.each<[string, string[], cancelled: (number | undefined)[]]>([
    ['is found by the next press', [], [undefined]],
    ['makes way for one of two pieces', ['增加数量'], [undefined, CancelReason.buyer]],
  ])('%s when the reply was lost', async (_what, changes, cancelled) => {
    const changed = hear('orderChanged');
    await open('MarketToOrder', { params: { skus: JSON.stringify({ [ids.goods.machine]: 1 }) } });
    const mend = server.respond(ORDER, async (_request, passOn) => {
      await passOn();
      throw new TypeError('Network request failed');
    });
    await press('立即付款');
    mend();
    expect([made().length, changed.mock.calls.length, toasts().length]).toEqual([1, 1, 1]);
    await pressAll(...changes, '立即付款');
    expect([made().map(({ cancel }) => cancel), toasts().length]).toEqual([cancelled, 1]);
    expect(made()[0]?.coupon).toBeDefined();
    expect(lastPush()).toMatchObject({ name: 'OrderPay', params: { orderId: made()[0]?._id } });
  });

  test('is neither used nor replaced while it cannot be read', async () => {
    await orderAndLeave();
    server.fail('GET /mall/user/order/detail', { msg: '系统繁忙' });
    await press('立即付款');
    expect([toasts(), server.requests(ORDER).length, stack()]).toEqual([['系统繁忙'], 1, ['MarketToOrder']]);
  });
});
