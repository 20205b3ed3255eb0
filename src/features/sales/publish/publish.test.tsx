import { ids } from '@sandbox/seed/ids';
import {
  advance,
  fire,
  hear,
  host,
  hostCalls,
  lastPush,
  open,
  ORIGIN,
  press,
  pressAll,
  pressTwice,
  pushes,
  screen,
  server,
  settle,
  stack,
  texts,
  toasts,
  type,
} from '@sandbox/testing';
import { draftOf, grouponRefusal, isNoBargain, onceRefusal, seckillRefusal, type Draft } from './draftRules';

const CREATE = 'POST /new/feed/specialtattoo';
const EDIT = 'PUT /new/feed/specialtattoo';
const OWN = 'GET /new/users/feed/specialtattoo/mine/list';
const QUOTA = 'GET /new/users/specialtattoo/service';
const AGREE = '同意并开始使用';

async function fill(fields: Record<string, string>) {
  for (const [label, text] of Object.entries(fields)) await type(label, text);
}

/**
 * Each entry changes one thing in a draft. Some lead on purpose to the next refusal: ten pictures
 * are too many for every form, and the long title has 21 characters. The second title is also 21
 * long as typed, but 20 once its gap is dropped.
 */
const MENDS: Record<string, Partial<Draft>> = {
  longTitle: { title: '字'.repeat(21) },
  title: { title: `${'字'.repeat(18)}o\u2006k` },
  content: { content: '说明' },
  tenPictures: { pictures: Array.from({ length: 10 }, () => 'key') },
  picture: { pictures: ['key'] },
  twoVideos: { videos: ['a', 'b'] },
  video: { videos: ['a'] },
  size: { size: 'A4' },
  price: { price: '9' },
  cost: { cost: '19' },
  stock: { stock: '0' },
};

// prettier-ignore
test.each([
  [onceRefusal, { longTitle: '请输入标题', title: '标题不能大于20个汉字', content: '请填写服务说明', tenPictures: '请添加原件图', picture: '原件图最大数量为1张', twoVideos: '请添加手稿视频', video: '手稿视频最大数量为1张', size: '请输入图案尺寸', price: '请输入预约价格' }],
  [grouponRefusal, { longTitle: '请输入活动名称', title: '团购名称不能大于20个汉字', cost: '请填写原价收费', price: '请填写特惠价格', content: '请填写服务说明', tenPictures: '请添加原件图', picture: '原件图最大数量为9张' }],
  [seckillRefusal, { longTitle: '请输入秒杀名称', title: '标题不能大于20个汉字', stock: '请填写秒杀名额', content: '请填写秒杀说明', picture: '请添加原件图' }],
])('form %# asks for what is missing in its own order', (refusal, steps) => {
  const draft = draftOf({});
  // Each text is what the draft gets before the mend beside it is applied. An empty draft is asked
  // for a title, longTitle answers that, and the next round expects the complaint about its
  // length.
  for (const [mend, text] of Object.entries(steps)) {
    expect(refusal(draft)).toBe(text);
    // The mends add up in the same draft, so the order of the keys in the table is the order of
    // the checks.
    Object.assign(draft, MENDS[mend]);
  }
  expect(refusal(draft)).toBeUndefined();
});

// 99.9 against 99.5 shows that decimals count, and the last row that an empty price is left to the
// other checks.
test.each([
  ['100', '100', true],
  ['99.9', '99.5', true],
  ['99.5', '99.9', false],
  ['99', '', false],
])('a special price of %s against %s is refused: %s', (price, cost, isRefused) => {
  expect(isNoBargain(draftOf({ price, cost }))).toBe(isRefused);
});

test('the rules return until they are agreed to, for each form and user', async () => {
  const closed = hear('issueButtonClick');
  await open('SalesOnceTattooCreate');
  // Closing the rules closes the form too, and no mark is set, so the next opening has to ask
  // again.
  await press('关闭');
  await advance(200);
  expect([stack(), closed.mock.calls.length]).toEqual([[], 1]);

  await open('SalesOnceTattooCreate');
  await press(AGREE);
  await open('SalesOnceTattooCreate');
  expect(texts()).not.toContain(AGREE);
  // Another form has another key, and another user another id behind the same key, so neither
  // inherits the agreement.
  await open('SalesSecondKillTattooCreate');
  expect(texts()).toContain(AGREE);
  await open('SalesOnceTattooCreate', { user: 'tattooist' });
  expect(texts()).toContain(AGREE);
});

test('a seckill goes out once, with its choices and the picked path uploaded', async () => {
  const changed = hear('changeSpecialTattoo');
  await open('SalesSecondKillTattooCreate', { platform: 'android' });
  host.answer('SelectImages.select', '');
  host.answer('SelectImages.requestQiNiuServer', 'stored-key');
  await pressAll(AGREE, '添加图片');
  expect(screen.queryAllByTestId('picked-picture')).toEqual([]);

  // Here the picture arrives as an event from the native picker. It is a local path, so it has to
  // be uploaded before the offer is sent.
  await fire('imagePicker', ['/sdcard/a.jpg']);
  // 45 places go in, and the body below must hold 30.
  await fill({ 秒杀名称: '小月亮', 秒杀名额: '45', 秒杀说明: '限手腕' });
  await pressAll('不限', '10*10', '19.9元');
  await pressTwice('发布');
  expect(server.bodies(CREATE)).toEqual([
    {
      specialType: '1',
      image_urls: JSON.stringify([`${ORIGIN}/cdn/stored-key`]),
      title: '小月亮',
      stock: '30',
      content: '限手腕',
      colorType: '3',
      color: '不限',
      sizeType: '4',
      size: '10*10',
      priceType: '3',
      price: '19.9',
    },
  ]);
  // One event for two presses: the second press neither sent nor announced anything.
  expect(changed).toHaveBeenCalledTimes(1);
  expect(lastPush()).toMatchObject({ name: 'SalesDetail', params: { needBackTwo: true } });
  // The form has left the stack, so going back from the new offer does not lead to it.
  expect(stack()).toEqual(['SalesDetail']);
});

test.each([
  ['has made it', [CREATE, EDIT]],
  ['has not', [CREATE, CREATE]],
])('an offer without an answer goes on sale once, whether the server %s', async (done, expected) => {
  await open('SalesSecondKillTattooCreate', { platform: 'android' });
  await press(AGREE);
  await fire('imagePicker', [`${ORIGIN}/cdn/sample-3`]);
  await fill({ 秒杀名称: '小月亮', 秒杀名额: '5', 秒杀说明: '限手腕' });
  await press('9.9元');
  // The reply is lost in both cases; they differ in whether the server stored the offer before
  // that.
  const reconnect = server.respond(CREATE, async (_request, passOn) => {
    if (done === 'has made it') await passOn();
    throw new TypeError('Network request failed');
  });
  await press('发布');
  reconnect();
  // The second try has to look through the user's own offers first. While that list cannot be
  // read, it must stop, since creating blindly could put the offer on sale twice.
  const mend = server.fail(OWN, { msg: '请稍后再试' });
  await press('发布');
  mend();
  // The edit is carried out, but its reply names no offer. The form must open the detail page with
  // the id that it found in the list.
  server.respond(EDIT, async (_request, passOn) => {
    await passOn();
    return Response.json({ code: 0 });
  });
  // The price changes between the tries, so finding the old offer is not enough: it has to be
  // updated.
  await pressAll('19.9元', '发布');
  const sent = server.sent.map(({ method, path }) => `${method} ${path}`);
  expect(sent.filter((request) => [CREATE, EDIT].includes(request))).toEqual(expected);
  const made = server.world.offers.all.filter(({ title }) => title === '小月亮');
  // Exactly one offer with this title, at the later price, in both cases.
  expect(made).toMatchObject([{ price: '19.9' }]);
  expect(lastPush()).toMatchObject({ name: 'SalesDetail', params: { _id: made[0]?._id } });
});

test('an edit sends the stored picture and video as they are, and only goes back', async () => {
  const { _id, image_urls, video_urls } = server.world.offers.get(ids.offers.oneOff);
  await open('SalesOnceTattooCreate', { platform: 'android', params: { _id } });
  await pressAll(AGREE, '修改');
  expect(server.bodies(EDIT)).toMatchObject([
    { _id, price: '2680', image_urls: JSON.stringify(image_urls), video_urls: JSON.stringify(video_urls) },
  ]);
  // What is stored already has an address, so nothing goes to the host for upload.
  expect(hostCalls('SelectImages.requestQiNiuServer')).toEqual([]);
  expect([toasts(), stack(), pushes()]).toEqual([['修改成功'], [], []]);
});

test.each(['SalesOnceTattooCreate', 'SalesGrouponTattooCreate', 'SalesSecondKillTattooCreate'] as const)(
  'an edit on %s shows no form until the offer is here',
  async (route) => {
    const DETAIL = 'GET /new/feed/specialtattoo/detail';
    const mend = server.fail(DETAIL);
    // All three routes get the same offer, because only the loading matters here, not its kind.
    await open(route, { params: { _id: ids.offers.oneOff } });
    // The pattern fits both 修改 in the header and 立即修改 in the footer. While the offer is not here,
    // the press is dropped without a toast.
    await press(/修改$/);
    expect([texts().includes('加载失败'), toasts()]).toEqual([true, []]);
    expect(screen.queryByLabelText('添加图片')).toBeNull();
    mend();
    await press('重试');
    expect(screen.getByDisplayValue(server.world.offers.get(ids.offers.oneOff).title ?? '')).toBeTruthy();
  },
);

test('one design takes one picture', async () => {
  await open('SalesOnceTattooCreate', { platform: 'ios' });
  host.answer('SelectImages.select', 'file:///a.jpg');
  await pressAll(AGREE, '添加图片');
  // The 1 is how many pictures the host may return. With that one in place, the button to add more
  // is gone.
  expect(hostCalls('SelectImages.select')).toEqual([[1, false, false]]);
  expect(screen.queryByLabelText('添加图片')).toBeNull();
});

describe('the quota of group buys', () => {
  test('a limit shows after the rules, and after the prices have been compared', async () => {
    server.reply(QUOTA, { weeklyPublicRemain: 0, weeklyPublicLimit: 3, publicLimit: 1 });
    await open('SalesGrouponTattooCreate');
    // The quota has been read, but the rules are still open, so the limit must wait.
    expect(screen.queryByText(/每周只能发布/)).toBeNull();
    await press(AGREE);
    expect(texts()).toContain('提示：本周您还可以发布0条特价活动');
    expect(screen.getByText('每周只能发布3次特价活动\n可前往"我的特价"查看特价信息')).toBeTruthy();

    // Both prices are empty, so the comparison lets this press through and the limit stops it
    // without a toast. That is why the list below holds only the message about equal prices.
    await press('立即发布');
    await fill({ 原价收费: '100', 特惠价格: '100' });
    await press('立即发布');
    expect(toasts()).toEqual(['优惠价格应低于原价']);
    // Giving up at the limit closes the whole form, not just the dialog.
    await press('取消');
    expect(stack()).toEqual([]);
  });

  test('a failed request shows no rules and blocks nothing', async () => {
    server.fail(QUOTA);
    await open('SalesGrouponTattooCreate');
    expect(screen.queryByText(/同意并开始使用|提示/)).toBeNull();
    // With no quota in the state the limit does not hold, and the press gets as far as the first
    // check of the draft.
    await press('立即发布');
    expect(toasts()).toEqual(['请输入活动名称']);
  });

  test('an edit reads none, and a refusal frees the form for another try', async () => {
    await open('SalesGrouponTattooCreate', { params: { _id: ids.offers.groupBuy } });
    const mend = server.fail(EDIT, { msg: '含有敏感词' });
    await press('立即修改');
    mend();
    // The hold keeps the first press under way while the second one comes.
    const release = server.hold(EDIT);
    await pressTwice('立即修改');
    release();
    await settle();
    expect(toasts()).toEqual(['含有敏感词', '修改成功']);
    // Two edits are the refused one and one for the double press. The quota stays unread even
    // after the success, whose event an edit does not listen to.
    expect([server.requests(QUOTA).length, server.requests(EDIT).length]).toEqual([0, 2]);
  });
});
