import {
  fire,
  hear,
  host,
  hostCalls,
  open,
  press,
  pressAll,
  pressTwice,
  server,
  stack,
  texts,
  toasts,
  type,
} from '@sandbox/testing';

const REVIEW = 'POST /user/commodity/comment';

test('a review needs a text, stays after a refusal, and is accepted once', async () => {
  const sent = hear('commentSubmitSuccess');
  await open('Comment');
  await pressAll('3星', '发布好评');
  await type('商品还满足你的期待吗？说说你的使用心得，分享给想买的他们吧', '顺手');
  const mend = server.fail(REVIEW);
  await press('发布好评');
  expect([toasts(), texts().includes('一般')]).toEqual([['请填写文字！'], true]);

  mend();
  await pressTwice('发布好评');
  expect(server.sent.map(({ body }) => body)).toMatchObject([
    {},
    { content: '顺手', pics: '[]', level: '3', from: '1' },
  ]);
  expect([sent.mock.calls.length, stack()]).toEqual([1, []]);
});

test('the album is asked for what still fits, and a cancelled pick adds nothing', async () => {
  await open('Comment');
  host.answer('SelectImages.select', '');
  await fire('imagePicker', ['file:///a.jpg', { uri: 'file:///b.jpg' }]);
  await pressAll('2/3', '相册');
  expect(hostCalls('SelectImages.select')[0]?.[0]).toBe(1);
  host.answer('SelectImages.onClickCamera', 'file:///c.jpg');
  await pressAll('2/3', '拍照');
  expect(texts().join()).not.toMatch(/\/3|添加图片/);
});

test("feedback on a sticker order goes to the sticker shop with the order's id alone", async () => {
  const feedback = 'POST /mall/sticker/user/order/feedback';
  await open('FanMarketSkuComment', { params: { orderId: '7', source: 'feedback' } });
  expect(texts()).toContain('1/9');
  await type(/^说说您对哪里不满意/, ' ');
  await press('提交');
  expect(server.bodies(feedback)).toEqual([{ _id: '7', content: ' ', pics: '[]', from: '1' }]);
});
