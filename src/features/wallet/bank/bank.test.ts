/*
 * Drives the bank screens through presses and typing against a simulated server and host, and
 * checks what comes out: requests, toasts, host calls and events. The withdrawal cases centre on
 * telling the truth when a reply is lost or late. The rest cover the binding form and the card
 * display.
 */
import {
  consoleOutput,
  hear,
  hostCalls,
  open,
  press,
  pressAll,
  pressTwice,
  server,
  settle,
  texts,
  toasts,
  type,
} from '@sandbox/testing';

const DRAW = 'POST /new/users/drawBill';
const BIND = 'POST /new/users/wallet/bindCard';

describe('a withdrawal', () => {
  // 0 and 0.5 lie below the minimum and open the dialog, a missing amount is toasted, and exactly
  // 1 is enough to send. The first three must send nothing.
  test.each([
    [0, { sent: 0, dialog: true, toasts: [] }],
    [0.5, { sent: 0, dialog: true, toasts: [] }],
    [undefined, { sent: 0, dialog: false, toasts: ['您的可提现金额为0'] }],
    [1, { sent: 1, dialog: false, toasts: ['提现成功，提现后3日内到账'] }],
  ])('of %s yuan leads to %j', async (waitDrawAmount, outcome) => {
    await open('CanWithdrawCash', { params: { waitDrawAmount } });
    await press('提现');
    const dialog = texts().includes('温馨提示');
    expect({ sent: server.requests(DRAW).length, dialog, toasts: toasts() }).toEqual(outcome);
  });

  test('can be tried again after a refusal, but not after its success', async () => {
    const heard = hear('withdrawCashSuccess');
    const mend = server.fail(DRAW, { msg: '银行维护中' });
    await open('CanWithdrawCash');
    await press('提现');
    expect(toasts()).toEqual(['银行维护中']);

    mend();
    await pressTwice('提现');
    // One body from the refused press and one from the double press, which must not add a third.
    // Both are empty because the withdrawal names no amount.
    expect(server.bodies(DRAW)).toEqual([{}, {}]);
    expect(hostCalls('navigator.getBack')).toHaveLength(1);
    expect(heard).toHaveBeenCalledTimes(1);
  });

  test.each([
    ['taken', true, '提现成功，提现后3日内到账'],
    ['not got', false, expect.not.stringMatching('成功')],
  ])('that the server has %s is told so, although the reply is lost', async (_, isTaken, told) => {
    await open('CanWithdrawCash');
    // The reply is a 502 in both cases; only `passOn` decides whether the server really took the
    // request. The screen can tell them apart only by reading the wallet.
    server.respond(DRAW, async (_request, passOn) => {
      if (isTaken) await passOn();
      return new Response('', { status: 502 });
    });
    await press('提现');
    expect(toasts()).toEqual([told]);
  });

  test('that was taken before the network failed is told so at the next press', async () => {
    await open('CanWithdrawCash');
    // Every path fails, so the wallet check after the first press fails too and that press cannot
    // report success. The second one can, because the screen remembers the lost reply.
    const reconnect = server.respond('*', async ({ path }, passOn) => {
      if (path.endsWith('/drawBill')) await passOn();
      throw new TypeError('Network request failed');
    });
    await press('提现');
    reconnect();
    await press('提现');
    expect(toasts().at(-1)).toBe('提现成功，提现后3日内到账');
  });

  test('that succeeds after the user has left is announced, and closes nothing', async () => {
    const heard = hear('withdrawCashSuccess');
    await open('CanWithdrawCash');
    const release = server.hold(DRAW);
    await pressAll('提现', '返回');
    release();
    await settle();
    // The one call comes from the user's own press on back; a second would mean that the late
    // success closed another screen.
    expect(hostCalls('navigator.getBack')).toHaveLength(1);
    expect(heard).toHaveBeenCalledTimes(1);
  });
});

test('the binding form names its first gap, sends once what was typed, closes once and logs no secret', async () => {
  await open('BandingBankCard', { platform: 'android', params: { backTime: 2 } });
  await press('绑定');
  // The trailing space here and the leading one in the name show that the values are sent
  // untrimmed.
  await type('请输入银行卡号', '6222 0000 1111 2222 ');
  await press('绑定');
  await type('请输入姓名', ' 陈默言');
  // The first of these presses still lacks a bank and earns the third message; the other two then
  // choose one.
  await pressAll('绑定', '选择银行', '深圳银行');
  expect(toasts()).toEqual(['输入银行卡号', '请输入姓名', '请选择银行']);

  const release = server.hold(BIND);
  await pressTwice('绑定');
  // The form takes no tap meanwhile, as another bank would not be sent.
  await press('深圳银行');
  // The bank row now reads 深圳银行. Had the tap on it opened the list, 招商银行 would be among the texts.
  expect(texts()).not.toContain('招商银行');
  release();
  await settle();
  expect(server.bodies(BIND)).toEqual([
    { cardNum: '6222 0000 1111 2222 ', name: ' 陈默言', bank: 'SZDBCNB' },
  ]);
  // A single call with 2, the `backTime` that the form was opened with.
  expect(hostCalls('navigator.getBackTime')).toEqual([[2]]);
  expect(JSON.stringify(consoleOutput.logs)).not.toMatch(/陈默言|1111 2222/);
});

test('a card of an unknown bank shows its holder and what there is of its number', async () => {
  await open('MyBankCard', { params: { bankcard: { bank: 'NOBANK', cardNum: '123', name: '程澈' } } });
  // No bank name appears for the unknown code, and a number shorter than four digits is shown in
  // full.
  expect(texts()).toEqual(['我的银行卡', '程澈', '尾号123', '更换银行卡']);
});
