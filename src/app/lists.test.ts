/*
 * Checks that rows which share only part of their identity, or lack a plain `_id`, are not dropped
 * as duplicates.
 */
import { notYetHeld } from './lists';

test('a further page keeps rows that only share an id with one held, or have none', () => {
  const rowsOf = (end: string) => [
    { _id: 'post', pictureSetPicId: `picture-${end}` },
    { _id: 'consultation', noticeId: `notice-${end}` },
    { _id: { $id: `wrapped-${end}` } },
    { title: end },
  ];
  expect(notYetHeld(rowsOf('1'), rowsOf('2'))).toEqual(rowsOf('2'));
});
