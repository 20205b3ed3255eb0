import { screen } from '@testing-library/react-native/pure';
import { isAdPlaceholder } from '@/app/ads/listAds';
import { ids } from '@sandbox/seed/ids';
import { emit, host, hostCalls, lastPush, open, press, scrollTo, server, texts } from '@sandbox/testing';
import { NO_ROWS, withPage } from './galleryTabs';

const LIST = 'GET /new/gallery/list';

const items = (length: number) => Array.from({ length }, () => ({ _id: 'f' }));

test.each([
  [{ open: 1, showIndex: 2, showSpace: 3 }, '..A...A.'],
  [{ open: 1, showSpace: 4 }, 'A....A..'],
  [{ open: 1, showIndex: 2 }, '......'],
  [{ open: 0, showIndex: 2, showSpace: 3 }, '......'],
])('the slot %j lays two pages out as %s', (slot, layout) => {
  const { list } = withPage(withPage(NO_ROWS, items(3), slot), items(3), slot);
  expect(list.map((row) => (isAdPlaceholder(row) ? 'A' : '.')).join('')).toBe(layout);
});

test("any tab's event closes an ad, and the next offset counts pictures only", async () => {
  server.reply(LIST, { list: items(3) });
  const adOnOff = { galleryListNewAdType: { open: 2, showIndex: 1, showSpace: 9 } };
  await open('RNGallery', { app: { adOnOff }, params: { tabIndex: 2 } });
  expect(texts()).toContain('广告');

  await emit('galleryListHotExpressMarqueeAd', 1);
  expect(texts()).not.toContain('广告');
  await scrollTo(0, { contentHeight: 1000 });
  expect(server.requests(LIST).at(-1)?.query).toMatchObject({ type: '2', index: '3' });
});

test.each([
  ['ios', 'fan', 304],
  ['android', 'tourist', 304],
  ['android', 'fan', 380],
] as const)(
  'on %s a %s gets the floating tabs past %d, whose taps are not counted',
  async (platform, user, y) => {
    await open('RNGallery', { platform, user });
    await scrollTo(y - 0.5);
    expect(screen.getAllByText('热门')).toHaveLength(1);
    await scrollTo(y + 0.5);
    await press('热门', 1);
    await press('精选');
    expect(hostCalls('UMAnalytics.statisticsEvent')).toEqual([['gallery_choice']]);
    expect(screen.getAllByText('热门')).toHaveLength(1);
  },
);

test("a gallery post is loaded for the gallery, and shows the gallery's ad, its tags and the enquiry", async () => {
  await open('GalleryDetail', {
    params: { _id: ids.feeds.rich },
    app: { adOnOff: { feedDetailAdType: { open: 1 } } },
  });
  host.followNavigation = false;
  expect(server.requests('GET /new/feeds/common/detail')[0]?.query.flag).toBe('gallery');
  expect(texts()).not.toContain('广告');

  await press(/锦鲤$/);
  expect(lastPush()).toEqual({ name: 'GallerySearchResult', params: { searchContent: '锦鲤' } });
  await press('查看报价');
  const { userId } = server.world.feeds.get(ids.feeds.rich).userInfo;
  expect(lastPush()).toEqual({ name: 'Chat', params: { userId } });
});
