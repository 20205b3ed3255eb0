/*
 * Opens the hub with a given status and checks the words on its cards and where a press leads.
 */
import { open, press, pushes, server, texts } from '@sandbox/testing';
import type { CertificationStatus } from '../types';

/**
 * A companyId of 0 stands for a user without a shop.
 */
function openHub(certificationStatus: CertificationStatus, signTattooRemain?: number, companyId = 0) {
  server.reply('GET /new/users/certification/management', { certificationStatus, signTattooRemain });
  return open('RNAppointment', { userInfo: { companyId } });
}

test.each([
  [{}, 4, ['未认证', '未认证', '未认证', '未签约', '4', '未入驻']],
  [{ v: -1, handicraft_v: 2, company_v: 2 }, 0, ['未年审', '未认证', '未年审', '未签约', '未入驻']],
  [{ v: 1, company_sign: 1, company_training: 1 }, 4, ['已认证', '未认证', '未认证', '已签约', '已入驻']],
])('the cards of %j with %d places left', async (status, places, shown) => {
  await openHub(status, places);
  // Keeps texts of three characters that start with 已 or 未, and single digits, so the places left
  // show up in card order. With 0 places no digit is expected.
  expect(texts().filter((text) => /^([已未]..|\d)$/.test(text))).toEqual(shown);
});

test.each([
  ['手艺认证', -1, 0, 'SkillApprove'],
  ['手艺认证', 0, 0, '为保证信息真实性\n通过实名认证才可手艺认证'],
  ['营业认证', 1, 0, 'createShop'],
  ['营业认证', 2, 0, '为保障交易安全\n通过实名认证才可创建店铺'],
  ['营业认证', 0, 2001, 'CompanyApproveExplain'],
])('%s with v %d and shop %d leads to %s', async (card, v, companyId, outcome) => {
  await openHub({ v }, 0, companyId);
  await press(card);
  const dialogs = texts().filter((text) => text.includes('通过实名认证才可'));
  // Routes and dialog titles go into one list, so a press that did both, or neither, would fail.
  expect([...pushes().map(({ name }) => name), ...dialogs]).toEqual([outcome]);
});
