/*
 * Tests the chapter reader and the ways out of the study and exam screens, with a clock moved by
 * hand and a fake server. They pin down when the footer answers, what is reported to the server,
 * and that quick repeated taps act once.
 */
import {
  advance,
  hear,
  hostCalls,
  open,
  press,
  pressAll,
  pressTwice,
  server,
  settle,
  stack,
  texts,
  toasts,
} from '@sandbox/testing';

const LIST = 'GET /new/healthExamination/chapter/list';
const REPORT = 'POST /new/healthExamination/chapter/study/process';

const read = () => advance(90_000);
const status = () => texts().filter((text) => /^已学|^请认真阅读/.test(text));

test('each chapter shown holds both buttons for 90 seconds, and a failed report does not', async () => {
  const chapterRead = hear('chapterRead');
  await open('Chapter', { params: { index: 2 } });
  // One second short of the end, both presses must do nothing, so the list request is still the
  // only one sent.
  await advance(89_000);
  await pressAll('上一章', '下一章');
  expect([status(), server.sent.length]).toEqual([['已学40%', '请认真阅读（1s）'], 1]);

  await advance(1000);
  // Going back starts a new countdown but sends no report, as the bodies checked at the end
  // confirm.
  await press('上一章');
  expect(status()).toEqual(['已学20%', '请认真阅读（90s）']);

  await read();
  const mend = server.fail(REPORT, { msg: '请稍后再试' });
  await press('下一章');
  expect([status(), toasts()]).toEqual([['已学20%'], ['请稍后再试']]);
  mend();
  // The retry follows at once: a failed report keeps the chapter and does not ask for another 90
  // seconds.
  await press('下一章');
  expect(status()).toEqual(['已学40%', '请认真阅读（90s）']);
  expect(server.bodies(REPORT)).toEqual([{ _id: 'chapter-2' }, { _id: 'chapter-2' }]);
  expect(chapterRead).toHaveBeenCalledTimes(1);
});

test.each([
  [undefined, ['HomeTab', 'FinishStudy']],
  [false, ['HomeTab', 'Chapter']],
])('the last chapter, with canExam %p, is reported once and leads to %j', async (canExam, screens) => {
  await open('HomeTab');
  await open('Chapter', { params: { index: 4, canExam } });
  await read();
  // Holding the answer keeps the report in flight while three more taps arrive; only one body may
  // result.
  const release = server.hold(REPORT);
  await pressAll('下一章', '下一章', '上一章');
  expect(status()).toEqual(['已学80%']);
  release();
  await settle();
  expect([server.bodies(REPORT), stack()]).toEqual([[{ _id: 'chapter-5' }], screens]);
});

// Index 7 falls back to the first chapter. An empty list shows 0% and has nothing to report.
test.each([
  [[{ _id: 'a', title: '消毒' }], ['消毒'], 1],
  [[], [], 0],
])('an index past the end of %j shows %j', async (chapters, shown, reports) => {
  server.reply(LIST, chapters);
  server.reply(REPORT);
  await open('Chapter', { params: { index: 7 } });
  await read();
  expect(texts()).toEqual(['纹身卫生知识学习', '已学0%', ...shown, '下一章']);
  await press('下一章');
  expect(server.requests(REPORT)).toHaveLength(reports);
});

test.each([
  ['FinishStudy', '立即参加考试', ['Questions']],
  ['FinishStudy', '重新学习', ['Chapter']],
  ['Grade', '重新答题', ['Questions']],
  ['Grade', '查看错题', ['WrongQuestionSheet']],
  ['AnswerSheet', '3', []],
  ['WrongQuestionSheet', '4', ['WrongQuestions']],
  ['WrongQuestions', '返回', ['WrongQuestionSheet']],
] as const)('%s leaves once for two taps on %s', async (route, control, next) => {
  // HomeTab lies underneath so that the stack shows whether the left screen was replaced or merely
  // closed.
  await open('HomeTab');
  await open(route);
  await pressTwice(control);
  expect([stack(), hostCalls('navigator.getBack')]).toEqual([['HomeTab', ...next], [[next.length === 0]]]);
});
