/*
 * Runs both admission forms and the teacher picker against a fake server, by pressing visible
 * texts and then comparing request bodies, toasts and the screen stack. The cases cover incomplete
 * forms, a refused post, double taps, the date wheels, edits and the role check. Two helpers serve
 * them: one ends the scroll of a date wheel, the other taps the publish button twice during one
 * held request.
 */
import { getOwnerInfo } from '@/app/store/store';
import {
  fire,
  fireEvent,
  hear,
  host,
  lastPush,
  open,
  press,
  pressAll,
  pressTwice,
  screen,
  server,
  settle,
  stack,
  texts,
  toasts,
  type,
} from '@sandbox/testing';

const CREATE = 'PUT /new/cultivation';
const SAVE = 'POST /new/cultivation';

async function turn(wheel: string, y: number) {
  fireEvent(screen.getByLabelText(wheel), 'momentumScrollEnd', { nativeEvent: { contentOffset: { y } } });
  await settle();
}

/**
 * Holding the answer keeps the first request pending while the second tap lands, which is when a
 * duplicate could go out.
 */
async function doubleTap(request: string) {
  const release = server.hold(request);
  await pressTwice('发布');
  release();
  await settle();
}

test('a post that comes too soon keeps its form, and then goes out once', async () => {
  await open('Admission');
  await pressAll(
    '选择收徒名额',
    '3个',
    '选择收费方式',
    '免费',
    '选择店内授课老师',
    '白鹭',
    '选择其他',
    '阿澈',
    '发布',
  );
  // Only the description is missing at this point, and that alone stops the request. The first
  // teacher tapped was taken, so the dialog was dismissed and another one chosen.
  expect(server.requests(CREATE)).toEqual([]);
  await type('收徒说明', ' ');
  // An answer with publicLimit 1 is the refusal: the form must stay on the stack after its dialog
  // is confirmed.
  const lift = server.reply(CREATE, { publicLimit: 1 });
  await pressAll('发布', '我知道了');
  expect(stack()).toEqual(['Admission']);

  lift();
  // With navigation not followed, the form stays on screen after its success, so a third press can
  // be tried on it.
  host.followNavigation = false;
  await doubleTap(CREATE);
  await press('发布');
  // The first body belongs to the refused attempt. One body left after it means that the double
  // tap and the later press sent a single request.
  expect(server.bodies(CREATE).slice(1)).toEqual([
    {
      type: '18',
      cultivationType: '2',
      apprentice: '3',
      teacherId: '10002',
      free: '1',
      freeStr: '免费',
      apprenticeDes: ' ',
    },
  ]);
  expect(lastPush()?.name).toBe('AdmissionsSuccess');
  expect(getOwnerInfo().isPublicCultivation).toBe(1);
});

test('the date wheels snap early and stay inside their lists; a class sends only its own fields', async () => {
  await open('Training', { platform: 'android' });
  await fire('AdmissionEdit', {
    chargeType: 2,
    chargeTypeStr: '分班定价',
    teacherId: 10002,
    teacherStr: '阿澈',
    free: 1,
  });
  await type('招生人数', '0');
  await type('课程介绍', '三个月');
  await press('选择日期');
  // Rows are 36 high, so this offset is 12.5 past row 54 and still settles on 2024.
  await turn('年份', (2024 - 1970) * 36 + 12.5);
  // At 13 past row 0 the wheel already moves on to row 1, February, well before the halfway point
  // of 18.
  await turn('月份', 13);
  // Far beyond the end of the list, so it lands on the last day, the 29th in February 2024.
  await turn('日期', 5000);
  await press('确定');
  expect(texts()).toContain('2024年2月29日');
  await doubleTap(CREATE);
  expect(server.bodies(CREATE)).toEqual([
    {
      type: '18',
      cultivationType: '3',
      beginTime: String(new Date(2024, 1, 29).getTime()),
      chargeType: '2',
      chargeTypeStr: '分班定价',
      recruitNum: '0',
      classStr: '三个月',
      teacherId: '10002',
    },
  ]);
});

test.each([
  ['AdmissionEdit', '选择收徒名额', '收徒说明'],
  ['TrainingEdit', '选择日期', '课程介绍'],
] as const)(
  '%s prompts for what is missing, and is complete until the first change',
  async (route, prompt, field) => {
    server.fail(SAVE, { msg: '信息不完整' });
    await open(route, { params: { item: { _id: 'p1' } } });
    expect(texts()).toEqual(expect.arrayContaining([prompt, '选择店内授课老师']));
    await press('发布');
    await type(field, '改');
    await press('发布');
    // Two presses give one toast: the untouched form is sent and refused by the server, while
    // after a change the missing fields hold the second press back.
    expect(toasts()).toEqual(['信息不完整']);
  },
);

test('an edit is saved once, with a class size that arrived as text', async () => {
  const heard = hear('TattooReleaseRoadData');
  server.reply(SAVE);
  await open('TattooRelease');
  await open('TrainingEdit', { params: { item: { _id: 'p1', recruitNum: '12' } } });
  expect(screen.getByLabelText('招生人数').props.value).toBe('12');
  await doubleTap(SAVE);
  expect(server.bodies(SAVE)).toMatchObject([{ type: '18', _id: 'p1', recruitNum: '12' }]);
  expect(heard).toHaveBeenCalledTimes(1);
  expect(stack()).toEqual(['TattooRelease']);
});

test.each([
  [3, undefined, ['只有主理人可以管理店员信息']],
  [4, 'ManageTeam', []],
])('团队管理 for the role %i opens %s', async (companyRole, route, toasted) => {
  await open('ChooseTattoo', { userInfo: { companyRole } });
  host.followNavigation = false;
  await press('团队管理');
  expect([lastPush()?.name, toasts()]).toEqual([route, toasted]);
});
