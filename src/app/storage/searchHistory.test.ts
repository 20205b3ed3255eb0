import { addSearchWord, clearSearchHistory, loadSearchHistory } from './searchHistory';
import { storage } from './storage';

const KEY = 'HISTORY';

test.each([
  ['a new word goes first', 'ab', 'c', 'cab'],
  ['a known word moves to the front', 'abc', 'b', 'bac'],
  ['an eleventh word drops the oldest', 'abcdefghij', 'k', 'kabcdefghi'],
  ['a known word drops nothing from a full history', 'abcdefghij', 'e', 'eabcdfghij'],
])('%s', async (_case, before, word, after) => {
  await storage.save({ key: KEY, data: { value: before.split('') } });
  expect(await addSearchWord(KEY, word)).toEqual(after.split(''));
  expect(await storage.find(KEY)).toEqual({ value: after.split('') });
});

test('changes made at once all count, in their order', async () => {
  await Promise.all([
    addSearchWord(KEY, '龙'),
    clearSearchHistory(KEY),
    addSearchWord(KEY, '鹤'),
    addSearchWord(KEY, '锦鲤'),
  ]);
  expect(await loadSearchHistory(KEY)).toEqual(['锦鲤', '鹤']);
});
