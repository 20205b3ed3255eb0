/*
 * Tests the publishing forms, the tag chooser and the choice screen, mostly by pressing through
 * real screens against a simulated server. The refusal rules of the paid form are checked directly
 * as a table. The screen tests compare toasts, request bodies, events and the navigation stack, so
 * the order of the presses matters.
 */
import {
  advance,
  fire,
  hear,
  lastPush,
  open,
  ORIGIN,
  press,
  pressAll,
  pressTwice,
  server,
  stack,
  texts,
  toasts,
  type,
} from '@sandbox/testing';
import { draftOf, paidRefusal, type IssueDraft } from './issueRules';

const record = {
  _id: 'm1',
  title: '锦鲤',
  content: '半甲',
  price: 99,
  stock: 5,
  tag: '水墨#鱼',
  genreTagStr: 'styleTags:水墨##elementTags:鱼',
  image_urls: ['http://cdn/preview'],
  manuscript_urls: ['http://cdn/a', 'http://cdn/b'],
  manuscript_video_url: 'http://cdn/video',
};
/**
 * The record travels as JSON text, the way the edit form receives it in its parameters.
 */
const editing = { isEdit: true, detail: JSON.stringify(record) };
const PRICE = '价格请设置在9.9~499元之间';

test.each<[Partial<IssueDraft>, string | undefined]>([
  [{ title: '鲤'.repeat(20), cost: '9.9', count: '0' }, undefined],
  [{ title: `${'a'.repeat(39)}\u2006a`, cost: '499', count: '100' }, undefined],
  [{ title: `${'a'.repeat(37)}𠮷`, describe: '' }, '标题不能大于20个汉字'],
  [{ title: '', describe: '' }, '请输入标题'],
  [{ pictures: [], cost: '' }, '请添加原件图'],
  [{ cost: '', count: '' }, '请输入手稿价格'],
  [{ cost: '500', count: '101' }, '手稿出售数量不能超过100件'],
  [{ count: '五' }, '请输入出售数量'],
  [{ count: ' ' }, '请输入出售数量'],
  [{ count: '-1' }, '请输入出售数量'],
  [{ count: '1.5' }, '请输入出售数量'],
  [{ cost: '9.89' }, PRICE],
  [{ cost: '1.2.3' }, PRICE],
])('the paid form answers %j with %s', (fields, refusal) => {
  // Each row overrides a draft that is valid as it stands (price "99", stock "5"), so the answer
  // depends on the named fields alone.
  expect(paidRefusal({ ...draftOf(editing, 'manuscript_urls'), ...fields })).toBe(refusal);
});

test('an edit uploads nothing, and keeps its grouping even when the tag list cannot be loaded', async () => {
  // With this request failing, the chooser returns the same tags without a grouping, and
  // `withChosenTags` has to keep the one already held.
  server.fail('GET /new/feeds/free/manuscript/tag/list');
  server.reply('POST /new/feeds');
  await open('MSIssue', { params: editing });
  await pressAll('知道了', '添加标签', '确定');
  await pressTwice('发布');
  // The paid form does not send `image_urls`, so it is taken out of the expected body. That body
  // is the sole one in the list, which shows that the double press sent a single request.
  const { image_urls: _previews, ...sent } = record;
  expect(server.bodies('POST /new/feeds')).toEqual([
    { ...sent, type: '11', price: '99', stock: '5', manuscript_urls: JSON.stringify(record.manuscript_urls) },
  ]);
  expect([toasts().at(-1), stack()]).toEqual(['修改成功', []]);
});

// Publishing is pressed three times: first refused by the form for lack of a picture, then by the
// server, then accepted. The third press works without retyping, which proves that the draft
// survived the failure, and the closing event is heard once.
test('the camera’s bare path is uploaded, a refusal keeps the form, and success leads to the detail', async () => {
  await open('MSIssueNew', { platform: 'android' });
  const closed = hear('issueButtonClick');
  await press('确定');
  await type('请输入手稿标题...', '锦鲤');
  await type(/^请描述/, '半甲');
  await press('发布');
  await fire('imagePicker', ['/camera/shot.jpg']);
  const mend = server.fail('PUT /new/free/manuscript', { msg: '标题含有敏感词' });
  await press('发布');
  mend();
  await press('发布');
  await advance(200);

  expect(toasts()).toEqual(['请添加手稿图', '标题含有敏感词', '发布成功']);
  expect(server.world.manuscripts.all[0]?.image_urls).toEqual([expect.stringContaining(`${ORIGIN}/cdn/`)]);
  expect([stack(), closed.mock.calls.length]).toEqual([['MSDetail'], 1]);
});

// Two style tags are the limit, so with 水墨 and 点刺 held, 图腾 is turned down; pressing 水墨 then
// removes it. A lone "#" leaves nothing and is refused, while "云#海" becomes 云海. That makes three
// element tags, so a further custom one is turned down.
test('tags keep their order and their limits, and a custom one loses its "#"', async () => {
  server.reply('GET /new/feeds/free/manuscript/tag/list', { recommendTag: ['水墨', '点刺', '图腾'] });
  await open('MSChoiceTags', { params: { tempArray: '["鹤","水墨","松"]' } });
  const chosen = hear('choiceTags');
  await pressAll('点刺', '图腾', '水墨', '自定义');
  for (const typed of ['#', '云#海']) {
    await type(/^可填写/, typed);
    await press('确定', -1);
  }
  await press('自定义');
  await pressTwice('确定');
  expect(toasts()).toEqual(['最多可选2个', '请填写内容', '最多可选3个']);
  expect(chosen.mock.calls).toEqual([
    [{ tags: ['鹤', '松', '点刺', '云海'], genreTagStr: 'styleTags:点刺##elementTags:鹤#松#云海' }],
  ]);
});

test('both ways to publish need a bound phone', async () => {
  await open('MSSelectIssue');
  await press('手稿出售');
  expect(texts()).toContain('微信：quorlin_shougao');

  // Without a bound phone the press must not reach the form, and the choice screen must remain in
  // the stack.
  await open('MSSelectIssue', { userInfo: { noBindPhone: true } });
  await press('免费发布');
  expect(lastPush()?.name).not.toBe('MSIssueNew');
  expect(stack()).toContain('MSSelectIssue');
});
