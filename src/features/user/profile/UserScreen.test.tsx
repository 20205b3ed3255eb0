import { screen } from '@testing-library/react-native/pure';
import { ids } from '@sandbox/seed/ids';
import { times } from '@sandbox/seed/lists';
import {
  fire,
  host,
  hostCalls,
  lastPush,
  launch,
  open,
  press,
  pressAll,
  pushes,
  reachEnd,
  scrollTo,
  server,
  settle,
  texts,
  toasts,
  type,
} from '@sandbox/testing';
import type { RouteParams } from '@/app/navigation/routeParams';
import type { UserInfo } from '@/app/records/user';

const USER = 'GET /new/users';
const WORKS = 'GET /new/portfolio/product/list';
const POSTS = 'GET /new/feeds/users/latest/list';
const ACTION = 'POST /new/users/statistics/personal/action';

const OWN = { userId: Number(ids.users.tattooist) };

/** Opens the profile of a tattooist of whom the server says only this. */
async function visit(
  record: UserInfo,
  user: 'fan' | 'tattooist' | 'staff' | 'tourist' = 'fan',
  params: RouteParams['User'] = {},
) {
  const viewed = { userId: 7, sector: 30, nickname: '青', contactType: 1, ...record };
  server.reply(USER, viewed);
  await open('User', { user, params: { userId: String(viewed.userId), ...params } });
  host.followNavigation = false;
}

/** Which of these texts show, also when part of one is styled apart. */
const showing = (...wanted: string[]) => wanted.filter((text) => screen.queryAllByText(text).length > 0);

const named = (count: number, name: string) =>
  times(count, (n) => ({ _id: `${name}${n}`, title: `${name}${n}` }));

describe('lists', () => {
  test.each([
    [WORKS, {}, [undefined, '7', '10', '13']],
    ['GET /new/users/pictureSet/list', { sector: 0 }, ['0', '7', '10', '13']],
  ])('%s pages by the items held, whatever rows they form', async (path, record, offsets) => {
    server.reply(path, ({ query: { index = '0' } }) => ({
      list: named(index === '0' ? 7 : 3, `第${Number(index)}页`),
    }));
    await visit(record, 'fan', { showWorks: true });
    for (const _ of times(3, String)) await reachEnd();
    expect(server.requests(path).map(({ query }) => query.index)).toEqual(offsets);
  });

  test('a late answer for an earlier tag is dropped', async () => {
    const tagList = ['龙', '虎'].map((tag) => ({ _id: tag, tag, num: 1 }));
    server.reply(WORKS, ({ query }) => ({
      tagList,
      list: named(1, typeof query.tag === 'string' ? query.tag : '全'),
    }));
    await visit({});
    const release = server.hold(WORKS);
    await press('龙 1');
    expect(texts()).not.toContain('还没有作品');

    await scrollTo(331);
    await press('虎 1');
    release();
    await settle();
    expect(texts()).toContain('虎0');
    expect(texts()).not.toContain('龙0');
  });

  test('a late page of the earlier order is not appended to the new one', async () => {
    server.reply(POSTS, ({ query }) => ({
      list: [{ _id: 'a', content: `${query.type === '2' ? '热' : '新'}${Number(query.index)}` }],
    }));
    await visit({}, 'tattooist');
    const release = server.hold(POSTS);
    await reachEnd();
    await press('最新');
    release();
    await settle();
    expect(texts().filter((text) => /^[热新]\d/.test(text))).toEqual(['新0']);
  });

  test('a post that a newer one has moved onto the next page is not shown again', async () => {
    server.reply(POSTS, ({ query }) => ({
      list: (query.index === '0' ? ['甲', '乙'] : ['乙', '丙']).map((content) => ({ _id: content, content })),
    }));
    await visit({}, 'tattooist');
    await reachEnd();
    expect(texts().filter((text) => /^[甲乙丙]$/.test(text))).toEqual(['甲', '乙', '丙']);
  });

  test('a post that was deleted while its list loads does not come back', async () => {
    server.reply(POSTS, { list: ['删', '留'].map((content) => ({ _id: content, content })) });
    await visit({}, 'tattooist');
    const release = server.hold(POSTS);
    await press('动态');
    await fire('PublishThenScrollTop', { tab: -1, _id: '删' });
    release();
    await settle();
    expect(showing('删', '留')).toEqual(['留']);
  });

  test('a record or a first page that fails to load can be asked for again', async () => {
    server.reply(WORKS, { tagList: [{ _id: 't', tag: '龙', num: 1 }], list: named(1, '作') });
    let mend = server.fail(USER);
    const release = server.hold(USER);
    await open('User', { params: { userId: '7' } });
    await scrollTo(331);
    release();
    await settle();
    expect(texts()).toEqual(['加载失败', '重试']);
    mend();
    server.reply(USER, { userId: 7, sector: 30 });
    await press('重试');
    expect(texts()).toContain('作0');

    mend = server.fail(WORKS);
    await press('龙 1');
    mend();
    await press('重试');
    expect(server.requests(WORKS).at(-1)?.query).toMatchObject({ tag: '龙' });
    expect(texts()).toContain('作0');
  });

  test('a reload takes a visitor back to the works', async () => {
    await open('User', { params: { userInfo: { userId: ids.users.master } } });
    await press('资料');
    expect(texts()).toContain('水彩 水墨');
    await fire('userChanged');
    expect(showing('个人作品（8）')).toHaveLength(1);
  });

  test('a reply without a record counts as a failure, and no list is asked for', async () => {
    server.reply(USER);
    await open('User', { params: { userInfo: { userId: 7, nickname: '青' } } });
    expect(texts()).toContain('重试');
    expect(server.requests(POSTS)).toEqual([]);
  });
});

test.each([
  [{ cancel: 1 }, ['青', '此用户已注销账号'], ['微信联系', '资料', '+ 关注']],
  [{ banned: 1 }, ['该用户已被封禁', '资料'], ['微信联系', '私信']],
  [
    { isForeign: 1, follower_count: 1234, following_count: 1000 },
    ['1.2k 粉丝', '1000 关注', '关注'],
    ['私信'],
  ],
  [{ sector: 0, hot: 9, follower_count: 1234.5 }, ['1234 粉丝 ', '全部动态（0）'], ['9 人气 ', '微信联系']],
  [
    { officialAccount: 1, v: 1, contactType: 0 },
    ['官方账号', '发布条数（0）'],
    ['作品集', '实名认证', '电话'],
  ],
])('the profile of %j', async (record, shown, hidden) => {
  await visit(record);
  expect(showing(...shown, ...hidden)).toEqual(shown);
});

test('nobody is offered to follow until the record tells whether they do', async () => {
  const release = server.hold(USER);
  await open('User', { params: { userInfo: { userId: ids.users.master, sector: 30 } } });
  await scrollTo(331);
  expect(showing('+ 关注', '私信')).toEqual([]);
  release();
  await settle();
  expect(texts().filter((text) => text === '已关注')).toHaveLength(2);
});

test('both follow buttons stay in step, and only the header tells the host', async () => {
  server.reply('POST /new/followers');
  server.reply('DELETE /new/followers');
  await visit({});
  await scrollTo(331);
  await press('+ 关注', -1);
  expect(texts().filter((text) => text === '已关注')).toHaveLength(2);
  expect(hostCalls('ReVoravaduz.attentionUser')).toHaveLength(0);

  await press('已关注');
  expect(texts().filter((text) => text === '+ 关注')).toHaveLength(2);
  expect(hostCalls('ReVoravaduz.attentionUser')).toHaveLength(1);
});

test('the own profile follows a new name and every unfollow, the quick ones too', async () => {
  await open('User', { user: 'tattooist', params: { userId: ids.users.tattooist, isCircle: true } });
  const user = server.world.users.get(ids.users.tattooist);
  const { nickname, following_count: followed } = user;
  expect(texts()).toContain(nickname);
  user.nickname = '新名字';
  await fire('userInfoChange');
  expect(texts()).not.toContain(nickname);

  const loads = server.requests(POSTS).length;
  const release = server.hold(USER);
  await pressAll(`${followed} 关注`, '已关注', '已关注', '返回');
  expect(showing(`${followed - 2} 关注`)).toHaveLength(1);
  release();
  await settle();
  expect(showing(`${followed - 2} 关注`)).toHaveLength(1);
  expect(server.requests(POSTS)).toHaveLength(loads);

  server.goOffline(USER);
  await pressAll(`${followed - 2} 关注`, '已关注');
  expect(toasts().slice(2)).toEqual(['取消关注！']);
});

test('a tourist is sent to log in, and may only share', async () => {
  await visit({ wxNum: 'qing' }, 'tourist');
  for (const button of ['私信', '+ 关注', '电话', '微信联系', '0 关注']) await press(button);
  expect(pushes().map(({ name }) => name)).toEqual(times(5, () => 'TouristLogin'));
  expect(server.requests(ACTION)).toEqual([]);

  await press('更多');
  expect(texts().at(-1)).toBe('分享');
});

describe('contact details', () => {
  const recorded = () => server.requests(ACTION).map(({ body }) => [body.action, body.wxNum]);

  test('a viewer who must give their own id is recorded at each step', async () => {
    await visit({ wxNum: 'qing', needChangeWx: 1, remainGetWx: 2 });
    await press('微信联系');
    await press('关闭');
    await press('微信联系');
    expect(showing('今天还可查看 3 个纹身师微信')).toHaveLength(1);

    await type('请输入你的微信号', '');
    await press('获取纹身师微信');
    expect(toasts()).toEqual(['请输入微信号']);
    await type('请输入你的微信号', 'me');
    await press('获取纹身师微信');
    expect(showing('qing', '今天还可查看 2个 纹身师微信')).toHaveLength(2);
    expect(recorded().map(([, id]) => id)).toEqual(['quorlin_10001', '', 'quorlin_10001', 'me']);
  });

  test('presses that can show nothing are recorded too', async () => {
    await visit({ workPhone: '139', limitPhone: 1, remainGetPhone: 0 });
    await press('微信联系');
    await press('电话');
    expect(toasts()).toEqual(['该用户没有设置微信']);
    expect(texts()).toContain('今天查看纹身师手机号次数已用完');
    expect(texts()).not.toContain('139');
    expect(recorded().map(([action]) => action)).toEqual(['clickWx', 'clickPhone']);
  });

  test('on the own profile nothing is counted or recorded', async () => {
    await visit({ ...OWN, workPhone: '139' }, 'tattooist');
    await press('电话');
    expect(screen.queryByText(/今天还可查看/)).toBeNull();
    await press('拨打电话');
    expect(hostCalls('ReVoravaduz.call')).toEqual([['139']]);
    expect(recorded()).toEqual([]);
  });
});

describe('the own information tab', () => {
  test('creating a shop without approval does not borrow the title of the exam prompt', async () => {
    server.reply(USER, { ...OWN, sector: 30, healthExamination: { allow: 0 } });
    await open('User', { user: 'tattooist', userInfo: { v: 0 }, params: { ...OWN, showExam: true } });
    await press('立即考试');
    expect(texts()).toContain('为保证考试真实性\n纹身师需要先实名认证');
    await press('取消');

    await press('还未加入任何店铺');
    await press('创建店铺');
    expect(texts()).toContain('您未实名认证');
  });

  test.each([
    [undefined, { name: 'createShop' }],
    [{ applicationStatus: 0 }, { name: 'ShopCheckState', params: { checkInfo: '{"applicationStatus":0}' } }],
  ])('an approved tattooist with the application %j', async (application, push) => {
    server.reply('GET /new/company/application', application);
    await visit(OWN, 'tattooist', { showExam: true });
    await press('还未加入任何店铺');
    await press('创建店铺');
    expect(lastPush()).toMatchObject(push);
  });

  test.each([
    [{ status: 1 }, ['立即考试'], { name: 'Questions' }],
    [{ status: 0 }, ['立即考试', '立即学习'], { name: 'Chapter' }],
    [{ status: 2, level: 0 }, ['重新考试'], { name: 'Questions' }],
    [
      { status: 2, level: 1, chapter: named(3, '章') },
      ['展开', '章2'],
      { name: 'Chapter', params: { index: 2, canExam: false } },
    ],
  ])('the hygiene course at %j', async (course, presses, push) => {
    await visit({ ...OWN, healthExamination: { allow: 1, ...course } }, 'tattooist', { showExam: true });
    for (const text of presses) await press(text);
    expect(lastPush()).toMatchObject(push);
  });
});

describe('the background', () => {
  const SAVE = 'POST /new/users/store/topBanner';

  test.each([
    ['', 'key', [], 0],
    ['/a.jpg##', '-1', ['上传失败，请重试或者查看网络！'], 0],
    ['/a.jpg##', 'key', [], 1],
  ])('picking %j and uploading as %j leaves no overlay', async (picked, key, shown, saves) => {
    await launch({ user: 'tattooist', platform: 'android' });
    host.answer('SelectImages.selectAndCrop', picked);
    host.answer('SelectImages.requestQiNiuServer', key);
    await open('User', { params: OWN });
    await press('主页背景');
    await press('更换主页背景图');
    expect(toasts()).toEqual(shown);
    expect(server.requests(SAVE).map(({ body }) => body.topBanner)).toEqual(
      times(saves, () => expect.stringMatching(/^http.*\/key$/)),
    );
    expect(texts().join()).not.toMatch(/上传图|提交数据/);
  });

  test('its guide shows once', async () => {
    await visit(OWN, 'tattooist', { isMine: '1' });
    await press('我知道了！');
    await open('User', { params: { ...OWN, isMine: '1' } });
    expect(texts()).not.toContain('我知道了！');
  });
});

test('staff actions report their outcome, and only a ban reloads, even a failed one', async () => {
  server.fail('PUT /new/admin/users/banned');
  server.fail('POST /new/admin/users/setUserGrayType/set', { msg: '已在名单中' });
  server.reply('POST /new/admin/thousandProgram/join');
  await visit({ inTProgram: 0 }, 'staff');
  for (const steps of [
    ['加入千人计划'],
    ['加入热门黑名单', '确定'],
    ['加入互动灰名单', '取消'],
    ['一键封号', '确定'],
  ]) {
    for (const text of ['管理', ...steps]) await press(text);
  }
  expect(toasts()).toEqual(['操作成功', '已在名单中', '操作失败请重试！！！']);
  expect(server.requests(USER)).toHaveLength(2);
});
