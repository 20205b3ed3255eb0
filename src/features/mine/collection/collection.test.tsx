/*
 * Renders the collection tabs, two of the lists and the sale card, and checks what shows from
 * outside: the requests sent, the page pushed and the texts drawn. Replies are scripted before a
 * list is shown, since a list loads as it mounts. Where the texts are compared as a whole array,
 * an extra label fails the case as well as a missing one.
 */
import { screen } from '@testing-library/react-native/pure';
import { SaleTattooItem } from '@/components/cards/SaleTattooItem';
import { fire, host, lastPush, open, press, server, show, texts } from '@sandbox/testing';
import { CollectionArticlesList, CollectionWorksList } from './collectionLists';

test.each([
  ['manuscriptFavorites', '手稿', '/new/free/manuscript/favorites'],
  ['saleFavorites', '特价', '/new/specialtattoo/favorites'],
  ['changeArticleCollect', '文章', '/new/article/favorites'],
])('%s reloads its own tab', async (event, tab, path) => {
  await open('MyCollection', { platform: 'android' });
  await press(screen.getByRole('tab', { name: tab }));
  // Counted after the tab is pressed, so that the loads made by opening the screen and switching
  // tabs stay out of the comparison.
  const before = server.sent.length;
  await fire(event);
  expect(server.sent.slice(before).map((request) => request.path)).toEqual([path]);
});

test('a collected picture opens as a work or as a gallery post, and only the text "0" marks it', async () => {
  server.reply('GET /new/gallery/favorites', [
    { _id: 'a', productId: 'p', image_urls: ['x'], genre: '0' },
    { _id: 'b', image_urls: ['y'], genre: 0 },
  ]);
  await show(<CollectionWorksList />);
  host.followNavigation = false;
  expect(texts().filter((text) => text === '原创')).toHaveLength(1);

  // The first picture opens by its productId "p", not by its _id "a". The second has no productId
  // and goes by its _id.
  await press('作品图片');
  expect(lastPush()).toEqual({ name: 'ProductDetail', params: { _id: 'p' } });
  await press('作品图片', 1);
  expect(lastPush()).toEqual({ name: 'feedDetail', params: { _id: 'b', isFrom: 'gallery' } });
});

test("an article opens in the host's reader", async () => {
  const article = { _id: 'a', title: '护理', url: 'https://example.com/a' };
  server.reply('GET /new/article/favorites', [{ ...article, cover: 'c' }]);
  await show(<CollectionArticlesList />);
  expect(texts()).toEqual(['护理', '资讯', '0 阅读']);
  await press('护理');
  expect(lastPush()).toEqual({ name: 'webViewArticle', params: { ...article, img: 'c', image_urls: ['c'] } });
});

test.each([
  [{ specialType: 1, stock: 10 }, ['小图秒杀', '¥ 9', '仅剩10件']],
  [{ specialType: 1, stock: 11 }, ['小图秒杀', '¥ 9']],
  [JSON.parse('{ "specialType": 1, "stock": null }'), ['小图秒杀', '¥ 9']],
  [{ specialType: 2, stock: 1, cost: 20 }, ['¥ 9', '¥20']],
  [
    { companyInfo: { city: 330100, area: 330106, company_sign: 1 } },
    ['一人一图', '¥ 9', '签约店', '杭州市 | 西湖区'],
  ],
])('the card of the offer %j', async (offer, shown) => {
  await show(<SaleTattooItem data={{ _id: 'a', price: 9, ...offer }} />);
  expect(texts()).toEqual(shown);
});
