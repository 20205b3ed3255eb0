/*
 * Opens the card screens against canned replies, works them by their visible texts, and checks
 * what was requested and what the host received.
 */
import {
  hostCalls,
  open,
  press,
  pressAll,
  pressTwice,
  reachEnd,
  server,
  texts,
  type,
} from '@sandbox/testing';

const CARDS = 'GET /new/hxMsg/send/message/user/card';

test('business cards page by the followed users, and an abandoned note is not sent', async () => {
  const company = { type: 2, name: '墨斋', province: 330000, city: 330100 };
  // Eight followed users, the user and the shop make ten entries, the size of `CARDS_PAGE`.
  const follow = Array.from({ length: 8 }, (_, n) => ({ nickname: `朋友${n}` }));
  server.reply(CARDS, ({ query }) =>
    query.index
      ? { follow: follow.slice(0, 1) }
      : { user: { nickname: '我' }, company, companyClerk: [], follow },
  );
  await open('UserList');
  await reachEnd();
  expect(server.requests(CARDS).map(({ query }) => query.index)).toEqual([undefined, '8']);
  // The clerks' title appears although their group is empty, because the reply holds that group.
  expect(texts().slice(1, 7)).toEqual(['我的名片', '我', '店铺名片', '墨斋', '同店铺纹身师', '关注的人']);

  await press('我');
  await type('给朋友留言', '算了');
  // Cancelling removes the dialog with its note, so the shop's card goes out with an empty one.
  await pressAll('取消', '墨斋');
  await pressTwice('确定');
  expect(hostCalls('HXUtils.sendUser')).toEqual([[{ ...company, address: '浙江省 · 杭州市' }, '']]);
  expect(hostCalls('navigator.getBack')).toHaveLength(1);
});

test('works are handed over once, in the order of choosing', async () => {
  const list = ['甲', '乙', '丙'].map((title) => ({ _id: title, title }));
  server.reply('GET /new/hxMsg/send/product/list', { list });
  await open('ProductList');
  // The second tap on 乙 takes it out, leaving 丙 before 甲.
  await pressAll('丙', '乙', '甲', '乙');
  await pressTwice('发送');
  expect(hostCalls('HXUtils.sendProducts')).toEqual([[[list[2], list[0]]]]);
  expect(hostCalls('navigator.getBack')).toHaveLength(1);
});
