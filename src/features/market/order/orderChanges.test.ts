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

  const stateOf = ({ status, cancel }: ReturnType<typeof made>[number]) =>
    status ? 'paid' : ['open', 'cancelled', '', '', 'timedOut'][Number(cancel ?? 0)];

  /** Newest first. */
  const states = () => made().map(stateOf);

  const payMade = () => server.world.bills.pay(made()[0]?.bill_id);

  const openCheckout = (goods: string = ids.goods.machine) =>
    open('MarketToOrder', { params: { skus: JSON.stringify({ [goods]: 1 }) } });

  /** Orders with a coupon, which the order holds, and comes back from the pay page. */
  async function orderAndLeave() {
    await openCheckout();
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
  ])('%s', async (_what, change, orders, opened) => {
    await orderAndLeave();
    await change();
    await press('立即付款');
    expect([states(), toasts(), lastPush()?.name]).toEqual([orders, [], opened]);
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
    await openCheckout();
    await press('立即付款');
    server.world.mall.memberships.set(personas.tattooist.userId, Membership.super);
    await fire('userInfoChange');
    await advance(3000);
    expect(states()).toEqual(['open']);

    await pressAll('返回', '确认离开');
    await advance(2000);
    await press('立即付款');
    const [second, first] = made();
    expect([first?.cancel, second?.cancel]).toEqual([CancelReason.buyer, undefined]);
    expect(second?.coupon?._id).toBe(first?.coupon?._id);
    expect(second?.needPay).toBeLessThan(Number(first?.needPay));
  });

  async function becomeMember() {
    server.world.mall.memberships.set(personas.tattooist.userId, Membership.super);
    await fire('userInfoChange');
    await advance(1000);
  }

  test.each(['is open', 'is about to open'])(
    'is left alone when its first pay page has gone only once the second %s',
    async (when) => {
      await openCheckout();
      await pressAll('立即付款', '返回', '确认离开');
      host.followNavigation = when === 'is open';
      await press('立即付款', -1);
      await advance(500);
      host.followNavigation = true;
      if (when !== 'is open') host.open('OrderPay', lastPush()?.params);
      await advance(0);
      await becomeMember();
      expect([states(), stack()]).toEqual([['open'], ['MarketToOrder', 'OrderPay']]);
    },
  );

  test('is left alone while its pay page waits beneath a notice', async () => {
    await openCheckout();
    const release = server.hold(ORDER);
    await press('立即付款');
    await open('Account');
    release();
    await settle();
    await becomeMember();
    navigation.goBack(true);
    await advance(1000);
    expect([states(), stack()]).toEqual([['open'], ['MarketToOrder', 'OrderPay']]);
  });

  test('takes one press to pay after news that changed no price, and is then left alone', async () => {
    await openCheckout();
    await press('立即付款');
    await fire('userInfoChange');
    await pressAll('返回', '确认离开');
    await press('立即付款', -1);
    await advance(1000);
    await becomeMember();
    expect([states(), stack()]).toEqual([['open'], ['MarketToOrder', 'OrderPay']]);
  });

  test.each<[string, string[], where: 'there' | 'here']>([
    ['whose pay page was never drawn', [], 'there'],
    ['whose pay page was never drawn', [], 'here'],
    ['whose pay page is still closing', ['返回', '确认离开'], 'there'],
  ])('%s makes way for member prices', async (_what, leave, where) => {
    await openCheckout();
    host.followNavigation = leave.length > 0;
    await pressAll('立即付款', ...leave);
    host.followNavigation = true;
    if (where === 'there') await press('免费开通');
    await advance(1000);
    await becomeMember();
    if (where === 'there') await press('返回', -1);
    // Here only the next press shows that no pay page is about to open.
    else await press('立即付款');
    await advance(1000);
    expect(texts()).toContain('查看权益');
    await press('立即付款');
    expect([states(), stack()]).toEqual([
      ['open', 'cancelled'],
      ['MarketToOrder', 'OrderPay'],
    ]);
  });

  test.each<[string, wait: number, answer: string | undefined]>([
    ['has yet to say how its payment went', 2000, undefined],
    ['has yet to close its pay page', 0, undefined],
    ['calls its payment cancelled, which the shop may know better in some seconds', 2000, '0'],
  ])('is not cancelled when the host %s', async (_what, wait, answer) => {
    await openCheckout();
    let say = (_answer: string) => {};
    host.answer('Pay.toPayClient', () => new Promise((resolve) => (say = resolve)));
    await pressAll('立即付款', /^微信支付￥/);
    navigation.goBack(true);
    await advance(wait);
    if (answer) say(answer);
    await pressAll('增加数量', '立即付款');
    expect([states(), stack()]).toEqual([['open'], ['MarketToOrder', 'OrderDetail']]);
  });

  const LOSSES = {
    'the network': () => Promise.reject(new TypeError('Network request failed')),
    'a gateway': () => new Response('<h1>Bad Gateway</h1>', { status: 502 }),
    'an empty body': () => new Response(),
  };

  test.each<[string, keyof typeof LOSSES, string[], orders: string[]]>([
    ['is found by the next press', 'the network', [], ['open']],
    ['is found by the next press', 'a gateway', [], ['open']],
    ['is found by the next press', 'an empty body', [], ['open']],
    ['makes way for one of two pieces', 'a gateway', ['增加数量'], ['open', 'cancelled']],
  ])('%s when %s has lost the reply', async (_what, loss, changes, orders) => {
    const changed = hear('orderChanged');
    await openCheckout();
    // Pinyin for which no words were chosen, with the gap that an iPhone sets.
    await type('给商家留言备注', 'xie\u2006xie');
    const mend = server.respond(ORDER, async (_request, passOn) => {
      await passOn();
      return LOSSES[loss]();
    });
    await press('立即付款');
    mend();
    expect([made().length, changed.mock.calls.length, toasts().length]).toEqual([1, 1, 1]);
    await pressAll(...changes, '立即付款');
    expect([states(), toasts().length]).toEqual([orders, 1]);
    expect(made()[0]?.coupon).toBeDefined();
    expect(lastPush()).toMatchObject({ name: 'OrderPay', params: { orderId: made()[0]?._id } });
  });

  test.each([
    [['立即付款'], '', '1'],
    [['增加数量', '立即付款'], '', '2'],
    [['增加数量', '立即付款'], ', though the shop does not list it', '2'],
  ])(
    'is not taken for a later one whose request never arrived (%j)%s',
    async (presses, isUnlisted, pieces) => {
      const list = isUnlisted ? server.goOffline('GET /user/order') : () => {};
      await openCheckout(ids.goods.cheap);
      await pressAll('立即付款', '返回', '确认离开');
      await advance(1000);
      await openCheckout(ids.goods.cheap);
      expect([states(), toasts()]).toEqual([['open'], []]);
      list();
      const mend = server.goOffline(ORDER);
      await press('立即付款');
      mend();
      await pressAll(...presses);
      expect([states(), made().map(({ skus }) => String(skus[0]?.quantity))]).toEqual([
        ['open', 'open'],
        [pieces, '1'],
      ]);
      expect(lastPush()?.params).toMatchObject({ orderId: made()[0]?._id });
    },
  );

  test('is paid at its own price once that is no longer nothing', async () => {
    await openCheckout(ids.goods.cheap);
    await press('优惠券');
    await press('立即使用', 2);
    const mend = server.fail('GET /pay/noCharge', { msg: '结算失败' });
    await press('立即付款');
    mend();
    Object.assign(made()[0] ?? {}, { needPay: 50 });
    await press('立即付款');
    expect([toasts(), stack()]).toEqual([['结算失败'], ['MarketToOrder', 'OrderPay']]);
  });

  test('is neither used nor replaced while it cannot be read', async () => {
    await orderAndLeave();
    server.fail('GET /mall/user/order/detail', { msg: '系统繁忙' });
    await press('立即付款');
    expect([toasts(), server.requests(ORDER).length, stack()]).toEqual([['系统繁忙'], 1, ['MarketToOrder']]);
  });
});
