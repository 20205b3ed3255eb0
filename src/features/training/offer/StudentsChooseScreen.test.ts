import {
  advance,
  hear,
  host,
  hostCalls,
  open,
  press,
  pressAll,
  server,
  settle,
  stack,
  toasts,
} from '@sandbox/testing';

const REPLY = 'POST /new/cultivation/consult/reply';
const learner = '{ "userId": 7 }';
const post = {
  _id: 'p1',
  cultivationType: 3,
  beginTime: new Date(2027, 2, 5).getTime(),
  companyInfo: { province: 310000, city: 310100 },
};

test('the chat card follows the server’s yes, and a slow second tap sends nothing', async () => {
  const heard = hear('EVENT_STUDENT_CHOOSE');
  const cards = () => hostCalls('HXUtils.sendRecruitApprenticeMessage');
  server.reply('GET /new/users/cultivation/select/list', { list: [post] });
  await open('AdmissionsAssistant');
  await open('StudentsChoose', { params: { cultivationId: 'c1', userInfo: learner } });

  // A tap with nothing chosen still starts the throttle's wait.
  await press('发送');
  await press('请勾选发送此条招生信息');
  await press('发送');
  expect(server.requests(REPLY)).toEqual([]);

  await advance(600);
  server.fail(REPLY, { msg: '今日次数已用完' });
  await press('发送');
  expect([toasts(), cards()]).toEqual([['今日次数已用完'], []]);

  server.reply(REPLY);
  const release = server.hold(REPLY);
  for (let tap = 0; tap < 2; tap++) {
    await advance(600);
    await press('发送');
  }
  release();
  await settle();
  expect(server.bodies(REPLY).slice(1)).toEqual([{ _id: 'c1', cultivationId: 'p1' }]);
  expect(cards()).toEqual([
    [learner, JSON.stringify({ ...post, beginTimeStr: '2027年03月05日', provinceAndCity: '上海市' })],
  ]);
  expect(heard).toHaveBeenCalledTimes(1);
  expect(stack()).toEqual(['AdmissionsAssistant']);
  // The next test's first tap would fall into the wait.
  await advance(600);
});

test('an offer whose reply was lost still brings the learner its card, also after a second visit', async () => {
  const reconnect = server.respond(REPLY, async (_request, passOn) => {
    await passOn();
    throw new TypeError('Network request failed');
  });
  const mend = server.fail('GET /new/cultivation/detail');
  await open('StudentsChoose');
  await pressAll('请勾选发送此条招生信息', '发送');
  expect([stack(), hostCalls('HXUtils.sendRecruitApprenticeMessage')]).toEqual([['StudentsChoose'], []]);

  reconnect();
  mend();
  host.core.screens.back();
  await advance(1000);
  await open('StudentsChoose');
  await pressAll('请勾选发送此条招生信息', '发送');
  expect([stack(), hostCalls('HXUtils.sendRecruitApprenticeMessage').length]).toEqual([[], 1]);
});
