/*
 * Runs the customer screens against a test server and checks what the user sees, where presses
 * lead and which requests go out. The tests set the answers or the user's standing before they
 * open a screen, because the screens load on opening.
 */
import {
  hostCalls,
  lastPush,
  open,
  press,
  pressAll,
  pressTwice,
  pushes,
  reachEnd,
  screen,
  server,
  texts,
  toasts,
} from '@sandbox/testing';

const CONTACTS = 'GET /new/customer/management/list';
const SERVICE = '/new/customer/management/service';

test('contacts are titled by day and page by the last time as it came, until a page is empty', async () => {
  // Months count from 0, so today is 5 March 2024. The four times fall on today, today, yesterday
  // and 9 February, which makes three headings.
  jest.setSystemTime(new Date(2024, 2, 5, 12));
  const times = [
    '2024-03-05 10:00:00',
    '2024-03-05 09:00:00',
    '2024-03-04 23:00:00',
    new Date(2024, 1, 9).getTime(),
  ];
  // A request with a time gets no list, which ends the paging: the second `reachEnd` below sends
  // nothing more.
  server.reply(CONTACTS, ({ query }) =>
    query.time ? {} : { count: 9, list: times.map((created) => ({ created })) },
  );
  await open('CustomerList', { platform: 'ios' });
  await reachEnd();
  await reachEnd();
  expect(texts().filter((text) => /^(今天|昨天|\d+月|9$)/.test(text))).toEqual([
    '9',
    '今天',
    '昨天',
    '02月09日',
  ]);
  expect(server.requests(CONTACTS).map(({ query }) => query.time)).toEqual([undefined, String(times[3])]);
  // One request comes from the screen for its badge, the other from the visit tab, which loads
  // without being opened.
  expect(server.requests('GET /new/users/customer/visit/list')).toHaveLength(2);
});

test.each([
  [0, true],
  [-1, false],
])('with approval state %i nobody can be contacted; the red band shows: %s', async (v, hasBand) => {
  await open('CustomerList', { userInfo: { v } });
  await press('查看主页');
  expect(pushes()).toEqual([]);
  expect(texts()).toContain('为保障交易安全\n通过实名认证才可联系客人');
  expect(texts().includes('实名认证后，爱好者才能查看您的微信号和手机号')).toBe(hasBand);
});

test('an unapproved user sees that visitors are withheld', async () => {
  server.world.users.get('10002').v = 0;
  await open('CustomerList');
  await pressAll('最近访客');
  expect(screen.getAllByTestId('withheld-visitor')).toHaveLength(3);
  await press('立即实名认证');
  expect(lastPush()?.name).toBe('NameApproveExplainRN');
});

// The cases stop at different steps: name approval in review, no shop, a member's lapsed shop
// approval, an owner who can apply, and a lapsed name approval. The two states differ in each
// case, so the label finds a single button.
test.each([
  ['tattooist', { v: -1, company_v: 0, company: 1 }, '未认证', '请先完成实名认证'],
  ['tattooist', { v: 1, company_v: 0, company: 0 }, '未认证', '未加入店铺'],
  ['tattooist', { v: 1, company_v: 2, company: 1 }, '未年审', '还未年审'],
  ['owner', { v: 1, company_v: 0, company: 1 }, '未认证', 'CompanyApproveExplain'],
  ['owner', { v: 2, company_v: 1, company: 1 }, '未年审', 'NameApprove'],
] as const)(
  'the %s with %j cannot open the service, and %s leads to %j',
  async (user, standing, button, outcome) => {
    server.reply(`GET ${SERVICE}`, standing);
    await open('OpenCustomer', { user });
    await pressAll('立即开通', button);
    expect(server.requests(`POST ${SERVICE}/open`)).toEqual([]);
    // An outcome may be a toast, a screen's name or a text on show, so all three are searched
    // together.
    expect([...toasts(), lastPush()?.name, ...texts()]).toContain(outcome);
  },
);

test('opening can be tried again after a refusal, is sent once, and leaves once', async () => {
  const restore = server.fail(`POST ${SERVICE}/open`);
  await open('OpenCustomer');
  await press('立即开通');
  expect(toasts()).toEqual(['开通失败，请重试']);

  restore();
  await pressTwice('立即开通');
  await pressTwice('客情管理开通成功');
  // The refused request and one from the double press make two.
  expect(server.requests(`POST ${SERVICE}/open`)).toHaveLength(2);
  expect(hostCalls('navigator.getBackTime')).toHaveLength(1);
});
