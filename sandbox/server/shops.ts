import { CompanyRole } from '@/app/records/company';
import type { World } from '../seed/createWorld';
import type { User } from '../seed/users';
import type { Call } from './Call';
import { refuse } from './refuse';

export const isInCharge = ({ companyRole }: User) =>
  companyRole === CompanyRole.owner || companyRole === CompanyRole.manager;

/** The shop that a request changes. Only its owner and its managers may. */
export function managedShop(world: World, { user, fields }: Call, companyId = fields.companyId) {
  const shop = world.companies.get(companyId);
  if (!shop.clerkIdList.includes(user.userId) || !isInCharge(user)) refuse(400, '只有主理人和店经理可以操作');
  return shop;
}

/** A shop's members with their works, the owner first. */
export function clerksOf({ companies, users, products }: World, companyId: string | undefined) {
  const isOwner = ({ companyRole }: User) => Number(companyRole === CompanyRole.owner);
  return users
    .pick(companies.get(companyId).clerkIdList)
    .sort((a, b) => isOwner(b) - isOwner(a))
    .map((clerk) => {
      const works = products.all.filter(({ userInfo }) => userInfo?.userId === clerk.userId);
      return { ...clerk, products: works.slice(0, 4), productNum: works.length };
    });
}
