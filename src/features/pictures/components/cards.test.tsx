import { screen } from '@testing-library/react-native/pure';
import { host, lastPush, press, show, texts } from '@sandbox/testing';
import { ids } from '@sandbox/seed/ids';
import { GalleryGridItem, GalleryWorkResultItem } from './galleryCells';
import { PictureSetCard } from './PictureSetCard';

const own = { userId: Number(ids.users.fan) };

test.each([
  ["the viewer's private set", { ownerInfo: own }, '私密', true],
  ["another user's private set", { ownerInfo: { userId: 7 } }, '图集被原作者设为私密', false],
  ['a deleted private set', { deleted: true }, '图集已被原作者删除', false],
])('the card of %s', async (_case, fields, mark, showsCover) => {
  await show(
    <PictureSetCard data={{ _id: 's', title: '花', cover: 'http://x/cover', isPublic: 0, ...fields }} />,
  );
  expect(texts()).toEqual([mark, '花', '0张图', '0浏览']);
  expect(JSON.stringify(screen.toJSON()).includes('http://x/cover')).toBe(showsCover);
});

test.each([
  [330100, 330100, true],
  [330100, 110100, false],
  [undefined, undefined, false],
])('a viewer in %p and an author in %p are in the same city: %p', async (city, authorCity, isSame) => {
  await show(<GalleryGridItem item={{ _id: 'f', userInfo: { city: authorCity } }} />, { userInfo: { city } });
  expect(texts().includes('同城')).toBe(isSame);
});

test.each([
  ['0', 2],
  [0, 1],
  ['', 1],
  ['1', 0],
  [undefined, 0],
])('genre %p marks %d of the two cells as original', async (genre, marks) => {
  const item = { _id: 'f', genre };
  await show(
    <>
      <GalleryGridItem item={item} />
      <GalleryWorkResultItem data={item} />
    </>,
  );
  expect(screen.queryAllByText('原创')).toHaveLength(marks);
});

test.each([
  [{ feed_video_url: 'v', pictureSetPicId: 'p' }, 'PlayVideoDetail', { _id: 'f' }],
  [{ pictureSetPicId: 'p' }, 'ImageDetail', { _id: 'p' }],
  [{ pictureSetPicId: '' }, 'feedDetail', { _id: 'f', isFrom: 'gallery' }],
])('a grid cell with %j opens %s', async (fields, name, params) => {
  await show(<GalleryGridItem item={{ _id: 'f', ...fields }} />);
  host.followNavigation = false;
  await press('查看图片');
  expect(lastPush()).toEqual({ name, params });
});
