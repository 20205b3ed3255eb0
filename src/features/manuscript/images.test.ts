import { fittedImageUrl, manuscriptItemImageUrl } from './images';

test.each([
  ['a_W_300X600', 100, 100, 'w/100/h/200'],
  ['a_W_600X300', 100, 100, 'w/200/h/100'],
  ['a', 170, 180, 'w/254/h/360'],
  ['a_W_1X1_W_1X1', 170, 180, 'w/254/h/360'],
  ['a_W_1X1X1', 170, 180, 'w/254/h/360'],
  ['a_W_300X600', 0, 100, 'w/0/h/0'],
])('%s in a box of %d by %d asks for %s', (url, width, height, size) => {
  expect(manuscriptItemImageUrl(url, width, height, 2)).toBe(
    `${url}?imageView2/2/${size}/format/jpg/interlace/1`,
  );
});

test('a copy has whole sides, also on a window of 392.7 points', () => {
  expect(fittedImageUrl('a', 392.7 / 2)).toBe('a?imageView2/2/w/196/h/196');
});

test('an address with a query gets no second one', () => {
  expect(manuscriptItemImageUrl('a?a=_W_1X2', 100, 100, 2)).toBe('a?a=_W_1X2');
});
