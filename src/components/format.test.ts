import { countTrans } from './countFormat';
import * as dates from './dateFormat';
import * as format from './format';

const NOW = new Date(2024, 5, 10, 12, 0, 0).getTime();

beforeEach(() => jest.setSystemTime(NOW));

describe('relative times', () => {
  it.each([
    [-60, '刚刚'],
    [299, '刚刚'],
    [300, '5分钟以前'],
    [3599, '59分钟以前'],
    [3600, '1小时前'],
    [86_399, '23小时前'],
    [86_400, '6月9日 12点'],
  ])('%i seconds ago reads %s', (seconds, expected) => {
    expect(format.feedShowCreateTime(dates.dateStrFormat(NOW - seconds * 1000, 'YYYY-MM-DD HH:mm:ss'))).toBe(
      expected,
    );
  });

  it('reads a date alone as local midnight, and shows nothing for a missing or unreadable time', () => {
    expect(format.feedMessageCreateTime('2024-03-05')).toBe('2024-03-05 00:00');
    expect([undefined, null, '', '不久前'].map(format.feedMessageCreateTime)).toEqual(['', '', '', '']);
  });
});

it.each([
  [undefined, 0],
  ['many', 0],
  ['12.7', 12],
  [10_000, 10_000],
  [10_001, '1w'],
  [11_000, '1.1w'],
  [99_999, '9.9w'],
])('shortens the count %p to %p', (count, expected) => expect(countTrans(count)).toBe(expected));

it.each([
  ['a', { width: 100.9, height: 50 }, undefined, undefined, 'a?imageView2/1/w/200/h/100'],
  ['a', { width: 101, height: 51 }, 0.75, 0, 'a?imageView2/0/w/151/h/76'],
  ['a', { width: 101 }, 0.75, 0, 'a?imageView2/1/w/151.5'],
  ['a', { width: '100%', height: 50 }, 0, 0, 'a?imageView2/1/h/100'],
  ['a', {}, 1, 1, 'a?imageView2/1'],
  ['a?b', { width: 100, height: 50 }, 1, 1, 'a?b'],
])('asks the CDN for %s at %j, quality %p, mode %p', (url, size, quality, mode, expected) => {
  expect(format.imageCut(url, size, quality, mode)).toBe(expected);
});

it('finds the edges of a grid whose last row is short', () => {
  expect(format.gridHelper(7, 3, 6)).toEqual({ isTop: false, isBottom: true, isLeft: true, isRight: false });
  expect(format.gridHelper(7, 3, 5)).toEqual({ isTop: false, isBottom: false, isLeft: false, isRight: true });
});

it('prunes empty members in place, and keeps 0, false, lists and records that the pruning emptied', () => {
  const record = {
    zero: 0,
    no: false,
    text: '',
    none: null,
    bare: {},
    inner: { a: null },
    list: [{ a: '' }, ''],
    empty: [],
  };
  expect(format.delUndefined(record)).toBe(record);
  expect(record).toStrictEqual({ zero: 0, no: false, inner: {}, list: [{}, ''], empty: [] });
});

describe('dates and durations', () => {
  it.each([
    [59, '00:00:59'],
    [3599, '00:59:59'],
    [3600, '01:00:00'],
    [360_000, '100:00:00'],
    [-1, '00:00:00'],
    [NaN, '00:00:00'],
  ])('%p seconds read %s', (seconds, expected) => expect(dates.secondsFormat(seconds)).toBe(expected));

  it('compares calendar days', () => {
    expect(dates.isSameDate('2024-06-09 00:00:00', '2024-06-09 23:59:59')).toBe(true);
    expect(['2024-06-09 23:59:59', '2024-06-10 00:00:00', undefined].map(dates.isTodayDate)).toEqual([
      false,
      true,
      false,
    ]);
    expect(['2024-06-09 23:59:59', '2024-06-10 00:00:00'].map(dates.isYesterdayDate)).toEqual([true, false]);
  });

  it.each([
    ['yyyy-MM-dd hh:mm:ss', '2024-04-05 09:07:03'],
    ['yy/M/d q', '24/4/5 2'],
    ['hhmm S SS', '07 123 23'],
  ])('formats by the letter runs %s', (tokens, expected) => {
    expect(dates.dateFormat(new Date(2024, 3, 5, 9, 7, 3, 123), tokens)).toBe(expected);
  });
});
