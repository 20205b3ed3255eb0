/*
 * Runs the membership pages against a sandbox server: a test sets replies by route, opens a page
 * by name, presses labels and then compares texts, toasts, pushes or recorded requests. Replies
 * must be set before the page opens, since the page loads on opening. The opening tests also count
 * requests, because sending one too many is as wrong as sending none.
 */
import {
  lastPush,
  open,
  press,
  pressAll,
  pressTwice,
  pushes,
  screen,
  server,
  settle,
  stack,
  texts,
  toasts,
} from '@sandbox/testing';

/**
 * The paths are those of the API module with a leading slash, and the labels repeat what the pages
 * render, so a change in either place must be made here as well.
 */
const SERVICE = 'GET /new/mall/user/membership/service';
const COMMON_PERKS = 'GET /mall/user/membership/auth/info';
const OPEN_SUPER = 'POST /new/mall/user/membership/openSuperMembership/service';
const OPEN_COMMON = 'POST /new/mall/user/membership/openMembership/service';
const COMPARE = '<点击查看会员权益对比>';
const SHOP_ROW = '2. 所在店铺营业认证';

describe('the hub', () => {
  test('marks what is claimed, and compares the amounts as sent', async () => {
    server.reply(SERVICE, {
      membershipService: 1,
      superMembershipComparisonAuth: { freeShippingCouponNum: 4, discount: '5折', seckill: 1, saveMoney: 12 },
      membershipComparisonAuth: { discount: 9, seckill: '秒杀' },
    });
    await open('SelectMembership');
    expect(texts().filter((text) => text.startsWith('已领取'))).toEqual(['已领取普通会员']);
    await press(COMPARE);
    // Each value covers one formatting rule: a missing coupon count reads as 0, a discount may be
    // text or a number, `seckill` 1 becomes 1商品 while text stays as sent, and a missing saving
    // reads ￥0. The check after it also fixes the order, super before common.
    const values = ['每月4张', '每月0张', '低至5折', '低至9', '1商品', '秒杀资格', '￥12', '￥0'];
    expect(values.filter((value) => !screen.queryByText(value))).toEqual([]);
    expect(texts().filter((text) => text.startsWith('￥'))).toEqual(['￥12', '￥0']);
  });

  test('stays usable after a failed load, with an empty comparison', async () => {
    server.fail(SERVICE);
    await open('SelectMembership');
    // With neither column the dialog adds no text at all, yet it must still close and give the
    // cards back.
    const before = texts();
    await press(COMPARE);
    expect(texts()).toEqual(before);
    await pressAll('关闭', '普通会员');
    expect(lastPush()?.name).toBe('CommonMember');
    expect(toasts()).toEqual([]);
  });
});

describe("the common membership's perks", () => {
  test.each([
    [{ membership: 2, openSuper: 1 }, '查看超级会员'],
    [{ membership: 1, openSuper: 1 }, '开通超级会员'],
  ])('%j is offered "%s", which takes their place', async (equities, button) => {
    server.reply(COMMON_PERKS, equities);
    await open('SelectMembership');
    await pressAll('普通会员', '免费开通普通会员');
    // The first press replaces the perks page, so `CommonMember` is gone from the stack, and the
    // second must not add another page.
    await pressTwice(button);
    expect(stack()).toEqual(['SelectMembership', 'SuperMember']);
  });

  test('a common member passes, also from the savings dialog', async () => {
    server.reply(COMMON_PERKS, { membership: 1, saveMoney: 12, seckillPrice: 5 });
    await open('CommonMember');
    await press('省钱明细');
    // The total comes first, then coupons, subsidised price and seckill. The two amounts missing
    // from the reply show as 0.
    expect(texts().filter((text) => text.includes('￥'))).toEqual(['￥12', '-￥0', '-￥0', '-￥5']);
    // The page and the dialog carry the same label; -1 takes the last one, which is the dialog's.
    await press('免费开通普通会员', -1);
    expect(lastPush()?.name).toBe('OpenCommonMember');
  });
});

describe('opening', () => {
  test.each([
    [{ v: -1 }, 'owner', '1. 纹身师实名认证', {}],
    [{ v: 2 }, 'owner', '1. 纹身师实名认证', { pushed: 'NameApprove' }],
    [{ v: -1, company_v: 0 }, 'owner', SHOP_ROW, { toast: '请先完成实名认证' }],
    [{ v: 1, company: 1, company_v: -1 }, 'owner', SHOP_ROW, {}],
    [{ v: 1, company: 1, company_v: 2 }, 'owner', SHOP_ROW, { pushed: 'CompanyApproveExplain' }],
    [{ v: 1, company: 1, company_v: 2 }, 'tattooist', SHOP_ROW, { told: '还未年审' }],
    [{ v: 1, company: 0, company_v: 0 }, 'owner', SHOP_ROW, { told: '您还未加入任何店铺，无法认证' }],
    [{ v: 1, company_v: 0 }, 'owner', '立即开通', {}],
    [{ v: 1, company_v: 1, superMembershipService: 1 }, 'owner', '已开通', {}],
  ] as const)('with %j, the %s who presses "%s" gets %j', async (info, user, target, outcome) => {
    server.reply(SERVICE, info);
    await open('OpenSuperMember', { user });
    await press(target);
    const told = texts().find((text) => text.includes('还未'));
    // `toEqual` ignores undefined properties, so `{}` in the table means no push, no toast and no
    // such text.
    expect({ pushed: pushes()[0]?.name, toast: toasts()[0], told }).toEqual(outcome);
    // The last two rows press the main button itself, once with the shop unapproved and once with
    // the membership already open, and neither may send anything.
    expect(server.requests(OPEN_SUPER)).toEqual([]);
  });

  test('an approval that the reply lacks has no state text', async () => {
    // Only the shop's row gets the text for code 0. The missing `v` must not be taken for 0, or
    // there would be two.
    server.reply(SERVICE, { company_v: 0 });
    await open('OpenSuperMember');
    expect(texts().filter((text) => text === '未认证')).toHaveLength(1);
  });

  test.each([
    ['OpenSuperMember', OPEN_SUPER],
    ['OpenCommonMember', OPEN_COMMON],
  ] as const)('%s can be retried after a refusal, one request at a time', async (route, path) => {
    // The first press is refused and gives the one toast. After the mend, the double press sends a
    // single request while the reply is held, and the press on 已开通 sends none, which makes two in
    // all.
    const mend = server.fail(path);
    await open(route);
    await press('立即开通');
    mend();
    const release = server.hold(path);
    await pressTwice('立即开通');
    release();
    await settle();
    await press('已开通');
    expect(server.requests(path)).toHaveLength(2);
    expect(toasts()).toEqual(['开通失败，请重试']);
  });

  test('a membership whose reply was lost shows as opened', async () => {
    await open('OpenCommonMember');
    // The request takes effect on the server but its reply is swapped for a 502, so the page has
    // to learn the truth by reading the state again.
    server.respond(OPEN_COMMON, async (_request, passOn) => {
      await passOn();
      return new Response('', { status: 502 });
    });
    await press('立即开通');
    expect([texts().includes('已开通'), toasts()]).toEqual([true, []]);
  });
});
