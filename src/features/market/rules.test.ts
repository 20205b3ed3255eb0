import { savingTip, tickedOnLoad, totalOf, wholeYuan } from './cart/cartRules';
import { phaseOf, stampOf, startText, stateButtonOf } from './goods/seckillRules';
import { homeRows } from './home/homeRows';
import { maskNickname } from './maskNickname';
import { money } from './money';
import { seckillRefusal } from './product/memberRules';
import type { CartItem, MarketCommodity } from './types';

test('amounts are tenths of a yuan', () => {
  expect([1999, 2000, 1, 0, '15', undefined].map((amount) => money(amount)).join(' ')).toBe(
    '￥199.9 ￥200 ￥0.1 ￥0 ￥1.5 ￥0',
  );
});

test.each([
  ['张', '张**'],
  ['abcde', 'a**e'],
  ['a★', 'a**★'],
  ['★', '★'],
  ['阿😀明', '阿😀明'],
  ['第1\u20E3名', '第1\u20E3名'],
  ['🦊小狐🦊', '🦊**🦊'],
])('the nickname %s shows as %s', (nickname, shown) => {
  expect(maskNickname(nickname)).toBe(shown);
});

test.each<[MarketCommodity, number, string, string?]>([
  [{ state: 0, stock: 5 }, 1000, '待开始', undefined],
  [{ state: 0, stock: 5 }, 0, '已开抢', undefined],
  [{ state: 1, stock: 10, salePromotion: 1 }, 1000, '仅剩10件', undefined],
  [{ state: 1, stock: 11, salePromotion: 1 }, 1000, '已开抢', undefined],
  [{ state: 1, stock: 0 }, 1000, '已抢光', 'soldOut'],
  [{ state: 1, stock: 0 }, 0, '已结束', 'soldOut'],
  [{ state: 1, stock: 5 }, 0, '已结束', 'ended'],
  [{ state: -1, stock: 5 }, 0, '已结束', 'ended'],
  [{ state: 1, stock: 5, time_kill: undefined }, 0, '已开抢', undefined],
])('the seckill %j with %i ms left reads %s', (item, timeLeft, text, stamp) => {
  const phase = phaseOf({ time_kill: 5000, ...item }, timeLeft);
  expect([stateButtonOf(item, phase).text, stampOf(item, phase)]).toEqual([text, stamp]);
});

test('a start on another day is named', () => {
  const now = new Date(2026, 5, 15, 22).getTime();
  expect([1, 12, 60].map((hours) => startText(hours * 3_600_000, now))).toEqual([
    undefined,
    '明日10:00开抢',
    '06月18日10:00开抢',
  ]);
});

test.each([
  [{ seckill_status: 1 }, 0, '限时秒杀商品只对\n会员开放'],
  [{ seckill_status: 0, super_kill: 1 }, 0, undefined],
  [{ seckill_status: 1 }, 1, undefined],
  [{ seckill_status: 1, super_kill: 1 }, 1, '限时秒杀部分商品只对\n超级会员开放'],
  [{ seckill_status: 1, super_kill: 1 }, 2, undefined],
])('%j for membership %i', (sku, membership, refusal) => {
  expect(seckillRefusal({ _id: 'a', ...sku }, membership)).toBe(refusal);
});

test('the featured list leaves out empty sections, and keeps both editions of one', () => {
  const some = [{ _id: 'a' }];
  const rows = homeRows({
    sec_kill: [],
    sec_kill_time: 5,
    rebate: [],
    hotGoods_fan: some,
    hotGoods_tattooist: some,
    goods: [{}],
  });
  expect(rows.map(({ type }) => type)).toEqual(['banners', 'hot', 'hot', 'cate']);
});

describe('the cart', () => {
  const lines = (...items: Partial<CartItem>[]) =>
    tickedOnLoad(items.map((item, index) => ({ _id: String(index), stock: 9, quantity: 1, ...item })));

  test('reduces one unit of a seckill line', () => {
    const cart = lines(
      { price: 990, price_cost: 1290, quantity: 3, sec_kill: 1, membership: 1 },
      { price: 500, stock: 0 },
    );
    expect(totalOf(cart)).toBe(3570);
    expect(savingTip(cart, 2, 888)).toEqual({ title: '您已开通超级会员，本单立省', price: 30 });
  });

  test('rounds once, and names the yearly saving without member goods', () => {
    const cart = lines({ price: 125 }, { price: 124, price_cost: 200 }, { price: 6 });
    expect(wholeYuan(totalOf(cart))).toBe(26);
    expect(savingTip(cart, 0, 888)).toEqual({ title: '开通超级会员，预计每年立省', price: 888 });
  });
});
