/*
 * Drives the staff screens through a sandbox with a scripted server and checks the requests,
 * toasts, pushes and host calls that come out. A case sets its replies, opens a screen by route
 * name and presses by visible text. Where timing matters, `server.hold` keeps a reply back until
 * the returned function is called, so the case can act while the request is still under way.
 */
import type { Feed } from '@/app/records/feed';
import {
  advance,
  hostCalls,
  lastPush,
  open,
  press,
  pressAll,
  pressTwice,
  pullToRefresh,
  reachEnd,
  screen,
  server,
  settle,
  texts,
  toasts,
  type,
} from '@sandbox/testing';
import type { MaintainedUser, ThousandNotice } from './types';

const NOTICES = 'GET /new/admin/thousandProgram/messageList';
const USERS = 'GET /new/admin/thousandProgram/list';
const THREAD = 'GET /new/admin/thousandProgram/remarksList';
const REMARK = 'POST /new/admin/thousandProgram/writeRemarks';
const COLLECT = 'POST /new/feeds/article/favorites';
const LIKE = 'POST /new/feeds/detail/like';
const REMOVAL = 'DELETE /new/admin/remove/action';
const NOTE = '请详细描述用户具体违规行为';

const userInfo = { userId: '7', nickname: '阿青' };
/**
 * Looks at the latest request only, and gives undefined when the pattern was not requested. Query
 * values are compared as text, so a number 2 shows up as '2'.
 */
const lastQuery = (pattern: string) => server.requests(pattern).at(-1)?.query;
/**
 * Kind 2 announces a post, so `other` has to be filled for the card to show one.
 */
const noticeOf = (other: Feed, kind = 2): ThousandNotice => ({
  type: kind,
  title: '新动态',
  userInfo,
  other,
});

describe('notices', () => {
  test('both toggles are always sent, and the plan as it came', async () => {
    await open('ThousandNotice', { params: { type: 2 } });
    expect(texts()).toContain('签约助手通知');
    expect(lastQuery(NOTICES)).toMatchObject({ type: '2', own: '0', warning: '0', index: '0' });
    await press('我的签约');
    expect(lastQuery(NOTICES)).toMatchObject({ own: '1', warning: '0' });
  });

  // The kind alone does not settle the target. Kind 3 opens a product by `productId`, 'p', while
  // kind 2 with the same post type 15 opens the sale by the post's own `_id`, 'f'.
  test.each([
    [3, { type: 15, productId: 'p' }, { name: 'ProductDetail', params: { _id: 'p' } }],
    [2, { type: 15 }, { name: 'SalesDetail', params: { _id: 'f' } }],
    [7, { feed_video_url: 'v.mp4' }, { name: 'CycleDetail' }],
  ])('a card of kind %i with %j opens its own detail', async (kind, post, push) => {
    // `post` is spread last, so a row of the table could also replace `_id` or `content`.
    server.reply(NOTICES, [noticeOf({ _id: 'f', content: '正文', ...post }, kind)]);
    await open('ThousandNotice');
    await press('正文');
    expect(lastPush()).toMatchObject(push);
  });

  test('a collect goes out once, and changes only the post that it was sent for', async () => {
    server.reply(NOTICES, [noticeOf({ _id: 'a' })]);
    server.reply(COLLECT);
    await open('ThousandNotice');
    // The reply is held while the list is refreshed from post 'a' to post 'b'. When it arrives at
    // last, 'b' must not be marked as collected just because it stands where 'a' stood.
    const answer = server.hold(COLLECT);
    await pressTwice('收藏');
    server.reply(NOTICES, [noticeOf({ _id: 'b' })]);
    await pullToRefresh();
    answer();
    await settle();
    expect(server.bodies(COLLECT)).toEqual([{ _id: 'a' }]);
    expect(screen.queryByText('已收藏')).toBeNull();
  });

  test('a like asks no limit, fails silently, and outlasts a further page', async () => {
    // One post and 19 fillers make a page of 20, which counts as full, so reaching the end asks
    // for index 20. A shorter first page would not exercise the paging.
    const fillers = Array.from({ length: 19 }, () => ({ type: 4 }));
    server.reply(NOTICES, ({ query }) =>
      query.index === '0' ? [noticeOf({ _id: 'a', like_count: 41 }), ...fillers] : fillers,
    );
    server.reply(LIKE);
    await open('ThousandNotice', { userInfo: { sector: 30, v: 0 } });
    // The first like fails and must leave no toast. After `recover` the second press raises 41 to
    // 42, and that count must still be there once the next page has been added.
    const recover = server.fail(LIKE, { msg: '请稍后再试' });
    await press('41');
    recover();
    await press('41');
    await reachEnd();
    expect(lastQuery(NOTICES)?.index).toBe('20');
    expect(texts().join()).toContain('42');
    expect([toasts(), hostCalls('sales.showVLimit')]).toEqual([[], []]);
  });

  // Three notices give two buttons: the first has a user but no post, the second has no user and
  // so no button, the third has a user. Its login time of 0 means never, and must not be formatted
  // as a date in 1970.
  test('a block without its record is left out, and only a user has remarks', async () => {
    server.reply(NOTICES, [
      { type: 2, title: '无动态', userInfo },
      { type: 4, title: '无用户' },
      { type: 4, title: '未登录', userInfo: { ...userInfo, latestLoginTime: 0 } },
    ]);
    await open('ThousandNotice');
    expect(screen.getAllByText('备注')).toHaveLength(2);
    expect(texts().join()).not.toContain('1970');
  });
});

describe('the user list', () => {
  // `latestLogin` is left out on purpose: a row shows `latestFeed` only beside it, so '久未发帖' must
  // stay hidden.
  const row: MaintainedUser = {
    userInfo,
    latestLoginTime: '2025-01-02 15:04:00',
    feedTimes: '2025-03-04 09:00:00',
    productTimes: 0,
    latestFeed: '久未发帖',
  };
  const fullPage = { list: Array.from({ length: 20 }, () => row) };

  // An untouched filter is absent from the query, which is different from one set to "不限", sent as
  // '0'. The sort also decides which of the user's times a row shows.
  test('only touched filters are sent, and a row shows the time of the sort', async () => {
    server.reply(USERS, fullPage);
    await open('ThousandUserList');
    for (const name of ['index', 'province', 'city', 'condition', 'sort', 'remark'])
      expect(lastQuery(USERS)).not.toHaveProperty(name);
    expect(texts()).toContain('2025-01-02 15:04');
    expect(texts()).not.toContain('久未发帖');

    // Confirming the region panel without a pick chooses the whole country, so `province` goes out
    // as '0' and `city` stays out. The fourth choice of the sort has code '3', which switches the
    // row from the login time to `feedTimes`.
    await pressAll('城市', '确定', '认证', '不限', '排序', '最后发动态时间');
    await reachEnd();
    expect(lastQuery(USERS)).toMatchObject({ province: '0', condition: '0', sort: '3', index: '20' });
    expect(lastQuery(USERS)).not.toHaveProperty('city');
    expect(texts()).toEqual(expect.arrayContaining(['全国', '2025-03-04 09:00']));
  });

  // The two requests are the opening one and the failed one. Reaching the end must not add a
  // third, since its page would follow the new sort while the rows on screen still follow the old
  // one.
  test('after a failed change of filter the rows stay, and no page is added to them', async () => {
    server.reply(USERS, fullPage);
    await open('ThousandUserList');
    server.fail(USERS);
    await pressAll('排序', '最近备注');
    await reachEnd();
    expect(server.requests(USERS)).toHaveLength(2);
    expect(texts()).toContain('阿青');
  });
});

// The thread reply is an empty object, without a list or a user, and sending must still work. The
// refusal carries an empty `msg`, so the general failure text is shown in its place.
test('a remark is sent once, also on a thread without records, and a refusal is shown', async () => {
  server.reply(THREAD, {});
  server.fail(REMARK, { msg: '' });
  await open('RemarkDetail');
  await press('备注');
  await type('请填写备注', '已回访');
  const answer = server.hold(REMARK);
  await pressTwice('发送');
  answer();
  await settle();
  expect(server.bodies(REMARK)).toEqual([{ userId: '10007', content: '已回访', type: '1' }]);
  expect(toasts()).toEqual(['操作失败请重试！！！']);
});

// The menu opens under the finger, so the second tap of a double tap could land on "下架". A shield
// is there right after the press and is gone 300 ms later.
test('a double tap on "管理" takes no design off the shelf', async () => {
  const shields = () => screen.queryAllByTestId('double-tap-shield').length;
  await open('ManuscriptDetail', { user: 'staff' });
  await press('管理');
  expect([texts().includes('下架'), shields()]).toEqual([true, 1]);
  await advance(300);
  expect(shields()).toBe(0);
});

describe('a removal', () => {
  // The four toasts follow the submits: no reason chosen, "其它" without a note, then two refusals
  // by the server. The typed note survives a switch to another reason, yet that reason goes out
  // with its own text, and '盗图' is sent only once "其它" is chosen again.
  test('needs a reason, shows a held note again, and sends the note only with its reason', async () => {
    server.fail(REMOVAL, { msg: '请稍后再试' });
    await open('Delete', { params: { removeType: 2, id: 'w' } });
    await pressAll('提交', '其它', '提交');
    await type(NOTE, '盗图');
    await pressAll('不发送删帖原因', '提交', '其它');
    expect(screen.getByPlaceholderText(NOTE).props.value).toBe('盗图');
    await pressAll('清理全部相关', '提交');

    expect(toasts()).toEqual(['请选择删除原因', '请输入违规行为描述', '请稍后再试', '请稍后再试']);
    expect(server.requests(REMOVAL).map(({ query }) => query)).toMatchObject([
      { productId: 'w', reasonType: '6', description: '不发送删帖原因', removeAll: '0' },
      { productId: 'w', reasonType: '5', description: '盗图', removeAll: '1' },
    ]);
    // A `removeType` of 2 is a work, so the id goes out as `productId` and must not appear as
    // `feedId` too.
    expect(lastQuery(REMOVAL)).not.toHaveProperty('feedId');
  });

  // A double press must lead to one request and one closing step. A second closing step would take
  // away a screen more than intended.
  test('goes out once and closes two screens once', async () => {
    await open('Delete');
    await press('内容低俗');
    await pressTwice('提交');
    expect(server.requests(REMOVAL)).toHaveLength(1);
    expect(hostCalls('navigator.getBackTime')).toHaveLength(1);
  });

  // The user goes back while the removal is still held. Its late success must not close the screen
  // that they have reached by then, even after the 200 ms in which a delayed close could run.
  test('closes nothing once the user has left', async () => {
    await open('Delete');
    const answer = server.hold(REMOVAL);
    await pressAll('内容低俗', '提交', '返回');
    answer();
    await advance(200);
    expect(hostCalls('navigator.getBackTime')).toEqual([]);
  });
});
