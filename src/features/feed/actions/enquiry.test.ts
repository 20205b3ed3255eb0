import { ids } from '@sandbox/seed/ids';
import { host, launch, pushes, server, settle, toasts } from '@sandbox/testing';
import { tattooQuotation, toEnquiry } from './enquiry';

const userId = ids.users.tattooist;

test.each([
  ['tourist', ['TouristLogin'], [], []],
  ['tattooist', ['RatesDetail'], [], []],
  ['owner', [], ['纹身师身份不能查看报价'], []],
  ['fan', ['Chat'], [], [{ userId, type: '5' }]],
] as const)("a %s asks for a tattooist's prices", async (user, opened, said, sent) => {
  await launch({ user });
  host.followNavigation = false;
  tattooQuotation({ userId: Number(userId) });
  await settle();
  expect(pushes().map(({ name }) => name)).toEqual(opened);
  expect(toasts()).toEqual(said);
  expect(server.sent.map(({ body }) => body)).toEqual(sent);
});

test('an enquiry needs both the post and its author, and always opens the chat, but sends its card once', async () => {
  await launch();
  host.followNavigation = false;
  toEnquiry('f1', undefined);
  for (const post of ['f1', 'f1', 'f2']) toEnquiry(post, userId);
  await settle();
  expect(pushes()).toEqual(Array(3).fill({ name: 'Chat', params: { userId } }));
  expect(server.bodies('POST /new/hxMsg/users/send/enquiry')).toEqual([{ _id: 'f1' }, { _id: 'f2' }]);
});
