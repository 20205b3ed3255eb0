/*
 * Registers the routes for sessions, the signed-in user's own record and following. Login finds a
 * user by phone number, compares the password and hands over to signIn; later handlers receive
 * that user from the call. The follow relation lives in world.follows, while the counters on the
 * user records are kept in step with it by followUser.
 */
import type { AssistantTask } from '@/app/records/user';
import { CouponStatus } from '@/features/coupon/types';
import { isTattooist, type User } from '../../seed/users';
import type { Call } from '../Call';
import { couponsHeldBy } from '../couponQueries';
import type { Backend } from '../Endpoints';
import { decrypt } from '../fields';
import { refuse } from '../refuse';

/**
 * Any truthy value marks a task as done, so companyId serves without a comparison. Three finished
 * tasks out of four give "75%".
 */
function smartAssistantOf(user: User) {
  const tasks = [
    ['实名认证', '通过认证，顾客更放心', user.v === 1],
    ['完善个人资料', '资料越完整，越容易被看到', user.percentage === 100],
    ['纹身卫生知识考试', '通过考试，点亮卫生标识', user.exam === 1],
    ['加入店铺', '和团队一起获得更多曝光', user.companyId],
  ] as const;
  const list = tasks.map(([title, description, done], index): AssistantTask => ({
    type: index + 1,
    title,
    description,
    status: done ? 1 : 0,
  }));
  return { list, percentage: `${(list.filter(({ status }) => status).length / list.length) * 100}%` };
}

/**
 * Takes the world first and returns the handler that api.toggle expects, where on is true to
 * follow and false to unfollow.
 */
export const followUser =
  (world: Backend['world']) =>
  ({ user, fields }: Call, on: boolean) => {
    const other = world.users.get(fields.userId);
    // Compares the records themselves, not their ids, so both sides must come from the same world.
    if (other === user) refuse(400, '不能关注自己');
    // The returned change is added to both counters, which keeps them equal to the relation: a
    // repeated follow must yield 0.
    const change = world.follows.set(user.userId, other.userId, on);
    user.following_count += change;
    other.follower_count += change;
  };

/** Sessions, user records and following. */
export function account({ api, market, world }: Backend) {
  api.get('/new/login', ({ user, signIn }) => signIn(user));

  api.post('/new/login', ({ fields, signIn }) => {
    // Only the first equals sign separates the phone from the password. A password a=b is split as
    // well and joined again below.
    const [phone, ...rest] = decrypt(fields).split('=');
    const user =
      world.users.all.find(({ phonenum }) => phonenum === phone) ?? refuse(400, '该手机号还未注册');
    if (world.passwords.get(user.userId) !== rest.join('=')) refuse(400, '手机号或密码错误');
    return signIn(user);
  });

  api.get('/new/logout', ({ signOut }) => signOut());

  // Both servers share one origin, and so one session.
  market.post('/mall/user/loginByApp', ({ user }) => ({ userId: user.userId }));

  api.get('/new/user/info', ({ user, fields }) => ({
    userInfo: {
      ...user,
      followingCompanyNum: world.companies.pick(world.follows.targetsOf(user.userId)).length,
      smartAssistant: fields.smartAssistant && isTattooist(user) ? smartAssistantOf(user) : undefined,
    },
    storeInfo: { tattooQuotation: world.priceSheets.get(user.userId) },
    mineBanner: world.banners.slice(0, 1),
    mineBannerSec: [],
    couponNum: couponsHeldBy(world, user.userId, CouponStatus.unused).length,
    // The wallet comes with the real-name approval.
    orderManagementMode: Number(user.v !== 1),
  }));

  api.get('/new/users/smartAssistant/info', ({ user }) => smartAssistantOf(user));

  api.toggle('/new/followers', followUser(world));
}
