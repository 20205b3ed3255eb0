import { createHash } from 'node:crypto';
import { consoleOutput, host, server } from '@sandbox/testing';
import { settings } from '@/app/settings/settings';
import {
  appealAPI,
  bindPhoneAPI,
  captchaRegisterAPI,
  captchaThirdRegisterAPI,
  changePhoneNumAPI,
  getCaptchaAPI,
  thirdRegisterWithoutPhoneAPI,
} from './api';

const phoneNum = '13800000000';
// As a screen holds it: with more fields than any one request takes.
const info = { countryCode: 86, phoneNum, captcha: '654321', tattooer: 30, password: 'secret-pw' };
/**
 * It has no `uid`, so the bodies expected below have none either.
 */
const apple = { type: 4, openId: 'open-id', identityToken: 'apple-proof' };

const md5 = (text: string) => createHash('md5').update(text).digest('hex');

/**
 * Rebuilds the token apart from the code under test: an inner md5 over subject, timestamp and
 * first word, then an outer one over that digest, the timestamp and the second word. It reads the
 * clock itself, so it matches only while the clock shows the millisecond in which the request was
 * made.
 */
function tokenOver(subject: string, secondWord: string) {
  const timestamp = String(Date.now());
  return {
    timestamp,
    token: md5(md5(subject + timestamp + settings.tokenFirstWord) + timestamp + secondWord),
  };
}

beforeEach(() => {
  // Encrypting 13800000000 gives `<13800000000>`, which the tests expect percent-encoded, as
  // `%3C13800000000%3E`.
  server.reply('*');
  host.answer('ModelUtils.encrypt', (text: string) =>
    JSON.stringify({ encryptedData: `<${text}>`, key: 'k' }),
  );
});

test('a captcha request carries the number encrypted, and a token made over the clear number', async () => {
  await getCaptchaAPI({ ...info, captchaType: 2, type: 3 });
  const query = server.sent[0]?.query;
  expect(query).toMatchObject({ captchaType: '2', type: '3', encryptedData: `%3C${phoneNum}%3E`, key: 'k' });
  expect(query).toMatchObject(tokenOver(phoneNum, settings.tokenSecondWord));
  expect(query).not.toHaveProperty('phoneNum');
});

// The numbers of `info` are expected as text, 86 as `86`. Comparing whole bodies also proves that
// the password of `info` stays behind. In the first case `%3D` is the equals sign that joins
// number and captcha.
test.each([
  [
    'registering',
    () => captchaRegisterAPI(info),
    { countryCode: '86', tattooer: '30', encryptedData: `%3C${phoneNum}%3D654321%3E`, key: 'k' },
  ],
  [
    'registering an outside account',
    () => captchaThirdRegisterAPI({ ...info, ...apple }),
    { ...apple, type: '4', countryCode: '86', phoneNum, captcha: '654321', tattooer: '30' },
  ],
  [
    'changing the number',
    () => changePhoneNumAPI(info),
    { countryCode: '86', phoneNum, phonenum: phoneNum, captcha: '654321' },
  ],
])('%s sends its own fields and no others', async (_case, call, body) => {
  await call();
  expect(server.sent[0]?.body).toEqual(body);
});

test('an outside account without a phone proves itself with a word of its own', async () => {
  await thirdRegisterWithoutPhoneAPI({ ...info, ...apple });
  const token = tokenOver('open-id', settings.tokenThirdPartyWord);
  expect(server.sent[0]?.body).toEqual({ type: '4', tattooer: '30', openId: 'open-id', ...token });
});

test('nothing is sent when the host cannot encrypt', async () => {
  host.answer('ModelUtils.encrypt', '');
  // The three calls cover both phone helpers and the direct use of `withEncrypted`. The failure
  // has to arrive as a resolved reply with a message, since a rejection would make `Promise.all`
  // throw.
  const replies = await Promise.all([
    getCaptchaAPI({ ...info, captchaType: 1, type: 1 }),
    captchaRegisterAPI(info),
    bindPhoneAPI({ phone: phoneNum, token: '654321', use: 2 }),
  ]);
  for (const res of replies) expect(res).toMatchObject({ isOk: false, data: { msg: expect.any(String) } });
  expect(server.sent).toEqual([]);
});

test('what identifies a person stays out of the log', async () => {
  await appealAPI({ oldPhoneNum: phoneNum, newPhoneNum: '612345', idCard: 'H1234567', name: '林小满' });
  await captchaThirdRegisterAPI({ ...info, ...apple });
  // Turning the whole log into one string lets a single pattern find a value at any depth.
  expect(JSON.stringify(consoleOutput.logs)).not.toMatch(
    /13800000000|612345|H1234567|林小满|654321|apple-proof/,
  );
});
