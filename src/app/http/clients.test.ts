/*
 * Runs the HTTP clients against a simulated server, host and console. The first group looks at
 * what reaches `fetch`: address, query and body. The later ones look at what comes back, from
 * decoding and time-outs to toasts, and at what the log reveals. A catch-all reply is set before
 * each test, and tests about particular replies set their own over it.
 */
import { advance, consoleOutput, host, hostCalls, launch, server, toasts } from '@sandbox/testing';
import { appHttp, marketHttp, nHttp } from './clients';
import { isReplyLost } from './response';

const TIMED_OUT = '请求超时，当前网络不稳定，请检查网络！';
const OFFLINE = '当前网络不可用，请检查网络！';

/** What the last request handed to `fetch`, undecoded. */
function watchFetch() {
  // The spy calls through, so the simulated server still answers. Call this before the request,
  // and the function it returns afterwards.
  const spy = jest.spyOn(globalThis, 'fetch');
  return () => {
    const [url, init] = spy.mock.calls.at(-1) ?? [];
    return { url: typeof url === 'string' ? url : '', ...init };
  };
}

beforeEach(() => void server.reply('*'));

describe('requests', () => {
  test.each([
    ['ios', '1'],
    ['android', '0'],
  ] as const)("on %s the device's fields replace the caller's", async (platform, code) => {
    await launch({ platform });
    host.answer('sales.location', '120.15,30.28');
    // `platform` and `location` collide with device fields, which are spread last and win; `kept`
    // collides with none and survives.
    await appHttp.post('/a', { params: { platform: 7, location: 'mine', kept: 'yes' } });
    expect(server.sent.at(-1)?.query).toEqual({
      kept: 'yes',
      platform: code,
      version: '5.8.0',
      sw: '375',
      sh: '812',
      appName: 'qrln',
      fromChannel: 'app',
      machineType: expect.any(String),
      systemVer: expect.any(String),
      location: '120.15,30.28',
    });
  });

  // A path gives the same address with or without its slash. A whole address ignores the base, and
  // as this one already has a question mark, the query goes on with an ampersand.
  test.each([
    [appHttp, 'new/users', 'http://127.0.0.1/api/new/users?platform='],
    [appHttp, '/new/users', 'http://127.0.0.1/api/new/users?platform='],
    [appHttp, 'https://cdn.example/pic?imageInfo', 'https://cdn.example/pic?imageInfo&platform='],
    [marketHttp, '/cart/list', 'http://127.0.0.1/market/cart/list?platform='],
  ])('address %#', async (client, url, start) => {
    const sent = watchFetch();
    await client.get(url);
    expect(sent().url.slice(0, start.length)).toBe(start);
    expect(sent().credentials).toBe('include');
  });

  test('the plain client sends its own query alone, with lists as pairs and records as JSON', async () => {
    const sent = watchFetch();
    // The empty list yields no pairs, and `gone` and `unset` are filtered out as null or
    // undefined. `blank` and `zero` are falsy but stay.
    const params = { ids: [1, 2], none: [], sku: { a: 1 }, blank: '', zero: 0, gone: null, unset: undefined };
    await nHttp.get('https://other.example/x', { params });
    expect(decodeURIComponent(sent().url)).toBe(
      'https://other.example/x?ids[]=1&ids[]=2&sku={"a":1}&blank=&zero=0',
    );
    expect(hostCalls('sales.location')).toEqual([]);
  });

  test('a query escapes its texts, even one cut in the middle of an emoji', async () => {
    const sent = watchFetch();
    // The lone surrogate would make `encodeURIComponent` throw; `URLSearchParams` turns it into
    // U+FFFD, hence `%EF%BF%BD`. The real plus is already `%2B` by the time the pluses that stand
    // for spaces become `%20`.
    await nHttp.get('https://other.example/x', { params: { key: '鱼 a+b&c=\ud83d' } });
    expect(sent().url).toBe('https://other.example/x?key=%E9%B1%BC%20a%2Bb%26c%3D%EF%BF%BD');
  });

  test("pinyin goes out without the keyboard's gaps, wherever it stands", async () => {
    const sent = watchFetch();
    const text = 'zhang\u2006wei\u2006%';
    // `twice` is escaped here and again by the form, so its gaps would go out as
    // `%25E2%2580%2586`. Its percent sign goes out as `%2525`, which the server decodes once to
    // `%25`.
    const data = { text, twice: encodeURI(text), json: JSON.stringify({ text }) };
    await nHttp.post('https://other.example/x', { params: { record: { text } }, data });
    expect(server.sent[0]).toMatchObject({
      query: { record: '{"text":"zhangwei%"}' },
      body: { text: 'zhangwei%', twice: 'zhangwei%25', json: '{"text":"zhangwei%"}' },
    });
    await nHttp.delete('https://other.example/x', { data: { text } });
    expect(sent().body).toBe('{"text":"zhangwei%"}');
  });

  const FORM = 'application/x-www-form-urlencoded';
  test.each([
    [
      'post',
      { tags: ['a', 'b'], none: [], text: '1&2=+' },
      FORM,
      'tags%5B%5D=a&tags%5B%5D=b&text=1%262%3D%2B',
    ],
    ['put', { bare: null, unset: undefined, blank: '' }, FORM, 'bare&blank='],
    ['post', undefined, FORM, ''],
    ['delete', { openId: 'o', type: 1 }, 'application/json', '{"openId":"o","type":1}'],
  ] as const)('%s encodes %j', async (method, data, type, body) => {
    const sent = watchFetch();
    await appHttp[method]('/a', { data });
    expect(sent()).toMatchObject({ method: method.toUpperCase(), headers: { 'Content-Type': type }, body });
  });
});

describe('replies', () => {
  // The HTTP status decides `isOk`, and `code` has no say. The optional fifth value is the
  // expected `isReplyLost`: a 504 counts as lost even with a message, while a 500 with a message
  // is the server's own failure.
  test.each([
    [200, '{"code":7,"msg":"m","data":0}', true, { code: 7, msg: 'm', data: 0 }],
    [200, '{"code":0,"data":null}', true, { code: 0, data: undefined }],
    [200, '{"data":[{"a":{"b":null,"c":0}}]}', true, { data: [{ a: { b: undefined, c: 0 } }] }],
    [200, '{"companyRole":"2","companyActivity":"0"}', true, { companyRole: 2, companyActivity: 0 }],
    [
      200,
      '{"companyRole":"","companyActivity":true}',
      true,
      { companyRole: undefined, companyActivity: true },
    ],
    [200, 'null', true, {}],
    [404, '<html>Not Found</html>', false, {}],
    [500, '{"code":500,"msg":"坏了"}', false, { code: 500, msg: '坏了' }],
    [502, '<html>Bad Gateway</html>', false, {}, true],
    [504, '{"msg":"upstream timeout"}', false, { msg: 'upstream timeout' }, true],
  ])(
    '%d %s is handed on without a toast or a timer left',
    async (status, text, isOk, data, isLost = false) => {
      server.respond('*', () => new Response(text, { status }));
      const res = await appHttp.get('/a');
      // Strict equality tells a key that holds undefined from a missing one, so this also checks
      // that null fields keep their keys.
      expect(res).toStrictEqual({ status, isOk, isToast: false, data });
      expect(isReplyLost(res)).toBe(isLost);
      expect(toasts()).toEqual([]);
      expect(jest.getTimerCount()).toBe(0);
    },
  );

  test('no reply within 15 seconds is toasted once', async () => {
    server.hold('*');
    const request = appHttp.get('/a');
    // The request stays pending while the fake clock moves: 14,000 ms is within the limit of
    // 15,000, and another 1,500 passes it.
    await advance(14_000);
    expect(toasts()).toEqual([]);
    await advance(1_500);
    const res = await request;
    expect(isReplyLost(res)).toBe(true);
    expect(res).toEqual({
      isOk: false,
      isToast: true,
      status: 408,
      data: { code: 408, msg: TIMED_OUT },
    });
    expect(toasts()).toEqual([TIMED_OUT]);
  });

  // The location is fetched inside the same `try` as the sending, so a failing host is reported as
  // a network failure though nothing was sent.
  test.each([
    ['no network', () => server.goOffline()],
    ['a host that fails', () => host.answer('sales.location', () => Promise.reject(new Error('gone')))],
  ])('%s gives a fresh network failure each time', async (_name, breakIt) => {
    breakIt();
    // Alters the first failure's body. If failures shared one object, this text would turn up in
    // the second.
    (await appHttp.get('/a')).data.msg = 'changed by a caller';
    const data = { code: 10000, msg: OFFLINE };
    const res = await appHttp.get('/a');
    expect(res).toEqual({ isOk: false, isToast: true, status: 10001, data });
    expect(isReplyLost(res)).toBe(true);
    expect(toasts()).toEqual([OFFLINE, OFFLINE]);
  });
});

describe('the log', () => {
  const logged = () => JSON.stringify(consoleOutput.logs);

  // In the later records, fields such as `name`, `image` and `wx` are masked only because an
  // identifying field stands beside them. In `content` the numbers themselves are recognised
  // within free text.
  test.each([
    { password: 'SECRET' },
    { captcha: 'SECRET' },
    { idCard: 'SECRET' },
    { cardNum: 'SECRET' },
    { bankcard: { number: 'SECRET' } },
    { token: 'SECRET', identityToken: 'SECRET', openId: 'SECRET' },
    { encryptedData: 'SECRET', key: 'SECRET' },
    { list: [{ userInfo: { phonenum: 'SECRET', workPhone: 'SECRET' } }] },
    { address: JSON.stringify({ phone: 'SECRET' }) },
    { content: '电话13800138000，证件33010619900101123X' },
    { realName: 'SECRET', imageFront: 'SECRET', imageBack: 'SECRET' },
    { idCard: 'SECRET', image: 'SECRET' },
    { cardNum: 'SECRET', name: 'SECRET' },
    { license: 'SECRET', location: 'SECRET' },
    { receiver_name: 'SECRET', place: 'SECRET', address: 'SECRET' },
    { realName: 'SECRET', address: 'SECRET', wx: 'SECRET', wxNum: 'SECRET' },
  ])('masks %j in the query, the body and the reply, and nowhere else', async (fields) => {
    server.reply('*', fields);
    const res = await appHttp.post('/a', { params: fields, data: fields });
    expect(logged()).not.toMatch(/SECRET|13800138000|330106/);
    expect(server.sent[0]?.body).toEqual(fields);
    expect(res.data.data).toEqual(fields);
  });

  test('masks a charge object whole', async () => {
    // `order_no` matches no secret field name; it is the path's ending, `/charge`, that hides the
    // payload.
    server.reply('*', { order_no: 'SECRET' });
    await marketHttp.get('/pay/native/charge');
    expect(logged()).not.toContain('SECRET');
  });

  test('shortens a large reply, which the caller still gets whole', async () => {
    const payload = { list: Array.from({ length: 30 }, (_, id) => ({ id })), article: '纹'.repeat(5000) };
    server.reply('*', payload);
    expect((await appHttp.get('/a')).data.data).toEqual(payload);
    // Entry 3 is the reply's body, after the start marker, the request and the reply marker. Three
    // of the 30 items are kept, which leaves 27, and 5,000 characters exceed the limit of 2,000.
    expect(consoleOutput.logs.flat()[3]).toMatchObject({
      data: { list: [{ id: 0 }, { id: 1 }, { id: 2 }, '(27 more)'], article: '(5000 characters)' },
    });
  });

  test('keeps its markers and the harmless fields', async () => {
    server.reply('*', { title: '锦鲤' });
    await appHttp.get('/a', { params: { key: '水墨' } });
    expect(consoleOutput.logs.flat()).toMatchObject([
      '=== start ===',
      { url: '/a', method: 'get', params: { key: '水墨', appName: 'qrln' } },
      '=== res:  ===',
      { data: { title: '锦鲤' } },
      '=== end   ===',
    ]);
  });
});

describe('a reply with status 200', () => {
  // A text that opens a record but does not parse counts as cut short and becomes a network
  // failure, despite the 200. An empty text or an HTML page decodes to an empty record instead.
  test.each([
    ['{"code":0,"data":{"paid', false],
    ['', true],
    ['<h1>OK</h1>', true],
  ])('and the body %p has isOk %p', async (body, isOk) => {
    server.respond('*', () => new Response(body));
    expect((await appHttp.get('/a')).isOk).toBe(isOk);
    expect(toasts()).toEqual(isOk ? [] : [OFFLINE]);
  });

  test('times out when its body is handed over only at the abort', async () => {
    globalThis.fetch = async (_input, init) => {
      // The empty text would decode to `{}` and pass for a success, so `send` has to check the
      // abort signal before it judges the body.
      const text = () =>
        new Promise<string>((resolve) => init?.signal?.addEventListener('abort', () => resolve('')));
      return Object.assign(new Response(), { text });
    };
    const reply = appHttp.get('/a');
    await advance(16_000);
    expect(await reply).toMatchObject({ isOk: false, data: { msg: TIMED_OUT } });
  });

  test('loses the null entries of its lists of records, and keeps those among plain values', async () => {
    // The outer list and `replies` hold records, so their nulls go. `scores` holds none and is not
    // all nulls, so 3 keeps its index of 2.
    server.reply('*', { list: [null, { replies: [{ id: 1 }, null], scores: [1, null, 3] }] });
    expect((await appHttp.get('/a')).data.data).toEqual({
      list: [{ replies: [{ id: 1 }], scores: [1, null, 3] }],
    });
  });
});
