/*
 * Runs the same four tests against both contract applications, from a table with each one's
 * requests, least number of works and status codes. A test sets the record that the server will
 * return, opens the screen, presses its buttons and checks what is shown, sent or pushed. Replies
 * have to be set before the step that asks for them.
 */
import {
  host,
  hostCalls,
  lastPush,
  open,
  press,
  pressAll,
  pressTwice,
  server,
  texts,
  toasts,
} from '@sandbox/testing';

const contact = { realName: '沈澈', phoneNum: '13900001111', wxNum: 'shenche', cityName: '杭州' };

describe.each([
  {
    route: 'Sign',
    info: 'GET /new/users/sign/authentication/config',
    submit: 'POST /new/users/sign/authentication',
    least: 5,
    codes: { passed: 10, refused: -1, unknown: 2 },
  },
  {
    route: 'RecruitStudentApply',
    info: 'GET /new/users/enrolmentApply/info',
    submit: 'POST /new/user/enrolmentApply/submit',
    least: 10,
    codes: { passed: 2, refused: 3, unknown: 10 },
  },
] as const)('$route', ({ route, info, submit, least, codes }) => {
  // The number of works starts at the least that is accepted. The record is spread after it and
  // can override it, as the test with one work too few does.
  async function openWith(record: object) {
    server.reply(info, { productNum: least, ...record });
    await open(route, { platform: 'android' });
  }

  test('is sent again after a refusal, once, with the phone encrypted', async () => {
    await openWith({ ...contact, status: codes.refused, reapply: 1 });
    host.answer('ModelUtils.encrypt', JSON.stringify({ encryptedData: 'a+b=', key: 'sandbox' }));
    await press('重新提交申请');
    await pressTwice('提交申请');
    expect(hostCalls('ModelUtils.encrypt')).toEqual([[contact.phoneNum]]);
    // A single body proves that the second press sent nothing. The encrypted text arrives
    // URL-encoded, 'a+b=' as 'a%2Bb%3D'. An undefined property equals a missing one for toEqual,
    // so this also demands that the plain phone number is not sent.
    expect(server.bodies(submit)).toEqual([
      { ...contact, phoneNum: undefined, encryptedData: 'a%2Bb%3D', key: 'sandbox' },
    ]);
    expect(texts()).toContain('资料正在初审中');
  });

  test('counts the works before it looks at the fields', async () => {
    await openWith({});
    await press('提交申请');
    expect(toasts()).toEqual(['请填写联系姓名']);

    await openWith({ productNum: least - 1 });
    await pressAll('提交申请', '上传作品');
    expect(lastPush()).toMatchObject({
      name: 'User',
      params: { userId: '10002', isMine: '1', showWorks: true },
    });
  });

  test('has status codes of its own', async () => {
    await openWith({ status: codes.passed });
    expect(texts()).toContain('签约资料已初审通过');
    // The code that is unknown to one application means a pass in the other, 2 and 10, so a mix-up
    // of the two tables would show here.
    await openWith({ status: codes.unknown });
    expect(texts()).toHaveLength(1);
  });

  test('stays as typed when the phone cannot be encrypted', async () => {
    await openWith(contact);
    host.answer('ModelUtils.encrypt', '');
    await press('提交申请');
    expect(server.requests(submit)).toEqual([]);
    expect(texts().filter((text) => text.startsWith('提交'))).toEqual(['提交申请']);
  });
});
