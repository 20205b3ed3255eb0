import { tabAfterLoad, tabBeforeLoad } from './tabs';

const fan = { sector: 0 };
const artist = { sector: 30 };

test.each([
  [{}, fan, 3],
  [{ userInfo: artist }, fan, 0],
  [{ isMine: '1' }, fan, 2],
  [{ isMine: true }, artist, 0],
  [{ isMine: true, isWorks: true }, artist, 1],
  [{ showWorks: true, isCircle: true }, fan, 2],
])('opened with %j by %j, a profile starts on tab %i', (params, viewer, tab) => {
  expect(tabBeforeLoad(params, viewer)).toBe(tab);
});

test.each([
  [{}, fan, artist, 1],
  [{}, artist, artist, 3],
  [{}, artist, fan, 2],
  [{}, {}, { ...fan, officialAccount: true }, 3],
  [{ isMine: true }, artist, artist, 2],
  [{ showWorks: true }, artist, artist, 1],
  [{ isMine: true, isCircle: true }, artist, artist, 3],
  [{ isCircle: true, showExam: true }, fan, artist, 0],
])('opened with %j by %j, the record %j leads from tab 2 to tab %i', (params, viewer, user, tab) => {
  expect(tabAfterLoad(params, viewer, user, 2)).toBe(tab);
});
