/*
 * Runs the creation of a shop from the user's side, against a simulated host and server. The first
 * test checks which logo reaches the application when uploads overlap, fail or are cancelled; the
 * second checks the way back from a rejection to an empty form.
 */
import {
  host,
  hostCalls,
  open,
  press,
  pressAll,
  pressTwice,
  server,
  settle,
  stack,
  texts,
  toasts,
  type,
} from '@sandbox/testing';

const FILE = 'POST /new/company/application';

/**
 * Host answers are set before the press that uses them. An empty path stands for a cancelled pick.
 */
async function pickLogo(path: string, key: string) {
  host.answer('SelectImages.selectAndCrop', path);
  host.answer('SelectImages.requestQiNiuServer', key);
  await press('上传店铺logo');
}

test('only the logo that shows is filed, and only once', async () => {
  await open('createShop', { platform: 'android' });
  for (const [row, text] of [
    ['店铺名称', '野火刺青'],
    ['详细地址', '安福路1号'],
  ] as const) {
    await press(row);
    await type('请填写', text);
    await press('确定');
  }
  await pressAll('选择地区', '北京市');
  await press('北京市', -1);
  await press('东城区');
  expect(texts()).toContain('北京市东城区');

  await pickLogo('/first.jpg', 'first');
  const startSlowUpload = server.hold('GET /new/qiniu/upload/token');
  await pickLogo('/slow.jpg', 'slow');
  await pickLogo('/broken.jpg', '-1');
  // The slow upload gets a good key and ends after its picture was replaced. Its address must be
  // ignored, so filing still complains about the logo.
  host.answer('SelectImages.requestQiNiuServer', 'slow');
  startSlowUpload();
  await settle();
  await press('下一步');
  expect(toasts().at(-1)).toBe('logo上传失败，请重试');

  await pickLogo('/last.jpg', 'last');
  // Cancelling must leave `last` in place, and the double press that follows must produce a single
  // application.
  await pickLogo('', 'cancelled');
  await pressTwice('下一步');
  expect(server.bodies(FILE)).toEqual([
    {
      city: '110000',
      province: '110000',
      area: '110101',
      name: '野火刺青',
      address: '安福路1号',
      logo: server.world.cdn('last'),
    },
  ]);
  expect(stack()).toEqual(['createShop', 'ShopCheckState']);
});

test('applying again takes the place of the rejection', async () => {
  // The status is text and `checkInfo` an object here, while the creation form passes a number
  // inside JSON text; the page takes both.
  await open('ShopCheckState', { params: { checkInfo: { applicationStatus: '2', remark: '地址不全' } } });
  expect(texts()).toContain('地址不全');
  await pressTwice('重新提交申请');
  expect(hostCalls('navigator.getBack')).toEqual([[false]]);
  expect(stack()).toEqual(['createShop']);
});
