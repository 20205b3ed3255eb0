/*
 * Tests the publishing flow through the rendered screens: the choice of form, the opening of the
 * service, the checks of both forms, and sending. Each case prepares replies on the sandbox
 * server, opens a screen by its route name and presses visible text. It then compares what came
 * out: pushed routes, toasts, closed screens, events and request bodies. Only the first test calls
 * the place functions directly.
 */
import { times } from '@sandbox/seed/lists';
import {
  hear,
  hostCalls,
  lastPush,
  open,
  press,
  pressAll,
  pressTwice,
  server,
  settle,
  texts,
  toasts,
  type,
} from '@sandbox/testing';
import { placeCode, placeOfCode, withPlace } from '../places';

const SERVICE = 'GET /new/employment/recruits/service';
const OPEN = 'PUT /new/employment/recruits/service/open';

/**
 * A post that passes the checks of both forms, so that each case can spoil just the fields it is
 * about.
 */
const filled = {
  employmentTypeDesc: '客服',
  employmentSalary: '八千',
  employmentDesc: '耐心',
  employmentResume: '两年',
  phonenum: '139',
  cityList: [510000, 330100],
  image_urls: times(4, (n) => `http://cdn/${n}`),
};
/**
 * The post travels as JSON text, as the route expects. Fields in post override the filled ones,
 * and adding an _id turns the case into an edit.
 */
const form = (post: object, backTime?: number) => ({
  params: { data: JSON.stringify({ ...filled, ...post }), backTime },
});
/**
 * One number for each time screens were closed, so [1] means a single closing of one screen and []
 * means none.
 */
const closed = () => hostCalls('navigator.getBackTime').map(([count]) => count);

// The eight entries hold six different codes: 510000 and 110000 each come twice, in different
// shapes. The repeats are dropped and the first five codes stay in order, so 330300, the sixth, is
// left out.
test('places are told apart by the code that would be sent, up to five', () => {
  const whole = (provinceCode: string) => ({ provinceCode, cityCode: '0' });
  const offered = [
    whole('510000'),
    whole('330000'),
    placeOfCode(510000),
    { cityCode: '110000' },
    whole('110000'),
  ];
  const more = [330100, 330200, 330300].map(placeOfCode);
  expect([...offered, ...more].reduce(withPlace, []).map(placeCode)).toEqual([
    '510000',
    '330000',
    '110000',
    330100,
    330200,
  ]);
});

// The first row shows that an exemption does not replace the service, the third that an exemption
// for job wishes does not cover recruiting. Where route is undefined, no screen may open and the
// dialog text has to show instead.
test.each([
  ['我要招聘', 0, { canPublicRecruit: 1 }, 'OpenRecruit'],
  ['我要招聘', 1, { canPublicRecruit: 1, v: 0 }, 'PublishRecruit'],
  ['我要招聘', 1, { canPublicJob: 1, v: 0 }, undefined],
  ['我要求职', 0, { canPublicJob: 1, v: 0 }, 'PublishJob'],
  ['我要求职', 0, { annual: { annual: 1 } }, undefined],
])('%s with the service at %i and %j leads to %s', async (card, recruitService, userInfo, route) => {
  server.reply(SERVICE, { recruitService });
  await open('SelectPublishJob', { userInfo });
  await press(card);
  expect(lastPush()?.name).toBe(route);
  expect(texts().some((text) => /^为保证交易安全|已过期/.test(text))).toBe(!route);
});

// The taps run in order on one screen. With empty parameters the approval screens close everything
// beneath, seen as -1, while creating a shop closes one screen. No request to open the service may
// go out.
test.each([
  [{ v: -1 }, ['开通', '未认证', '审核中'], [-1], 'NameApprove', ['请先完成实名认证']],
  [{ v: 1, company_v: -1, company: 1 }, ['开通', '已认证', '审核中'], [-1], 'CompanyApproveExplain', []],
  [{ v: 1 }, ['未认证', '创建店铺'], [1], 'createShop', []],
])('the service cannot be opened with %j', async (service, taps, closes, route, said) => {
  server.reply(SERVICE, service);
  await open('OpenRecruit', { params: {} });
  await pressAll(...taps);
  expect([closed(), lastPush()?.name, toasts(), server.requests(OPEN)]).toEqual([closes, route, said, []]);
});

// Of the two requests expected, one is the refused attempt and the other comes from the double
// press. Holding the reply keeps the first press pending while the second arrives.
test('opening the service goes out once, and again after a refusal', async () => {
  const accept = server.fail(OPEN);
  await open('OpenRecruit');
  await press('开通');
  expect(toasts()).toEqual(['开通失败，请重试']);
  accept();
  const release = server.hold(OPEN);
  await pressTwice('开通');
  release();
  await settle();
  expect(server.requests(OPEN)).toHaveLength(2);
  expect(texts()).toContain('去发布');
});

// Most rows spoil two fields, which pins down the order of the checks as well: a missing position
// is reported before missing pay, and too few pictures before missing requirements. Nothing may be
// sent.
test.each([
  ['PublishRecruit', { employmentTypeDesc: '', employmentSalary: '' }, '选择招聘职位'],
  ['PublishJob', { employmentSalary: '', phonenum: '' }, '请填写期望待遇'],
  ['PublishRecruit', { phonenum: null, image_urls: null }, '请填写手机号'],
  ['PublishRecruit', { image_urls: ['a', 'b', 'c'], employmentDesc: '' }, '请上传店铺环境照片（至少4张）'],
  ['PublishRecruit', { employmentDesc: '' }, '请填写职位要求'],
  ['PublishJob', { image_urls: ['a', 'b', 'c'], cityList: [], employmentResume: '' }, '请选择意向城市'],
  ['PublishJob', { employmentResume: '' }, '请填写工作经验'],
] as const)('%s refuses %j', async (route, post, problem) => {
  await open(route, form(post));
  await press('发布');
  expect(toasts()).toEqual([problem]);
  expect(server.sent).toEqual([]);
});

// backTime is 3 here, yet one screen closes, because that number applies to new posts only. The
// stored numeric places go out as strings, and the text names them, 510000 as 四川省.
test('an edit is sent once with the stored places, and closes one screen', async () => {
  const updated = hear('updateEmployment');
  server.reply('POST /new/employment', {});
  await open('PublishJob', form({ _id: 'w' }, 3));
  await type('期望待遇', '一万');
  await pressTwice('发布');
  expect(server.bodies('POST /new/employment')).toEqual([
    {
      _id: 'w',
      type: '6',
      content: '应聘职位：客服\n工作经验：两年\n期望待遇：一万\n意向城市：四川省、杭州市\n',
      cityList: ['510000', '330100'],
      employment: '客服',
      wxnum: '',
      image_urls: filled.image_urls,
      encryptedData: expect.any(String),
      key: 'sandbox',
    },
  ]);
  expect(closed()).toEqual([1]);
  expect(updated).toHaveBeenCalledTimes(1);
});

// A reply with publicLimit shows the dialog and closes nothing, so the form is still there for a
// second try.
test('a post that came too soon can be sent again, and then closes the screens it was told to', async () => {
  const added = hear('addRecruit');
  const accept = server.reply('PUT /new/employment', { publicLimit: 1, publicLimitStr: '需间隔3天' });
  await open('PublishRecruit', form({}, 2));
  await press('发布');
  expect(texts()).toEqual(expect.arrayContaining(['系统提示', '需间隔3天', '上次发布时间：']));
  expect(closed()).toEqual([]);

  accept();
  await press('我知道了');
  await pressTwice('发布');
  // The two bodies are the limited attempt and the one accepted; the double press adds no third.
  // The city is the profile's, not the list in filled.
  expect(server.bodies('PUT /new/employment').map(({ cityList }) => cityList)).toEqual([
    ['330100'],
    ['330100'],
  ]);
  expect([closed(), lastPush()]).toEqual([[2], undefined]);
  expect(added).toHaveBeenCalledTimes(1);
});
