/*
 * Renders sample shops and compares the words shown. No `v` means no label, signing wins over
 * approval, and each standing reads its term from its own status field.
 */
import { show, texts } from '@sandbox/testing';

import { ShopBadge } from './ShopBadge';

it.each([
  [{ v: 0, company_sign: 1, company_sign_status: 3 }, []],
  [{ v: 1, company_sign: 1, company_sign_status: 3, certification_status: 5 }, ['3年签约店']],
  [{ v: 1, company_sign: 1, company_sign_status: 1, certification_status: 5 }, ['签约店']],
  [{ v: 1, company_sign_status: 3, certification_status: 5 }, ['5年认证店']],
  [{ v: 1 }, ['认证店']],
])('labels the shop %j as %j', async (shop, labels) => {
  await show(<ShopBadge shop={shop} />);
  expect(texts()).toEqual(labels);
});
