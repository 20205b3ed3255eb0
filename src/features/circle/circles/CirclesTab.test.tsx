import {
  fireEvent,
  host,
  hostCalls,
  lastPush,
  locate,
  press,
  server,
  settle,
  show,
  texts,
  toasts,
} from '@sandbox/testing';
import { CirclesTab } from './CirclesTab';

const PAGE = 'GET /new/topic/topicClassify/topic/getPage';

const circle = (name: string, more?: object) => ({ topicId: name, originalTitle: name, ...more });

test.each([
  ['ABC', 'ABCABCABCA'],
  ['ABCDEFGHIJKL', 'ABCDEFGHIJ'],
  ['', ''],
  [undefined, ''],
])('the strip of the class %s shows %s twice over', async (names, lap) => {
  server.reply(PAGE, {
    topic: [{ _id: '1', name: '风格', topicList: names?.split('').map((name) => circle(name)) }],
  });
  await show(<CirclesTab />);
  expect(
    texts()
      .filter((text) => text.length === 1)
      .join(''),
  ).toBe(lap + lap);
});

test('a tap that moves a little opens its circle late in the lap too', async () => {
  server.reply(PAGE, { topic: [{ _id: '1', name: '风格', topicList: [circle('水墨')] }] });
  await show(<CirclesTab />);
  host.followNavigation = false;
  // A phone answers where the cell lay before the strip had drifted.
  const measure = (answer: (...frame: number[]) => void) => answer(0, 0, 215, 190, 1000, 300);
  const touch = { persist() {}, currentTarget: { measure }, nativeEvent: { pageX: 60, pageY: 350 } };
  for (const step of ['responderGrant', 'responderMove', 'responderRelease'])
    fireEvent(locate('水墨'), step, touch);
  await settle();
  expect(hostCalls('JSActivity.go')).toEqual([['1', 'topicDetail', { topicId: '水墨' }]]);
});

test('opening a joined circle clears its badge', async () => {
  server.reply(PAGE, { followList: [circle('水墨', { unreadCount: 150 })] });
  await show(<CirclesTab />);
  host.followNavigation = false;
  expect(texts()).toContain('99');
  await press('水墨');
  expect(hostCalls('JSActivity.go')).toEqual([['1', 'topicDetail', { topicId: '水墨', from: 1 }]]);
  expect(texts()).not.toContain('99');
});

describe('a recommended circle', () => {
  beforeEach(() => server.reply(PAGE, { recommend: [circle('水墨', { isFollow: 1 })] }));

  test('is left at once, and stays so when joining is refused', async () => {
    server.reply('DELETE /new/topic/follow');
    server.fail('POST /new/topic/follow', { msg: '圈子已满' });
    await show(<CirclesTab />);
    await press('已加入');
    await press('加入');
    expect(server.requests('DELETE /new/topic/follow')[0]?.query.topicId).toBe('水墨');
    expect(toasts()).toEqual(['圈子已满']);
    expect(texts()).toContain('加入');
  });

  test('counts a tourist’s press, then asks for the login', async () => {
    await show(<CirclesTab />, { user: 'tourist' });
    await press('已加入');
    expect(hostCalls('UMAnalytics.statisticsEvent')).toEqual([['square_circle_recommend_join']]);
    expect(lastPush()?.name).toBe('TouristLogin');
  });
});
