/*
 * Drives the carts of both shops through their screens against scripted server replies, and checks
 * the orders, requests, badges and totals that result. The first block runs the same cases for
 * either shop; the tests after it cover badge numbers, the events told on closing, and the sticker
 * total. Many cases hold a reply, press or refresh meanwhile, and then release and settle, so the
 * order of those calls is what creates the race under test.
 */
import {
  advance,
  fire,
  hear,
  lastPush,
  open,
  press,
  pressAll,
  pullToRefresh,
  screen,
  server,
  settle,
  texts,
  toasts,
} from '@sandbox/testing';

/**
 * One unit that can be bought, out of a stock of three. The price is in tenths, so 100 means 10
 * yuan. `fields` is spread last and replaces these defaults.
 */
const line = (_id: string, fields?: object) => ({
  _id,
  title: _id,
  price: 100,
  quantity: 1,
  stock: 3,
  ...fields,
});

const shows = (text: string) => screen.queryByText(text) !== null;

// `base` is the method and path prefix to which a test appends `/plus`, `/minus` or `/remove`.
describe.each([
  { route: 'MarketCart', list: 'GET /mall/cart/list', base: 'POST /cart', checkout: 'MarketToOrder' },
  {
    route: 'FanMarketCart',
    list: 'GET /mall/sticker/cart/list',
    base: 'POST /mall/sticker/cart',
    checkout: 'FanMarketToOrder',
  },
] as const)('$route', ({ route, list, base, checkout }) => {
  test('only what is named and can be bought is ordered', async () => {
    // The id 123 contains 12, so matching the choice as plain text would wrongly tick the first
    // line too.
    server.reply(list, { list: [line('12'), line('123'), line('gone', { status: -1 })] });
    await open(route, { params: { choiceList: '["123","gone"]' } });
    await press('选择gone');
    expect(toasts()).toEqual(['此商品已售罄或下架']);
    await press('立即下单');
    expect(lastPush()).toMatchObject({ name: checkout, params: { skus: '{"123":1}' } });

    await pressAll('返回', '全选', '立即下单');
    expect(lastPush()?.params).toEqual({ skus: '{"12":1,"123":1}' });
  });

  test.each([
    ['-', 'minus'],
    ['+', 'plus'],
  ])('quick presses of %s stay between one and the stock', async (sign, path) => {
    // With two of three in the cart, one press in either direction reaches the limit, and the
    // second would pass it.
    server.reply(list, { list: [line('a', { quantity: 2 })] });
    server.reply(`${base}/${path}`);
    await open(route);
    const release = server.hold(`${base}/${path}`);
    await pressAll(sign, sign);
    release();
    await settle();
    // At one, a further minus asks whether to delete the line; at the full stock, a further plus
    // does nothing.
    await press(sign);
    // The array must match in length as well, so this also proves that a single request was sent
    // for the three presses.
    expect(server.requests(`${base}/${path}`)).toMatchObject([{ query: { sku_id: 'a' } }]);
    expect(texts().includes('确认删除此商品吗？')).toBe(sign === '-');
  });

  test('quick presses all count, and the server gets as far as the number shown', async () => {
    let quantity = 1;
    // A function is used so that every reload reads the quantity as it stands at that moment.
    server.reply(list, () => ({ list: [line('a', { quantity, stock: 9 })] }));
    server.reply(`${base}/plus`, () => void (quantity += 1));
    server.reply(`${base}/minus`, () => void (quantity -= 1));
    await open(route);
    const release = server.hold(`${base}/plus`);
    // From 1, four steps up, one down and one up give 5, all while the first request is
    // unanswered.
    await pressAll('+', '+', '+', '+', '-', '+');
    expect(shows('5')).toBe(true);
    // A reload in the middle of the steps must not put the server's older number back on the
    // screen.
    await fire('orderChanged');
    expect(shows('5')).toBe(true);
    release();
    await settle();
    expect([quantity, shows('5')]).toEqual([5, true]);

    // The server has counted what it calls refused.
    server.respond(`${base}/plus`, () => {
      quantity += 1;
      return Response.json({ msg: '库存不足' }, { status: 400 });
    });
    await pressAll('+');
    expect([quantity, shows('6'), toasts()]).toEqual([6, true, ['库存不足']]);
    // The cart closes with both steps unsettled. They must still reach the server, taking it from
    // 6 to 4.
    const hold = server.hold(`${base}/minus`);
    await pressAll('-', '-', '返回');
    await advance(1000);
    hold();
    await settle();
    expect(quantity).toBe(4);
  });

  test('a press while the cart is read again after a refusal leaves the number that the server holds', async () => {
    let quantity = 1;
    server.reply(list, () => ({ list: [line('a', { quantity, stock: 9 })] }));
    // The first press raises the quantity to 2 but is answered with a 500; the second raises it to
    // 3 and succeeds.
    server.respond(`${base}/plus`, () => {
      quantity += 1;
      return Response.json({ msg: '系统繁忙' }, { status: quantity === 2 ? 500 : 200 });
    });
    await open(route);
    // Held only after opening, so that it catches the reload that follows the refusal and not the
    // first load.
    const reload = server.hold(list);
    await press('+');
    const step = server.hold(`${base}/plus`);
    await press('+');
    reload();
    await settle();
    step();
    await settle();
    expect([quantity, shows('3')]).toEqual([3, true]);
  });

  test('an order reloads it in place, and the lines that are left keep their ticks', async () => {
    server.reply(list, { list: [line('a'), line('b'), line('c')] });
    server.reply('GET /mall/sticker/cart/select/totalAmount', ({ query }) => ({ totalAmount: query.skus }));
    await open(route);
    // All lines start ticked, so this press takes the tick off b.
    await press('选择b');
    // Line a is gone, b must stay unticked, and the new line is ticked because no earlier state is
    // known for it.
    server.reply(list, { list: [line('b'), line('c'), line('new')], totalAmount: 99 });
    await fire('orderChanged');
    expect(texts()).not.toContain('a');
    if (route === 'FanMarketCart') expect(shows('合计：￥{"c":1,"new":1}')).toBe(true);
    await press('立即下单');
    expect(lastPush()?.params).toEqual({ skus: '{"c":1,"new":1}' });
  });

  test('a removal takes its own line, wherever a refresh has put it', async () => {
    server.reply(list, { list: [line('a'), line('b')] });
    await open(route);
    // The removal stays unanswered while the refresh below swaps the two lines. Removing by
    // position would then take b away.
    const release = server.hold(`${base}/remove`);
    await pressAll('-', '确定');
    server.reply(list, { list: [line('b'), line('a')] });
    await pullToRefresh();
    // With the list failing, no later reload can hide a wrong removal.
    server.fail(list);
    release();
    await settle();
    expect(server.requests(`${base}/remove`)).toMatchObject([{ query: { sku_infos: ['a'] } }]);
    expect(texts().filter((text) => ['a', 'b'].includes(text))).toEqual(['b']);
  });
});

// The last column is the reply field that carries the number, which differs between the count and
// the user endpoints.
test.each([
  ['MarketHome', 'GET /cart/count', 'count'],
  ['MarketProductDetail', 'GET /cart/count', 'count'],
  ['FanMarketHome', 'GET /mall/sticker/cart/count', 'count'],
  ['Account', 'GET /mall/user/info', 'cartCount'],
  ['FanMarketAccount', 'GET /mall/sticker/user/info', 'cartCount'],
] as const)('%s shows the number of its own cart, whichever has changed', async (route, request, field) => {
  server.reply(request, { [field]: 71 });
  await open(route);
  expect(texts()).toContain('71');
  server.reply(request, { [field]: 72 });
  // The event carries 5, but the badge must show the 72 of its own shop, since the event may come
  // from the other cart.
  await fire('cartCount', 5);
  expect(texts()).toContain('72');
  server.reply(request, { [field]: 73 });
  await fire('orderChanged');
  expect(texts()).toContain('73');
});

test('closing the equipment cart tells the number of lines, if it knows it', async () => {
  const heard = hear('cartCount');
  // In the first round the list fails, so closing must stay silent; in the second it loads.
  for (const override of [
    () => server.fail('GET /mall/cart/list'),
    () => server.reply('GET /mall/cart/list', { list: [line('a', { quantity: 3 })] }),
  ]) {
    override();
    await open('MarketCart');
    await press('返回');
    await advance(200);
  }
  // One call in two rounds, with 1 for a single line of three units: lines are counted, not units.
  expect(heard.mock.calls).toEqual([[1]]);
});

test('a removal that is answered after closing corrects the number', async () => {
  const heard = hear('cartCount');
  server.reply('GET /mall/cart/list', { list: [line('a'), line('b')] });
  await open('MarketCart');
  const release = server.hold('POST /cart/remove');
  // Closing comes before the answer, so 2 is told first and 1 once the removal has succeeded.
  await pressAll('-', '确定', '返回');
  await advance(200);
  release();
  await settle();
  expect(heard.mock.calls).toEqual([[2], [1]]);
});

describe('the sticker total', () => {
  const TOTAL = 'GET /mall/sticker/cart/select/totalAmount';

  beforeEach(() => {
    server.reply('GET /mall/sticker/cart/list', {
      list: [line('a'), line('b', { price: 55 })],
      totalAmount: 99,
    });
    // The reply is the number of lines asked about, which tells it apart from the 99 that comes
    // with the list.
    server.reply(TOTAL, ({ query }) => ({ totalAmount: Object.keys(JSON.parse(String(query.skus))).length }));
  });

  test('is that of the named lines', async () => {
    await open('FanMarketCart', { params: { choiceList: '["b"]' } });
    expect(shows('合计：￥1')).toBe(true);
  });

  test('follows each press, without waiting for the cart', async () => {
    // Echoing the query makes the shown total spell out the selection that was priced.
    server.reply(TOTAL, ({ query }) => ({ totalAmount: query.skus }));
    await open('FanMarketCart');
    // This is never released, so the total cannot have waited for the step to be answered.
    server.hold('POST /mall/sticker/cart/plus');
    await press('+', 0);
    expect(shows('合计：￥{"a":2,"b":1}')).toBe(true);
    await fire('orderChanged');
    expect(shows('合计：￥{"a":2,"b":1}')).toBe(true);
  });

  test('is that of the latest selection, and is added up when the server fails', async () => {
    await open('FanMarketCart');
    expect(shows('合计：￥99')).toBe(true);
    const release = server.hold(TOTAL);
    // Unticking and ticking a asks for one line and then for two; the answer for two has to win.
    await pressAll('选择a', '选择a');
    release();
    await settle();
    expect(shows('合计：￥2')).toBe(true);

    // With b unticked only a is left, and its 100 tenths show as 10.0 without an error toast.
    server.fail(TOTAL);
    await press('选择b');
    expect([shows('合计：￥10.0'), toasts()]).toEqual([true, []]);
  });
});
