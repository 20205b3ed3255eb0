/*
 * Exercises the list bases as a user would meet them: small screens are shown, pulled, scrolled
 * and resized against a fake server whose replies can be failed or held back. The checks read the
 * visible texts, the state and the recorded requests. `Words` serves most tests of refreshing and
 * paging; the low lists cover windows that one page does not fill, and the last group covers the
 * other bases. Replies set in `beforeEach` hold until a test replaces them.
 */
import { createRef } from 'react';
import { FlatList } from 'react-native';
import { globals } from '@/app/globals';
import { appHttp } from '@/app/http/clients';
import { requestPage } from '@/app/http/paging';
import type { Envelope } from '@/app/http/response';
import type { Id } from '@/app/records/common';
import {
  advance,
  consoleOutput,
  fire,
  host,
  hostCalls,
  press,
  pullToRefresh,
  reachEnd,
  resizeContent,
  screen,
  scrollTo,
  server,
  settle,
  show,
  texts,
} from '@sandbox/testing';
import {
  BigPictureListScreen,
  Feeds2Screen,
  ListScreen,
  ListScreenStickyHeader,
  ListWaterFallScreen,
  SectionListScreen,
  Text,
  type Row,
} from '../uiKit';

const WORDS = 'GET /words';

/**
 * Asks for pages of two, so a reply with a single word is a short one and ends the list.
 */
const getWords = (index: number, tab = '') => requestPage<string[]>('/words', { index, tab }, 2);
const renderWord = ({ item }: Row<string>) => <Text>{item}</Text>;

class Words extends ListScreen<never, string, { tab: string }> {
  seenAfterRefresh: string[] = [];

  override getInitState() {
    return { tab: '' };
  }

  override getDataByApi(_isMore: boolean, offset: number) {
    return getWords(offset, this.state.tab);
  }

  /**
   * Keeps what the state held when the hook ran, so that a test can tell whether the new rows were
   * already in place.
   */
  override afterRef() {
    this.seenAfterRefresh = this.state.list;
  }

  override renderItem = renderWord;

  /**
   * The request reads the tab from the state, so the tab is set before the query starts.
   */
  switchTo(tab: string) {
    this.setState({ tab });
    this.requery();
  }

  /**
   * Goes through `accept` instead of `setState`, so that the removal also holds for the reply of a
   * refresh already on its way.
   */
  drop(word: string) {
    this.accept(({ list }) => ({ list: list.filter((held) => held !== word) }));
  }
}

async function showWords() {
  const words = createRef<Words>();
  await show(<Words ref={words} />);
  return words;
}

// Index 0 gives two words and any other index gives one, each with the tab in front: tab 新 yields
// 新一, 新二, then 新三. Query values arrive as strings, hence the comparison with '0'.
beforeEach(() => {
  server.reply(WORDS, ({ query }) =>
    (query.index === '0' ? ['一', '二'] : ['三']).map((word) => `${String(query.tab)}${word}`),
  );
});

describe('the refresh and paging cycles', () => {
  test('paging survives a failed reload, but waits for the first page of a new query', async () => {
    const words = await showWords();
    // Only the refresh fails: the server is mended before the end is reached, so the returned list
    // shows whether paging was still allowed.
    const failing = async (refresh: () => unknown) => {
      const mend = server.fail(WORDS);
      await refresh();
      await settle();
      mend();
      await reachEnd();
      return words.current?.state.list;
    };
    // Both reloads ask for the same query, so the old rows stay valid and 三 may follow them. The
    // pull afterwards brings the list back to two rows for the next turn.
    for (const reload of [pullToRefresh, () => words.current?.reInit()]) {
      expect(await failing(reload)).toEqual(['一', '二', '三']);
      await pullToRefresh();
    }
    // The rows still belong to the old tab, so a further page of the new one must not be added
    // below them. Another failed refresh does not lift that block; the successful pull after it
    // does.
    expect(await failing(() => words.current?.switchTo('新'))).toEqual(['一', '二']);
    expect(await failing(pullToRefresh)).toEqual(['一', '二']);
    await pullToRefresh();
    await reachEnd();
    expect(words.current?.state.list).toEqual(['新一', '新二', '新三']);
  });

  test('a failed first load offers a retry; later failures keep the rows', async () => {
    let mend = server.fail(WORDS);
    const words = await showWords();
    expect(texts()).toEqual(['加载失败', '重试']);

    mend();
    await press('重试');
    // The hook already sees the first page in the state.
    expect(words.current?.seenAfterRefresh).toEqual(['一', '二']);

    mend = server.fail(WORDS);
    await pullToRefresh();
    await reachEnd();
    expect(texts()).toEqual(['一', '二']);

    // The end is reached again without a refresh between, so a failed further page must not have
    // closed the list.
    mend();
    await reachEnd();
    expect(texts()).toEqual(['一', '二', '三', '没有更多数据']);
  });

  test.each([
    ['refresh', pullToRefresh],
    ['further page', reachEnd],
  ])('a %s that a newer refresh has overtaken is dropped', async (_load, startLoad) => {
    // The first load is complete here, so the request held next is the one that the switch
    // overtakes.
    const words = await showWords();
    const release = server.hold(WORDS);
    await startLoad();

    words.current?.switchTo('新');
    await settle();
    release();
    await settle();
    expect(texts()).toEqual(['新一', '新二']);

    // Dropping the old load must not leave paging blocked: the new query still gets its second
    // page.
    await reachEnd();
    expect(texts()).toEqual(['新一', '新二', '新三', '没有更多数据']);
  });

  // The held reply still contains 一, but the removal came after its request, so 一 is taken out
  // while the new 四 is let in. The pull that follows starts after the removal, so its reply is
  // taken as it stands and 一 returns.
  test('what the server has accepted outlives a refresh that began before, and the rest of that still arrives', async () => {
    const words = await showWords();
    server.reply(WORDS, ['一', '二', '四']);
    const release = server.hold(WORDS);
    await pullToRefresh();
    words.current?.drop('一');
    release();
    await settle();
    expect(words.current?.state).toMatchObject({ list: ['二', '四'], isRefreshing: false });

    await pullToRefresh();
    expect(words.current?.state.list).toEqual(['一', '二', '四']);
  });

  // Only `reInit` on iOS runs without the spinner, although `isRefreshing` is true in every case.
  test.each([
    ['ios', 'reInit', false],
    ['ios', 'pull', true],
    ['ios', 'requery', true],
    ['android', 'reInit', true],
  ] as const)('on %s, %s shows the spinner: %p', async (platform, reload, isShown) => {
    const words = createRef<Words>();
    await show(<Words ref={words} />, { platform });
    const isSpinning = () => Boolean(screen.UNSAFE_getByType(FlatList).props.refreshing);
    const release = server.hold(WORDS);
    words.current?.[reload]();
    await settle();
    expect([isSpinning(), words.current?.state.isRefreshing]).toEqual([isShown, true]);
    release();
    await settle();
    // A second reload checks that the spinner of the first does not stick: on iOS `reInit` stays
    // without it even after a pull.
    server.hold(WORDS);
    words.current?.reInit();
    await settle();
    expect(isSpinning()).toBe(platform === 'android');
  });

  // The three replies are 一 and a null, two nulls, then 二. The nulls draw nothing but move the
  // offset from 0 to 2 to 4, and one reach of the end brings both later pages because the middle
  // one adds no row.
  test('deleted records count towards the page and its offset, and a page of nothing else is passed', async () => {
    class Notes extends ListScreen<never, { title: string }> {
      override getDataByApi(_isMore: boolean, index: number) {
        return requestPage('/notes', { index }, 2);
      }
      override renderItem = ({ item }: Row<{ title: string }>) => <Text>{item.title}</Text>;
    }
    const notes = [{ title: '一' }, null, null, null, { title: '二' }];
    server.reply('GET /notes', ({ query }) => notes.slice(Number(query.index), Number(query.index) + 2));
    await show(<Notes />);
    await reachEnd();
    expect(texts()).toEqual(['一', '二', '没有更多数据']);
    expect(server.requests('GET /notes').map(({ query }) => query.index)).toEqual(['0', '2', '4']);
  });

  // Three newer posts push 6, 5 and 4 onto the page at offset 3. None of them is new to the list,
  // so it goes straight on to offset 6 for 3, 2 and 1.
  test('rows that new ones have moved onto a further page are not shown again, but count towards the offset', async () => {
    class Posts extends ListScreen<never, { _id: Id }> {
      override getDataByApi(_isMore: boolean, index: number) {
        return requestPage('/posts', { index }, 3);
      }
      override renderItem = ({ item }: Row<{ _id: Id }>) => <Text>{item._id}</Text>;
    }
    let posts: Id[] = [6, 5, 4, 3, 2, 1];
    server.reply('GET /posts', ({ query }) =>
      posts.slice(Number(query.index), Number(query.index) + 3).map((_id) => ({ _id })),
    );
    await show(<Posts />);
    // The ids turn from numbers into strings, so 6 and '6' have to count as the same post.
    posts = ['9', '8', '7', '6', '5', '4', '3', '2', '1'];
    await reachEnd();
    expect(texts()).toEqual(['6', '5', '4', '3', '2', '1']);

    // Nine entries have been read; once the event has named post 5, the next page is asked for at
    // 8.
    posts = posts.filter((_id) => _id !== '5');
    await fire('PublishThenScrollTop', { tab: 0, _id: '5' });
    await reachEnd();
    expect(server.requests('GET /posts').map(({ query }) => query.index)).toEqual(['0', '3', '6', '8']);
  });

  // A page of nulls leaves the last row unchanged, so the next request would be the same again.
  // The list gives up after a bounded number of them: the first load and six empty pages make
  // seven.
  test('a list that pages by its last row ends where nothing but deleted records follow', async () => {
    server.reply(WORDS, ({ query }) => (query.tab === '' ? ['一', '二'] : [null, null]));
    class ByLastWord extends Words {
      override getDataByApi = (isMore: boolean) => getWords(0, isMore ? this.state.list.at(-1) : '');
    }
    await show(<ByLastWord />);
    await reachEnd();
    expect(texts()).toEqual(['一', '二']);
    expect(server.requests(WORDS)).toHaveLength(7);
  });

  test('a change that is still pending when a refresh begins or a page arrives is not undone', async () => {
    class Pruning extends Words {
      override async getDataByApi(isMore: boolean, offset: number) {
        const res = await super.getDataByApi(isMore, offset);
        // Changes the list after the page has arrived but before the base has added it, so 三 has
        // to be appended to the pruned rows and not to a copy taken earlier.
        if (isMore) this.setState({ list: ['二'] });
        return res;
      }
    }
    const words = createRef<Pruning>();
    await show(<Pruning ref={words} />);
    await reachEnd();
    expect(texts()).toEqual(['二', '三', '没有更多数据']);

    server.hold(WORDS);
    // This change is still pending when `reInit` starts; the loading text shows that it survived.
    // The held reply keeps the screen in that state.
    words.current?.setState({ initiateState: 0 });
    words.current?.reInit();
    await settle();
    expect(texts()).toEqual(['加载中...']);
  });

  test('a refresh that a hook begins keeps the screen refreshing', async () => {
    class FallingBack extends Words {
      override onRefreshSuccess(envelope: Envelope) {
        // The hold keeps the second refresh open, so the end of the first one must not clear
        // `isRefreshing`. The rows of the first still go in.
        server.hold(WORDS);
        this.switchTo('新');
        return super.onRefreshSuccess(envelope);
      }
    }
    const words = createRef<FallingBack>();
    await show(<FallingBack ref={words} />);
    expect(words.current?.state).toMatchObject({ isRefreshing: true, list: ['一', '二'] });
  });

  test('a reply that a hook cannot read counts as a failed load, which can be tried again', async () => {
    let isReadable = false;
    class Fussy extends Words {
      /**
       * Throws while the reply is being read, after the request itself has succeeded.
       */
      override getRows(envelope: Envelope<string[]>) {
        if (!isReadable) throw new TypeError('Not a page.');
        return super.getRows(envelope);
      }
    }
    await show(<Fussy />);
    expect(texts()).toEqual(['加载失败', '重试']);
    isReadable = true;
    await press('重试');

    isReadable = false;
    await reachEnd();
    expect(texts()).toEqual(['一', '二']);
    isReadable = true;
    await reachEnd();
    expect(texts()).toContain('三');
    // One error each for the first load and the further page; `splice` takes them out of the log
    // while counting.
    expect(consoleOutput.errors.splice(0)).toHaveLength(2);
  });

  test('no further page is asked for while a refresh runs', async () => {
    await showWords();
    server.hold(WORDS);
    await pullToRefresh();
    await reachEnd();
    // The two zeros are the first load and the pull; a request from `reachEnd` would show up as a
    // third entry.
    expect(server.requests(WORDS).map(({ query }) => query.index)).toEqual(['0', '0']);
  });

  // The reply is an object instead of an array and yields an empty list, not a failed load.
  test('a payload that is no list holds no rows', async () => {
    class Odd extends Words {
      override getDataByApi = () => appHttp.get<string[]>('/words');
    }
    server.reply(WORDS, {});
    await show(<Odd />);
    expect(texts()).toEqual(['没有更多数据']);
  });

  test('a screen redraws with the host state without loading again', async () => {
    class Greeting extends Words {
      override _getHeaderComponent() {
        return <Text>{this.ownerInfo.nickname}</Text>;
      }
    }
    await show(<Greeting />);
    await host.setState({ userInfo: { nickname: '阿青' } });
    await settle();
    expect(texts()).toContain('阿青');
    // The one request is the first load, so the nickname came from a redraw alone.
    expect(server.requests(WORDS)).toHaveLength(1);
  });
});

/** Words that come one by one, each 300 points high. */
const WORD_HEIGHT = 300;

/**
 * With pages of one word, each one-word reply is a full page, so the list does not end by itself.
 */
class LowWaterfall extends ListWaterFallScreen<never, string> {
  override getDataByApi = (_isMore: boolean, offset: number) => requestPage<string[]>('/low', { offset }, 1);
  override renderItem = renderWord;
}

class LowList extends ListScreen<never, string> {
  override getDataByApi = (_isMore: boolean, offset: number) => requestPage<string[]>('/low', { offset }, 1);
  override renderItem = renderWord;
}

describe.each([
  ['list', LowList],
  ['waterfall', LowWaterfall],
])('a %s lower than the window', (_name, List) => {
  // Each word carries its offset, so the texts show which pages came and in what order.
  beforeEach(() => {
    server.reply('GET /low', ({ query }) => [`词${String(query.offset)}`]);
  });

  test('loads on until the window is full', async () => {
    await show(<List />);
    // The content grows by 300 points for each request. Two words reach 600 of the window's 812
    // points, three reach 900, so the remaining turns must ask for nothing.
    for (let turn = 0; turn < 5; turn++)
      await resizeContent(WORD_HEIGHT * server.requests('GET /low').length);
    expect(texts()).toEqual(['词0', '词1', '词2']);
  });

  test('asks for nothing while it is hidden', async () => {
    await show(<List />);
    // A height of 0 means that the list is not laid out, not that it is low.
    await resizeContent(0);
    expect(server.requests('GET /low')).toHaveLength(1);
  });

  test('does not repeat a page that failed until it is pulled', async () => {
    await show(<List />);
    const mend = server.fail('GET /low');
    // The first resize sends the request that fails. The second, one point higher, and the five
    // seconds after it must not send another.
    await resizeContent(WORD_HEIGHT);
    await resizeContent(WORD_HEIGHT + 1);
    await advance(5000);
    expect(server.requests('GET /low')).toHaveLength(2);

    // The pull lifts the block, and the list, still low, goes on to its second word without a new
    // resize.
    mend();
    await pullToRefresh();
    await advance(200);
    expect(texts()).toEqual(['词0', '词1']);
  });
});

// Twenty rows arrive but only some are drawn in the first turn, so 600 points of content say
// nothing about the final height.
test('a list that draws its rows in turns is not taken for a low one after the first', async () => {
  server.reply('GET /low', Array(20).fill('词'));
  await show(<LowList />);
  await resizeContent(2 * WORD_HEIGHT);
  await advance(200);
  expect(server.requests('GET /low')).toHaveLength(1);
});

describe('the variants', () => {
  // Pages by the number of rows held instead of the offset handed in, and returns the payload
  // unfiltered.
  class Waterfall extends ListWaterFallScreen<never, string> {
    override getDataByApi = (isMore?: boolean) => getWords(isMore ? this.state.list.length : 0);
    override getRows = ({ data }: Envelope<string[]>) => data;
    override renderItem = renderWord;
    override renderEmpty = () => <Text>空空如也</Text>;
  }

  test('the waterfall loads more under 1,200 points from its end', async () => {
    await show(<Waterfall />);
    // With 812 points in view, exactly 1,200 remain below, which is not yet near enough. One point
    // further leaves 1,199 and asks for the page.
    await scrollTo(0, { contentHeight: 812 + 1200 });
    expect(server.requests(WORDS)).toHaveLength(1);
    await scrollTo(1, { contentHeight: 812 + 1200 });
    expect(texts()).toEqual(expect.arrayContaining(['三', '没有更多数据']));
  });

  test('after a page that failed, the waterfall rests before it asks again', async () => {
    await show(<Waterfall />);
    server.fail(WORDS);
    // The first of these scrolls sends the failing request and the other two fall into the rest
    // after it. With the first load that makes two requests, and a third once the second has
    // passed.
    for (const y of [1, 2, 3]) await scrollTo(y, { contentHeight: 812 + 1200 });
    expect(server.requests(WORDS)).toHaveLength(2);
    await advance(1000);
    await scrollTo(4, { contentHeight: 812 + 1200 });
    expect(server.requests(WORDS)).toHaveLength(3);
  });

  test('a subclass can replace the empty waterfall', async () => {
    server.reply(WORDS);
    await show(<Waterfall />);
    expect(texts()).toEqual(['空空如也']);
  });

  test('sections, the pinned bar and the picture frame draw their rows', async () => {
    class Sections extends SectionListScreen<never, { title: string; data: string[] }> {
      override getDataByApi = () => getWords(0);
      /**
       * The default keeps `data` an array even when the envelope carries none, as a section needs
       * one.
       */
      override getRows = ({ data = [] }: Envelope<string[]>) => [{ title: '今天', data }];
      override _renderSectionHeader = ({ section }: { section: { title: string } }) => (
        <Text>{section.title}</Text>
      );
      override renderItem = renderWord;
    }
    class Pinned extends ListScreenStickyHeader<never, string> {
      override getDataByApi = () => getWords(0);
      override getRows = ({ data }: Envelope<string[]>) => data;
      override _getHeaderSticky = () => <Text>筛选</Text>;
      override renderItem = renderWord;
    }
    class OverPicture extends BigPictureListScreen<never, string> {
      override getDataByApi = () => getWords(0);
      override getRows = ({ data }: Envelope<string[]>) => data;
      override getHeaderProps = () => ({ title: '今日推荐' });
      override renderItem = renderWord;
    }

    // Each base draws its own first text above the same two words, so one expectation serves them
    // all.
    for (const [List, first] of [
      [Sections, '今天'],
      [Pinned, '筛选'],
      [OverPicture, '今日推荐'],
    ] as const) {
      await show(<List />);
      expect(texts()).toEqual([first, '一', '二']);
    }
  });

  test('a feed list tells the host of a refresh, counts the city, and records the posts seen when asked to', async () => {
    class Jobs extends Feeds2Screen<never> {
      getDataByApi = () => requestPage('/jobs', {});
      _getCountByAPI = () => appHttp.get<number>('/count');
      _getTitle = () => '招聘';
      _getSameCityTitle = () => '同城招聘';
      _getSameCityText = () => '招聘';
    }
    server.reply('GET /jobs', []);
    server.reply('GET /count', 7);
    const jobs = createRef<Jobs>();
    // Reads the ref at each call, so after the second `show` it reports to the new screen.
    const report = (isViewable: boolean) =>
      jobs.current?._onViewableItemsChanged({
        viewableItems: [],
        changed: [{ item: { _id: 'a' }, key: '0', index: 0, isViewable }],
      });

    await show(<Jobs ref={jobs} />);
    report(true);
    expect(texts()).toContain('7');
    expect(hostCalls('ReVoravaduz.circleOnRefreshSuccess')).toHaveLength(1);

    await show(<Jobs ref={jobs} {...{ visitFeedListStatistics: 1 }} />);
    // The two sightings are recorded, even of the same post, while its leaving is not. The
    // sighting reported to the first screen, shown without the prop, is missing from the ids as
    // well.
    for (const isViewable of [true, false, true]) report(isViewable);
    expect(globals.feedIds).toEqual(['a', 'a']);
  });
});
