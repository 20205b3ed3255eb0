/*
 * Opens an article through two routes, `WebBridge` and `WebViewArticleFeed`, and checks the page,
 * comments, marks and sharing against a mocked server and host. A case first sets the server's
 * answers, then opens a route, and then acts by presses, typing or events fired at the `WebView`.
 * The results are read from the texts on screen, the request bodies, the host calls and the
 * toasts. `server.hold` keeps an answer back until its release is called, which shows what happens
 * while a request is under way. The cases in the shared `describe.each` run for both routes.
 */
import { WebView } from 'react-native-webview';
import {
  advance,
  fire,
  fireEvent,
  hear,
  host,
  hostCalls,
  lastPush,
  longPress,
  open,
  press,
  pressAll,
  pressTwice,
  pullToRefresh,
  screen,
  scrollTo,
  server,
  settle,
  texts,
  toasts,
  type,
} from '@sandbox/testing';
import { settings } from '@/app/settings/settings';
import { ids } from '@sandbox/seed/ids';

/**
 * The two routes send comments to different addresses: `COMMENT` is what the official article
 * uses, `FLAT_COMMENT` what the article as a post uses.
 */
const DETAIL = 'GET /new/common/feed/officialFeed/detail';
const COMMENT = 'PUT /new/feeds/common/comments';
const FLAT_COMMENT = 'PUT /new/feeds/comments';
const me = { userId: ids.users.fan, nickname: '我' };
const other = { userId: '77', nickname: '阿青' };
const own = { _id: 'c1', content: '我的话', userInfo: me };
/**
 * Held inside `c2` and naming it by `comment_id`, so an answer to this reply must carry both ids.
 */
const reply = { _id: 'r1', comment_id: 'c2', content: '附议', userInfo: other };
const theirs = { _id: 'c2', content: '她的话', userInfo: other, replyList: [reply] };
const article = { _id: 'a', title: '标题', url: 'https://a.example/1', comment_list: [own, theirs] };

/**
 * `queryByTestId` gives null for a missing overlay where `getByTestId` would throw, so the absence
 * can be tested too.
 */
const isBusy = () => screen.queryByTestId('loading') !== null;

/**
 * Fires an event at the web view as if the page had caused it. The one value is passed both as
 * `data`, which a message carries, and as `statusCode`, which an HTTP error carries.
 */
async function fromPage(event: string, data?: string | number) {
  fireEvent(screen.UNSAFE_getByType(WebView), event, { nativeEvent: { data, statusCode: data } });
  await settle();
}

/**
 * Opens the official article with an HTML body unless `fields` says otherwise: they are spread
 * last and win. The count of 3 covers `c1`, `c2` and the reply `r1`.
 */
async function openOfficial(fields?: object, options?: Parameters<typeof open>[1]) {
  server.reply(DETAIL, { ...article, comment_count: 3, loadH5Type: 2, h5Content: '<p>文</p>', ...fields });
  await open('WebBridge', { ...options, params: { feedId: 'a' } });
}

/**
 * The pattern finds the input by either start of its prompt, for a reply or for a comment on the
 * article itself, so the caller need not say which is open.
 */
async function write(content: string) {
  await type(/^(回复|随便说)/, content);
  await press('发布');
}

// These cases use the nested comments of the official article, where a reply sits in the
// `replyList` of its comment.
describe('an official article', () => {
  // Only the height of 0 leaves the overlay up. A message that is no height at all, such as
  // `ready`, takes it away like a load or an error does.
  test.each([
    ['load', undefined, false],
    ['error', undefined, false],
    ['message', 'ready', false],
    ['message', '{"type":"setHeight","height":900}', false],
    ['message', '{"type":"setHeight","height":0}', true],
  ])('after the page reports %s %s and a pull, the overlay shows: %s', async (event, data, stays) => {
    // The overlay must be up before the page reports; otherwise the rows that expect `false` would
    // prove nothing. The pull afterwards must not bring it back.
    await openOfficial({ loadH5Type: 1 });
    expect(isBusy()).toBe(true);
    await fromPage(event, data);
    await pullToRefresh();
    expect(isBusy()).toBe(stays);
  });

  // Three targets take three ways: the web address is opened by script in the same view, the
  // `javascript:` one is dropped, and the picture link goes to the host's viewer.
  test('on Android a link to a new window opens in place, if it leads to a web page', async () => {
    await openOfficial({}, { platform: 'android' });
    const page = screen.UNSAFE_getByType(WebView);
    const injectJavaScript = jest.fn();
    // The ref is filled by hand so that the script handed to the page can be read back.
    page.props.ref.current = { injectJavaScript };
    const pictures = encodeURI(JSON.stringify({ urls: ['https://a.example/1.png'], currentIndex: 0 }));
    const links = ['https://a.example/"2"', 'javascript:alert(1)', `${settings.pictureLinkUrl}/${pictures}`];
    for (const targetUrl of links) fireEvent(page, 'openWindow', { nativeEvent: { targetUrl } });
    // The quotes around the 2 arrive escaped. Unescaped, they would end the string in the injected
    // script early.
    expect(injectJavaScript.mock.calls).toEqual([['location.href = "https://a.example/\\"2\\""; true;']]);
    expect(hostCalls('ImagePreview.preview')).toHaveLength(1);
  });

  // Both kinds of failure must end alike: a page 200 high at first, then a fresh attempt that can
  // still set its own height.
  test.each(['error', 'httpError'])(
    'after an %s the comments are in sight until the page comes',
    async (event) => {
      await openOfficial();
      const failed = screen.UNSAFE_getByType(WebView);
      // An HTML body is wrapped in a document with a viewport as wide as the device before the web
      // view gets it.
      expect(failed.props.source.html).toMatch(
        /^<!doctype html><meta name="viewport" content="width=device-width">.*<p>文/,
      );
      await fromPage(event, 502);
      // A gateway's page has loaded too.
      await fromPage('load');
      // The `load` that follows the failure must not count as success, so the height stays at 200
      // and the comments below remain within reach.
      expect(screen.getByTestId('article-page')).toHaveStyle({ height: 200 });

      await advance(2000);
      // Another instance shows that the web view was mounted anew within the two seconds. The
      // failed one is not reused.
      expect(screen.UNSAFE_getByType(WebView) === failed).toBe(false);
      await fromPage('message', '{"type":"setHeight","height":900}');
      expect(screen.getByTestId('article-page')).toHaveStyle({ height: 900 });
    },
  );

  // The second block is empty and must leave no trace, neither among the texts nor in the
  // numbering of the pictures.
  test('a body of blocks skips empty ones, and sizes and opens its pictures', async () => {
    const h5Content = [
      { key: 'pic', value: 'https://a.example/1.png', width: 800, height: 400 },
      { key: 'pic', value: '' },
      { key: 'quote', value: '一段话' },
      { key: 'pic', value: 'https://a.example/2.png', width: 0, height: 0 },
    ];
    await openOfficial({ loadH5Type: 3, h5Content, userInfo: other });
    expect(texts().slice(0, 3)).toEqual(['标题', '原创  阿青', '一段话']);
    expect(screen.UNSAFE_queryByType(WebView)).toBeNull();
    // 800 by 400 gives a ratio of 2. The picture sent as 0 by 0 has no ratio to go by, so its
    // style holds no height.
    const [sized, unsized] = screen
      .UNSAFE_getAllByProps({ resizeMode: 'contain' })
      .map(({ props }) => props.style);
    expect([sized.width / sized.height, unsized.height]).toEqual([2, undefined]);

    // The second picture shown is the fourth block. It opens at index 1 because the viewer's list
    // leaves the empty picture out.
    await press('文章图片2');
    expect(hostCalls('ImagePreview.preview')[0]?.slice(0, 2)).toEqual([
      ['https://a.example/1.png', 'https://a.example/2.png'],
      1,
    ]);
  });

  // Tests both sides of the limit. At 79 the title is not among the texts, so at 80 it can only
  // have come from the header.
  test('the header takes the title from 80 points on', async () => {
    await openOfficial();
    await scrollTo(80);
    expect(texts()).toContain('标题');
    await scrollTo(79);
    expect(texts()).not.toContain('标题');
  });

  // The target is `r1` under `c2`, the second row. Deleting `c1` moves `c2` up to the first, so a
  // target kept as a row number would now point to the wrong place.
  test('a reply finds its comment after the rows have moved, and its target outlives a closed input', async () => {
    await openOfficial();
    server.reply('DELETE /new/feeds/common/comments');
    server.reply(COMMENT, { _id: 'r2', content: '好', userInfo: me });
    await press(/附议/);
    await type('回复阿青', '草稿');
    await press('关闭弹窗');
    await longPress('我的话');
    await pressAll('删除', '写评论...', '发布');
    // The input opens again without the draft, and pressing the button on an empty text sends no
    // request.
    expect(server.bodies(COMMENT)).toEqual([]);

    await write('好');
    // Both ids still name the reply chosen before the input was closed.
    expect(server.bodies(COMMENT)).toMatchObject([{ feed_id: 'a', comment_id: 'c2', commentReply_id: 'r1' }]);
    // The deletion takes one from 3 and the new reply adds one, so the count reads 3 again.
    expect(texts()).toContain('3条评论');
    expect(screen.getByText('我：好')).toBeTruthy();
    expect(texts()).not.toContain('我的话');
  });

  // The event names a comment that is held here too, yet both the row and the count must stay.
  test('a deletion elsewhere removes nothing here', async () => {
    await openOfficial();
    await fire('deleteComment', { _id: 'c1', index: 0, subIndex: -1 });
    expect(texts()).toEqual(expect.arrayContaining(['3条评论', '我的话']));
  });

  // The server accepts without sending a record, so there is nothing to add to the list and the
  // article has to be fetched again.
  test('a comment does not wait for the one before, and one accepted without a record reloads the article', async () => {
    await openOfficial();
    server.reply(COMMENT);
    const release = server.hold(COMMENT);
    for (const content of ['一', '二']) {
      await press('写评论...');
      await write(content);
    }
    // Both comments are out before `release` is called, so the second did not wait for the first
    // answer.
    expect(server.bodies(COMMENT)).toMatchObject([{ content: '一' }, { content: '二' }]);
    expect(server.requests(DETAIL)).toHaveLength(2);
    release();
    await settle();
    // The count goes from two to three only after the release: the held answer causes one more
    // load.
    expect(server.requests(DETAIL)).toHaveLength(3);
  });

  // The refused text belongs to the comment it answered. The input for the article itself opens
  // empty, and the text returns only when `c2` is pressed again.
  test('a refused comment is there again when the same is answered', async () => {
    await openOfficial();
    const mend = server.fail(COMMENT, { msg: '稍后再试' });
    await press('她的话');
    await write('好');
    await press('写评论...');
    expect(screen.getByPlaceholderText(/^随便说/).props.value).toBe('');
    await press('关闭弹窗');
    await press('她的话');
    mend();
    await press('发布');
    expect(server.bodies(COMMENT)).toMatchObject([{ comment_id: 'c2' }, { comment_id: 'c2', content: '好' }]);
  });

  // The host answers 0, which counts as a refusal. No toast is expected from the app either.
  test("the host's refusal closes the input and sends nothing", async () => {
    await openOfficial();
    host.answer('sales.showVLimit', 0);
    await press('写评论...');
    await write('好');
    expect([server.bodies(COMMENT), toasts()]).toEqual([[], []]);
    expect(texts()).not.toContain('发布');
  });

  // The notice appears instead of the input, which the missing send button shows.
  test('a tattooist without approval may not reply, even under the article of a tattooist', async () => {
    await openOfficial({ userInfo: { sector: 30 } }, { user: 'tattooist', userInfo: { v: 0 } });
    await press('她的话');
    expect(texts()).toContain('您未实名认证\n不能对文章动态发表评论');
    expect(texts()).not.toContain('发布');
  });

  // The first two presses reach the host with channels `1` and `2`; the third ends at the login
  // instead.
  test('a tourist may share to WeChat, but not through the panel', async () => {
    await openOfficial({}, { user: 'tourist' });
    host.answer('UMSocial.share', '1');
    await pressAll('微信', '朋友圈', '分享文章');
    // The article has no description of its own, so the title is given twice.
    const link = { title: '标题', desc: '标题', link_url: article.url, img_url: '' };
    expect(hostCalls('UMSocial.share')).toEqual([
      ['1', link],
      ['2', link],
    ]);
    expect(lastPush()?.name).toBe('TouristLogin');
  });
});

/**
 * Opens the article as a post and reports its page as loaded, so a case starts with the comments
 * in sight. Extra comments go behind the two standard ones.
 */
async function openAsPost({
  comments = [],
  ...options
}: Parameters<typeof open>[1] & { comments?: object[] } = {}) {
  server.reply('GET /new/feeds/detail', { ...article, comment_list: [...article.comment_list, ...comments] });
  await open('WebViewArticleFeed', { ...options, params: { feedId: 'a', url: 'https://a.example/?id=1' } });
  await fromPage('load');
}

// The openers are wrapped in functions, so the article is opened inside the running test and not
// while the table is built.
describe.each([
  ['an official article', () => openOfficial()],
  ['an article as a post', () => openAsPost()],
])('%s', (_, openArticle) => {
  // Each row gives the label to press, its request, the toast on success and the label once
  // marked.
  test.each([
    ['点赞', 'POST /new/feeds/detail/like', '点赞成功', '取消点赞'],
    ['收藏文章', 'POST /new/feeds/article/favorites', '收藏成功', '取消收藏文章'],
    ['点赞评论', 'POST /new/feeds/comments/like', '点赞成功', '取消点赞评论'],
  ])(
    '%s changes nothing when refused, and counts a double tap once',
    async (label, request, done, marked) => {
      await openArticle();
      const collected = hear('changeArticleCollect');
      server.fail(request, { msg: '不行' });
      await press(label);
      expect(screen.queryByLabelText(marked)).toBeNull();

      server.reply(request);
      const release = server.hold(request);
      // The answer is held during both taps, so the second one falls while the first request is
      // still under way.
      await pressTwice(label);
      release();
      await settle();
      // One refused request and one accepted. A second tap that got through would make it three.
      expect(server.requests(request)).toHaveLength(2);
      expect(toasts()).toEqual(['不行', done]);
      expect(screen.getAllByLabelText(marked)).not.toEqual([]);
      // `Number` turns the comparison into 1 or 0: the event is heard once for collecting and not
      // at all for the two likes.
      expect(collected).toHaveBeenCalledTimes(Number(label === '收藏文章'));
    },
  );
});

describe('an article as a post', () => {
  // A failed feed ends the wait at once. After a retry the feed alone is not enough: overlay up
  // and comments absent until the page, too, has loaded or failed.
  test('the overlay gives way to a failed feed and to a failed page', async () => {
    const mend = server.fail('GET /new/feeds/detail');
    await open('WebViewArticleFeed');
    expect(isBusy()).toBe(false);

    mend();
    await press('重试');
    expect([isBusy(), texts().join()]).toEqual([true, expect.not.stringContaining('条评论')]);
    await fromPage('error');
    expect([isBusy(), texts().join()]).toEqual([false, expect.stringContaining('条评论')]);
  });

  // The opener's address already has a query, so the addition joins it with `&`. The shared link
  // must stay as it was given.
  test('only the loaded page gets "&type=0", not the shared link', async () => {
    await openAsPost();
    await press('分享');
    expect(screen.UNSAFE_getByType(WebView).props.source).toEqual({ uri: 'https://a.example/?id=1&type=0' });
    expect(hostCalls('UMSocial.shareWeb')).toMatchObject([[{ link_url: 'https://a.example/?id=1' }]]);
  });

  // The double press happens while the answer is held, so only the first may send. The field keeps
  // its label then, and only its placeholder tells of the sending.
  test("a reply goes out once; a press on one's own comment drops the target", async () => {
    await openAsPost();
    server.reply(FLAT_COMMENT);
    const release = server.hold(FLAT_COMMENT);
    await press('她的话');
    await type('回复:阿青', '好');
    await pressTwice('评论');
    expect(screen.getByLabelText('回复:阿青')).toHaveProp('placeholder', '发送中…');
    release();
    await settle();

    // Her comment is chosen first and one's own after it. The second body therefore carries no
    // `replyUserId`.
    await pressAll('她的话', '我的话', '写评论...', '评论');
    expect(server.bodies(FLAT_COMMENT)).toEqual([
      { content: '好', feed_id: 'a', replyUserId: '77', replyNickName: '阿青' },
      { content: '', feed_id: 'a' },
    ]);
    // One request for the opening and one after each of the two accepted comments.
    expect(server.requests('GET /new/feeds/detail')).toHaveLength(3);
  });

  // `goOn` is what the user does before the answer comes: type on in the same field, or choose
  // another comment, which opens a field with another name and no text.
  test.each([
    ['another text', () => type('回复:阿青', '二'), '回复:阿青', '二'],
    ['another target', () => press('随便看看'), '回复:阿白', ''],
  ])('the answer to a comment takes away what was sent, and leaves %s', async (_case, goOn, field, text) => {
    server.reply(FLAT_COMMENT);
    await openAsPost({
      comments: [{ _id: 'c3', content: '随便看看', userInfo: { userId: '78', nickname: '阿白' } }],
    });
    await press('她的话');
    await type('回复:阿青', '一');
    const release = server.hold(FLAT_COMMENT);
    await press('评论');
    await goOn();
    // The placeholder is the field's own prompt again instead of the sending notice, although the
    // answer is still held.
    expect(screen.getByLabelText(field)).toHaveProp('placeholder', field);
    release();
    await settle();
    // The answer may clear only the text that was sent. `二`, typed meanwhile, has to survive it.
    expect(screen.getByPlaceholderText(field).props.value).toBe(text);
  });

  // The first comment is held and will be refused, while the two after it are accepted. Its
  // refusal arrives last, when the bar has already closed.
  test('each of three comments goes out; a refused one is back when its bar opens again', async () => {
    await openAsPost();
    server.reply(FLAT_COMMENT);
    const mend = server.fail(FLAT_COMMENT, { msg: '稍后再试' });
    const release = server.hold(FLAT_COMMENT);
    await press('她的话');
    await type('回复:阿青', '一');
    await press('评论');
    // The first request has already met the failure, so mending now affects only the later ones.
    mend();
    for (const text of ['二', '三']) {
      const answer = server.hold(FLAT_COMMENT);
      await type('回复:阿青', text);
      await press('评论');
      // Typing before the answer comes makes sure that a later comment can be written over a
      // pending one.
      await type('回复:阿青', '再');
      answer();
      await settle();
    }
    // The blur closes the bar, so the refused text has to be kept outside the field.
    fireEvent(screen.getByPlaceholderText('回复:阿青'), 'blur');
    release();
    await settle();
    expect(server.bodies(FLAT_COMMENT).map(({ content }) => content)).toEqual(['一', '二', '三']);

    await press('写评论...');
    expect(screen.getByPlaceholderText('写评论...').props.value).toBe('');
    await press('她的话');
    // The refused `一` is back, not the unsent `再` that was in the field at the blur.
    expect(screen.getByPlaceholderText('回复:阿青').props.value).toBe('一');
  });

  // A tourist sees the controls, but a press on any of these six leads to the login.
  test.each(['写评论...', '她的话', '点赞', '点赞评论', '收藏文章', '分享'])(
    '%s sends a tourist to the login',
    async (control) => {
      await openAsPost({ user: 'tourist' });
      await press(control);
      expect(lastPush()?.name).toBe('TouristLogin');
    },
  );
});
