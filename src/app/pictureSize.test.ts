/*
 * Checks reading a size from a picture's address, and the square fallback without one.
 */
import { pictureHeight, pictureSize } from './pictureSize';

// Parsing stops at the first non-digit, so "1000.jpg" gives 1000 and "750.5" gives 750; the height
// is then 150 × 1000 / 750 = 200.
it.each(['a_W_750X1000', 'a_W_750X1000.jpg?imageView2/1', 'a?a=_W_750.5X1000'])(
  'reads the size in %s',
  (url) => {
    expect(pictureSize(url)).toEqual({ width: 750, height: 1000 });
    expect(pictureHeight(url, 150)).toBe(200);
  },
);

it.each([undefined, 'a_750X1000', 'a_W_750', 'a_W_0X1000', 'a_W_NaNXNaN', 'a_W_1X2_W_3X4'])(
  'finds no size in %s',
  (url) => {
    expect(pictureSize(url)).toBeUndefined();
    expect(pictureHeight(url, 150)).toBe(150);
  },
);
