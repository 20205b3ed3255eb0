import { CompanyRole } from '@/app/records/company';
import type { Shop } from '../seed/companies';
import type { World } from '../seed/createWorld';
import { nameOfRegion } from '../seed/places';
import { join, type User } from '../seed/users';
import type { Call } from './Call';
import type { Fields } from './fields';
import { refuse } from './refuse';

export const isInCharge = ({ companyRole }: User) =>
  companyRole === CompanyRole.owner || companyRole === CompanyRole.manager;

/** The shop that a request changes. Only its owner and its managers may. */
export function managedShop(world: World, { user, fields }: Call, companyId = fields.companyId) {
  const shop = world.companies.get(companyId);
  if (!shop.clerkIdList.includes(user.userId) || !isInCharge(user)) refuse(400, '只有主理人和店经理可以操作');
  return shop;
}

/** Opens the shop that a user has applied for. It has no certification yet. */
export function foundShop(world: World, owner: User, { name = '', address, logo = '', ...region }: Fields) {
  const { province, city, area } = region;
  const shop: Shop = {
    companyId: world.newId(),
    name,
    address,
    logo: world.cdn(logo),
    province,
    city,
    area,
    provinceName: nameOfRegion(province),
    cityName: nameOfRegion(city),
    v: 0,
    company_sign: false,
    environment: [],
    clerkIdList: [],
    clerkNum: 0,
  };
  // Last, so that the lists still begin with the shops that have something to show.
  world.companies.all.push(shop);
  join(Object.assign(owner, { companyId: shop.companyId, companyRole: CompanyRole.owner }), shop);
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
