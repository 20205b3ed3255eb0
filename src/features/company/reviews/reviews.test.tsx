import {
  fire,
  host,
  hostCalls,
  open,
  press,
  pressAll,
  pressTwice,
  reachEnd,
  screen,
  server,
  settle,
  stack,
  texts,
  toasts,
  type,
} from '@sandbox/testing';

test('a chip starts the list afresh, and the chosen one does nothing', async () => {
  await open('ShopAllComments');
  await reachEnd();
  await pressAll('最新', '最新');
  const asked = server
    .requests('GET /new/company/assessment/list')
    .map(({ query }) => [query.type, query.index].join());
  expect(asked).toEqual(['1,0', '1,10', '2,0']);
});

test('a like goes out once, on a review that names no tattooist too', async () => {
  const LIKE = 'POST /new/feeds/detail/like';
  server.reply('GET /new/company/assessment/detail', { _id: 'r', effectAssessment: 4, serviceAssessment: 0 });
  await open('ShopCommentDetail');
  const answer = server.hold(LIKE);
  await pressTwice('点赞');
  answer();
  await settle();
  expect(server.requests(LIKE)).toHaveLength(1);
  expect(texts()).toEqual(expect.arrayContaining(['效果超棒', '服务', '浏览 0', '点赞 1']));
});

test("the form says what is missing, and posts the camera's picture by form on Android too", async () => {
  await open('ShopEvaluateCreate', { platform: 'android' });
  await pressAll('总体5分', '效果4分', '环境3分', '发布', '服务1分', '发布');
  await type('请在此写下您的评价', '很好');
  await pressAll('发布', '选择纹身师');
  await pressTwice('阿澈');
  expect(toasts()).toEqual(['请完成评价！', '请填写文字！', '请选择纹身师！']);
  expect(stack()).toEqual(['ShopEvaluateCreate']);

  host.answer('SelectImages.select', '');
  await press('添加图片');
  await fire('imagePicker', ['/camera/shot.jpg']);
  expect(screen.getAllByTestId('picked-picture')).toHaveLength(1);
  await pressTwice('发布');
  expect(hostCalls('SelectImages.requestQiNiuServer')).toEqual([]);
  expect(server.bodies('POST /new/company/assessment')).toEqual([
    {
      image_urls: expect.stringMatching(/^\["http[^"]+\/cdn\/\d+"\]$/),
      content: '很好',
      companyId: '2001',
      atUserIds: '["10002"]',
      totalAssessment: '5',
      effectAssessment: '4',
      environmentAssessment: '3',
      serviceAssessment: '1',
    },
  ]);
});
