import { times } from '@sandbox/seed/lists';
import {
  fire,
  host,
  hostCalls,
  lastPush,
  open,
  press,
  reachEnd,
  server,
  show,
  texts,
} from '@sandbox/testing';
import type { AttentionMessage } from '../types';
import { AttentionMessageItem } from './AttentionMessageItem';
import { CircleFollowingTab } from './CircleFollowingTab';

const NOTICES = 'GET /new/users/followings/notice/list';

const feedInfo = { _id: 'f', content: '锦鲤', userInfo: { userId: 9, nickname: '阿树' } };
const pictureSetInfo = { _id: 's', title: '花草' };
const interlocutionInfo = { interLocutionId: 'q', title: '疼吗' };
const companyInfo = { companyId: 'c', name: '墨斋' };
const activityInfo = {
  type: 1,
  discountContent: { consumption: 100, reduction: 20 },
  availableNum: 50,
  receiveNum: 12,
};

test.each<[Omit<AttentionMessage, '_id'>, string, string, object]>([
  [{ type: 1, followUserInfo: feedInfo.userInfo }, '阿树', 'User', { userId: '9' }],
  [{ type: 2, feedInfo }, '0个赞', 'CycleDetail', feedInfo],
  [{ type: 3, pictureSetInfo }, '花草', 'PicturesDetail', { _id: 's' }],
  [{ type: 4, feedInfo, comment: '好看' }, '锦鲤', 'CycleDetail', feedInfo],
  [{ type: 5, interlocutionInfo }, '【话题】疼吗', 'QuestionAndAnswer', { _id: 'q' }],
  [{ type: 6, feedInfo }, '发布了新动态', 'CycleDetail', feedInfo],
  [{ type: 7, feedInfo }, '阿树 发布了', 'User', { userId: '9' }],
  [{ type: 8, pictureSetInfo }, '查看图集', 'PicturesDetail', { _id: 's' }],
  [
    { type: 8, pictureSetInfo, pictureSetPicInfo: { _id: 'p' } },
    '来自图集：花草',
    'ImageDetail',
    { _id: 'p' },
  ],
  [{ type: 9, companyInfo }, '店铺：墨斋', 'ShopWorks', { companyId: 'c', canEdit: false }],
  [{ type: 10, companyInfo }, '有新纹身师加入', 'RNShop', { companyId: 'c' }],
  [
    { type: 11, companyInfo, specialTattooInfo: { _id: 'o', price: 99 } },
    '￥99',
    'SalesDetail',
    { _id: 'o' },
  ],
  [{ type: 12, companyInfo, activityInfo }, '剩38张', 'RNShop', { companyId: 'c' }],
  [{ type: 13, feedInfo, interlocutionInfo }, '查看话题', 'QuestionAndAnswer', { _id: 'q' }],
])('update %# opens its subject', async (update, target, name, params) => {
  await show(<AttentionMessageItem data={{ _id: '1', ...update }} />);
  host.followNavigation = false;
  await press(target);
  expect(lastPush()).toMatchObject({ name, params });
});

test('a comment shows its emoji, not their codes', async () => {
  await show(<AttentionMessageItem data={{ _id: '1', type: 4, feedInfo, comment: '好看/{zan}！' }} />);
  expect(texts()).toContain('他的评论 ：好看！');
});

test('only the picture of a circle’s header opens the circle', async () => {
  await show(
    <AttentionMessageItem
      data={{ _id: '1', type: 7, feedInfo, topicInfo: { topicId: 't', title: '水墨' } }}
    />,
  );
  host.followNavigation = false;
  await press('“水墨”');
  await press('查看圈子');
  expect(hostCalls('JSActivity.go')).toEqual([['1', 'topicDetail', { topicId: 't' }]]);
});

test('bare and unknown updates break nothing, and only an empty page ends the list', async () => {
  const list = times(15, (type) => ({
    _id: `u${type}`,
    type: 14 - type,
    userInfo: { nickname: `用户${14 - type}` },
  }));
  server.reply(NOTICES, ({ query }) => (query.index === '0' ? { list } : null));
  await open('AttentionMessages');
  for (let turn = 0; turn < 3; turn++) await reachEnd();
  expect(server.requests(NOTICES).map(({ query }) => query.index)).toEqual(['0', '15']);
  expect(texts()).toContain('用户12');
  expect(texts().join()).not.toMatch(/用户14|没有更多数据/);
});

test('the tab has no guide, and marks every row of a post that was collected elsewhere', async () => {
  const list = [
    { type: 6, feedInfo: { _id: 5 } },
    { type: 1 },
    { type: 7, feedInfo: { _id: 5 } },
    { type: 6, feedInfo },
  ];
  server.reply('GET /new/users/followings/data/list', { list });
  await show(<CircleFollowingTab />);
  await fire('feedCollect', { _id: '5', isFavorite: true });
  expect(texts().filter((text) => /收藏|我知道了/.test(text))).toEqual([' 已收藏', ' 已收藏', ' 收藏']);
});
