import {
  advance,
  emit,
  host,
  hostCalls,
  lastPush,
  launch,
  open,
  press,
  pressAll,
  pressTwice,
  reachEnd,
  screen,
  server,
  settle,
  texts,
  toasts,
  watchForeground,
} from '@sandbox/testing';
import { formatTime, getOpenTime } from './rules';
import type { FreeAdInfo } from './types';

const INFO = 'GET /new/users/freeAd/info';
const USE = 'POST /new/users/freeAd/card/use';
const WATCHED = 'DismissAdCardRewardVideoWatchValidBack';

const CARDS = [
  { cardId: 'c1', type: 1, num: 3 },
  { cardId: 'c2', type: 9, num: 1 },
];

const timer = () => screen.queryByRole('timer')?.props.accessibilityLabel;

async function openWith(info: FreeAdInfo) {
  server.reply(INFO, info);
  server.reply(USE);
  await launch();
  host.answer('AdNavigator.playRewardVideoAd', undefined);
  await open('DismissAdCard');
}

test.each([
  [59, '0小时', '0:00:00:59'],
  [86_400, '1天', '1:00:00:00'],
  [90_061, '1天1小时', '1:01:01:01'],
])('%i seconds are a total of %s and a countdown of %s', (seconds, total, countdown) => {
  expect([getOpenTime(seconds), formatTime(seconds).join(':')]).toEqual([total, countdown]);
});

test('without cards "开启屏蔽" points to the tasks, and a stray video event only reloads', async () => {
  await openWith({});
  const before = texts();
  await emit(WATCHED);
  expect(server.requests(INFO)).toHaveLength(2);
  expect(texts()).toEqual(before);
  await press('开启屏蔽');
  expect(texts()).toContain('任务专区点击“观看领取”免广告，开启屏蔽');
});

describe('a task', () => {
  const task = { actionId: 't2', type: 2, actionTarget: 3, actionProcess: 1, status: 0 };

  test('counts on from how it stood, with the ad type of the first load', async () => {
    await openWith({ adActionType: 4, actionList: [task] });
    await press('观看领取');
    server.reply(INFO, { adActionType: 5, actionList: [{ ...task, actionId: 'next', actionProcess: 2 }] });
    await emit(WATCHED);
    expect(texts()).toContain('观看成功，再看1次，获得24小\n时免广告卡');
    await press('继续观看');
    await emit(WATCHED);
    expect(texts()).toContain('已成功获取24小时免广告卡');
    expect(hostCalls('AdNavigator.playRewardVideoAd')).toEqual([
      ['t2', 4, 300],
      ['next', 4, 300],
    ]);
    expect(hostCalls('AdNavigator.loadRewardVideoAd')).toEqual(Array.from({ length: 3 }, () => ['', 4, 300]));
  });

  test('counts each view at once, however slow the reload is', async () => {
    await openWith({ actionList: [{ ...task, actionTarget: 4, actionProcess: '1' as never }] });
    server.hold(INFO);
    await press('观看领取');
    await emit(WATCHED);
    server.fail(INFO);
    expect(texts()).toContain('观看成功，再看2次，获得24小\n时免广告卡');
    await press('继续观看');
    await emit(WATCHED);
    expect(texts()).toContain('观看成功，再看1次，获得24小\n时免广告卡');
    await press('继续观看');
    await emit(WATCHED);
    expect(texts()).toContain('已成功获取24小时免广告卡');
  });

  test('that is done for today plays nothing; the 6-hour one has no progress', async () => {
    await openWith({
      actionList: [
        { ...task, type: 1, status: 1 },
        { ...task, type: 9, actionProcess: 4 },
      ],
    });
    await press('明日再来');
    expect(hostCalls('AdNavigator.playRewardVideoAd')).toEqual([]);
    expect(texts()).toEqual(expect.arrayContaining(['24', '已完成4/3']));
    expect(['view-done', 'view-open'].map((id) => screen.queryAllByTestId(id).length)).toEqual([4, 0]);
  });
});

describe('using a card', () => {
  test('spends one until the reload has ended, and tells the host only of a new period', async () => {
    await openWith({ cardList: CARDS });
    server.reply(INFO, { cardList: CARDS, countdown: 60 });
    // The host asks for the same, and would take the held reply.
    host.answer('AdNavigator.setWithoutThirdAd', undefined);
    const release = server.hold(INFO);
    await press('我的卡片');
    await pressTwice('x3');
    await press('x1');
    expect(server.bodies(USE)).toEqual([{ cardId: 'c1' }]);
    release();
    await settle();

    await advance(5000);
    expect(timer()).toBe('剩余0:00:00:55');
    expect(texts()).not.toContain('开启屏蔽广告成功');
    await press('x1');
    expect(timer()).toBe('剩余0:00:01:00');
    expect(hostCalls('AdNavigator.setWithoutThirdAd')).toHaveLength(1);
  });

  test('from the dialog sends the chosen card; a refusal starts nothing', async () => {
    await openWith({ cardList: CARDS });
    server.fail(USE);
    await pressAll('开启屏蔽', '48小时');
    expect(server.bodies(USE)).toEqual([{ cardId: 'c2' }]);
    expect(toasts()).toEqual(['使用失败，请重试！']);
    expect(hostCalls('AdNavigator.setWithoutThirdAd')).toEqual([]);
  });

  test.each([
    ['taken', 1, true],
    ['taken', 2, true],
    ['not got', 1, false],
    ['not got', 2, false],
  ])('that the server has %s spends one card, although %i replies are lost', async (_, lost, isTaken) => {
    await open('DismissAdCard');
    await press('我的卡片');
    const loseReply = async (_request: unknown, passOn: () => Promise<unknown>) => {
      if (isTaken) await passOn();
      return new Response('', { status: 502 });
    };
    const mends = [USE, INFO].slice(0, lost).map((path) => server.respond(path, loseReply));
    await press('x2');
    mends.forEach((mend) => mend());
    if (!timer()) await press('x2');
    expect([texts().includes('x1'), timer()]).toEqual([true, '剩余0:06:00:00']);
    expect(hostCalls('AdNavigator.setWithoutThirdAd')).toHaveLength(1);
  });

  test('tells the host also when another reload shows the new period first', async () => {
    await openWith({ cardList: CARDS });
    const release = server.hold(USE);
    await pressAll('我的卡片', 'x3');
    server.reply(INFO, { countdown: 60 });
    await emit(WATCHED);
    release();
    await settle();
    expect(hostCalls('AdNavigator.setWithoutThirdAd')).toHaveLength(1);
  });

  test('opens the design beneath without an advertisement, until its time is over', async () => {
    const slot = () => host.core.state.app.get().adOnOff?.freeManuscriptAdType?.open;
    await open('ManuscriptDetail', { platform: 'ios', user: 'fan' });
    await open('DismissAdCard');
    await pressAll('我的卡片', 'x2', '返回');
    await advance(1000);
    await press('下载高清大图');
    expect([lastPush()?.name, server.requests('GET /new/free/manuscript/detail').length]).toEqual([
      'MSPicturesBrowser',
      2,
    ]);
    expect(slot()).toBe(0);
    await advance(6 * 3_600_000);
    expect(slot()).toBe(1);
  });

  test('still tells the host when the user has left meanwhile', async () => {
    await openWith({ cardList: CARDS });
    const release = server.hold(USE);
    await pressAll('我的卡片', 'x3', '返回');
    await advance(200);
    release();
    await settle();
    expect(hostCalls('AdNavigator.setWithoutThirdAd')).toHaveLength(1);
  });
});

test('the countdown takes each second once, in the background too, and ends without a request', async () => {
  const leaveAndReturn = watchForeground();
  await openWith({ countdown: 100 });
  await advance(10_000);
  await leaveAndReturn(30_000);
  expect(timer()).toBe('剩余0:00:01:00');
  await leaveAndReturn(90_000);
  expect(timer()).toBeUndefined();
  expect(texts()).toContain('开启屏蔽');
  expect(server.requests(INFO)).toHaveLength(1);
});

test.each([
  [50, [undefined, '50']],
  [49, [undefined]],
])('after %i used cards, the offsets asked for are %j', async (length, offsets) => {
  const path = 'GET /new/users/freeAd/card/used/list';
  server.reply(path, { list: Array.from({ length }, () => ({ type: 2, updated: '2024-03-05 14:07:09' })) });
  await open('UsedDismissAdCardList');
  expect(texts()).toContain('2024.03.05 14.07.09');
  await reachEnd();
  expect(server.requests(path).map(({ query }) => query.index)).toEqual(offsets);
});
