import { screen } from '@testing-library/react-native/pure';
import { StyleSheet, View } from 'react-native';
import { ids } from '@sandbox/seed/ids';
import {
  advance,
  hear,
  host,
  hostCalls,
  lastPush,
  launch,
  open,
  press,
  pullToRefresh,
  pushes,
  reachEnd,
  server,
  setKeyboardHeight,
  settle,
  shownTab,
  stack,
  texts,
  toasts,
  type,
} from '@sandbox/testing';
import { KeyboardSpacer } from '@/components/inputs/KeyboardSpacer';
import { isFirstPublishFeed } from '@/app/phoneGate';
import type { RouteParams } from '@/app/navigation/routeParams';
import { EmojiDock } from './EmojiDock';

const IDEA = '这一刻的想法…';
const PUBLISH = 'PUT /new/feeds';
const NO_PHONE = { userInfo: { noBindPhone: true } };
const circle = (isFollow: number | string) => ({
  topicId: ids.topics.joined,
  originalTitle: '小清新',
  isFollow,
});
const posts = (pattern = PUBLISH) => server.bodies(pattern);

async function start(options?: Parameters<typeof launch>[0]) {
  await launch(options);
  host.followNavigation = false;
  host.answer('UMOneKeyLogin.oneKeyLogin', '1');
  host.answer('SelectImages.select', 'a.jpg');
  host.answer('SelectImages.requestQiNiuServer', 'key');
}

async function fire(name: string, payload?: unknown) {
  host.fire(name, payload);
  await advance(0);
}

async function publishText(params?: RouteParams['PublishFeed']) {
  await open('PublishFeed', { params });
  await type(IDEA, '新图');
  await press('发布');
}

describe('PublishFeed', () => {
  it('keeps its toolbar above a keyboard that takes the place of the emoji panel', async () => {
    await open('PublishFeed', { platform: 'ios' });
    await press('打开表情');
    const room = () => screen.UNSAFE_getByType(KeyboardSpacer).findByType(View).props.style.height;
    const foot = room();
    await setKeyboardHeight(300);
    expect(room()).toBe(300);
    // The panel opens before the keyboard has gone.
    await press('打开表情');
    expect(room()).toBe(foot);
  });

  it("lets its toolbar follow Android's keyboard up and down", async () => {
    await open('PublishFeed', { platform: 'android' });
    const dock = () => StyleSheet.flatten(screen.UNSAFE_getByType(EmojiDock).findByType(View).props.style);
    await setKeyboardHeight(300);
    expect(dock().top).toBeLessThan(512);
    await setKeyboardHeight(0);
    expect(dock()).toMatchObject({ top: undefined, bottom: 0 });
  });

  it.each([
    ['好看[666][abc][[666]', false, {}, { type: '1', content: '好看/{six}[abc][[666]' }],
    ['好看', true, { fanShow: 1 }, { type: '0', content: '好看', image_urls: ['key'], fanShow: '0' }],
    ['  ', true, {}, { type: '2', image_urls: ['key'] }],
    [
      '好看',
      false,
      { topic: JSON.stringify(circle(1)) },
      { type: '9', content: '好看', topicId: ids.topics.joined },
    ],
    ['好看', false, { topic: '{' }, { type: '1', content: '好看' }],
  ])('sends %j (picture: %s, %j)', async (text, withPicture, params, record) => {
    await start({ platform: 'android' });
    await open('PublishFeed', { params });
    await type(IDEA, text);
    if (withPicture) await press('添加图片');
    await press('发布');
    expect(posts()).toEqual([record]);
  });

  it.each(['ios', 'android'] as const)(
    'counts a text as typed, and keeps its "##" on %s',
    async (platform) => {
      await start({ platform });
      await open('PublishFeed');
      await type(IDEA, '##花臂[666]##12');
      expect(texts()).toContain('13/1000');
      await press('发布');
      expect(posts()[0]?.content).toBe('##花臂/{six}##12');
    },
  );

  it('refuses blanks and contact words before any upload', async () => {
    await start();
    await open('PublishFeed');
    await type(IDEA, ' \n');
    await press('发布');
    await type(IDEA, '留个手机号');
    await press('添加图片');
    await press('发布');
    expect(hostCalls('Toast.show')).toEqual([
      ['内容和图片不能都为空', false],
      ['为确保信息安全，动态内容中不能含有微信和电话信息', false],
    ]);
    expect(server.requests('GET /new/qiniu/upload/token')).toEqual([]);
  });

  it.each([
    ['ios', [[-1, true]], { type: 1, content: '新图' }],
    ['android', [], '{"type":1,"content":"新图"}'],
  ] as const)(
    'reports the post on %s, and tells the community after the form has closed',
    async (platform, backs, report) => {
      await launch({ platform });
      const heard = hear('PublishThenScrollTop');
      await open('BlackList');
      await publishText();
      expect(stack()).toEqual(['BlackList']);
      expect(hostCalls('navigator.getBackTime')).toEqual(backs);
      expect(hostCalls('navigator.finishAddFeed')).toEqual([[report]]);
      expect(heard).not.toHaveBeenCalled();
      await advance(500);
      expect(heard.mock.calls).toEqual([[{ tab: 2 }]]);
    },
  );

  it.each([
    ['a further press', () => press('发布')],
    ['the binding', () => fire('bindPhoneSuccess')],
  ])('sends a first post without a phone once, and finishes on %s', async (_, goOn) => {
    await start(NO_PHONE);
    await open('PublishFeed');
    await fire('bindPhoneSuccess');
    await type(IDEA, '新图');
    await press('发布');
    expect(lastPush()?.name).toBe('BindPhoneInput');
    expect(hostCalls('navigator.finishAddFeed')).toEqual([]);
    await goOn();
    expect(hostCalls('navigator.finishAddFeed')).toHaveLength(1);
    await press('发布');
    await fire('bindPhoneSuccess');
    expect(posts()).toHaveLength(1);
    expect(hostCalls('navigator.finishAddFeed')).toHaveLength(1);
  });

  it('asks for the phone once the user is back from the page that opened while the post was sent', async () => {
    await launch(NO_PHONE);
    host.answer('UMOneKeyLogin.oneKeyLogin', '1');
    const release = server.hold(PUBLISH);
    await publishText();
    await open('BlackList');
    release();
    await settle();
    host.core.screens.back();
    await advance(1000);
    expect(stack()).toEqual(['PublishFeed', 'BindPhoneInput']);
  });

  it.each([
    ['back to the circle page', { isFrom: '1', topic: JSON.stringify(circle(0)) }, [], 1],
    ['into a newly joined circle', { topic: JSON.stringify(circle('0')) }, ['JoinCircleSuccess'], 0],
  ])('gates the next post after one that led %s', async (_, params, pushed, backs) => {
    const reloads = hear('TopicPublishReload');
    await start(NO_PHONE);
    await publishText(params);
    expect(pushes().map(({ name }) => name)).toEqual(pushed);
    expect(hostCalls('navigator.getBack')).toHaveLength(backs);
    expect(reloads).toHaveBeenCalledTimes(backs);
    await publishText();
    expect(lastPush()?.name).toBe('BindPhoneInput');
    expect(posts()).toHaveLength(1);
  });

  it.each([
    [{ user: 'tattooist', userInfo: { v: 2 } }, true, ['您还没有通过实名认证，无法@纹身师']],
    [{ user: 'fan' }, false, ['只能@你已关注的纹身师哦！']],
    [{ user: 'tattooist', userInfo: { annual: { annual: 1 } } }, true, []],
  ] as const)('gates the mention for %j', async (options, isFollowTattooist, refusals) => {
    server.reply('GET /new/users/tattooist/isFollowed', { isFollowTattooist });
    await open('PublishFeed', options);
    await press('提到的纹身师');
    expect(toasts()).toEqual(refusals);
    expect(pushes()).toHaveLength(1 - refusals.length);
  });

  it('shows the rules once for each version of the app', async () => {
    await open('PublishFeed');
    expect(screen.queryByText(/圈子严禁/)).not.toBeNull();
    await open('PublishFeed');
    expect(screen.queryByText(/圈子严禁/)).toBeNull();
  });
});

it('lets staff publish for another user, with that user’s circles and follows', async () => {
  const userId = ids.users.freelancer;
  await launch({ user: 'staff', userInfo: { noBindPhone: true, companyId: '2001' } });
  await open('ReplacePublishFeed', { params: { userInfo: JSON.stringify({ userId, companyId: '7' }) } });
  await press('提到的纹身师');
  expect(server.requests('GET /new/admin/users/public/tattooist/list')[0]?.query).toMatchObject({
    userId,
    companyId: '7',
  });
  await press('苏青鸾');

  host.followNavigation = false;
  await press('未选择圈子');
  await fire('topicSelected', circle(0));
  await press('小清新');
  expect(pushes().slice(1)).toEqual([{ name: 'ReplaceSelectTopic', params: { userId } }]);

  await type(IDEA, '代发');
  await press('发布');
  expect(posts('PUT /new/admin/users/foreign/feed')).toEqual([
    { type: '9', content: '代发', topicId: ids.topics.joined, atUserIds: [ids.users.master], userId },
  ]);
  expect(hostCalls('navigator.finishAddFeed')).toEqual([]);
  expect(await isFirstPublishFeed()).toBe(false);
});

it('needs a circle for a circle post, and sends its text as typed', async () => {
  await start();
  await open('PublishTopic', { params: { topic: JSON.stringify(circle(0)) } });
  await type(/请发布与圈子相关/, '微信[666]');
  await press('移除圈子');
  await press('发布');
  expect(toasts()).toEqual(['请选择话题']);
  await fire('topicSelected', circle(0));
  await press('发布');
  expect(posts()).toEqual([{ type: '9', content: '微信[666]', topicId: ids.topics.joined }]);
  expect(hostCalls('navigator.getBack')).toHaveLength(1);
});

it('pages the mention picker by the text that was searched', async () => {
  const LIST = 'GET /new/search/follow/tattooist/list';
  server.reply(LIST, { list: Array.from({ length: 20 }, (_, userId) => ({ userId })) });
  await open('FollowingTattooList');
  await type('输入要查找的纹身师', '陈');
  screen.getByPlaceholderText('输入要查找的纹身师').props.onSubmitEditing();
  await settle();
  await type('输入要查找的纹身师', '陈墨');
  const mend = server.fail(LIST);
  await pullToRefresh();
  mend();
  await reachEnd();
  expect(server.requests(LIST).map(({ query }) => [query.index, query.search])).toEqual([
    ['0', ''],
    ['0', '陈'],
    ['0', '陈墨'],
    ['20', '陈'],
  ]);
});

it('only finishes the publishing when the user comes back to the form from the joined circle', async () => {
  await open('PublishFeed', { platform: 'android', params: { topic: JSON.stringify(circle(0)) } });
  await type(IDEA, '新图');
  await press('发布');
  expect(stack().at(-1)).toBe('JoinCircleSuccess');
  host.core.screens.back();
  await advance(200);
  await press('发布');
  expect([posts().length, hostCalls('navigator.finishAddFeed').length]).toEqual([1, 1]);
});

it.each([
  ['the joined circle', 'JoinCircleSuccess', {}, { topic: JSON.stringify(circle(0)) }],
  ['the phone binding', 'BindPhoneInput', NO_PHONE, undefined],
])(
  'shows the post in the square when %s and the form are left by the back key',
  async (_, page, user, params) => {
    await launch({ platform: 'android', ...user });
    host.answer('UMOneKeyLogin.oneKeyLogin', '1');
    await open('RNCircle');
    await publishText(params);
    expect(stack().at(-1)).toBe(page);
    for (let pages = 0; pages < 2; pages++) {
      host.core.screens.back();
      await advance(1000);
    }
    expect([stack(), shownTab(), texts().includes('新图')]).toEqual([['RNCircle'], '实时', true]);
  },
);

it('sends what the user writes after coming back to the form as a new post', async () => {
  await start(NO_PHONE);
  await publishText();
  await type(IDEA, '又一条');
  await press('发布');
  expect(hostCalls('navigator.finishAddFeed')).toEqual([]);
  // Once the phone is bound, the second post is still to be sent.
  await fire('bindPhoneSuccess');
  expect(hostCalls('navigator.finishAddFeed')).toEqual([]);
  await host.setState({ userInfo: { noBindPhone: false } });
  await press('发布');
  expect(posts().map(({ content }) => content)).toEqual(['新图', '又一条']);
});

it.each([
  ['PublishFeed', IDEA],
  ['IssueAnswer', /请发布与话题相关/],
] as const)('%s publishes nothing when it is left during the upload', async (route, field) => {
  await launch({ platform: 'ios' });
  host.answer('SelectImages.select', '/a.jpg');
  await open('BlackList');
  await open(route);
  await type(field, '新图');
  await press('添加图片');
  const release = server.hold('POST /upload');
  await press('发布');
  host.core.screens.back();
  await advance(200);
  release();
  await settle();
  expect([server.requests('POST /upload').length, posts()]).toEqual([1, []]);
});
