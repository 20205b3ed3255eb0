import {
  hear,
  host,
  hostCalls,
  open,
  ORIGIN,
  press,
  pressAll,
  pressTwice,
  server,
  settle,
  stack,
  texts,
  toasts,
} from '@sandbox/testing';

const APPLY = 'POST /new/femaleTattoo/applyForFemaleTattoo';

async function pickPhoto(answer = `${ORIGIN}/cdn/avatar-woman-1`) {
  host.answer('SelectImages.select', answer);
  await press('选择头像');
}

async function fillIn() {
  await open('GirlTattooApply', { platform: 'ios' });
  await pickPhoto();
  await pressAll('所在城市', '确定', '擅长风格', '水墨', '图腾', '保存', '从业时间', '确定', '本人使用');
}

test('the checks come in order, after the promise, and a cancelled pick is no photo', async () => {
  await open('GirlTattooApply', { platform: 'android' });
  await pressAll('提交资料', '本人使用');
  await pickPhoto('');
  await press('提交资料');
  await pickPhoto();
  await pressAll('提交资料', '所在城市', '确定', '提交资料');
  await pressAll('擅长风格', '水墨', '图腾', '几何', '暗黑', '保存', '提交资料');
  expect(toasts()).toEqual(['请选头像', '请选择城市', '请选择擅长风格', '最多可选3个标签', '请选择从业时间']);
  expect(server.sent).toEqual([]);
});

test('two taps send one application, with the measured photo, and leave once', async () => {
  const applied = hear('femaleTattooApplied');
  await fillIn();
  const release = server.hold(APPLY);
  await pressTwice('提交资料');
  release();
  await settle();
  expect(server.bodies(APPLY)).toEqual([
    {
      province: '110000',
      city: '110000',
      area: '110101',
      employmentYear: '2005',
      tattooStyle: '水墨#图腾',
      avatar: expect.stringMatching(/^http.*\/\d+_750X1000$/),
    },
  ]);
  expect([hostCalls('navigator.getBack').length, applied.mock.calls.length]).toEqual([1, 1]);
});

test('a refusal under a success status keeps the form', async () => {
  server.fail(APPLY, { status: 200, code: 3, msg: '照片不清晰' });
  await fillIn();
  await press('提交资料');
  expect(toasts()).toEqual(['照片不清晰']);
  expect(stack()).toEqual(['GirlTattooApply']);
  expect(texts()).toContain('水墨 图腾');
  expect(texts()).not.toContain('提交数据...');
});
