/*
 * Exercises Android's back key on whole pages, with the press simulated in the test process. Each
 * test opens screens, presses through `pressKey`, then reads the visible texts and the stack of
 * open screens. Subscriptions made through `BackHandler` land in the web handler, whose
 * `pressBackKey` tells whether a listener took the press; if none did, the host closes the top
 * screen. `open` with options starts from an empty stack, while `open` with a route alone adds a
 * screen on top.
 */
import { act } from '@testing-library/react-native/pure';
import { BackHandler } from 'react-native';
import webBackHandler, { pressBackKey } from '@/platform/web/BackHandler';
import {
  advance,
  host,
  hostCalls,
  open,
  press,
  pressAll,
  server,
  settle,
  stack,
  texts,
  type,
} from '@sandbox/testing';

beforeEach(() => {
  const { addEventListener } = webBackHandler;
  jest
    .spyOn(BackHandler, 'addEventListener')
    .mockImplementation(addEventListener as typeof BackHandler.addEventListener);
});

/** The host closes what is on top, unless the layer takes the key. */
async function pressKey() {
  await act(async () => {
    if (!pressBackKey()) host.core.screens.back();
  });
  await settle();
}

test.each([
  ['Questions', '考试未完成，退出将重新考试\n是否退出？'],
  ['Chapter', '学习未完成，退出将重新学习\n是否退出？'],
  ['WorkVoteUpload', '放弃修改？'],
  ['OrderPay', '确认要离开订单支付？'],
  ['CheckPayWay', '确认要离开订单支付？'],
  ['RNNameApprove', '认证拥有更多资源'],
] as const)('on %s Android’s back key asks what the arrow asks', async (route, question) => {
  await open(route, { platform: 'android' });
  if (route === 'WorkVoteUpload') await type(/添加文字描述/, '锦鲤');
  await pressKey();
  expect([texts().includes(question), stack()]).toEqual([true, [route]]);
});

test('it turns back within a registration and a review, and ends a login that is not confirmed', async () => {
  const info = { countryCode: 86, phoneNum: '13900005678', captcha: '123456' };
  await open('AdditionalInfo', { platform: 'android', user: 'tourist', params: { info } });
  await pressKey();
  expect(texts()).toContain('注册还未完成哦，确定退出？');
  await pressAll('取消', '爱好者', '下一步');
  await pressKey();
  expect(texts()).toContain('请选择您的性别');
  await open('WrongQuestions', { platform: 'android' });
  await pressKey();
  // Had no listener taken the key, the host would have closed the only screen and left an empty
  // stack. The sheet's name shows that the page went back to it instead.
  expect(stack()).toEqual(['WrongQuestionSheet']);
  await open('AccountUnusual', { platform: 'android' });
  await pressKey();
  expect(hostCalls('Logout.logout')).toHaveLength(1);
});

test('it closes a page that is drawn within a form, and not the form', async () => {
  await open('GirlTattooApply', { platform: 'android' });
  await press('擅长风格');
  await pressKey();
  expect([texts().includes('您擅长哪些风格'), stack()]).toEqual([false, ['GirlTattooApply']]);
});

test('it leaves the question whether to hand in the exam as it is', async () => {
  server.reply('GET /new/healthExamination/question/tabs', {
    list: [{ _id: 'q', optionType: 'text', option: [{ desc: '甲' }] }],
  });
  await open('Questions', { platform: 'android' });
  await pressAll('甲', '提交');
  await pressKey();
  expect(texts()).toContain('提交后将无法修改答案\n是否提交？');
});

test('two quick presses close the page above an exam, and then ask', async () => {
  await open('Questions', { platform: 'android' });
  await open('AnswerSheet');
  await pressKey();
  await pressKey();
  expect([texts().includes('考试未完成，退出将重新考试\n是否退出？'), stack()]).toEqual([
    true,
    ['Questions'],
  ]);
});

// The reply is held until `job` lies above the form. The first press closes `job`; 250 ms later
// the second press and the form's own delayed close both aim at `GenderSetting`. If both counted,
// `BlackList` would go too.
test('a form that waits to close goes once, whenever the key is pressed', async () => {
  await open('MyCollection', { platform: 'android' });
  for (const route of ['BlackList', 'GenderSetting'] as const) await open(route);
  const release = server.hold('POST /new/users/info');
  await press('保存');
  await open('job');
  release();
  await settle();
  await pressKey();
  await advance(250);
  await pressKey();
  await advance(2000);
  expect(stack()).toEqual(['MyCollection', 'BlackList']);
});
