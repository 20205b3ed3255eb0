/*
 * Checks that the new password screen refuses bad input before anything is sent, and that two
 * presses during one held request close the flow a single time.
 */
import { hostCalls, open, press, server, settle, texts, type } from '@sandbox/testing';

/**
 * Leaving out the second argument repeats the first, which gives a matching pair.
 */
async function submit(password: string, rePassword = password) {
  await type('请输入新密码', password);
  await type('再次输入新密码', rePassword);
  await press('确定');
}

test.each([
  ['abc', 'abd', '输入2次密码不一致 请重新输入'],
  ['abcde', 'abcde', '密码长度不能小于6'],
])('"%s" and "%s" are refused', async (password, rePassword, message) => {
  await open('SetPassword');
  await submit(password, rePassword);
  expect(texts()).toContain(message);
  expect(server.sent).toEqual([]);
});

test('two successful presses close the flow once', async () => {
  await open('SetPassword', { platform: 'android' });
  const release = server.hold('PUT /new/users/password');
  await submit('abcdef');
  await press('确定');
  release();
  await settle();
  expect(hostCalls('navigator.getBackTime')).toEqual([[3]]);
});
