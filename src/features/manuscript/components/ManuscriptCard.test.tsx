import { lastPush, press, show, texts } from '@sandbox/testing';
import { ManuscriptCard } from './ManuscriptCard';

test.each([
  [{ application: 0, sale: 0 }, ['审核中']],
  [{ application: -1, sale: 0 }, ['未通过']],
  [{ application: 1, sale: 0 }, ['已下架']],
  [{}, []],
])('a free manuscript with %j carries the stamps %j', async (state, stamps) => {
  await show(<ManuscriptCard data={{ _id: 'm', title: '山', tag: '水墨#鹤', ...state }} />);
  expect(texts()).toEqual(['山', '水墨', '鹤', ...stamps]);
  await press('山');
  expect(lastPush()).toEqual({ name: 'MSDetail', params: { _id: 'm' } });
});

test("a paid manuscript shows its terms, and opens the host's detail", async () => {
  const data = { _id: 'm', title: '山', price: 9.9, stock: 0, manuscriptType: 1, sale: 0 };
  await show(<ManuscriptCard type={11} data={data} />);
  expect(texts()).toEqual(['已售罄', '山', '一人一图', '¥9.9', '0']);
  await press('山');
  expect(lastPush()).toEqual({ name: 'MSDetailOld', params: { _id: 'm' } });
});
