/*
 * Checks that a second action on a screen, made while the answer to the first is still held back,
 * reaches the server too and in order. A case gives a route, two actions and the requests expected
 * of them. The single test body opens the route, holds the answers, acts twice, lets go and
 * compares what was sent.
 */
import type { RouteName } from '@/app/navigation/routeParams';
import { open, press, pressAll, server, settle, type } from '@sandbox/testing';

interface Case {
  route: RouteName;
  first: () => Promise<void>;
  second: () => Promise<void>;
  /** What the server is sent in the end. */
  sent: object[];
}

const offer = async (count: string) => {
  await press('修改');
  await type(/^请输入优惠劵数量/, count);
  await press('确定');
};

const say = async (text: string) => {
  await type('请输入消息...', text);
  await press('发送');
};

test.each<Case>([
  {
    route: 'EmployeeManager',
    first: () => pressAll('管理', '设为店经理'),
    second: () => pressAll('管理', '删除店员'),
    sent: [{ body: { action: '2' } }, { body: { action: '3' } }],
  },
  {
    route: 'ManageTeam',
    first: () => pressAll('管理', '设为店经理'),
    second: () => pressAll('管理', '删除店员'),
    sent: [{ body: { action: '2' } }, { body: { action: '3' } }],
  },
  {
    route: 'MarketCart',
    first: () => press('+'),
    second: () => press('删除'),
    sent: [{ path: '/cart/plus' }, { path: '/cart/remove' }],
  },
  {
    route: 'MarketAddresses',
    first: () => press(/文三路/),
    second: () => press(/巨鹿路/),
    sent: [{ path: '/user/address/default' }, { path: '/user/address/default' }],
  },
  {
    route: 'ActivityDetail',
    first: () => offer('30'),
    second: () => offer('20'),
    sent: [{ body: { availableNum: '30' } }, { body: { availableNum: '20' } }],
  },
  {
    route: 'Chat',
    first: () => say('周六有空吗'),
    second: () => say('周日呢'),
    sent: [{ body: { content: '周六有空吗' } }, { body: { content: '周日呢' } }],
  },
  {
    route: 'AdmissionRemind',
    // The second press must already count from the switched-off state: 'false', then 'true'.
    // Counting from the state last confirmed by the server would send 'false' twice.
    first: () => press('求学推送提醒', -1),
    second: () => press('求学推送提醒', -1),
    sent: [{ body: { cultivationPushTip: 'false' } }, { body: { cultivationPushTip: 'true' } }],
  },
])('$route sends what is asked for during a slow request next', async ({ route, first, second, sent }) => {
  await open(route);
  // Marks where the requests of opening the screen end.
  const before = server.sent.length;
  const release = server.hold('*');
  await first();
  await second();
  // A screen may keep its second request back until the first is answered, so the comparison comes
  // after the release.
  release();
  await settle();
  // Reloads by GET don't count. An array must match in length too, so a lost request fails the
  // test, and so does a repeated one.
  expect(server.sent.slice(before).filter(({ method }) => method !== 'GET')).toMatchObject(sent);
});
