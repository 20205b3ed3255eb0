import { open, reachEnd, server, texts } from '@sandbox/testing';

const RECORDS = 'GET /new/tattoo/class/record/list';

const onDays = (...days: number[]) => ({
  list: days.map((day, hour) => ({ _id: 'a', created: `2021-03-0${day} 1${hour}:00:00` })),
});

test('records page by rows, and only neighbours share a day, across pages too', async () => {
  server.reply(RECORDS, ({ query }) => ({ 0: onDays(5, 5, 4), 3: onDays(4, 5) })[Number(query.index)]);
  await open('StudyRecordList');
  await reachEnd();
  await reachEnd();
  expect(server.requests(RECORDS).map(({ query }) => query.index)).toEqual(['0', '3', '5']);
  expect(texts().join('|')).toContain(
    '2021年 03月05日|立即学习|立即学习|2021年 03月04日|立即学习|立即学习|2021年 03月05日',
  );
});
