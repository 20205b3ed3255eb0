/*
 * Runs the search screens against a simulated server and checks what they show, request and open.
 * The first group mounts the tab of all results alone; the others open the search-more screen,
 * whose lists are chosen by `ResultKind`. Much of it concerns timing: `hold` keeps an answer back
 * until it is released, and `advance` passes the 200 ms between a new word and its search.
 */
import { screen } from '@testing-library/react-native/pure';
import type { SearchAllResult } from '@/app/api/search';
import { times } from '@sandbox/seed/lists';
import {
  advance,
  fire,
  host,
  lastPush,
  open,
  press,
  pullToRefresh,
  reachEnd,
  server,
  settle,
  show,
  texts,
  toasts,
  type,
} from '@sandbox/testing';
import { RawHomeSearchScreen } from './AllResultsTab';
import { ResultKind } from './resultKinds';

const GALLERY = 'GET /new/galleryList';
const PRODUCTS = 'GET /new/search/product/more';
const FEEDS = 'GET /new/search/relatedFeed/more';

/**
 * The first word is always 龙, so a later search for 虎 counts as a new one.
 */
const openList = (kind: number) =>
  open('SearchMorePictureSet', { params: { searchContent: '龙', type: kind } });

async function search(word: string) {
  await type('搜索内容', word);
  await press('搜索');
}

describe('the tab of all results', () => {
  async function showAll(found: SearchAllResult | null, options?: Parameters<typeof show>[1]) {
    // The reply has to be in place first, because the tab searches as soon as it mounts.
    server.reply('GET /new/searchAll', found);
    await show(<RawHomeSearchScreen searchWord="龙" />, options);
    host.followNavigation = false;
  }

  // The last case matters most: two unknown cities are equal to each other, yet must not count as
  // shared.
  test.each([
    [330100, 330100, true],
    [330100, 510100, false],
    [undefined, undefined, false],
  ])('a viewer in %s and an author in %s share a city: %s', async (viewer, city, isShared) => {
    await showAll({ gallery: [{ _id: 'a', userInfo: { city } }] }, { userInfo: { city: viewer } });
    expect(texts().includes('同城')).toBe(isShared);
  });

  // Four works are shown and one label is expected, so the number 0, the text "00" and a missing
  // genre must all go unmarked.
  test('only the text "0" marks a work as original', async () => {
    await showAll({ gallery: ['0', 0, '00', undefined].map((genre) => ({ _id: 'a', genre })) });
    expect(screen.getAllByText('原创')).toHaveLength(1);
  });

  test('rows stand in for what the server leaves out, and open their own screens', async () => {
    const feed = { _id: 'f', content: '正文' };
    await showAll({
      pictureSet: [],
      information: [{ _id: 'i', title: '标题', img: 'i.png', url: 'u', visitCount: 3.7 }],
      tattooers: [{ hot: 0, userInfo: { userId: 5, nickname: '阿青' } }],
      company: [{ companyId: 8, name: '小店', clerkNum: 2 }],
      relatedFeed: [feed],
    });
    // The empty `pictureSet` leaves no title or link behind. The visit count 3.7 is cut to 3, a
    // tattooist without a shop gets a text in its place, and a feed without counts shows zeros.
    expect(texts().join('|')).toBe(
      '相关文章|标题|3 阅读|查看更多精华文章|相关用户|阿青|无店铺|0|查看更多活跃用户|' +
        '相关店铺|小店|查看更多优质店铺|相关动态|正文| 0| 0|查看更多相关动态',
    );

    for (const [text, name, params] of [
      ['标题', 'webViewArticle', { _id: 'i', title: '标题', img: 'i.png', url: 'u', image_urls: ['i.png'] }],
      ['阿青', 'User', { userId: '5' }],
      ['小店', 'Company', { _id: '8' }],
      ['正文', 'CycleDetail', feed],
      ['查看更多优质店铺', 'SearchMorePictureSet', { searchContent: '龙', type: 5 }],
    ] as const) {
      await press(text);
      expect(lastPush()).toMatchObject({ name, params });
    }
  });

  // The pattern matches every label that is not empty. One such element is the empty picture;
  // none, together with a toast, is the blank page after a failure.
  test('no payload shows the empty picture, and a failure a blank page', async () => {
    await showAll(null);
    expect(screen.queryAllByLabelText(/./)).toHaveLength(1);
    server.fail('GET /new/searchAll', { msg: '太频繁了' });
    await fire('searchTabTap', { searchWord: '虎' });
    expect([screen.queryAllByLabelText(/./), toasts()]).toEqual([[], ['太频繁了']]);

    // A refusal with an empty message falls back to the text in `SEARCH_FAILED`.
    server.fail('GET /new/searchAll', { msg: '' });
    await fire('searchTabTap', { searchWord: '蛇' });
    expect(toasts()).toEqual(['太频繁了', '搜索失败']);
  });
});

describe('the works', () => {
  const works = (count: number) =>
    times(count, (index) => ({ _id: `w${index}`, updated: `t${index}`, refreshed: index }));
  const cursors = (path: string) =>
    server.requests(path).map(({ query }) => [query.time, query.refreshed, query.index]);
  // A request with a cursor gets an empty page, so each source holds exactly one page of works.
  const answerFirstPage = (path: string, count: number) =>
    server.reply(path, ({ query }) => works(query.time ? 0 : count));

  test('go on with the tattooists once a gallery page is empty, and start over on a refresh', async () => {
    answerFirstPage(GALLERY, 7);
    answerFirstPage(PRODUCTS, 3);
    await openList(ResultKind.works);
    expect(cursors(GALLERY)).toEqual([['', '', '0']]);

    // The first end reached asks the gallery for more, gets nothing, and goes straight on to the
    // three tattooist works. The second sends their last cursor, t2, and the empty answer ends the
    // list.
    await reachEnd();
    await reachEnd();
    expect(cursors(GALLERY).slice(1)).toEqual([['t6', '6', '7']]);
    expect(cursors(PRODUCTS)).toEqual([
      ['', '', undefined],
      ['t2', '2', undefined],
    ]);
    expect(texts()).toEqual(expect.arrayContaining(['作品', '更多纹身师作品', '没有更多数据']));

    await pullToRefresh();
    expect(cursors(GALLERY).at(-1)).toEqual(['', '', '0']);
    expect(texts()).not.toContain('更多纹身师作品');
  });

  // With 0 gallery works `slice(1)` expects the tattooists' title alone, with 1 `slice(0)` expects
  // both. Either way the gallery is asked twice, the second time for the empty page that ends it.
  test.each([0, 1])('reach the tattooists unprompted from a gallery of %i', async (count) => {
    answerFirstPage(GALLERY, count);
    answerFirstPage(PRODUCTS, 1);
    await openList(ResultKind.works);
    expect(texts().filter((text) => text.endsWith('作品'))).toEqual(
      ['作品', '更多纹身师作品'].slice(1 - count),
    );
    expect(server.requests(GALLERY)).toHaveLength(2);
  });

  // The failed pull turns the list back to the gallery while the tattooists' works are still on
  // screen. The gallery work that comes next has to join the first section, not follow the second.
  test('keep their sections in order when the gallery goes on after a failed refresh', async () => {
    answerFirstPage(GALLERY, 7);
    server.reply(PRODUCTS, works(3));
    await openList(ResultKind.works);
    await reachEnd();
    const recover = server.fail(GALLERY);
    await pullToRefresh();
    recover();
    server.reply(GALLERY, works(1));
    await reachEnd();
    expect(texts().filter((text) => text.endsWith('作品'))).toEqual(['作品', '更多纹身师作品']);
  });

  // An empty gallery leads to the tattooists unprompted. Once they fail, the screen is still not
  // filled, but only the user may ask again.
  test('do not repeat a failed page by themselves', async () => {
    answerFirstPage(GALLERY, 0);
    server.fail(PRODUCTS);
    await openList(ResultKind.works);
    expect(server.requests(PRODUCTS)).toHaveLength(1);
  });
});

describe('a list on the search-more screen', () => {
  const LISTS = [
    [ResultKind.works, GALLERY],
    [ResultKind.sets, 'GET /new/search/pictureSet/more'],
    [ResultKind.articles, 'GET /new/search/information/more'],
    [ResultKind.users, 'GET /new/search/tattooer/more'],
    [ResultKind.shops, 'GET /new/search/company/more'],
    [ResultKind.feeds, FEEDS],
    [ResultKind.manuscripts, 'GET /new/search/free/manuscript/more'],
  ] as const;

  // The page for 龙 is released after 虎 was entered but before its search is due. It must neither
  // appear nor end the overlay; the failure of the search for 虎 then does end it.
  test.each(LISTS)(
    'of kind %i drops a late first page, and ends the overlay after a failure',
    async (kind, path) => {
      server.reply(path, [{ _id: 'late' }]);
      const release = server.hold(path);
      await openList(kind);
      await search('虎');
      release();
      await settle();
      expect(texts()).toEqual(['搜索', '加载中...', '正在搜索...']);

      server.fail(path);
      await advance(200);
      expect(texts()).toEqual(['搜索', '加载失败', '重试']);
    },
  );

  test.each(LISTS)(
    'of kind %i tells of a refused search once, and not of a refused pull',
    async (kind, path) => {
      // The search tabs stay open beneath, so a refusal could be reported from there too. The pull
      // adds no toast because the word shown had already loaded; the search for 虎 adds the only
      // one.
      await open('HomeSearch');
      await search('传统');
      await open('SearchMorePictureSet', { params: { searchContent: '传统', type: kind } });
      server.fail(path, { msg: '换个词试试' });
      await pullToRefresh();
      await search('虎');
      await advance(200);
      expect(texts()).not.toContain('正在搜索...');
      expect(toasts()).toEqual(['换个词试试']);
    },
  );

  test('pages by the rows held, and drops a further page of an earlier word', async () => {
    // Only a further page carries an index, so the late text can come from nothing but the held
    // request. The word 虎 finds no feeds at all.
    server.reply(FEEDS, ({ query }) =>
      query.index ? [{ content: '迟到' }] : times(query.key === '龙' ? 20 : 0, () => ({})),
    );
    await openList(ResultKind.feeds);
    const release = server.hold(FEEDS);
    await reachEnd();
    await search('虎');
    await advance(200);
    release();
    await settle();
    // First page, further page after 20 rows, and the first page for the new word, which starts
    // without an index again.
    expect(server.requests(FEEDS).map(({ query }) => query.index)).toEqual([undefined, '20', undefined]);
    expect(texts()).toEqual(['搜索', '动态', '没有更多数据']);
  });

  // Twenty rows would invite paging in another list; here reaching the end must send nothing.
  test('of articles never asks for a second page', async () => {
    server.reply(
      'GET /new/search/information/more',
      times(20, () => ({})),
    );
    await openList(ResultKind.articles);
    await reachEnd();
    expect(server.requests('GET /new/search/information/more')).toHaveLength(1);
  });
});
