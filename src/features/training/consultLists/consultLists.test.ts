import { advance, fire, open, press, pressAll, server, texts } from '@sandbox/testing';

test.each([
  ['ConsultingList', 'fan', '查看详情', false],
  ['ConsultingList', 'staff', '查看详情', true],
  ['ConsultingList', 'tattooist', '联系Ta', false],
  ['AdmissionsAssistant', 'staff', '联系Ta', false],
] as const)('%s shows the %s "%s", with the age: %s', async (route, user, label, showsAge) => {
  await open(route, { user });
  expect(texts()).toContain(label);
  expect(texts().some((text) => text.startsWith('年龄：'))).toBe(showsAge);
});

test('a deletion reloads the range that is chosen', async () => {
  await open('ConsultingList');
  await press('查看全省');
  await fire('deleteConsulting');
  const asked = server.requests('GET /new/cultivation/consult/filter/list');
  expect(asked.map(({ query }) => query.type)).toEqual(['1', '2', '2']);
});

test('a consultation that was deleted on its own page leaves the list, although the reload fails', async () => {
  await open('StudyTattoo', { user: 'fan' });
  await press('学历：高中/中专');
  server.fail('GET /new/users/cultivation/mine/public/list');
  await pressAll('更多', '删除');
  await advance(1000);
  expect(texts()).toContain('我要学纹身');
  expect(texts()).not.toContain('学历：高中/中专');
});
