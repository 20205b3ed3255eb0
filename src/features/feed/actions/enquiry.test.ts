/*
 * Checks what asking for a tattooist's prices or about a post leads to, by the pushed routes, the
 * toasts and the requests sent. Two cases stop the app from following navigation, so they see the
 * pushes without the screens behind them; the last lets the chat really open.
 */
import { ids } from '@sandbox/seed/ids';
import { host, launch, pushes, server, settle, texts, toasts } from '@sandbox/testing';
import { tattooQuotation, toEnquiry } from './enquiry';

const userId = ids.users.tattooist;

// The columns are the user, the routes opened, the toasts and the request bodies. Only the fan
// reaches the chat and sends something.
test.each([
  ['tourist', ['TouristLogin'], [], []],
  ['tattooist', ['RatesDetail'], [], []],
  ['owner', [], ['纹身师身份不能查看报价'], []],
  ['fan', ['Chat'], [], [{ userId, type: '5' }]],
] as const)("a %s asks for a tattooist's prices", async (user, opened, said, sent) => {
  await launch({ user });
  host.followNavigation = false;
  // The id goes in as a number, but the pushed request must carry it in the seed's own form.
  tattooQuotation({ userId: Number(userId) });
  await settle();
  expect(pushes().map(({ name }) => name)).toEqual(opened);
  expect(toasts()).toEqual(said);
  expect(server.sent.map(({ body }) => body)).toEqual(sent);
});

test('an enquiry needs both the post and its author, and always opens the chat, but sends its card once', async () => {
  await launch();
  host.followNavigation = false;
  // Without an author nothing may happen: the three pushes expected below all come from the loop.
  toEnquiry('f1', undefined);
  // `f1` comes twice, so three chats open but only two cards go out, one for each post.
  for (const post of ['f1', 'f1', 'f2']) toEnquiry(post, userId);
  await settle();
  expect(pushes()).toEqual(Array(3).fill({ name: 'Chat', params: { userId } }));
  expect(server.bodies('POST /new/hxMsg/users/send/enquiry')).toEqual([{ _id: 'f1' }, { _id: 'f2' }]);
});

test('a chat that is quicker than its card shows it all the same', async () => {
  await launch();
  // Holding the answer back lets the chat open before the card exists; `makeCard` releases it
  // later.
  const makeCard = server.hold('POST /new/hxMsg/users/send/enquiry/select');
  const endWait = server.reply('GET /new/chat/data/list', { list: [] });
  tattooQuotation({ userId });
  await settle();
  endWait();
  makeCard();
  await settle();
  expect(texts()).toContain('查看报价');
});
