/*
 * Checks what the API calls send, where the payload tests check what they return. Before each test
 * the server gets a general answer, so a call can finish and its request be read back from the
 * server's record. The table compares path, query and body as a whole; the later groups cover the
 * request token and the fields that the host app encrypts before they leave the device.
 */
import { createHash } from 'node:crypto';
import { thirdRegisterAPI } from '@/features/login/registrationApi';
import { getHotFansShowAPI } from '@/features/publish/shows/api';
import { getScheduleAllAPI } from '@/features/schedule/api';
import { host, server, toasts } from '@sandbox/testing';
import { deviceParams } from '../http/deviceParams';
import { getRegisterCaptchaAPI, getUnusualCodeAPI } from './captcha';
import { editEmploymentAPI, publishEmploymentAPI, type EmploymentDraft } from './employment';
import { getLatestFeedsAPI, getSuCaiListAPI } from './feedLists';
import { followAPI } from './following';
import { saveUserInfo } from './profile';
import { publishFeedWithDataAPI, publishQuestionAPI } from './publishing';
import { getTattooRankList } from './rankings';
import { makeRequestToken } from './requestToken';
import { searchA } from './search';
import { loginAPI } from './session';
import { getTopicFeedsAPI } from './topics';

const phone = '13800138000';

/** The one request sent, less the device's fields. */
async function sentRequest() {
  const device = await deviceParams();
  // Guards the [0] below: a call that sends nothing, or sends a second request, fails here.
  expect(server.sent).toHaveLength(1);
  return server.sent.map(({ method, path, query, body }) => ({
    to: `${method} ${path}`,
    query: Object.fromEntries(Object.entries(query).filter(([name]) => !(name in device))),
    body,
  }))[0];
}

beforeEach(() => void server.reply('*'));

/**
 * Token and timestamp change with the clock, so only their presence as text is checked here; the
 * digest has its own test below.
 */
const captchaQuery = { phonenum: phone, token: expect.any(String), timestamp: expect.any(String) };
/**
 * `userId` is not among the fields that `saveUserInfo` picks, so it must be missing from the body,
 * while the blank `faith` must stay.
 */
const wholeRecord = { nickname: '阿青', faith: '', userId: 7 };
/**
 * The fan show call keeps this index but sends type 2 in place of the caller's 1.
 */
const pagedWithType = { index: 20, type: 1 };

// Numbers are expected as text because they are read back from the request. A row names only the
// parts that carry something: `followAPI` is a POST whose `userId` travels in the query, so its
// body has to be empty.
test.each<[string, () => Promise<unknown>, { query?: object; body?: object }]>([
  ['GET /new/users/register/captcha', () => getRegisterCaptchaAPI({ phone }), { query: captchaQuery }],
  [
    'GET /new/users/third/register/yuyin/captcha',
    () => getRegisterCaptchaAPI({ phone, third: true, yuyin: true }),
    { query: captchaQuery },
  ],
  [
    'GET /new/users/else/where/login/check/captcha',
    () => getUnusualCodeAPI({ phone }),
    { query: captchaQuery },
  ],
  [
    'POST /new/users/third/register',
    () => thirdRegisterAPI({ phone, openId: 'o' }),
    { body: { phonenum: phone, openId: 'o', tattooer: '0', haveTattoo: '1' } },
  ],
  ['POST /new/users/info', () => saveUserInfo(wholeRecord), { body: { nickname: '阿青', faith: '' } }],
  ['POST /new/followers', () => followAPI(7), { query: { userId: '7' } }],
  ['GET /new/feeds/latest/fans', () => getLatestFeedsAPI(null, true), { query: { limit: '10' } }],
  ['GET /new/feeds/latest/', () => getLatestFeedsAPI(null, false, false), { query: { limit: '30' } }],
  [
    'GET /new/channel/feeds',
    () => getSuCaiListAPI('龙', ''),
    { query: { limit: '20', key: '龙', index: '', channelId: 'sucai', isFull: '0' } },
  ],
  ['PUT /new/feeds', () => publishQuestionAPI({ wxnum: 'wx' }), { body: { type: '5', wxNum: 'wx' } }],
  [
    'GET /new/showFans/list',
    () => getHotFansShowAPI(pagedWithType),
    { query: { limit: '20', index: '20', type: '2' } },
  ],
  [
    'GET /new/topic/feeds/list',
    () => getTopicFeedsAPI('t', 0),
    { query: { limit: '20', topicId: 't', param: '0', time: '0' } },
  ],
  [
    'GET /new/tattooers/rank/list',
    () => getTattooRankList({ type: 1 }),
    { query: { limit: '20', type: '1', province: '', city: '', area: '', sameCity: '', index: '0' } },
  ],
  ['GET /new/users/schedule/all', () => getScheduleAllAPI(2, 0), { query: { limit: '20', action: '2' } }],
  ['GET /suggest/search_keyword', () => searchA('龙'), { query: { data: '龙' } }],
])('%s', async (to, call, fields) => {
  await call();
  // The row's fields override the empty defaults, so an unexpected parameter in a part that the
  // row leaves out fails as well.
  expect(await sentRequest()).toEqual({ to, query: {}, body: {}, ...fields });
});

// Null means no tab, whereas 0 is a real one, as the table's row with param 0 shows; a plain
// truthiness test would mix them up.
test("a circle's posts are not asked for without a tab", async () => {
  expect((await getTopicFeedsAPI('t', null)).isOk).toBe(false);
  expect(server.sent).toEqual([]);
});

// Passing undefined brings in the default second word from the settings, which is `trial` here.
test.each([
  [undefined, 'trial'],
  ['other', 'other'],
])('the request token nests two digests over its own timestamp (second word %s)', (given, word) => {
  // Node's own MD5 serves as an independent check on the library that `makeRequestToken` uses.
  const md5 = (text: string) => createHash('md5').update(text).digest('hex');
  const timestamp = Date.now();
  const token = md5(`${md5(`${phone}${timestamp}demo`)}${timestamp}${word}`);
  expect(makeRequestToken(phone, given)).toEqual({ timestamp, token });
});

describe('encrypted fields', () => {
  const post: EmploymentDraft = { _id: 'p', phonenum: phone };
  // Each row holds a name, the call, the clear text handed to the encryption and the fields that
  // still travel openly. Login joins account and password with an equals sign and drops the U+2006
  // space inside the password. The phone given as a number must reach the encryption as text.
  const calls: [string, () => Promise<unknown>, string, object][] = [
    [
      'login',
      () => loginAPI({ account: phone, password: 'pw', countryCode: 86 }),
      `${phone}=pw`,
      { countryCode: '86' },
    ],
    [
      'a login whose password was shown, and typed as pinyin,',
      () => loginAPI({ account: phone, password: 'zhang\u2006wei', countryCode: 86 }),
      `${phone}=zhangwei`,
      { countryCode: '86' },
    ],
    ['a new job post', () => publishEmploymentAPI(post), phone, { _id: 'p' }],
    [
      'an edited job post, whose phone came as a number,',
      () => editEmploymentAPI({ ...post, phonenum: Number(phone) as never }),
      phone,
      { _id: 'p' },
    ],
    [
      'a second-hand post',
      () => publishFeedWithDataAPI({ type: '8', phonenum: phone }),
      phone,
      { type: '8' },
    ],
  ];

  test.each(calls)(
    '%s sends the ciphertext encoded twice, in place of the text',
    async (_name, call, text, rest) => {
      // The host answers with JSON text, not with an object.
      const encrypt = jest.fn(() => JSON.stringify({ encryptedData: 'a+b/=', key: 'k+' }));
      host.answer('ModelUtils.encrypt', encrypt);
      await call();
      expect(encrypt).toHaveBeenCalledWith(text);
      // Reading the request undoes one encoding, so a+b/= still shows the other as a%2Bb%2F%3D,
      // while the key, encoded once, arrives plain. The whole body is compared, so a clear phone
      // number or password left in it would fail.
      expect((await sentRequest())?.body).toEqual({ ...rest, encryptedData: 'a%2Bb%2F%3D', key: 'k+' });
    },
  );

  // Covers an answer that is no JSON, one that is null, one without ciphertext and a rejected
  // call. In none of them may the request go out with the clear text instead.
  test.each(['', 'null', '{"key":"k"}', () => Promise.reject(new Error('no key'))])(
    'the answer %p sends nothing and gives a failure to show',
    async (answer) => {
      host.answer('ModelUtils.encrypt', answer);
      for (const [, call] of calls) {
        // The result brings a message but no toast appears, so showing it is left to the caller.
        expect(await call()).toMatchObject({
          isOk: false,
          isToast: false,
          data: { msg: expect.any(String) },
        });
      }
      expect(server.sent).toEqual([]);
      expect(toasts()).toEqual([]);
    },
  );

  // The first draft is a second-hand post without a number to encrypt; the second has a number,
  // but its type sends it straight to `putFeed`. No encryption answer is set up here.
  test.each([
    { type: '8', phonenum: '' },
    { type: '5', phonenum: phone },
  ])('the post %j goes out as it is', async (draft) => {
    await publishFeedWithDataAPI(draft);
    expect((await sentRequest())?.body).toEqual(draft);
  });
});
