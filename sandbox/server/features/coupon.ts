/*
 * Runs coupon activities from both sides. A shop enrols in an activity with a quantity, which
 * creates a registration; a customer claims a coupon against that registration, and the shop later
 * writes it off. Coupons refer to a registration by regId and registrations to an activity by
 * activitiesId, so these links lead from a coupon to its shop. Registrations are flagged when a
 * shop quits, not removed, which keeps the links whole. Amounts left are worked out from the
 * claims and not stored.
 */
import { ActivityStatus, RecordStatus, type ActivityShop } from '@/features/coupon/types';
import { scatter } from '../../seed/lists';
import type { CouponActivity } from '../../seed/storeCoupons';
import type { Call } from '../Call';
import {
  claimsOf,
  couponsHeldBy,
  isRunning,
  registrationOf,
  shopCouponsOf,
  showActivity,
  showCoupon,
} from '../couponQueries';
import type { Backend } from '../Endpoints';
import { page } from '../paging';
import { refuse } from '../refuse';
import { isInCharge } from '../shops';

const RULES = [
  '店铺优惠券由参与活动的店铺提供，数量有限，先到先得。',
  '每位用户在同一店铺的同一活动中限领一张，领取后60天内有效。',
  '优惠券可与店铺自有优惠叠加，每次消费只能使用一张，不兑现、不找零。',
  '到店结账时出示券码或二维码，由店铺主理人或店经理核销。',
  '如遇店铺拒绝核销或虚抬价格，可在店铺主页举报，平台核实后将取消其活动资格。',
];

/** This service refuses inside a 200 reply. */
function decline(msg: string): never {
  // Never returns, so callers can put it after ?? or in a conditional and go on with a proper
  // value.
  refuse(200, msg, 1);
}

function quantityIn({ fields: { availableNum = '' } }: Call, { maximum }: CouponActivity) {
  // The pattern tests the text itself, because Number would also accept "1e2" or an empty string.
  // With a maximum of 20, "20" passes while "21", "0" and "3.5" are declined.
  const quantity = Number(availableNum);
  return /^\d+$/.test(availableNum) && quantity > 0 && quantity <= maximum
    ? quantity
    : decline(`数量应为1至${maximum}的整数`);
}

function managedShop({ user }: Call) {
  // The shop is the caller's own, not one named in the request.
  return isInCharge(user) ? String(user.companyId) : decline('请联系主理人或店经理操作');
}

function forCustomers({ api, world }: Backend) {
  const { registrations, coupons } = world.storeCoupons;

  api.get('/new/companyActivity/getRule', () => RULES);

  api.get('/new/companyActivity/companyActivityList', ({ fields }) => {
    // A city that is missing, 0 or not a number means the whole province.
    const shops = world.companies.all
      .filter(({ province }) => province === Number(fields.province))
      .filter(({ city }) => !Number(fields.city) || city === Number(fields.city))
      .flatMap((shop, index): ActivityShop | [] => {
        const activityList = shopCouponsOf(world, shop.companyId);
        // Two coupons with 10 offered and 4 taken, and 5 offered and 5 taken, leave 6 in all.
        const remainingNum = activityList.reduce((sum, one) => sum + one.availableNum - one.receiveNum, 0);
        // Made up from the position: 1.2km for the first shop, 5.8km for the third. Shops that are
        // dropped below still use up a position.
        const distance = `${(1.2 + index * 2.3).toFixed(1)}km`;
        // flatMap turns the empty array into no entry, so shops without coupons vanish from the
        // list.
        return activityList.length > 0 ? { ...shop, activityList, remainingNum, distance } : [];
      });
    return { list: page(shops, fields) };
  });

  api.post('/new/companyActivity/getCoupons', ({ user: { userId }, fields }) => {
    const { _id: regId, companyId } = registrations.get(fields.regId);
    // Looks through the shop's current coupons for this user; a registration no longer among them
    // is treated as ended.
    const offer = shopCouponsOf(world, companyId, userId).find(({ _id }) => _id === regId);
    if (!offer) decline('活动已结束');
    // Tested before the stock, so a holder hears of the earlier claim even when all are gone.
    if (offer.received) decline('您已领取过该优惠券');
    if (offer.receiveNum >= offer.availableNum) decline('优惠券已领完');
    const number = String(70_000_000 + scatter(Number(world.newId()), 10_000_000));
    coupons.add({ number, regId, userId, receiveTime: Date.now() });
  });

  api.get('/new/companyActivity/user/userCouponList', ({ user, fields }) => ({
    list: page(couponsHeldBy(world, user.userId, Number(fields.status)), fields),
  }));
}

function forShops({ api, world }: Backend) {
  const { activities, registrations, coupons } = world.storeCoupons;

  function enrolmentIn(call: Call) {
    // A shop that has quit is treated like one that never enrolled.
    const registration = registrationOf(world, managedShop(call), call.fields.activitiesId);
    return registration && !registration.exited ? registration : refuse(400, '店铺未参与该活动');
  }

  api.get('/new/companyActivity/getCompanyActivityList', ({ fields }) => ({
    list: page(
      activities.all.filter((activity) => isRunning(activity) === (fields.status === ActivityStatus.current)),
      fields,
    ).map((activity) => showActivity(world, activity, fields.companyId)),
  }));

  api.post('/new/companyActivity/registrationActivities', (call) => {
    const companyId = managedShop(call);
    const activity = activities.get(call.fields.activitiesId);
    // One registration per shop and activity, checked before the quantity.
    if (registrationOf(world, companyId, activity._id)) decline('不能重复报名');
    const availableNum = quantityIn(call, activity);
    registrations.add({ _id: world.newId(), activitiesId: activity._id, companyId, availableNum });
  });

  api.get('/new/companyActivity/getActivityInfo', (call) => {
    const registration = enrolmentIn(call);
    // The registration's id replaces the one from showActivity, and is wrapped in an object.
    return {
      ...showActivity(world, activities.get(registration.activitiesId), registration.companyId),
      _id: { $id: registration._id },
      surplusNum: registration.availableNum - claimsOf(world, registration).length,
    };
  });

  // The shop sets how many are still to be had.
  api.post('/new/companyActivity/editQuantityReceived', (call) => {
    const registration = enrolmentIn(call);
    const remaining = quantityIn(call, activities.get(registration.activitiesId));
    // The stored figure is the total, so claims are added back: with 12 claimed and 5 wanted it
    // becomes 17, and the surplus reads 5 again. The activity's maximum limits the 5, not the 17.
    registration.availableNum = claimsOf(world, registration).length + remaining;
  });

  api.post('/new/companyActivity/quitTheActivity', (call) => {
    // The row stays, because coupons already claimed still find their shop through it.
    enrolmentIn(call).exited = true;
  });

  api.post('/new/companyActivity/writeOffDiscount', (call) => {
    const coupon = coupons.find(call.fields.number) ?? decline('优惠券不存在');
    // Must precede the write-off below, so a shop cannot use up another shop's coupon.
    if (registrations.get(coupon.regId).companyId !== managedShop(call)) decline('该优惠券不属于本店');
    if (coupon.writeOffTime) decline('该优惠券已被核销');
    // The time also serves as the used mark, which the check above and the record list both read.
    coupon.writeOffTime = Date.now();
    return showCoupon(world, coupon);
  });

  // `regId` names a registration or its activity.
  api.get('/new/companyActivity/user/writeOffRecord', ({ user, fields }) => {
    const claims = coupons.all.filter(({ regId }) => {
      const { activitiesId, companyId } = registrations.get(regId);
      // Without a regId all of the shop's claims match; otherwise it may equal the registration's
      // id or the activity's.
      return companyId === user.companyId && [undefined, regId, activitiesId].includes(fields.regId);
    });
    // The filter makes new arrays, so sorting by latest write-off leaves the table's order
    // untouched.
    const writtenOff = claims
      .filter(({ writeOffTime }) => writeOffTime)
      .sort((a, b) => Number(b.writeOffTime) - Number(a.writeOffTime));
    // Any other status gives every claim, used or not, in table order.
    const records = fields.status === RecordStatus.writtenOff ? writtenOff : claims;
    return { list: page(records, fields).map((record) => showCoupon(world, record)) };
  });
}

/** Coupon activities, the shops' enrolments and the customers' coupons. */
export function coupon(backend: Backend) {
  forCustomers(backend);
  forShops(backend);
}
