/*
 * Drives the shop application through its visible labels against a fake server and checks the
 * requests, toasts and pushed screens. `stored` is a record that can be submitted once the
 * agreement is ticked; each test changes only the fields that it is about.
 */
import { times } from '@sandbox/seed/lists';
import { fire, open, press, pressAll, pressTwice, pushes, server, texts, toasts } from '@sandbox/testing';

const CONFIG = 'GET /new/company/authentication/config';
const SUBMIT = 'POST /new/company/authentication/config';

const photos = (count: number) => times(count, (n) => `shop-${n}`);
/**
 * It has exactly the six shop photos required and no `area`, so one photo fewer already makes it
 * incomplete.
 */
const stored = {
  company: { name: '墨斋', province: 330000, city: 330100, address: '文三路' },
  certificateType: 2,
  logo: ['logo'],
  license: ['license'],
  environment: photos(6),
  param: '%7B%7D',
};

async function openWith(change: object) {
  server.reply(CONFIG, { ...stored, ...change });
  await open('CompanyApprove');
}

// Each case breaks one rule: five photos instead of six, no certificate type, no license, no city.
test.each([
  [{ environment: photos(5) }],
  [{ certificateType: 0 }],
  [{ license: [] }],
  [{ company: { name: '墨斋', address: '文三路' } }],
])('an application with %j is not sent', async (change) => {
  await openWith(change);
  await pressAll('同意协议', '立即认证');
  // The agreement was ticked, so only the form can have stopped the request, and it does so
  // silently.
  expect([server.requests(SUBMIT), toasts()]).toEqual([[], []]);
});

test('a refused application is sent again once, and each list keeps its own pictures', async () => {
  // Two logos shift the later lists by one, which would expose keys split at fixed positions.
  await openWith({ status: -1, reapply: 1, reason: '执照过期', logo: ['logo', 'logo2'] });
  expect(texts()).toContain('执照过期');
  await pressAll('重新提交申请', '同意协议');
  await pressTwice('立即认证');
  expect(server.bodies(SUBMIT)).toMatchObject([
    {
      companyId: '2001',
      city: '330100',
      giveType: '-1',
      logo: ['logo', 'logo2'],
      license: ['license'],
      environment: photos(6),
    },
  ]);
  expect(toasts()).toEqual(['提交成功']);
  expect(pushes()).toMatchObject([{ name: 'RNShopApprove', params: { param: '%7B%7D' } }]);
});

test('while no picker was pressed, each grid takes what the host delivers, up to its maximum', async () => {
  await openWith({ logo: [] });
  await fire(
    'imagePicker',
    times(5, (n) => `/var/camera/${n}.jpg`),
  );
  await pressAll('同意协议', '立即认证');
  // Five pictures arrive: the empty logo takes one, the full license none, and the shop photos
  // grow from six to nine, so 1 + 3 = 4 uploads.
  expect(server.requests('POST /upload')).toHaveLength(4);
  const [{ logo, license, environment } = {}] = server.bodies(SUBMIT);
  expect([logo, license, environment].map((list) => [list].flat().length)).toEqual([1, 1, 9]);
});

test('a shop without a district chooses from the cities on', async () => {
  await openWith({});
  await press('所在城市');
  expect(texts()).toContain('宁波市');
  await pressAll('宁波市', '海曙区', '同意协议', '立即认证');
  // The new choice replaces the old city and adds the district that was missing.
  expect(server.bodies(SUBMIT)).toMatchObject([{ province: '330000', city: '330200', area: '330203' }]);
});
