import {
  advance,
  fire,
  host,
  hostCalls,
  lastPush,
  locate,
  open,
  press,
  server,
  settle,
  texts,
  type,
} from '@sandbox/testing';

const HOT_WORDS = 'GET /new/search/key/list';
const ALL = 'GET /new/searchAll';

async function search(word: string) {
  await type('搜索内容', word);
  await press('搜索');
}

describe('a hot word that is a link', () => {
  const link = { title: '活动', keyType: 2, type: 1, url: 'page' };

  test.each([
    ['{"id":3}', { id: 3 }],
    ['{broken', {}],
    ['null', {}],
    [undefined, {}],
  ])('opens with the extra values of %s', async (params, extras) => {
    server.reply(HOT_WORDS, { list: [{ ...link, params, needLogin: 1 }] });
    await open('HomeSearch');
    await press('活动');
    expect(hostCalls('JSActivity.go')).toEqual([[1, 'page', extras]]);
  });

  test('may send a tourist to the login', async () => {
    server.reply(HOT_WORDS, { list: [{ ...link, needLogin: 1 }] });
    await open('HomeSearch', { user: 'tourist' });
    await press('活动');
    expect([lastPush()?.name, hostCalls('JSActivity.go')]).toEqual(['TouristLogin', []]);
  });
});

test('the ad follows the parameter of the opener, not the state of the host', async () => {
  await open('HomeSearch', { params: {}, app: { adOnOff: { searchAdType: { open: 1 } } } });
  expect(texts()).not.toContain('广告');
  await open('HomeSearch', { params: { open: 2 }, app: { adOnOff: {} } });
  expect(texts()).toContain('广告');
});

test('every tab searches once for the first word and once for the next', async () => {
  const kinds = ['free/manuscript', 'pictureSet', 'information', 'tattooer', 'company', 'relatedFeed'];
  const paths = [ALL, 'GET /new/channel/feeds', ...kinds.map((kind) => `GET /new/search/${kind}/more`)];
  await open('HomeSearch');
  await search('传统');
  await search('水墨');
  await advance(200);

  for (const path of paths)
    expect(server.requests(path).map(({ query }) => query.key)).toEqual(['传统', '水墨']);
  const firstPages = server.requests('GET /new/galleryList').filter(({ query }) => query.index === '0');
  expect(firstPages.map(({ query }) => query.tag)).toEqual(['传统', '水墨']);
});

test('a search for more changes nothing in the tabs beneath', async () => {
  await open('HomeSearch');
  await search('传统');
  await open('SearchMorePictureSet', { params: { searchContent: '传统', type: 2 } });
  await search('水墨');
  await advance(200);
  const words = server.requests('GET /new/search/pictureSet/more').map(({ query }) => query.key);
  expect(words).toEqual(['传统', '传统', '水墨']);
  expect(server.requests('GET /new/search/free/manuscript/more')).toHaveLength(1);
});

test('a tab shows a refused search with its retry, and not the earlier rows', async () => {
  const SETS = 'GET /new/search/pictureSet/more';
  await open('HomeSearch');
  await search('传统');
  const recover = server.fail(SETS);
  await search('水墨');
  await advance(200);
  await press('图集');
  expect(texts()).toContain('重试');
  recover();
  await press('重试');
  expect([server.requests(SETS).at(-1)?.query.key, texts().includes('重试')]).toEqual(['水墨', false]);
});

test('the gallery search shows the word that was tapped in the history', async () => {
  await open('GallerySearch');
  host.followNavigation = false;
  await search('传统');
  await type('搜索内容', '水墨');
  await press('传统', -1);
  expect(locate('搜索内容').props.value).toBe('传统');
});

test('a late answer for an earlier word is dropped, and the overlay ends with the newer one', async () => {
  server.reply(ALL, ({ query }) => ({ information: [{ _id: '1', title: `关于${String(query.key)}` }] }));
  const release = server.hold(ALL);
  await open('HomeSearch');
  await search('龙');
  expect(texts()).toContain('正在搜索...');
  await search('虎');
  release();
  await settle();
  expect(texts().filter((text) => /^关于|正在搜索/.test(text))).toEqual(['关于虎']);
});

test('a screen of an unknown kind shows neither list nor overlay, also after a search', async () => {
  await open('SearchMorePictureSet', { params: { searchContent: '龙', type: 9 } });
  await search('虎');
  expect(texts()).toEqual(['搜索']);
});

test('the picture-set search keeps its hot words through a hidden reload, and clears its history at once', async () => {
  const keywords = () => server.requests('GET /new/pictureSet/list').map(({ query }) => query.keyword);
  await open('PicturesSearch');
  await fire('changeManuscript');
  expect(texts()).toContain('搜索热榜');
  await search(' 无 ');
  expect(keywords()).toEqual(['', '', ' 无 ']);
  expect(texts()).toContain('搜索结果为空');

  await open('PicturesSearch');
  await press('清空搜索历史');
  await open('PicturesSearch');
  expect(texts()).not.toContain('最近搜索');
});
