import { expect, test } from './support/test';

test('a report survives a picture that fails to upload, and is sent at the second try', async ({ phone }) => {
  const reports: URLSearchParams[] = [];
  phone.page.on('request', (request) => {
    if (request.url().includes('/new/accuse')) reports.push(new URLSearchParams(request.postData() ?? ''));
  });
  let uploads = 0;
  await phone.page.route('**/cdn/upload', (route) => (++uploads === 2 ? route.abort() : route.continue()));

  await phone.open('Accuse', { platform: 'android' });
  await phone.tap('垃圾广告');
  await phone.field(/^请详细描述/).fill('一直在发广告');
  await phone.see('6/200');
  await phone.tap('添加图片');
  for (const picture of [1, 2, 3]) await phone.tap(`示例图片 ${picture}`);
  await phone.tap('完成');

  await phone.tap('提交');
  await phone.expectToast('第2上传失败，请重试或者查看网络！');
  await expect(phone.page.getByTestId('loading')).toHaveCount(0);
  expect(reports).toEqual([]);

  await phone.tap('提交');
  await phone.expectToast('举报成功！');
  await phone.seeNo('举报详情');
  expect([...(reports[0]?.keys() ?? [])].filter((field) => field.startsWith('evidence_image'))).toHaveLength(
    3,
  );
});
