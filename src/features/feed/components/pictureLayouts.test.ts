/*
 * Checks the geometry of picture tiles and video covers as plain numbers, without drawing
 * anything. Fixed grid lengths make the results independent of the window, while single pictures
 * and covers are compared through `scaled`.
 */
import { scaled, windowWidth } from '@/components/metrics';
import { layOutPictures, videoCoverSize } from './pictureLayouts';

/**
 * The lengths fit together with gaps of 3: 171 + 3 + 171, 113 + 3 + 113 + 3 + 113 and 229 + 3 +
 * 113 all make 345.
 */
const lengths = { feedImgLen1: 345, feedImgLen2: 171, feedImgLen3: 113, feedImgLen4: 229 };
const urls = (count: number, first: string) => [first, ...Array<string>(count - 1).fill('other')];

// At width 264, 300X900 would be 792 high and is cut to 365, while 800X400 gives 132. A size that
// cannot be used gives a square.
test.each([
  ['a_W_300X900', scaled(365)],
  ['a_W_800X400', scaled(132)],
  ['no-size', scaled(264)],
  ['a_W_0X900', scaled(264)],
  ['a_W_wideXtall', scaled(264)],
])('the single picture %s keeps the design width', (url, height) => {
  expect(layOutPictures([url])).toEqual([{ left: 0, top: 0, width: scaled(264), height }]);
});

const SQUARES = '171x171@0,0 171x171@174,0 171x171@0,174 171x171@174,174';
const BIG_ON_TOP = '345x229@0,0 113x113@0,232 113x113@116,232 113x113@232,232';

// For three pictures without a portrait first, the top one is 190 * 345 / 345 = 190 high, so the
// next row starts at 193. With `?v=2` the sides are the texts `500` and `500?v=2`, which differ,
// so that picture does not count as square.
test.each([
  [2, 'a_W_300X900', '171x171@0,0 171x171@174,0'],
  [3, 'a_W_300X900', '171x345@0,0 171x171@174,0 171x171@174,174'],
  [3, 'no-size', '345x190@0,0 171x171@0,193 171x171@174,193'],
  [4, 'a_W_500X500', SQUARES],
  [9, 'no-size', SQUARES],
  [4, 'a_W_300X900', '229x345@0,0 113x113@232,0 113x113@232,116 113x113@232,232'],
  [5, 'a_W_900X300', BIG_ON_TOP],
  [4, 'a_W_500X500?v=2', BIG_ON_TOP],
])('%i pictures led by %s', (count, first, expected) => {
  const tiles = layOutPictures(urls(count, first), lengths);
  expect(tiles.map(({ width, height, left, top }) => `${width}x${height}@${left},${top}`).join(' ')).toBe(
    expected,
  );
});

test.each([
  [undefined, true, scaled(270), scaled(365)],
  ['a_W_800X800', false, windowWidth - 28, scaled(198)],
  ['a_W_800X450', true, scaled(283), scaled(155)],
  ['a_W_450X800', true, scaled(235), scaled(318)],
])('the video cover %s, focus view %p', (cover, isFocusView, width, height) => {
  expect(videoCoverSize(cover, isFocusView)).toEqual({ width, height });
});
