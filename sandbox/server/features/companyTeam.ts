/*
 * Manages who belongs to a shop and in which role. Membership is recorded twice, in the shop's
 * clerkIdList and in the user's company fields, and leave clears both sides together. Removal by
 * the owner, leaving of one's own accord and moving to another shop all end in leave, so its ban
 * on departing owners holds for each of them. Join requests are settled by takeRequest, whether
 * they are accepted or turned down.
 */
import { CompanyRole } from '@/app/records/company';
import { TeamAction } from '@/features/company/team/teamRules';
import { ofShop } from '../../seed/shopRecords';
import { join, type User } from '../../seed/users';
import type { Call } from '../Call';
import type { Backend } from '../Endpoints';
import { refuse } from '../refuse';
import { clerksOf, isInCharge, managedShop } from '../shops';

const MEMBER = '/new/users/company/manage/clerk';

/** Who belongs to a shop, and in which role. */
export function companyTeam({ api, world }: Backend) {
  const { companies, joinRequests, users } = world;

  function leave(user: User) {
    const shop = companies.find(user.companyId);
    if (!shop) return;
    // Comes before any change, so a refused owner stays fully a member.
    if (user.companyRole === CompanyRole.owner) refuse(400, '主理人需先转让店铺才能退出');
    shop.clerkIdList = shop.clerkIdList.filter((id) => id !== user.userId);
    shop.clerkNum = shop.clerkIdList.length;
    // A departing service contact is replaced by the first clerk in the list, or by nobody if it
    // is empty.
    if (shop.hxMsgServiceUserId === user.userId)
      shop.hxMsgServiceUserId = clerksOf(world, shop.companyId)[0]?.userId;
    user.companyId = user.companyRole = user.company = user.companyInfo = undefined;
    user.company_v = user.company_sign = undefined;
  }

  function memberOf({ fields }: Call, userId: string | undefined) {
    // The request must name the shop as well as the person, and the two must agree.
    const member = users.get(userId);
    return member.companyId === fields.companyId ? member : refuse(400, '该纹身师不在本店');
  }

  api.get('/new/company/clerk/list', ({ fields }) => clerksOf(world, fields.companyId));
  api.get('/new/company/manage/list', ({ fields }) => clerksOf(world, fields.companyId).filter(isInCharge));
  api.put('/new/company/hx/service', (call) => {
    managedShop(world, call).hxMsgServiceUserId = memberOf(call, call.fields.userId).userId;
  });

  api.get(`${MEMBER}/list`, ({ user }) => {
    const shop = companies.find(user.companyId);
    // Having no shop is answered with empty lists, not a refusal.
    if (!shop) return { clerkList: [], full: [], part: [] };
    const team = { name: shop.name, companyId: shop.companyId, clerkList: clerksOf(world, shop.companyId) };
    return { ...team, company_sign: shop.company_sign, full: [team], part: [] };
  });

  api.put(MEMBER, (call) => {
    // Called for its check alone; the test below then narrows the right to owners.
    managedShop(world, call);
    if (call.user.companyRole !== CompanyRole.owner) refuse(400, '只有主理人可以管理店员信息');
    const member = memberOf(call, call.fields.userId);
    const action = Number(call.fields.action);
    if (action === TeamAction.remove) return leave(member);
    if (action === TeamAction.transfer) {
      // The caller steps down before the member is raised, so an owner who transfers to himself
      // ends up as owner still.
      call.user.companyRole = CompanyRole.tattooist;
      member.companyRole = CompanyRole.owner;
    } else {
      // Any action other than remove, transfer and promote makes the member a plain tattooist.
      member.companyRole = action === TeamAction.promote ? CompanyRole.manager : CompanyRole.tattooist;
    }
  });

  for (const path of [MEMBER, '/V3.0.0/Company/Admin/deleteClerk']) {
    api.delete(path, (call) => leave(memberOf(call, call.user.userId)));
  }

  function takeRequest(call: Call) {
    const { _id, companyId, userInfo } = joinRequests.get(call.fields._id);
    // The shop comes from the request record, and the right to manage it is checked before the
    // record is removed.
    const shop = managedShop(world, call, companyId);
    joinRequests.remove(_id);
    return { shop, applicant: userInfo };
  }

  api.get('/new/company/join/list', ({ fields }) => ofShop(joinRequests, fields.companyId));
  api.delete('/new/company/join/pass', (call) => void takeRequest(call));
  api.put('/new/company/join/pass', (call) => {
    const { shop, applicant } = takeRequest(call);
    // Has to precede the new membership, because it wipes companyId and companyRole. An applicant
    // who owns a shop is refused here and does not join.
    leave(applicant);
    join(Object.assign(applicant, { companyId: shop.companyId, companyRole: CompanyRole.tattooist }), shop);
  });
}
