import {
  advance,
  hear,
  open,
  press,
  pressAll,
  pushes,
  screen,
  server,
  settle,
  stack,
  texts,
  toasts,
  watchForeground,
} from '@sandbox/testing';

const PAPER = 'GET /new/healthExamination/question/tabs';
const SUBMIT = 'POST /new/healthExamination/question/tabs';
const WRONG = 'GET /new/healthExamination/question/incorrect/tabs';

const option = [{ desc: '是' }, { desc: '否' }];
const question = (_id: string, more?: object) => ({
  _id,
  title: `题${_id}`,
  optionType: 'text',
  option,
  ...more,
});

test("an exam's clock goes on while the app is away", async () => {
  const leaveAndReturn = watchForeground();
  await open('Questions');
  await leaveAndReturn(75_000);
  expect(texts()).toContain('用时 00:01:15');
});

test('an exam is handed in once it is complete, again after a refusal, and never twice at a time', async () => {
  const result = { _id: 'r', score: 50, costTime: 75, examNum: 2 };
  const submitExam = hear('submitExam', stack);
  const userInfoChange = hear('userInfoChange', () => submitExam.mock.calls.length);
  server.reply(PAPER, { _id: 'p', list: [question('a'), question('b')] });
  server.reply(SUBMIT, result);
  const deliver = server.hold(PAPER);
  await open('Questions');
  await advance(5000);
  deliver();
  await settle();
  const startTime = Date.now();

  await pressAll('下一题', '是', '否', '提交', '答题卡');
  expect(texts().slice(0, 4)).toEqual(['答题卡', '1', '未答', '2']);
  await advance(75_000);
  await pressAll('1', '是', '下一题', '提交');

  const mend = server.fail(SUBMIT);
  await press('确定');
  expect(toasts()).toEqual(['还有题未答，请点击答题卡查看！', '提交失败，请重试！']);
  expect(texts()).toContain('用时 00:01:15');
  mend();
  const release = server.hold(SUBMIT);
  await pressAll('确定', '确定');
  release();
  await settle();

  const tabs = '[{"_id":"a","select":0},{"_id":"b","select":1}]';
  const sent = { _id: 'p', tabs, startTime: `${startTime}`, endTime: `${startTime + 75}`, costTime: '75' };
  expect(server.bodies(SUBMIT)).toEqual([sent, sent]);
  expect(pushes().at(-1)).toMatchObject({ name: 'Grade', params: result });
  expect([submitExam, userInfoChange].map(({ mock }) => mock.results[0]?.value)).toEqual([['Grade'], 1]);
});

test('without questions the right button does nothing', async () => {
  server.reply(PAPER, { _id: 'p', list: [] });
  const deliver = server.hold(PAPER);
  await open('Questions');
  await press('下一题');
  deliver();
  await settle();
  await press('下一题');
  expect([texts(), toasts()]).toEqual([['纹身卫生知识理论考试', '答题卡', '/0', '下一题'], []]);
});

test('wrong questions open by position, and come back marked without a new request', async () => {
  server.reply(WRONG, [
    question('a', { indexNum: 3, select: 0, right: 1 }),
    question('b', { indexNum: 7, select: 0, right: 1 }),
    question('c', { indexNum: 9, select: 1, right: 1 }),
  ]);
  await open('WrongQuestionSheet');
  await pressAll('7', '否');
  expect(screen.getByText('2/3')).toBeTruthy();
  expect(screen.getByLabelText('你的答案A')).toBeTruthy();
  expect(screen.getByLabelText('正确答案B')).toBeTruthy();

  await pressAll('下一题', '下一题');
  expect(screen.queryByLabelText(/正确答案/)).toBeNull();
  await press('返回');
  expect(screen.getByTestId('unread-ring')).toHaveTextContent('3');
  expect([stack(), server.requests(WRONG).length]).toEqual([['WrongQuestionSheet'], 1]);
});
