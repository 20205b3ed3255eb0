import { fire, open, press, server, texts } from '@sandbox/testing';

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
