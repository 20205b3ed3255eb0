/*
 * Checks the real-name form from its field rules to the page that follows a submission. Most tests
 * start from a complete stored record with the promise ticked, then change one thing. The expected
 * requests show which path was taken and that stored photos are not uploaded again.
 */
import {
  fire,
  host,
  open,
  press,
  pressAll,
  pressTwice,
  pushes,
  server,
  settle,
  texts,
} from '@sandbox/testing';
import { firstFault } from './nameForm';

const CONFIG = 'GET /new/user/authentication/config';
const PAID = 'POST /new/user/authentication/config';
const FREE = 'POST /new/user/authentication/config/prefectInformation';

const stored = {
  realName: '沈澈',
  idCard: '330106199203150018',
  imageFront: 'a',
  imageBack: 'b',
  image: 'c',
};

async function openTicked(record: object) {
  server.reply(CONFIG, { ...stored, ...record });
  await open('NameApprove', { platform: 'ios' });
  // Ticks the promise. A test that presses the same text again takes the tick away.
  await press('本人使用');
}

// Where a row has two faults, the one higher up in the form is reported. Fourteen characters are
// too many for a name, yet the Latin one passes: it has 15 with its two U+2006 spaces and 13
// without them.
test.each([
  [{ realName: '沈', idCard: '' }, '请输入有效姓名'],
  [{ realName: '沈'.repeat(14) }, '请输入有效姓名'],
  [{ realName: 'mi\u2006chael\u2006browne' }, undefined],
  [{ idCard: '1'.repeat(19), image: '' }, '身份证号长度为18'],
  [{ imageBack: '', image: '' }, '请上传身份证国徽面'],
])('the first fault of %j is %s', (change, fault) => {
  expect(firstFault({ ...stored, ...change })).toBe(fault);
});

test.each([
  [
    { authenticationType: 1, param: '%7B%22a%2525%22%3A1%7D' },
    PAID,
    [{ name: 'RNNameApprove', params: { state: { param: '{"a%25":1}' } } }],
  ],
  [{ authenticationType: 2 }, PAID, [{ name: 'RNNameApproveNew' }]],
  [{}, PAID, []],
  [
    { annualType: 0, authenticationType: 1 },
    FREE,
    [{ name: 'InformationInReview', params: { title: '实名认证' } }],
  ],
])('a record of %j is sent once, with its stored photos, and leads on', async (record, path, next) => {
  await openTicked({ ...record, giveType: 7 });
  await pressTwice('提交资料');
  // The number 7 is sent as the string '7', and annual is '1' on the free path as well.
  expect(server.bodies(path)).toEqual([{ ...stored, giveType: '7', annual: '1' }]);
  expect(server.requests('POST /upload')).toEqual([]);
  expect(pushes()).toMatchObject(next);
});

test('nothing is sent without the promise, and a refused form can be sent again', async () => {
  server.fail(PAID);
  await openTicked({});
  await pressAll('本人使用', '提交资料');
  expect(server.requests(PAID)).toHaveLength(0);
  // The first press ticks the promise again. Both submissions go out because the refusal ends the
  // first run before the second press.
  await pressAll('本人使用', '提交资料', '提交资料');
  expect(server.requests(PAID)).toHaveLength(2);
});

test('an application that is accepted after the user has left opens no fee step', async () => {
  await openTicked({ authenticationType: 1 });
  // Holding the reply makes sure that the user has left before the application is accepted.
  const release = server.hold(PAID);
  await pressAll('提交资料', '返回');
  release();
  await settle();
  expect([server.requests(PAID).length, pushes()]).toEqual([1, []]);
});

test('a cancelled pick keeps the photo, and a path from the camera is uploaded', async () => {
  await openTicked({});
  await press('上传手持证件照');
  await fire('imagePicker', ['/var/camera/1.jpg']);
  host.answer('SelectImages.select', '');
  await pressAll('上传身份证人像面', '提交资料');
  const [upload] = server.bodies('POST /upload');
  // Only the newly taken photo gets an uploaded key; the front and back keep their stored ones,
  // although a pick for the front was begun.
  expect(server.bodies(PAID)).toMatchObject([{ imageFront: 'a', imageBack: 'b', image: upload?.key }]);
});

test('once filed, the form follows the record that a paid fee changes; before, it keeps what was typed', async () => {
  const isOffered = () => texts().includes('提交资料');
  await openTicked({});
  // From now on the server would answer with a record in review. The first event must not load it,
  // since that would wipe what was typed; after the submission the same event must.
  server.reply(CONFIG, { status: 10 });
  await fire('userInfoChange');
  expect(isOffered()).toBe(true);
  await press('提交资料');
  await fire('userInfoChange');
  expect(isOffered()).toBe(false);
});

test('an application in review shows no form', async () => {
  server.reply(CONFIG, { status: 10 });
  await open('NameApprove');
  // The texts are joined, so one pattern can rule out the submit button and the name field
  // together.
  expect(texts().join()).not.toMatch(/提交资料|真实姓名|纹身师账号/);
});
