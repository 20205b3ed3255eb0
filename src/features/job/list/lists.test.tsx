/*
 * Drives the job board and its plain lists against the sandbox's fake server. Each test opens a
 * route, presses the visible labels, and then reads the requests that went out, the texts on
 * screen or the last pushed route. Replies can be held back or made to fail, which is how the
 * paging test creates its races.
 */
import { times } from '@sandbox/seed/lists';
import {
  advance,
  fire,
  hostCalls,
  lastPush,
  open,
  press,
  pressAll,
  reachEnd,
  server,
  settle,
  shownTab,
  texts,
} from '@sandbox/testing';

const RECRUITS = 'GET /new/employment/recruits/list';
const JOBS = 'GET /new/employment/jobs/list';

/**
 * Picks three fields out of the newest request. `toEqual` ignores undefined keys, so an
 * expectation that leaves out `index` also demands that no `index` was sent.
 */
function lastQuery(pattern: string) {
  const { index, city, employment } = server.requests(pattern).at(-1)?.query ?? {};
  return { index, city, employment };
}

test('the filters go with every page and survive a change of tab', async () => {
  await open('JobsWrapper');
  await reachEnd();
  expect(lastQuery(RECRUITS)).toEqual({ index: '30', city: '', employment: '' });

  await pressAll('同城', '职位');
  await press('店经理', -1);
  await press('求职');
  expect(lastQuery(JOBS)).toEqual({ city: '330100', employment: '店经理' });

  // The label for all positions must reach the server as an empty string, not as its own text.
  await pressAll('店经理', '全部职位');
  expect(lastQuery(JOBS)).toEqual({ city: '330100', employment: '' });
});

test('a whole province is asked for by its own code, and names the chip', async () => {
  await open('JobsWrapper');
  await pressAll('城市', '四川省', '全部');
  expect(lastQuery(RECRUITS).city).toBe('510000');
  expect(texts()).toContain('四川省');
  await press('四川省');
  expect(texts()).toContain('绵阳市');
});

test('the counts are asked for once, and follow the tab', async () => {
  const counts = { recruitsCount: 9, jobsCount: 8, recruitsSameCityCount: 7, jobsSameCityCount: 6 };
  server.reply('GET /new/employment/statistics/num', counts);
  await open('JobsWrapper', { params: { index: 1 } });
  await advance(200);
  expect(shownTab()).toBe('求职');
  await pressAll('招聘', '城市', '全国 共9条招聘信息');
  expect(lastPush()?.name).toBe('Recruits');
  // An empty object here means that none of the three filter fields was sent.
  expect(lastQuery(RECRUITS)).toEqual({});
  expect(server.requests('GET /new/employment/statistics/num')).toHaveLength(1);
});

test('neither a late page nor a further one mixes the posts of two choices', async () => {
  server.reply(JOBS, { list: times(30, (n) => ({ _id: `w${n}`, type: 6, employmentResume: '求职的' })) });
  await open('JobsWrapper');
  // The recruits page for the new city is held until the tab has changed, so it arrives while the
  // jobs are showing.
  const release = server.hold(RECRUITS);
  await pressAll('同城', '求职');
  release();
  await settle();
  expect(texts()).toContain('求职的');

  // The first page of the new choice fails, so reaching the end must ask without an `index` and
  // not continue from the old rows.
  server.fail(RECRUITS);
  await press('招聘');
  await reachEnd();
  expect(lastQuery(RECRUITS).index).toBeUndefined();
});

test.each([
  ['JobsWrapper', RECRUITS, 3],
  ['SameCityJobs', JOBS, 2],
] as const)('%s reloads for the new posts that concern it', async (route, pattern, requests) => {
  // Opening makes the first request. The board reloads for both events (1 + 2 = 3), the same-city
  // list for one of them (1 + 1 = 2).
  await open(route);
  await fire('addJob');
  await fire('addRecruit');
  expect(server.requests(pattern)).toHaveLength(requests);
});

test.each([
  ['a tourist', { user: 'tourist' }, 'TouristLogin', 0],
  [
    'a tattooist whose review is due',
    { user: 'tattooist', userInfo: { annual: { annual: 1 } } },
    undefined,
    1,
  ],
] as const)('%s does not get to the contact details', async (_who, viewer, route, dialogs) => {
  await open('JobsWrapper', viewer);
  await press('联系方式');
  expect(lastPush()?.name).toBe(route);
  expect(hostCalls('NativeDialog.showNameApprove')).toHaveLength(dialogs);
  expect(texts()).not.toContain('拨打');
});
