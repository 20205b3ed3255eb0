/*
 * Checks two translations made by the coupon API: a reply's `code` into `isOk`, and an empty
 * district into no parameter at all.
 */
import { server } from '@sandbox/testing';
import { companyActivityLis, writeOffDiscount } from './api';

test.each([
  [{ code: 0 }, true],
  [{ code: 1, msg: '该券已核销' }, false],
])('a write-off answered %j with status 200 succeeds: %p', async (data, isOk) => {
  server.respond('*', () => Response.json(data));
  expect(await writeOffDiscount({ number: '12345678' })).toMatchObject({ isOk, isToast: false, data });
});

test('a whole city is asked for without a district', async () => {
  server.reply('*');
  // The empty `area` becomes undefined before the request, which keeps it out of the query.
  await companyActivityLis({ province: 330000, city: 330100, area: '' });
  expect(server.sent[0]?.query).not.toHaveProperty('area');
});
