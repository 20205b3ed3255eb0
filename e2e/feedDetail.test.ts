import { ids } from '@sandbox/seed/ids';
import { expect, test } from './support/test';

const FIELD = '写下你的评论...';

test('a reader likes, collects and follows, then follows one of the likers', async ({ phone }) => {
  await phone.open('FeedDetail', { params: { _id: ids.feeds.answer } });
  await phone.tap('点赞');
  await expect(phone.label('取消点赞')).toBeVisible();
  await phone.tap('+ 关注');
  await phone.see('已关注');
  await phone.tap('收藏');
  await phone.see('已收藏');

  await phone.tap(/位用户点赞/);
  await phone.expectScreen('FeedLikeUserList');
  await phone.tap('关注');
  await phone.expectToast('关注成功！');
});

test('a comment with a picture is written and answered, and the answer deleted', async ({ phone }) => {
  await phone.open('FeedDetail', { params: { _id: ids.feeds.noComments } });
  await phone.see('收藏');
  await phone.answer('SelectImages.select', `${phone.origin}/cdn/work-rose-1_W_750X750`);
  await phone.tap(FIELD);
  await phone.field(FIELD).fill('我也有一个');
  await phone.tap('添加图片');
  await phone.tap('发送');
  await phone.see('1条评论');
  await expect(phone.label('评论图片1')).toBeInViewport();

  await phone.tap('我也有一个');
  await phone.field(/^回复 /).fill('补一句');
  await phone.tap('发送');
  await phone.see('2条评论');

  await phone.hold(phone.text(/：补一句/));
  await phone.tap('删除');
  await phone.see('1条评论');
  await phone.seeNo(/补一句/);
});

test('among all replies of a comment, one is answered and one reported', async ({ phone }) => {
  await phone.open('FeedDetail');
  await phone.tap('查看全部评论');
  await phone.see('全部回复');
  await phone.tap(/是个狠人/);
  await phone.field(/^回复 /).fill('确实');
  await phone.tap('发送');
  await expect(phone.text(/^回复.+：确实$/)).toBeInViewport();

  await phone.hold(phone.text(/是个狠人/));
  await phone.tap('举报');
  await phone.expectPush('Accuse', {
    accuseType: 4,
    commentId: `${ids.comments.sixReplies}-reply-2`,
    content: '是个狠人',
  });
});

test('staff copy a post to the selection and mark a comment hot', async ({ phone }) => {
  await phone.open('FeedDetail', { user: 'staff', params: { _id: ids.feeds.textOnly } });
  await phone.tap('管理');
  await phone.tap('推荐到精选');
  await phone.expectToast('操作成功');
  await phone.tap('管理');
  await phone.see('从精选删除');
  await phone.tap('取消操作');

  await phone.tap('设为热评');
  await phone.see('确定将此条评论设置为热评？');
  await phone.tap('确定');
  await phone.see('取消热评');
});

test("a tattooist without real-name approval cannot comment on a fan's post", async ({ phone }) => {
  const sent: string[] = [];
  phone.page.on('request', (request) => request.method() === 'PUT' && sent.push(request.url()));
  await phone.open('FeedDetail', { user: 'tattooist', params: { _id: ids.feeds.byFan } });
  await phone.page.evaluate(() => window.host.setState({ userInfo: { userId: 1, sector: 30, v: 0 } }));
  await phone.see('收藏');
  await phone.tap(FIELD);
  await phone.field(FIELD).fill('来找我做');
  await phone.tap('发送');
  await phone.see(/不能对爱好者动态发表评论/);
  await phone.tap('立即认证');
  await phone.expectScreen('NameApprove');
  expect(sent).toEqual([]);
});

test('a hot comment far down a long list is reached too', async ({ phone }) => {
  const comment_list = Array.from({ length: 150 }, (_, n) => ({ _id: n, content: `第${n}楼` }));
  await phone.page.route('**/new/feeds/common/detail*', (route) =>
    route.fulfill({ json: { data: { comment_list } } }),
  );
  await phone.open('FeedDetail', {
    params: { _id: ids.feeds.rich, commentId: '120', needScrollToIndex: true },
  });
  await expect(phone.text('第120楼')).toBeInViewport();
});

test('opened for a hot comment, the list brings it to the top, under the author bar', async ({ phone }) => {
  const params = { _id: ids.feeds.rich, commentId: ids.comments.sixReplies, needScrollToIndex: true };
  await phone.open('HotCommentToFeedDetail', { params });
  await expect.poll(async () => (await phone.text(/鱼尾那一下/).boundingBox())?.y).toBeLessThan(170);
  await expect(phone.text(/鱼尾那一下/)).toBeInViewport();
  await phone.seeNo('动态详情');
});
