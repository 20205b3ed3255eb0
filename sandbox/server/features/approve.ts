/*
 * Serves the certifications of users and shops: real name, business, skill and the two contract
 * applications. Applications are kept in the maps of world.approvals, and filing again replaces
 * the earlier record. Paying a fee runs the onPaid hook installed here, which approves a real name
 * directly but sends a shop to the review desk. Approval is written onto the user and shop
 * records, from which the status routes read it.
 */
import type { CertificationValidity } from '@/app/api/certification';
import { CompanyRole } from '@/app/records/company';
import { isAnnualReviewDue } from '@/app/roles';
import {
  NO_APPLICATION,
  Validity,
  type ApproveInfo,
  type ContractApplication,
} from '@/features/approve/types';
import { DAY, YEAR, yearEndingIn, type Period } from '../../seed/approvals';
import type { Shop } from '../../seed/companies';
import { ids } from '../../seed/ids';
import type { User } from '../../seed/users';
import type { Call } from '../Call';
import type { Backend } from '../Endpoints';
import { decrypt, listOf } from '../fields';
import { refuse } from '../refuse';
import { approveFees, planParam } from './approveFees';

/**
 * A certification with this many days left or fewer is reported as expiring.
 */
const REVIEW_DAYS = 30;
const FREE = 0;
const NameStatus = { inReview: 0, unpaid: 5, passed: 20 };
const SHOP_IN_REVIEW = 1;

/**
 * Turns a start and end time into a status. Part of a day counts as a whole one: 12 hours left
 * give 1 day, still expiring, while 31 days are valid and 30 are expiring. Past the end the status
 * is expired and the remaining days stay at 0.
 */
function validityOf(period?: Period): CertificationValidity {
  if (!period) return { certificationStatus: Validity.none, certificationTime: 0 };
  const [certificationTime, certificationEndTime] = period;
  const days = Math.ceil((certificationEndTime - Date.now()) / DAY);
  const running = days > REVIEW_DAYS ? Validity.valid : Validity.expiring;
  return {
    certificationStatus: days > 0 ? running : Validity.expired,
    certificationTime,
    certificationEndTime,
    certificationRemainDay: Math.max(0, days),
  };
}

const shopPeriod = ({ certification }: Shop) => yearEndingIn(certification?.certificationRemainDay ?? 150);

/** A paid real-name fee counts as approved at once. */
function realName({ api, world }: Backend) {
  const { names, namePeriods } = world.approvals;
  // A period stored by a payment takes precedence. A user who is approved without one gets the
  // default period, and anyone else has none.
  const periodOf = ({ userId, v }: User) =>
    namePeriods.get(userId) ?? (v === 1 ? yearEndingIn(150) : undefined);

  // Both routes file the same papers; only the status differs. Each field and photo is required,
  // and an empty string counts as missing.
  function file({ user, fields }: Call, status: number) {
    const { realName: name, idCard, imageFront = '', imageBack = '', image = '' } = fields;
    if (!name || !idCard || !imageFront || !imageBack || !image) refuse(400, '认证资料不完整');
    const photos = {
      imageFront: world.cdn(imageFront),
      imageBack: world.cdn(imageBack),
      image: world.cdn(image),
    };
    // The old record is spread first, so an annualType set by an earlier payment survives a new
    // filing.
    names.set(user.userId, { ...names.get(user.userId), realName: name, idCard, ...photos, status });
  }

  const extendBy = (years: number) => (userId: string) => {
    const user = world.users.get(userId);
    // A renewal adds to the time still left: with 40 days to go, one year ends 40 days and a year
    // from now. A lapsed or absent period counts from now. This must be read before the next line
    // overwrites the stored period.
    const from = Math.max(Date.now(), periodOf(user)?.[1] ?? 0);
    namePeriods.set(userId, [Date.now(), from + years * YEAR]);
    // The reviews that a plan of several years covers are free.
    names.set(userId, { ...names.get(userId), status: NameStatus.passed, annualType: years > 1 ? FREE : 1 });
    // Other routes read v from the user record, so approval takes effect there and not just in the
    // stored application.
    Object.assign(user, { v: 1, annual: undefined });
  };
  // The hooks are set on the shared fee records, so the feature has to be registered before one of
  // these fees is paid.
  world.buyers.fees.get(ids.fees.nameYear).onPaid = extendBy(1);
  world.buyers.fees.get(ids.fees.nameThreeYears).onPaid = extendBy(3);

  api.get('/new/users/certification/v/info', ({ user }) => validityOf(periodOf(user)));
  // The saved application is spread last and overrides the defaults above it; without one the
  // defaults stand.
  api.get('/new/user/authentication/config', ({ user }) => ({
    annual: periodOf(user) ? 1 : 0,
    annualType: 1,
    authenticationType: 1,
    giveType: 0,
    param: planParam(ids.fees.nameYear),
    ...names.get(user.userId),
  }));
  api.post('/new/user/authentication/config', (call) => file(call, NameStatus.unpaid));
  api.post('/new/user/authentication/config/prefectInformation', (call) => file(call, NameStatus.inReview));
}

function business({ api, world }: Backend) {
  const { shops } = world.approvals;
  // The owner is found through the shop's own staff list. If nobody there has the role the result
  // is undefined, and filing is refused for everyone.
  const ownerOf = ({ clerkIdList }: Shop) =>
    world.users.pick(clerkIdList).find(({ companyRole }) => companyRole === CompanyRole.owner);

  function file({ user, fields }: Call, status: number) {
    const shop = world.companies.get(fields.companyId);
    if (ownerOf(shop) !== user) refuse(400, '店铺营业认证仅限店铺主理人申请');
    const { name, province, city, area, address } = fields;
    const pictures = (field: string) => listOf(fields[field]).map(world.cdn);
    // The earlier record supplies only annualType and the turn: without one the type becomes 2,
    // then 1, then 2 again. All other fields come from the new filing.
    const last = shops.get(shop.companyId);
    shops.set(shop.companyId, {
      annualType: last?.annualType,
      // The two fee steps take turns, so that the one owner can reach both.
      authenticationType: last?.authenticationType === 2 ? 1 : 2,
      company: { name, province, city, area, address },
      certificateType: Number(fields.certificateType),
      logo: pictures('logo'),
      license: pictures('license'),
      environment: pictures('environment'),
      status,
    });
    // Only the free step goes to review from here. The other status waits until the paid hook
    // below moves it on.
    if (status === SHOP_IN_REVIEW) review(shop);
  }

  // The callback holds everything that approval changes. It deletes the application, so the config
  // route falls back to its defaults, and gives the shop a full year.
  function review(shop: Shop) {
    world.reviewDesk.submit(shop, () => {
      shops.delete(shop.companyId);
      const certification = { certificationStatus: Validity.valid, certificationRemainDay: YEAR / DAY };
      Object.assign(shop, { v: 1, certification_status: shop.certification_status || 1, certification });
      // Users carry their own copy of the shop's approval, so it has to be written to each member
      // of staff, after shop.v is set.
      for (const clerk of world.users.pick(shop.clerkIdList)) clerk.company_v = shop.v;
    });
  }

  for (const feeId of [ids.fees.shopYear, ids.fees.shopThreeYears]) {
    // The hook receives only the payer's id, so the shop is looked up through the payer's
    // companyId. The filed papers are kept and just their status changes before the review starts.
    world.buyers.fees.get(feeId).onPaid = (userId) => {
      const companyId = String(world.users.get(userId).companyId);
      shops.set(companyId, { ...shops.get(companyId), status: SHOP_IN_REVIEW });
      review(world.companies.get(companyId));
    };
  }

  // Uses find rather than get, and the optional access lets an unknown shop answer with no
  // certification and no owner instead of reading from undefined.
  api.get('/new/company/certification/v/info', ({ fields }) => {
    const shop = world.companies.find(fields.companyId);
    return { ...validityOf(shop?.v ? shopPeriod(shop) : undefined), ownerInfo: shop && ownerOf(shop) };
  });
  api.get('/new/company/authentication/config', ({ fields }) => {
    const { companyId, name, province, city, area, address } = world.companies.get(fields.companyId);
    const company = { name, province, city, area, address };
    return { company, giveType: 0, param: planParam(ids.fees.shopYear), ...shops.get(companyId) };
  });
  api.post('/new/company/authentication/config', (call) => file(call, NO_APPLICATION));
  api.post('/new/company/authentication/config/prefectInformation', (call) => file(call, SHOP_IN_REVIEW));
}

function skill({ api, world }: Backend) {
  const { skills } = world.approvals;
  api.get('/new/users/handicraft/certification/info', ({ user }) => ({
    ...validityOf(user.handicraft_v ? yearEndingIn(300) : undefined),
    userInfo: user,
  }));
  // A user who has not applied gets an empty object.
  api.get('/new/users/handicraft/authentication/info', ({ user }) => skills.get(user.userId) ?? {});
  api.post('/new/users/handicraft/authentication', ({ user, fields }) => {
    const { exhibitionName, exhibitionRank, exhibitionStringTime, exhibitionDes } = fields;
    const image = listOf(fields.image).map(world.cdn);
    skills.set(user.userId, {
      exhibitionName,
      exhibitionRank,
      exhibitionStringTime,
      exhibitionDes,
      image,
      status: 0,
    });
  });
}

function contracts({ api, world }: Backend) {
  const { signings, enrolments } = world.approvals;

  // The two kinds of contract differ only in their map, their paths and the status a new
  // application receives, so one function registers both pairs of routes.
  function serve(
    applications: Map<string, ContractApplication>,
    read: string,
    submit: string,
    status: number,
  ) {
    // productNum is counted afresh on each request, so it is present even before the user has
    // applied.
    api.get(read, ({ user }) => ({
      productNum: world.products.all.filter(({ userInfo }) => userInfo.userId === user.userId).length,
      ...applications.get(user.userId),
    }));
    api.post(submit, ({ user, fields }) => {
      const { wxNum, cityName } = fields;
      applications.set(user.userId, {
        realName: fields.realName,
        phoneNum: decrypt(fields),
        wxNum,
        cityName,
        status,
      });
    });
  }

  serve(signings, '/new/users/sign/authentication/config', '/new/users/sign/authentication', 100);
  serve(enrolments, '/new/users/enrolmentApply/info', '/new/user/enrolmentApply/submit', 1);
  // Called without a period, validityOf reports that there is no certification.
  api.get('/new/users/enrolmentApply/certification/info', () => validityOf());
  api.get('/new/company/certification/sign/info', ({ fields }) =>
    validityOf(world.companies.find(fields.companyId)?.company_sign ? yearEndingIn(21) : undefined),
  );
}

export function approve(backend: Backend) {
  for (const serve of [realName, business, skill, contracts, approveFees]) serve(backend);

  // A due annual review is shown as v 2 in this reply alone; the user record keeps its own value.
  backend.api.get('/new/users/certification/management', ({ user }): ApproveInfo => ({
    certificationStatus: {
      v: isAnnualReviewDue(user) ? 2 : user.v,
      handicraft_v: user.handicraft_v,
      company_v: user.company_v,
      company_sign: user.company_sign ? 1 : 0,
      company_training: 0,
    },
    signTattooRemain: 3,
  }));
}
