/*
 * Checks the row rules directly and the rest through the screens, against a simulated server and
 * host. What matters most is the number of orders: the tests count the ENROLL requests while
 * replies are held back, lost or late. Screens are driven by their visible texts, so a changed
 * label breaks these tests too.
 */
import {
  advance,
  fire,
  host,
  lastPush,
  launch,
  open,
  press,
  pressAll,
  pushes,
  screen,
  server,
  settle,
  stack,
  texts,
  toasts,
  type,
} from '@sandbox/testing';
import { firstGap, signUpRows } from './signUpRules';

const HISTORY = 'GET /new/workVote/users/enroll/history';
const ENROLL = 'POST /new/workVote/enroll';

/**
 * Has neither v nor a company, so no row is fixed and companyName is the first required row left
 * empty.
 */
const user = { name: '林远', idCard: '3301', phonenum: '138', wxNum: 'wx' };

// Each case gives the user, the history, the fixed fields and the first gap. In the last one the
// earlier sign-up lacks idCard, so that row is fixed as '' even though the user has 3301, and it
// becomes the gap. nickName is the one field that stays open there.
test.each([
  ['an unapproved user', user, {}, [], '请填写所在机构'],
  ['an approved user', { ...user, v: 1 }, {}, ['name', 'idCard'], '请填写所在机构'],
  ['an approved user without a stored name', { v: 1 }, {}, [], '请填写真实姓名'],
  [
    'an earlier contestant',
    user,
    { enroll: true, name: '林' },
    ['name', 'idCard', 'companyName', 'phone', 'wx', 'address'],
    '请填写身份证号',
  ],
])('the fixed rows and the first gap of %s', (_, record, history, fixed, gap) => {
  const rows = signUpRows(record, history, {});
  expect(rows.filter(({ isFixed }) => isFixed).map(({ field }) => field)).toEqual(fixed);
  expect(firstGap(rows)).toBe(gap);
});

/**
 * Holds the history back until a phone number has been typed, to bring about the late reply.
 */
async function typeBeforeHistory(persona: 'fan' | 'tattooist') {
  const release = server.hold(HISTORY);
  await open('WorkVoteSignUp', { user: persona });
  await type('手机号', '139');
  release();
  await settle();
}

test('a late history fills only untouched rows, unless it holds an earlier sign-up', async () => {
  await typeBeforeHistory('fan');
  expect(screen.getByLabelText('手机号')).toHaveDisplayValue('139');
  expect(screen.getByLabelText('微信号')).toHaveDisplayValue('quorlin_10001');

  // Here the earlier sign-up wins: the typed 139 gives way to a fixed row, which is plain text and
  // no longer an input.
  await typeBeforeHistory('tattooist');
  expect(texts()).toContain('13800010002');
});

test('an identity number is pasted whole', async () => {
  await open('WorkVoteSignUp', { user: 'fan' });
  // 21 characters with the spaces, 18 without. Cutting to 18 before removing the spaces would
  // leave only 15.
  await type('身份证号', '330106 1990 0101 123X');
  expect(screen.getByLabelText('身份证号')).toHaveDisplayValue('33010619900101123X');
});

test('a paid sign-up makes one order, and succeeds once when both the poll and the host report it', async () => {
  await launch({ user: 'tattooist' });
  // Replaced by the resolver of the host's promise once payment starts, so the test decides when
  // the host reports.
  let answerPay = (_result: string) => {};
  host.answer('Pay.toPayClient', () => new Promise((resolve) => (answerPay = resolve)));
  await open('WorkVoteSignUp');

  const release = server.hold(ENROLL);
  // The last press comes while the order request is still held, and must not send another.
  await pressAll('立即报名', '确认报名', '立即报名');
  release();
  await settle();
  expect(server.requests(ENROLL)).toHaveLength(1);

  await press('确定支付');
  // The server now knows of the payment, so the poll can find it before the host answers below.
  server.world.bills.pay(server.world.bills.all.at(-1)?.bill_id);
  await advance(5000);
  await press('已支付');
  answerPay('1');
  await settle();
  expect(toasts()).toEqual(['报名成功']);
  expect(pushes()).toHaveLength(1);
  expect(stack()).toEqual(['WorkVoteSignUpSuccess']);
});

test('a payment that is reported after the next order was made still signs up, so that one is not paid too', async () => {
  await launch({ user: 'tattooist' });
  let answerPay = (_result: string) => {};
  host.answer('Pay.toPayClient', () => new Promise((resolve) => (answerPay = resolve)));
  await open('WorkVoteSignUp');
  // The last press finds the first order's payment still open, so it brings up the question
  // instead of a second order.
  await pressAll('立即报名', '确认报名', '确定支付', '立即报名');
  expect(texts()).toContain('你已完成支付？');
  expect(server.requests(ENROLL)).toHaveLength(1);
  await pressAll('关闭', '立即报名', '确认报名');
  expect(server.requests(ENROLL)).toHaveLength(2);

  // Two orders exist by now, so -2 is the first one, the one the host was asked to pay.
  server.world.bills.pay(server.world.bills.all.at(-2)?.bill_id);
  answerPay('1');
  await settle();
  expect(toasts()).toEqual(['报名成功']);
  expect(stack()).toEqual(['WorkVoteSignUpSuccess']);
});

// The three moments at which the form looks for an existing sign-up: on mount, before sending and
// on the event.
test.each(['opens', 'sends', 'hears'])(
  'a form that %s after the sign-up was paid makes no order',
  async (when) => {
    const mine = 'GET /new/workVote/users/enroll';
    if (when === 'opens') server.reply(mine, { identifier: '007' });
    await open('WorkVoteSignUp', { user: 'tattooist' });
    // Set only after opening, so the check on mount has found nothing and the later one has to.
    if (when !== 'opens') server.reply(mine, { identifier: '007' });
    if (when === 'sends') await pressAll('立即报名', '确认报名');
    if (when === 'hears') await fire('saveProgress');
    expect([server.requests(ENROLL), lastPush()]).toMatchObject([
      [],
      { name: 'WorkVoteMySignUp', params: { workVoteId: 'group-oriental' } },
    ]);
  },
);

test.each([
  ['the network', () => Promise.reject(new TypeError()), '当前网络不可用，请检查网络！'],
  ['a server', () => new Response('', { status: 500 }), '操作失败请重试！！！'],
])('nothing is ordered while %s hides whether the user has signed up', async (_what, answer, said) => {
  await open('WorkVoteSignUp', { user: 'tattooist' });
  // Opens the fee dialog while the server still answers normally; only the check before sending
  // meets the failure.
  await press('立即报名');
  server.respond('GET /new/workVote/users/enroll', answer);
  await press('确认报名');
  expect([server.requests(ENROLL), toasts()]).toEqual([[], [said]]);
});

test('a group no longer takes sign-ups after one that the cashier called cancelled was paid', async () => {
  await open('WorkVoteDetail', { user: 'tattooist', params: { workVoteId: 'group-oriental' } });
  await pressAll('已阅读并同意', '立即报名');
  // The cashier takes the money but reports a cancellation, so only the server knows of the
  // payment.
  await pressAll('立即报名', '确认报名', '确定支付', '已扣款，返回“取消”');
  await advance(6000);
  await pressAll('立即报名', '确认报名');
  expect(stack()).toEqual(['WorkVoteDetail', 'WorkVoteMySignUp']);
  await press('返回');
  await advance(1000);
  // Back on the detail page, the sign-up button has gone as well.
  expect([stack(), texts().includes('立即报名')]).toEqual([['WorkVoteDetail'], false]);
});

test('a missing fee is asked for again, and a free sign-up needs no payment', async () => {
  // Makes the load on mount fail, so the form starts without a fee.
  server.fail('GET /new/workVote/enroll');
  await open('WorkVoteSignUp', { user: 'tattooist' });
  server.reply('GET /new/workVote/enroll', { type: 2, cost: 50 });
  await press('立即报名');
  expect(texts()).not.toContain('支付报名费');

  await press('立即报名');
  // The reply has no title, so the dialog shows its fallback.
  expect(texts()).toEqual(expect.arrayContaining(['报名费', '¥50']));
  await press('确认报名');
  expect(server.bodies(`${ENROLL}/free`)).toMatchObject([{ name: '林远', workVoteId: 'group-oriental' }]);
  expect(stack()).toEqual(['WorkVoteSignUpSuccess']);
});
