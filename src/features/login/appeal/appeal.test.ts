/*
 * Walks through the whole appeal as a user would, first taking a refusal at three steps: wrong
 * hidden digits, an unusable new number and a malformed card number.
 */
import { open, press, pressAll, server, settle, stack, texts, toasts, type } from '@sandbox/testing';

const APPEAL = 'POST /new/users/appeal';

async function enterHidden(digits: string) {
  // Places count from 0 but the labels from 1, hence the added one.
  for (const [place, digit] of digits.split('').entries()) await type(`隐藏的第${place + 1}位数字`, digit);
  await press('下一步');
}

test('an appeal proves the old number, a new one and the person, then waits', async () => {
  await open('AppealEnter');
  await press('开始申诉');
  await enterHidden('0002');
  expect(texts()).toContain('原手机号输入错误 请重新输入');
  await enterHidden('0001');

  await type('请输入新手机号', '13800010002');
  await press('下一步');
  await press('我知道了');
  await type('请输入新手机号', '13900005678');
  await press('下一步');
  await type('验证码', '123456');

  await type('请输入姓名', '林小满');
  await type('请输入身份证号', '1');
  await press('确定');
  expect(toasts()).toEqual(['身份证号格式不正确']);
  await type('请输入身份证号', '330106199001010000');
  // Holding the reply back makes the second press land while the first request is still running.
  const release = server.hold(APPEAL);
  await pressAll('确定', '确定');
  release();
  await settle();

  // One request is the refused one with card number `1`; the double press adds just one more.
  expect(server.requests(APPEAL)).toHaveLength(2);
  expect(server.requests(APPEAL)[1]?.body).toEqual({
    oldCountryCode: '86',
    oldPhoneNum: '13800010001',
    newCountryCode: '86',
    newPhoneNum: '13900005678',
    name: '林小满',
    idCard: '330106199001010000',
  });
  expect(stack()).toEqual(['AppealEnter', 'AppealCheck']);
});
