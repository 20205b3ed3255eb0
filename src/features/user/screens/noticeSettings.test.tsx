import { screen } from '@testing-library/react-native/pure';
import { open, press, reachEnd, server, toasts } from '@sandbox/testing';

const SETTING = '/new/users/followings/notices/setting';
const CIRCLES = '/new/users/followings/circle/notices/setting';

const switches = () => screen.getAllByRole('switch').map(({ props }) => props.accessibilityState.checked);

test('a missing field counts as on, and a switch sends only its own', async () => {
  server.reply(`GET ${SETTING}`, { followUserLikeFeedTipShow: false, followTopicPublicFeedTip: false });
  await open('AttentionRemindSet');
  expect(switches()).toEqual([true, true, false]);

  await press('关注的人评论了动态提示');
  expect(server.requests(`POST ${SETTING}`)[0]?.body).toEqual({ followUserCommentFeedTip: 'false' });
  expect(switches()).toEqual([false, true, false]);
});

test('a circle switch moves only once the server agrees, and no second page is asked for', async () => {
  await open('CircleAttentionRemindSet');
  const mend = server.fail(`POST ${CIRCLES}`);
  await press('小清新纹身提示');
  mend();
  await press('东方传统提示');
  await reachEnd();
  expect(switches()).toEqual([true, true, false, true]);
  expect(toasts()).toEqual([]);
  expect(server.requests(`GET ${CIRCLES}`)).toHaveLength(1);
});
