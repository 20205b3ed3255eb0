/*
 * Runs whole market screens against a scripted server and checks what a user would see: the shown
 * tab, the countdown labels, the pushed routes and the requests made. Replies are set before a
 * screen opens, because the screens load as they mount. Time moves only through `advance`, which
 * makes the countdown figures exact. The channel list is scripted just for the `channels` group;
 * the tests after it set the replies they need themselves.
 */
import { FlatList } from 'react-native';
import {
  advance,
  fire,
  lastPush,
  open,
  press,
  pullToRefresh,
  screen,
  server,
  settle,
  show,
  shownTab,
  texts,
} from '@sandbox/testing';

/**
 * The first mark is the number 7 and the other two share a text, so these channels can show both
 * that types must match and that the last of equal marks wins.
 */
const channels = ['甲', '乙', '丙'].map((name, index) => ({
  _id: name,
  name,
  skip: index === 0 ? 7 : 'same',
}));

describe('channels', () => {
  beforeEach(() => server.reply('GET /mall/channel/list', channels));

  test('the opening parameter waits for them, and returns whenever the page shows again', async () => {
    // The last 'same' is at index 2, and the featured page adds one, so page 3 opens: 丙.
    await open('MarketHome', { params: { thenIndex: 'same' } });
    expect(shownTab()).toBe('丙');
    // The text '7' is not the number 7: the search gives -1, and adding one for the featured page
    // lands on page 0.
    await fire('MarketTabChange', { thenIndex: '7' });
    expect(shownTab()).toBe('精选');
    // The pages were made anew, since Android's pager ignores a move to one that it has yet to mount.
    expect(server.requests('GET /mall/homepage')).toHaveLength(2);
    await fire('MarketTabChangeWillAppear', { thenIndex: 7 });
    expect(shownTab()).toBe('甲');
    // 0 counts as no mark, so the route's own 'same' is used again.
    await fire('MarketTabChangeWillAppear', { thenIndex: 0 });
    expect(shownTab()).toBe('丙');
  });

  test('without a network they are missing, and come when the page shows again', async () => {
    const mend = server.fail('GET /mall/channel/list', { status: 502 });
    await open('MarketHome', { params: { thenIndex: 7 } });
    mend();
    // Holding the reply keeps the first reload under way while the second event comes. That event
    // changes the pending mark but starts no further request, so the count is the failed request
    // plus this one. The mark is read only after the reply, hence 'same' wins over 7.
    const release = server.hold('GET /mall/channel/list');
    await fire('MarketTabChangeWillAppear');
    await fire('MarketTabChangeWillAppear', { thenIndex: 'same' });
    release();
    await settle();
    expect([shownTab(), server.requests('GET /mall/channel/list').length]).toEqual(['丙', 2]);
  });

  test('the featured page, first drawn when it is chosen, goes on from the time that its reply brought', async () => {
    server.reply('GET /mall/homepage', { sec_kill: [{ price: 1 }], sec_kill_time: 5000 });
    await open('MarketHome', { platform: 'android', params: { thenIndex: 'same' } });
    // 5000 ms less the 3000 that pass before the page is drawn leaves two seconds. A countdown
    // that began at mounting would show five.
    await advance(3000);
    await press('精选');
    expect(screen.getByLabelText('00:00:02')).toBeTruthy();
  });

  test('a fan has no featured page to count past', async () => {
    await open('MarketHome', { user: 'fan', params: { thenIndex: 7 } });
    // For a fan 甲 is page 0. Adding one for a featured page would open 乙 and request its goods
    // instead.
    expect(server.requests('GET /mall/channel/goods/list').map(({ query }) => query.channel_id)).toEqual([
      '甲',
    ]);
    expect(texts()).toEqual(expect.arrayContaining(['器材商城', '甲']));
    expect(texts()).not.toContain('分类');
  });

  test('the twin hears no switch', async () => {
    await open('MarketHomeHasBack');
    await fire('MarketTabChange', { thenIndex: 7 });
    expect(shownTab()).toBe('精选');
  });
});

test('the red packet is offered until the user has ordered', async () => {
  // Both values hold characters that mean something in a query: unescaped, the amount would end at
  // its `&` and the plus could be read as a space.
  const stop = server.reply('GET /user/order/welfare', { isFirstOrder: 1, amount: '1&0' });
  await open('MarketHome', { userInfo: { phonenum: '+852 9' } });
  await press('领取红包');
  expect(lastPush()?.params).toEqual({
    title: '首单红包',
    uri: expect.stringMatching(/\/new_user_packet\?phone=%2B852%209&amount=1%260$/),
  });

  // The second opening asks again and its reply marks the user as having ordered; the third finds
  // the mark and asks nothing, which leaves two requests in all.
  stop();
  await open('MarketHome');
  await open('MarketHome');
  expect(server.requests('GET /user/order/welfare')).toHaveLength(2);
});

// The first address contains the channel marker yet opens as a web page, since the type is tested
// before the marker. The last shows that 'membership' counts only with type 2.
test.each([
  [{ type: 3, url: 'https://a.example/rivuv_channel_tab' }, 'WebView'],
  [{ type: 2, url: 'membership' }, 'SelectMembership'],
  [{ type: 1, url: 'membership' }, 'MarketPathLink'],
])('the banner %j opens %s', async (banner, name) => {
  server.reply('GET /mall/homepage', { banner: [banner] });
  await open('MarketHome');
  await press('活动1');
  expect(lastPush()?.name).toBe(name);
});

test.each([
  ['MarketHome', 'GET /mall/homepage', { sec_kill: [{ price: 1 }], sec_kill_time: 2000 }],
  ['SecKill', 'GET /mall/seckill/list', [{ state: 1, stock: 3, time_kill: 2000 }]],
] as const)('on %s a refresh starts a countdown that had run out', async (route, request, reply) => {
  server.reply(request, reply);
  await open(route);
  await advance(3000);
  expect(screen.queryByLabelText('00:00:02')).toBeNull();
  // The refresh brings the same 2000 again, so the countdown must restart for a new reply even
  // though the number has not changed.
  await pullToRefresh();
  await advance(1000);
  expect(screen.getByLabelText('00:00:01')).toBeTruthy();
});

test('a card that scrolls back into view goes on from the time that its reply brought', async () => {
  const goods = [{ _id: 'a', title: '甲', state: 1, stock: 3, time_kill: 5000 }];
  server.reply('GET /mall/seckill/list', goods);
  await open('SecKill');
  await advance(3000);
  const list = screen.UNSAFE_getByType(FlatList).props;
  // Calling `renderItem` by hand mounts a new card for an item that arrived three seconds ago, as
  // scrolling back would. It has to show 5000 - 3000 ms, not the full five seconds.
  await show(list.renderItem({ item: list.data[0], index: 0 }));
  expect(screen.queryAllByLabelText('00:00:02')).toHaveLength(2);
});
