/*
 * Checks the consultation's detail page against a sandbox server: what each role sees, what stops
 * an offer, how the contact is fetched and how a consultation ends. Most tests set a reply, open
 * the page, press texts by their wording, and then look at requests, pushes, toasts or the stack.
 */
import {
  advance,
  fire,
  hear,
  lastPush,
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
import { ids } from '@sandbox/seed/ids';

const DETAIL = 'GET /new/cultivation/detail';
const CONTACT = 'GET /new/cultivation/contact';

/**
 * The consultation belongs to the seeded fan, so opening the page as `fan` gives the author's
 * view.
 */
const userInfo = { userId: Number(ids.users.fan), nickname: '林小满' };
const detail = {
  _id: 'c1',
  userInfo,
  province: 110000,
  city: 110100,
  age: 20,
  gradeStr: '大学',
  learningBasedStr: '零基础',
  learningTimeStr: '现在',
  acceptReplyNum: 1,
  limitReplyNum: 10,
};

/**
 * The filter below keeps the order of this list, so the marks expected in each row must follow it:
 * 年龄 before 管理.
 */
const MARKS = ['年龄：20', '关闭咨询', '查看微信', '管理'];

// The second route is the learner's own copy, where the age shows to staff and owner alike and
// staff lose 管理.
test.each([
  ['ConsultingDetail', 'fan', ['关闭咨询']],
  ['ConsultingDetail', 'owner', ['查看微信']],
  ['ConsultingDetail', 'staff', ['年龄：20', '管理']],
  ['ConsultingDetail', 'tourist', []],
  ['TouristReleaseDetail', 'staff', ['年龄：20']],
  ['TouristReleaseDetail', 'owner', ['年龄：20', '查看微信']],
] as const)('%s shows the %s %j', async (route, user, marks) => {
  server.reply(DETAIL, detail);
  await open(route, { user });
  expect(MARKS.filter((mark) => texts().includes(mark))).toEqual(marks);
});

// Each row is one reason not to send, and the stack must still hold the detail alone. With
// `isPublicCultivation` 0, `bao` decides between the signing dialog and the card about publishing
// first. Without reply counts the link to more posts is expected.
test.each([
  [{ isPublicCultivation: 0 }, false, '了解签约'],
  [{ isPublicCultivation: 0 }, true, '发布招生信息'],
  [{ acceptReplyNum: undefined, limitReplyNum: undefined }, true, '查看更多招生收徒信息'],
  [{ isReply: 1 }, true, '已发送（1/10）'],
])('with %j and the guarantee %s nothing is sent, and "%s" shows', async (fields, bao, text) => {
  server.reply(DETAIL, { ...detail, ...fields });
  await open('ConsultingDetail', { userInfo: { bao } });
  await press(/^(发送招生信息|已发送.*)$/);
  expect(texts()).toContain(text);
  expect(stack()).toEqual(['ConsultingDetail']);
});

// Two detail requests are expected: one on opening and one after the event. The event carries no
// id, which the page takes as meant for itself.
test('sending and reporting hand on the consultation; a sent offer reloads it under a passing tip', async () => {
  server.reply(DETAIL, detail);
  await open('ConsultingDetail');
  await fire('EVENT_STUDENT_CHOOSE');
  expect(texts().join()).toContain('您的招生信息已发送给对方');
  await advance(2300);
  expect(texts().join()).not.toContain('您的招生信息已发送给对方');
  expect(server.requests(DETAIL)).toHaveLength(2);

  // 返回 leaves the choosing page first, so that 举报 is pressed on the detail again.
  await pressAll('发送招生信息');
  expect(lastPush()?.params).toEqual({ cultivationId: 'c1', userInfo: JSON.stringify(userInfo) });
  await pressAll('返回', '举报');
  expect(lastPush()?.params).toEqual({
    accuseType: 10,
    userId: 10001,
    feedId: 'c1',
    content: '所在城市北京市  年龄：20\n学历：大学  是否有基础：零基础\n什么时候学：现在',
  });
});

// The first row also pins that a remaining count of 0 is shown as 0个. The last must toast and open
// nothing.
test.each([
  [{ wxNum: 'wx_1', wxLimitNum: 0 }, ['wx_1', '0个'], []],
  [{ wxLimit: 1 }, ['招生入驻'], []],
  [{ wxLimit: 2 }, [], ['您的今天查看微信次数已用完，请明天再试']],
])('two taps ask once for the contact %j', async (contact, shown, toasted) => {
  server.reply(CONTACT, contact);
  await open('ConsultingDetail');
  // Holding the reply makes the second tap fall while the first request is still under way.
  const release = server.hold(CONTACT);
  await pressTwice('查看微信');
  release();
  await settle();
  expect(server.requests(CONTACT)).toHaveLength(1);
  expect(texts().filter((text) => /wx_1|^0个|招生入驻/.test(text))).toEqual(shown);
  expect(toasts()).toEqual(toasted);
});

test.each([
  ['fan', [], '关闭咨询', 'PUT /new/cultivation/close', 'EVENT_CULTIVATION_CLOSE'],
  ['fan', ['更多'], '删除', 'DELETE /new/cultivation', 'deleteConsulting'],
  ['staff', ['管理', '删除'], '确定', 'DELETE /new/cultivation', 'deleteConsulting'],
] as const)('the %s ends it through %j and %s, once', async (user, steps, button, request, event) => {
  const heard = hear(event);
  // The list is opened first, so that the final stack proves that the detail closed.
  await open('ConsultingList', { user });
  await open('ConsultingDetail', { params: { _id: ids.training.byFan } });
  await pressAll(...steps);
  const release = server.hold(request);
  await pressTwice(button);
  release();
  await settle();
  expect(server.requests(request)).toHaveLength(1);
  expect(heard).toHaveBeenCalledTimes(1);
  expect(stack()).toEqual(['ConsultingList']);
});
