/*
 * Proves who holds a phone number and then signs in, registers or changes the account. The usual
 * path is to ask for a captcha, check it, and pass the number that the check returns to the
 * accounts or to signIn. Four groups of endpoints share the accounts and passwords of the world,
 * while appeals are remembered only within their own group. Checks run before changes, so a
 * refused request leaves the account as it was.
 */
import { AccountQuery, BindUse } from '@/features/login/types';
import { accountsOf, checkCaptcha, phoneBehind, provenPhone, registrationTokenOf } from '../accounts';
import type { Call } from '../Call';
import type { Backend } from '../Endpoints';
import { decrypt } from '../fields';
import { refuse } from '../refuse';

/** Nothing is sent: every captcha is the same. */
function captchas({ api, world }: Backend) {
  const accounts = accountsOf(world);

  // Adds two captcha paths for each base. The check matters only for what it refuses: void drops
  // its result, so a found account is not sent to the client.
  function offer(base: string, check: (phone: string) => unknown) {
    for (const path of [`${base}/captcha`, `${base}/yuyin/captcha`]) {
      api.get(path, ({ fields }) => void check(fields.phonenum || refuse(400, '请输入手机号')));
    }
  }

  api.get('/new/users/auth/captcha', ({ fields }) => void decrypt(fields));
  api.post('/new/users/auth/captcha/check', ({ fields }) => void provenPhone(fields));

  // A new number has to pass assertFree, while resetting a password or confirming a sign-in looks
  // up an existing account. The checks are handed over as bare functions and so must work without
  // their object.
  offer('/new/users/register', accounts.assertFree);
  offer('/new/users/third/register', accounts.assertFree);
  offer('/new/users/changeUserPhonenum', accounts.assertFree);
  offer('/new/users/password', accounts.get);
  offer('/new/users/else/where/login/check', accounts.get);

  // The token is computed from the number, so nothing has to be stored until registration, where
  // it is computed again and compared.
  api.post('/new/users/registerCaptcha/check', ({ fields }) => ({
    token: registrationTokenOf(checkCaptcha(fields.phonenum, fields.captcha)),
  }));
  api.put(
    '/new/users/else/where/login/check',
    ({ fields }) => void checkCaptcha(fields.phonenum, fields.captcha),
  );
}

function logins({ api, world }: Backend) {
  const accounts = accountsOf(world);

  api.get('/new/users/account/info', ({ fields, viewer }) => {
    // For the signedIn query the current viewer counts; otherwise the number is decrypted from the
    // fields. Without a user, password is 0 as well.
    const user = Number(fields.type) === AccountQuery.signedIn ? viewer : accounts.find(decrypt(fields));
    return { register: user ? 1 : 0, password: user && world.passwords.has(user.userId) ? 1 : 0 };
  });

  api.get('/new/users/account/info/byUVerify', ({ fields }) => {
    const phone = phoneBehind(fields.token);
    return { phone, register: accounts.find(phone) ? 1 : 0 };
  });

  api.post('/new/users/captcha/login', ({ fields, signIn }) => signIn(accounts.get(provenPhone(fields))));

  // An unknown number is no error: the answer is register 0 with the number, and nobody is signed
  // in.
  api.post('/new/users/third/uVerify/login', ({ fields, signIn }) => {
    const phone = phoneBehind(fields.token);
    const user = accounts.find(phone);
    return user ? { ...signIn(user), phone, register: 1 } : { phone, register: 0 };
  });

  // The stand-in host's outside accounts end in the id of their user, or in "new".
  api.post('/new/thirdLogin', ({ fields, signIn }) => signIn(world.users.get(fields.openId?.split('-')[1])));

  // This request spells its field phoneNum, unlike the phonenum of most others.
  api.post('/new/users/bindThird/phoneNum/login', ({ fields, signIn }) =>
    signIn(accounts.get(checkCaptcha(fields.phoneNum, fields.captcha))),
  );
}

function registrations({ api, world }: Backend) {
  const accounts = accountsOf(world);

  // Adds a registration path that also signs the new user in. The phone is proven before create is
  // called, so a refusal leaves no account behind.
  const registerBy = (path: string, provePhone: (fields: Call['fields']) => string | undefined) =>
    api.post(path, ({ fields, signIn }) => signIn(accounts.create(provePhone(fields), fields)));

  registerBy('/new/users/captcha/register', provenPhone);
  registerBy('/new/users/captcha/third/register', ({ phoneNum, captcha }) => checkCaptcha(phoneNum, captcha));
  // Registers an account without a phone number.
  registerBy('/new/users/third/direct/register', () => undefined);
  for (const path of ['/new/users/register', '/new/users/third/register']) {
    // The token must have been made for this very number; one obtained for another number is
    // refused.
    registerBy(path, ({ phonenum, token }) =>
      token === registrationTokenOf(phonenum) ? phonenum : refuse(400, '请先验证手机号'),
    );
  }
}

function credentials({ api, world }: Backend) {
  const accounts = accountsOf(world);
  const appeals = new Set<string | undefined>();

  api.put('/new/users/password', ({ fields: { phonenum, captcha, password = '' } }) => {
    world.passwords.set(accounts.get(checkCaptcha(phonenum, captcha)).userId, password);
  });

  // Shared by the two ways to change a number. Both need the captcha; the second asks for the
  // password beforehand.
  function changePhone({ user, fields }: Call) {
    accounts.givePhone(user, checkCaptcha(fields.phonenum, fields.captcha), fields.countryCode);
  }
  api.put('/new/users/captcha/changeUserPhonenum', changePhone);
  api.put('/new/users/changeUserPhonenum', (call) => {
    if (world.passwords.get(call.user.userId) !== call.fields.password) refuse(400, '密码错误');
    changePhone(call);
  });

  api.post('/new/users/third/bind/phone', ({ user, fields, signIn }) => {
    // The captcha arrives in the token field here.
    const phone = checkCaptcha(decrypt(fields), fields.token);
    // With takenNumber the session moves to the account that already has the number; otherwise the
    // current user gets the number.
    if (Number(fields.use) === BindUse.takenNumber) signIn(accounts.get(phone));
    else accounts.givePhone(user, phone, fields.countryCode);
  });

  api.get('/new/users/appeal', ({ fields }) => ({ appeal: appeals.has(fields.oldPhoneNum) ? 1 : 0 }));
  api.post('/new/users/appeal', ({ fields: { oldPhoneNum, idCard = '' } }) => {
    // Only the form is checked: 17 digits, then a digit or X in either case.
    if (!/^\d{17}[\dX]$/i.test(idCard)) refuse(400, '身份证号格式不正确');
    // One appeal for each old number; a second one is refused.
    if (appeals.has(oldPhoneNum)) refuse(400, '该账号的申诉正在审核中');
    appeals.add(oldPhoneNum);
  });
}

/** Captchas, the ways to sign in and to register, passwords, phone numbers and appeals. */
export function login(backend: Backend) {
  for (const addEndpoints of [captchas, logins, registrations, credentials]) addEndpoints(backend);
}
