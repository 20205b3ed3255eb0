/*
 * Checks the order and coupon rules as plain functions, without opening a screen. Raw server
 * states go in as table rows, and the exact texts and button names come out, so a change to any
 * rule shows up as a changed row.
 */
import { getCouponTitle, scopeText } from '../coupon/couponTexts';
import type { MarketCoupon } from '../coupon/types';
import { skuMapOf } from '../skuMap';
import { getStatusStr, withSubOrders } from './marketOrderUtils';
import { cardActions, detailActions } from './orderButtons';
import { getStatusObj } from './statusBand';
import type { MallOrder } from './types';

const goods = [{ _id: 'a' }];
/**
 * Unlike `goods`, this line makes status 30 read as paid and not as shipped, because a fee is
 * never sent as a parcel.
 */
const fee = [{ _id: 'a', authentication: 1, uuid: 'rz0001' }];

// The columns are the state, the card's text, the page's title, the card's buttons and the page's
// buttons. Numbers and text are mixed on purpose in `status`, as the rules must read '35' like 35.
test.each<[Partial<MallOrder>, string, string, string, string]>([
  [{ status: '0', cancel: '0' }, '待支付', '待支付', 'pay', 'cancel pay'],
  [{ status: 0, cancel: 2 }, '已取消', '交易关闭', 'buyAgain', 'delete buyAgain'],
  [{ status: 0, cancel: 4 }, '支付超时', '交易关闭', 'buyAgain', 'delete buyAgain'],
  [{ status: 0, cancel: 7 }, '已取消', '待支付', 'buyAgain', 'delete buyAgain'],
  [{ status: 9 }, '支付超时', '支付超时', '', ''],
  [{ status: 29 }, '待发货', '交易成功', '', 'home'],
  [{ status: 20, cancel: 2, refund: 20 }, '待发货', '已退款', '', 'home'],
  [{ status: '35' }, '已发货', '卖家已发货', 'track receive', 'track receive'],
  [{ status: 30, cancel: 2 }, '已发货', '已取消', '', ''],
  [{ status: 30, skus: fee }, '已支付', '交易成功', 'receive', 'receive'],
  [{ status: 40 }, '已发货', '交易成功-已收货', 'salesReturn feedback review', 'feedback review'],
  [{ status: 40, isCommented: 1 }, '已发货', '交易成功-已收货', 'salesReturn feedback', 'feedback'],
  [{ status: 100 }, '已完成', '交易成功-已收货', 'track receive', 'track receive'],
  [{ status: '' }, '未知状态,请联系客服', '未知状态,请联系客服', '', ''],
  [{}, '未知状态,请联系客服', '未知状态,请联系客服', '', ''],
])('the order %j reads %s on its card and %s on its page', (state, text, band, onCard, onPage) => {
  // The state is spread last, so that a row can replace the goods with a fee line.
  const order = { _id: '1', skus: goods, ...state };
  expect(getStatusStr(order.status, order.skus, order.cancel)).toBe(text);
  expect(getStatusObj(order).title).toBe(band);
  // Joining the names makes their order on screen part of the check.
  expect([cardActions(order).join(' '), detailActions(order).join(' ')]).toEqual([onCard, onPage]);
});

test('a paid order gives way to its sub-orders, if it has any', () => {
  const children = [{ _id: 'x' }, { _id: 'y' }];
  const orders = [
    { _id: 'unpaid', status: '0', children },
    { _id: 'split', status: '10', children },
    { _id: 'whole', status: 30 },
    { _id: 'none', status: 30, children: [] },
  ];
  // 'split' is replaced in place by x and y. 'unpaid' stays whole although it has children, and an
  // empty list of children counts as none.
  expect(withSubOrders(orders).map(({ _id }) => _id)).toEqual(['unpaid', 'x', 'y', 'whole', 'none']);
});

test('lines of one SKU add up, also from text', () => {
  const lines = [
    { _id: 'a', quantity: '1' },
    { _id: 'b', quantity: 1 },
    { _id: 'a', quantity: '2' },
  ];
  // The text quantities '1' and '2' must give 3, not the joined '12'.
  expect(skuMapOf(lines)).toBe('{"a":3,"b":1}');
});

const range = [{ name: 'A' }, { name: 'B' }];

// Amounts are tenths of a yuan, so `man: 2000, minus: 200` reads as 20 off from 200, and `minus:
// 5` as 0.5. A `man` of 0 leaves the threshold out. In the last row the terms inside `info` win:
// the cap is 30, from 300, and the outer 12 is not shown.
test.each<[MarketCoupon, string, string]>([
  [{ type: 1, range_type: 0, man: 2000, minus: 200 }, '全场通用满200抵20', '全场通用'],
  [{ type: 1, range_type: 1, range, man: 0, minus: 100 }, 'AB专用抵10', '限品类：A、B'],
  [{ type: 1, range_type: 2, range_except: range, minus: 5 }, '抵0.5', 'A、B除外'],
  [{ minus: 12, info: { _type: 0, range_type: 0, zk: 85, minus: 300 } }, '全场通用8.5折最高抵30', '全场通用'],
])('the coupon %j is titled %s', (terms, title, scope) => {
  expect([getCouponTitle({ _id: 'c', ...terms }), scopeText(terms)]).toEqual([title, scope]);
});
