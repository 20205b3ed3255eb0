/*
 * Serves a shop's public page and its management, and registers the pictures, reviews and team
 * routes beside them. Public replies are put together on each request from the world's tables,
 * with contact limits that depend on the viewer. Management routes change the stored shop
 * directly, after managedShop has picked it for the caller. Two changes are not immediate: a new
 * address and a new shop are handed to the review desk with a callback, and take effect when that
 * callback runs. Contact requests and pending applications are kept in maps inside the two
 * registering functions.
 */
import type { CompanyHome, CompanyManagement, ShopApplication } from '@/app/api/company';
import { ids } from '../../seed/ids';
import { offersOfShop } from '../../seed/offers';
import { ofShop } from '../../seed/shopRecords';
import type { Call } from '../Call';
import { shopCouponsOf } from '../couponQueries';
import type { Backend } from '../Endpoints';
import { page } from '../paging';
import { articleUrl } from '../queries';
import { refuse } from '../refuse';
import { clerksOf, foundShop, managedShop } from '../shops';
import { companyPictures } from './companyPictures';
import { companyReviews } from './companyReviews';
import { companyTeam } from './companyTeam';

const VIEWS_A_DAY = 3;
const WEB_PAGE = 2;
const IN_REVIEW = -1;

function shopPage({ api, world }: Backend) {
  /** By viewer and action: the shops whose contact they have asked for. */
  const contacted = new Map<string, Set<string>>();

  function shopFor({ fields, viewer, show }: Call) {
    const shop = world.companies.get(fields.companyId);
    // A shop that has been looked up already costs no further view.
    function viewsLeft(action: string) {
      // The key has to be built just as the statistics route builds it, or no earlier view would
      // be found.
      const others = [...(contacted.get(`${viewer?.userId} ${action}`) ?? [])];
      // After asking at shops A, B and C, a viewer back at C has two others and so 1 view left,
      // while at D there are three others and 0 left.
      return Math.max(0, VIEWS_A_DAY - others.filter((id) => id !== shop.companyId).length);
    }
    // The distance is made up from the shop's place in the table: 820 for the first, 3420 for the
    // third. It is sent only if the request has a location.
    return {
      ...show.company(shop),
      hxMsgServiceUserInfo: world.users.find(shop.hxMsgServiceUserId),
      distance: fields.location ? 820 + world.companies.all.indexOf(shop) * 1300 : undefined,
      needChangeWx: !viewer?.wxNum,
      limitWx: 1,
      remainGetWx: viewsLeft('clickWx'),
      limitPhone: 1,
      remainGetPhone: viewsLeft('clickPhone'),
    };
  }

  api.get('/new/company/home', (call): CompanyHome => {
    const { companyId = '' } = call.fields;
    const works = ofShop(world.shopWorks, companyId);
    const reviews = ofShop(world.shopReviews, companyId);
    // The works and reviews are previews, of 12 and 2 at most, while the counts beside them cover
    // everything.
    return {
      company: shopFor(call),
      companyWorks: { count: works.length, list: works.slice(0, 12) },
      companyTraining:
        companyId === ids.companies.own ? { type: WEB_PAGE, url: articleUrl(world, 2) } : undefined,
      assessmentList: reviews.slice(0, 2),
      assessmentNum: reviews.length,
      clerks: clerksOf(world, companyId),
      specialTattooList: offersOfShop(world, companyId),
      companyActivityList: shopCouponsOf(world, companyId, call.viewer?.userId),
    };
  });

  api.get('/new/company/info', (call) => ({ company: shopFor(call) }));

  api.get('/new/company/specialtattoo', ({ fields }) => {
    const offers = offersOfShop(world, fields.companyId);
    return {
      list: page(
        offers.filter(({ specialType }) => specialType === Number(fields.specialType)),
        fields,
      ),
    };
  });

  api.toggle('/new/company/favorites', ({ user, fields }, on) => {
    const change = world.follows.set(user.userId, world.companies.get(fields.companyId).companyId, on);
    // A missing count starts from 0, and the floor keeps it from turning negative when a shop is
    // unfollowed.
    user.followingCompanyNum = Math.max(0, (user.followingCompanyNum ?? 0) + change);
  });

  api.post('/new/users/statistics/company/action', ({ user, fields: { action, companyId = '', wxNum } }) => {
    const key = `${user.userId} ${action}`;
    // A set holds each shop once, so asking again at the same shop uses up nothing. For the first
    // request, new Set(undefined) is simply empty.
    contacted.set(key, new Set(contacted.get(key)).add(companyId));
    // Fills in a number the user lacks and leaves an existing one alone.
    user.wxNum ||= wxNum;
  });
}

function shopSettings({ api, world }: Backend) {
  /** By user id. */
  const applications = new Map<string, ShopApplication>();

  api.get('/new/company/management', ({ user, fields }): CompanyManagement => {
    // Without a companyId in the request, the caller's own shop is meant.
    const shop = world.companies.get(fields.companyId ?? user.companyId);
    const works = ofShop(world.shopWorks, shop.companyId);
    return {
      ...shop,
      hxMsgServiceUserInfo: world.users.find(shop.hxMsgServiceUserId),
      clerks: clerksOf(world, shop.companyId),
      worksList: { list: works.slice(0, 5) },
      companyWorksNum: works.length,
      specialTattoo: offersOfShop(world, shop.companyId).length > 0,
      companyActivity: shopCouponsOf(world, shop.companyId).length > 0,
    };
  });

  // The void keeps the assigned text from becoming the handler's return value.
  api.put('/new/company/faith', (call) => void (managedShop(world, call).faith = call.fields.faith));
  api.put('/new/company/wx/service', (call) => {
    managedShop(world, call).companyWxNum = call.fields.companyWxNum;
  });
  api.post('/V3.0.0/Company/info', (call) => {
    const shop = managedShop(world, call);
    // A field left out keeps the old value; an empty string is not null or undefined, so it would
    // replace it.
    shop.phoneNum = call.fields.phoneNum ?? shop.phoneNum;
    shop.logo = call.fields.logo ?? shop.logo;
  });

  api.post('/new/company/applyUpdateLocation', (call) => {
    const { user, fields } = call;
    const shop = managedShop(world, call);
    const { province, provinceName, city, cityName, area, areaName, address } = fields;
    // Runs before anything is changed, so an incomplete address does not put the user into review.
    if (!city || !address) refuse(400, '请填写完整的店铺地址');
    user.company_v = IN_REVIEW;
    // The shop keeps its old address until the callback runs, which then also swaps the in-review
    // mark for the shop's own v.
    world.reviewDesk.submit(fields, () => {
      Object.assign(shop, { province, provinceName, city, cityName, area, areaName, address });
      user.company_v = shop.v;
    });
  });

  // Gives undefined when no application is pending, whether none was made or it has been approved.
  api.get('/new/company/application', ({ user }) => applications.get(user.userId));
  api.post('/new/company/application', ({ user, fields }) => {
    if (world.companies.all.some(({ name }) => name === fields.name)) refuse(400, '该店铺名称已被使用');
    const application = { applicationStatus: 0 };
    applications.set(user.userId, application);
    world.reviewDesk.submit(application, () => {
      applications.delete(user.userId);
      // Tested again on approval, because the user may have joined a shop while waiting.
      if (!user.companyId) foundShop(world, user, fields);
    });
  });
}

export function company(backend: Backend) {
  for (const register of [shopPage, shopSettings, companyPictures, companyReviews, companyTeam])
    register(backend);
}
