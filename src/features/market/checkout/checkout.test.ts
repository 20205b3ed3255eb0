/*
 * Drives the two checkout screens, and the coupon and address screens around them, through presses
 * and app events against a sandbox server. Most cases hold or fail a request, act while it is
 * pending, then compare the bodies that reached the server with what the page should have kept. A
 * held request answers only when its returned function is called, so the place of that call in a
 * test sets the race being tested.
 */
import { ids } from '@sandbox/seed/ids';
import {
  advance,
  fire,
  hear,
  host,
  hostCalls,
  lastPush,
  open,
  press,
  pressAll,
  pressTwice,
  pushes,
  server,
  settle,
  stack,
  texts,
  toasts,
  type,
} from '@sandbox/testing';
import { navigation } from '@/app/navigation/navigation';

const CHECK = 'POST /mall/order/check';
const ORDER = 'POST /mall/order';

/**
 * Serves both as the route's params and as the expected part of a request body, since both carry
 * the quantities as a JSON string: a quantity of 2 gives '{"<id>":2}'.
 */
const skus = (id: string, quantity = 1) => ({ skus: JSON.stringify({ [id]: quantity }) });

async function openCheckout(params = skus(ids.goods.cheap), user: 'tattooist' | 'staff' = 'tattooist') {
  await open('MarketToOrder', { params, user });
  // Set only once the page is open. Tests that walk on to another screen turn it on again first,
  // and off before the final payment.
  host.followNavigation = false;
}

test('nothing is ordered before the latest check has answered, and an overtaken check is dropped', async () => {
  const first = server.hold(CHECK);
  const fetched = jest.spyOn(globalThis, 'fetch');
  await openCheckout(skus(ids.goods.cheap, 2));
  // The first fetch of all has to be the check.
  expect(fetched.mock.calls[0]?.[0]).toContain('/mall/order/check');
  await press('立即付款');
  first();
  await settle();

  const more = server.hold(CHECK);
  // The empty list covers two presses on pay: this one, during the check for 3, and the earlier
  // one, during the opening check.
  await pressAll('增加数量', '立即付款');
  expect(server.requests(ORDER)).toEqual([]);
  // Takes the quantity from 3 back to 2 while the check for 3 is still held. Its late answer must
  // not win, so the order below carries 2.
  await press('减少数量');
  more();
  await settle();
  await press('立即付款');
  expect(server.bodies(ORDER)).toMatchObject([skus(ids.goods.cheap, 2)]);
});

test('each press of "+" counts, up to the stock, and a refused check takes the presses back', async () => {
  server.world.mall.equipment.skus.get(ids.goods.cheap).stock = 4;
  await openCheckout();
  // Both presses fall while the check is held, so the second has to count from 2, not from the 1
  // last confirmed: 1 + 1 + 1 = 3.
  const release = server.hold(CHECK);
  await pressAll('增加数量', '增加数量');
  release();
  await settle();
  expect(texts()).toContain('3');

  server.fail(CHECK, { msg: '库存不足' });
  await pressAll('增加数量', '增加数量', '立即付款');
  // Opening asks for 1 and the held presses for 2 and 3. Then 4 is asked for twice, because the
  // first refusal puts the line back to 3; had it stayed at 4, the stock of 4 would have stopped
  // the second press without a request.
  expect(server.bodies(CHECK)).toEqual([1, 2, 3, 4, 4].map((quantity) => skus(ids.goods.cheap, quantity)));
  expect(toasts()).toEqual(['库存不足', '库存不足']);
  expect(server.bodies(ORDER)).toMatchObject([skus(ids.goods.cheap, 3)]);
});

describe('with a second checkout above', () => {
  async function openTwo() {
    await openCheckout(skus(ids.goods.machine));
    host.followNavigation = true;
    await open('FanMarketToOrder', { params: skus(ids.stickers.koi) });
  }

  // Leaves the upper checkout and pays in the one below, so the bodies returned show what that one
  // kept.
  const orderBeneath = async () => {
    navigation.goBack(true);
    await advance(1000);
    host.followNavigation = false;
    await press('立即付款');
    return server.bodies(ORDER);
  };

  test('what is chosen there stays there, but an edited address is edited in both', async () => {
    await openTwo();
    const { addresses } = server.world.buyers;
    // All three events are fired with the sticker checkout in front. The coupon and the selection
    // belong to it alone, while the changed address has the id that the lower checkout uses, so
    // its new place must show there too.
    await fire('couponChanged', { skus: [{ _id: 'a', quantity: 1 }], coupon: { _id: 'c' }, needPay: 10 });
    await fire('addressChanged', { ...addresses.get('address-10002-1'), place: '搬家了' });
    await fire('addressSelected', addresses.get('address-10002-2'));
    navigation.goBack(true);
    await advance(1000);
    expect(texts().join()).toContain('搬家了');
    // A second checkout is opened over the lower one again before paying, since orderBeneath
    // begins by going back.
    await open('FanMarketToOrder', { params: skus(ids.stickers.koi) });
    expect(await orderBeneath()).toMatchObject([
      {
        ...skus(ids.goods.machine),
        addressId: 'address-10002-1',
        couponId: expect.not.stringMatching(/^c$/),
      },
    ]);
  });

  test('a coupon that was chosen beneath it, and comes late, waits for its own checkout', async () => {
    await openCheckout(skus(ids.goods.machine));
    host.followNavigation = true;
    await press('优惠券');
    const release = server.hold('GET /mall/user/order/coupon/select');
    await press('立即使用', 2);
    await open('FanMarketToOrder', { params: skus(ids.stickers.koi) });
    // Taken before the coupon answers, so that equal texts afterwards prove the upper checkout
    // ignored it.
    const shown = texts();
    release();
    await advance(1000);
    expect(texts()).toEqual(shown);
    navigation.goBack(true);
    await advance(2000);
    // The coupon picker lay between the two checkouts. It must have closed as well, leaving the
    // first checkout as the only screen.
    expect([stack(), texts().includes('确认订单')]).toEqual([['MarketToOrder'], true]);
    // Read from the request itself, so the test does not depend on which coupon is third in the
    // list.
    const chosen = server.requests('GET /mall/user/order/coupon/select')[0]?.query.coupon_id;
    await press('立即付款');
    expect(server.bodies(ORDER)).toMatchObject([{ ...skus(ids.goods.machine), couponId: chosen }]);
  });
});

// The address list is reached through the account here, not from the checkout, so saving and using
// another address there is no choice for this order.
test('an address that is edited above a checkout, and not for it, leaves its own', async () => {
  await openCheckout(skus(ids.goods.machine));
  host.followNavigation = true;
  await open('Account');
  await press('我的地址');
  await press('编辑地址', 1);
  await press('保存并使用');
  navigation.goBackTime(2, true);
  await advance(1000);
  host.followNavigation = false;
  await press('立即付款');
  expect(server.bodies(ORDER)).toMatchObject([{ addressId: 'address-10002-1' }]);
});

// Each case is a way to choose the first address after a save of the second was sent: picking it
// from the list, or editing and saving it too.
test.each([
  ['picked', () => press(/文三路/, -1)],
  [
    'saved, as slowly,',
    async () => {
      await pressAll('编辑地址', '保存并使用', '返回');
      await advance(1000);
      await press('返回');
    },
  ],
])('an address that is saved slowly gives way to the one %s after it', async (_how, chooseOther) => {
  await openCheckout();
  host.followNavigation = true;
  await press(/文三路/);
  await press('编辑地址', 1);
  const answers = [server.hold('PUT /user/address')];
  await pressAll('保存并使用', '返回');
  await advance(1000);
  // Needed for the case that saves again: its own request must be pending as well when the answers
  // are let go.
  answers.push(server.hold('PUT /user/address'));
  await chooseOther();
  await advance(1000);
  // The older save answers first, yet after the newer choice was made. Neither answer may bring
  // the second address back.
  for (const answer of answers) {
    answer();
    await settle();
  }
  host.followNavigation = false;
  await press('立即付款');
  expect(server.bodies(ORDER)).toMatchObject([{ addressId: 'address-10002-1' }]);
});

test('a check that answers after a coupon was picked does not take the coupon away', async () => {
  await openCheckout();
  const release = server.hold(CHECK);
  await press('增加数量');
  await fire('couponChanged', { skus: [{ _id: 'a', quantity: 1 }], coupon: { _id: 'c' }, needPay: 10 });
  release();
  await settle();
  await press('立即付款');
  // The lines come from the coupon's event, { a: 1 }, and not from the late check for a raised
  // quantity.
  expect(server.bodies(ORDER)).toMatchObject([{ ...skus('a'), couponId: 'c' }]);
});

test.each([
  ['a check without prices', CHECK, '加载失败'],
  ['an order without an id', ORDER, '下单失败，请重试'],
])('%s opens no pay screen', async (_name, request, said) => {
  server.reply(request, null);
  await openCheckout();
  await press('立即付款');
  // The message may stand on the page or in a toast, so both are searched.
  expect([...texts(), ...toasts()]).toContain(said);
  expect(pushes()).toEqual([]);
});

test('a coupon whose answer comes after the picker was left changes nothing', async () => {
  const changed = hear('couponChanged');
  await open('MarketCoupons');
  const release = server.hold('GET /mall/user/order/coupon/select');
  await press('立即使用', 2);
  await press('返回');
  release();
  await settle();
  // The single getBack is the user's own press on return. A late answer that still closed the
  // picker would add a second one and leave the screen beneath.
  expect([changed.mock.calls, hostCalls('navigator.getBack').length]).toEqual([[], 1]);
});

test('presses make one order until something on the page changes', async () => {
  await openCheckout();
  const release = server.hold(ORDER);
  // Both presses come before the order has answered, and one more follows after it. That last
  // press opens the pay screen again for the same order, hence two equal pushes but one body.
  await pressTwice('立即付款');
  release();
  await settle();
  await press('立即付款');
  expect(server.bodies(ORDER)).toEqual([{ ...skus(ids.goods.cheap), addressId: 'address-10002-1' }]);
  expect(pushes()).toEqual([
    lastPush(),
    { name: 'OrderPay', params: expect.objectContaining({ needGo: true }) },
  ]);

  // The id stays the same and only the place differs, yet this counts as a change and makes a
  // second order. The remark then makes a third.
  await fire('addressSelected', { ...server.world.buyers.addresses.get('address-10002-1'), place: '搬家了' });
  await press('立即付款');
  await type('给商家留言备注', '周末送');
  await press('立即付款');
  expect(server.bodies(ORDER).map(({ remark }) => remark)).toEqual([undefined, undefined, '周末送']);
});

test('a free order whose settlement failed is settled at the next press, and only once', async () => {
  await open('MarketToOrder', { params: skus(ids.goods.cheap) });
  await press('优惠券');
  // The double press must send one coupon request.
  await pressTwice('立即使用', 2);
  expect(server.requests('GET /mall/user/order/coupon/select')).toHaveLength(1);

  host.followNavigation = false;
  const mend = server.fail('GET /pay/noCharge', { msg: '结算失败' });
  await press('立即付款');
  // Ends the failure, so the next settlement can succeed. The order already exists by then and
  // must be reused: one order request in all, against two for settlement, the failed one and its
  // repeat.
  mend();
  await pressTwice('立即付款');
  expect(toasts()).toEqual(['结算失败']);
  expect([server.requests(ORDER).length, server.requests('GET /pay/noCharge').length]).toEqual([1, 2]);
  expect([hostCalls('navigator.getBackTime'), lastPush()?.name]).toEqual([[[-1, true]], 'OrderSuccess']);
});

// With no address proposed by the check, the checkout falls back to the remaining one from the
// user's list.
test.each([
  ['that the server proposes', { _id: 'p', receiver_name: '阿青' }, 'p'],
  ['that is left', undefined, 'address-10002-2'],
])(
  'a deleted address gives way to the one %s, and the picked coupon stays',
  async (_which, proposed, addressId) => {
    await openCheckout();
    const coupon = { _id: 'c' };
    await fire('couponChanged', { skus: [{ _id: 'a', quantity: 1 }], coupon, needPay: 10 });
    host.followNavigation = true;
    await press(/文三路/);
    // This answer has neither lines nor a coupon, so the coupon 'c' in the order can only be the
    // one picked before.
    server.reply(CHECK, { address: proposed });
    await press('删除');
    await press('返回');
    host.followNavigation = false;
    await press('立即付款');
    expect(server.bodies(ORDER)).toMatchObject([{ addressId, couponId: 'c' }]);
  },
);

test('a new membership prices the page anew, with the coupon, the address and the remark that it has', async () => {
  await openCheckout(skus(ids.goods.machine));
  await fire('addressSelected', { _id: 'x', receiver_name: '阿青' });
  await fire('couponChanged', { skus: [{ _id: 'a', quantity: 1 }], coupon: { _id: 'c' }, needPay: 10 });
  await type('给商家留言备注', '周末送');
  // Echoes the coupon id it was asked with, so finding 'c' in the order shows that the repricing
  // asked for the picked coupon.
  server.reply('GET /mall/user/order/coupon/select', ({ query }) => ({
    skus: [{ _id: 'a', quantity: 1 }],
    coupon: { _id: query.coupon_id },
    needPay: 90,
  }));
  server.reply(CHECK, { skus: [{ _id: 'a', quantity: 1 }], membership: 2, needPay: 100 });
  await fire('userInfoChange');
  // 90 from the coupon's answer is shown as ￥9. The check's own 100, which knows nothing of the
  // coupon, must not be the final total.
  expect(texts()).toContain('总计 ￥9');
  await press('立即付款');
  expect(server.bodies(ORDER)).toMatchObject([{ addressId: 'x', couponId: 'c', remark: '周末送' }]);
});

test('the lines of a seckill SKU are stepped and ordered as one entry', async () => {
  await openCheckout(skus(ids.goods.seckill, 3));
  expect(texts()).toContain('提示：秒杀商品每人限购1件 超过以原价计算');
  // The first line already stands at its minimum, so this press sends no check. Plus on the second
  // line raises the sum of both from 3 to 4, which is what the next check and the order carry
  // under one id.
  await press('减少数量', 0);
  await press('增加数量', 1);
  await press('立即付款');
  expect(server.bodies(CHECK)).toEqual([skus(ids.goods.seckill, 3), skus(ids.goods.seckill, 4)]);
  expect(server.bodies(ORDER)).toMatchObject([skus(ids.goods.seckill, 4)]);
});

test('goods need an address with an id, and a certification fee needs none', async () => {
  // The address is an object without an _id, which has to count as no address.
  server.reply(CHECK, { skus: [{ _id: 'a', quantity: 1 }], address: {}, needPay: 10 });
  await openCheckout();
  await press('立即付款');
  expect(toasts()).toEqual(['请添加邮寄地址！']);

  server.reply(CHECK, { skus: [{ _id: ids.fees.shopYear, quantity: 1 }], authentication: true, needPay: 10 });
  await openCheckout(skus(ids.fees.shopYear), 'staff');
  await press('立即付款');
  // Exactly one body, without an addressId, so the refused press on the goods above sent no order
  // either.
  expect(server.bodies(ORDER)).toEqual([skus(ids.fees.shopYear)]);
});

test('an order refused with 403 logs the user out', async () => {
  server.fail(ORDER, { status: 403 });
  await openCheckout();
  await press('立即付款');
  // The empty toast list means the logout replaces the usual error message.
  expect([hostCalls('Logout.logout').length, toasts()]).toEqual([1, []]);
});

test('a sticker coupon leaves the full reduction alone, and a new quantity keeps the picked address', async () => {
  await open('FanMarketToOrder', { params: skus(ids.stickers.koi, 5) });
  await fire('addressSelected', { _id: 'x', receiver_name: '阿青' });
  // Has no coupon, so the page says that none is usable. Its cashBackAmount of 0 must not replace
  // the ￥5 reduction; withCouponPrices does not copy that field.
  await fire('couponChanged', {
    skus: [{ _id: ids.stickers.koi, quantity: 5, stock: 9 }],
    cashBackAmount: 0,
  });
  expect(texts()).toEqual(expect.arrayContaining(['-￥5', '无可用']));
  // A new quantity brings a fresh check, which may offer a coupon again but must not replace the
  // address picked by hand.
  await press('增加数量');
  expect(texts()).toEqual(expect.arrayContaining(['阿青', '全场通用满30抵3']));
});
