/*
 * Drives the form, the chooser and the detail screen against a sandbox server, then checks the
 * requests, toasts, events and screens that result. The clock is set before each test, so times
 * can be compared exactly. Calls such as `server.fail` and `server.hold` return a function that
 * ends their effect, which lets one test go from failure to success.
 */
import { Alert } from 'react-native';
import {
  advance,
  fire,
  fireEvent,
  hear,
  hostCalls,
  open,
  press,
  pressAll,
  pressTwice,
  pushes,
  screen,
  server,
  settle,
  stack,
  texts,
  toasts,
  type,
} from '@sandbox/testing';

const ENTRY = '/new/users/schedule';
const DETAILS = '请输入日程详情...';

// 2 March 2024, as months count from 0. The 7 seconds and 250 milliseconds are there to show that
// a saved time keeps the first and drops the second.
beforeEach(() => jest.setSystemTime(new Date(2024, 2, 2, 14, 30, 7, 250)));

// One day in three forms. 01:00 local time lies on the previous UTC day in zones more than an hour
// ahead, so reading the day by UTC would show 4 March there.
test.each(['2024-03-05', new Date(2024, 2, 5, 1).getTime(), new Date(2024, 2, 5, 1).toISOString()])(
  'a new entry for %s starts on that local day at the present time of day',
  async (date) => {
    await open('NewSchedule', { params: { isEdit: false, date } });
    expect(texts()).toEqual(expect.arrayContaining(['2024年03月05日', '下午02:30']));
    await type(DETAILS, '看稿');
    await press('待定日程开关');
    // Two presses, yet the list of bodies below holds a single request.
    await pressTwice('保存');
    const time = String(new Date(2024, 2, 5, 14, 30, 7).getTime());
    expect(server.bodies(`PUT ${ENTRY}`)).toEqual([
      { content: '看稿', time, targetId: '0', followerId: '0', remark: '', uncertain: '1', from: '1' },
    ]);
  },
);

test('empty details and a refusal both keep the form usable', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  const saved = hear('newSchedule');
  await open('NewSchedule');
  await press('保存');
  expect(alert).toHaveBeenCalledWith('请填写日程详情', undefined, [{ text: '确定' }], { cancelable: true });

  const restore = server.fail(`PUT ${ENTRY}`, { msg: '该时段已约满' });
  await type(DETAILS, '看稿');
  await press('保存');
  // The server's own message is shown, and the form is still on the stack.
  expect([toasts(), stack()]).toEqual([['该时段已约满'], ['NewSchedule']]);

  restore();
  await press('保存');
  expect(stack()).toEqual([]);
  expect(saved).toHaveBeenCalledTimes(1);
});

test('the return key adds one line break for one press, and none to an empty text', async () => {
  const field = () => screen.getByPlaceholderText(DETAILS);
  const pressReturn = async () => {
    fireEvent(field(), 'submitEditing');
    await settle();
  };
  await open('NewSchedule');
  await pressReturn();
  expect(field().props.value).toBe('');
  // Time passes so that the press above cannot affect what follows. The next two presses come
  // without such a pause and add one line break together.
  await advance(400);
  await type(DETAILS, '看稿');
  await pressReturn();
  await pressReturn();
  expect(field().props.value).toBe('看稿\n');
});

test('the user cannot be invited, and a second tap on a person closes nothing more', async () => {
  await open('NewSchedule');
  await press('邀请关注');
  // The invite list leaves out the user's own name.
  expect(texts()).not.toContain('陈墨');
  await pressTwice('白鹭');
  expect(stack()).toEqual(['NewSchedule']);
  await type(DETAILS, '看稿');
  await press('保存');
  // The invited person lands in `followerId`, and the assignee keeps the id for nobody.
  expect(server.bodies(`PUT ${ENTRY}`)).toMatchObject([{ targetId: '0', followerId: '10017' }]);
});

test('a chosen person without an avatar takes the place of "添加成员"', async () => {
  await open('NewSchedule');
  // The person has an id and nothing else. Of the two slots, only the one not filled still offers
  // to add somebody.
  await fire('choiceClerk', { choiceInfo: { userId: '5' }, isAssign: true });
  expect(screen.getAllByLabelText('添加成员')).toHaveLength(1);
});

test('"编辑" waits for the entry, and one delete closes the editor and the detail', async () => {
  // With the first read held there is no entry yet, so the press must open nothing.
  const release = server.hold(`GET ${ENTRY}`);
  await open('ScheduleDetail');
  await press('编辑');
  expect(pushes()).toEqual([]);
  release();
  await settle();

  const restore = server.fail(`DELETE ${ENTRY}`);
  await pressAll('编辑', '删除', '确定');
  expect(toasts()).toEqual([]);

  restore();
  const edited = hear('editSchedule');
  await pressTwice('确定');
  // One request that failed and one that succeeded; the second tap of the pair adds none.
  expect(server.requests(`DELETE ${ENTRY}`)).toHaveLength(2);
  expect(edited.mock.calls).toEqual([['2024-03-03']]);
  // One step back is the editor's, the other the detail screen's after its new read.
  expect(hostCalls('navigator.getBack')).toHaveLength(2);
});

test('"编辑" also waits while the entry is read again, so a deleted one opens no editor', async () => {
  await open('ScheduleDetail');
  // Set after opening, so the first read succeeds and only the repeated one fails, once it is
  // released.
  server.fail(`GET ${ENTRY}`);
  const release = server.hold(`GET ${ENTRY}`);
  await fire('editSchedule', '2024-03-03');
  await press('编辑');
  release();
  await settle();
  expect([pushes(), stack()]).toEqual([[], []]);
});
