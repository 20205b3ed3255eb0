import { appHttp } from '../http/clients';
import { mapPayload } from '../http/mapPayload';
import type { Id } from '../records/common';
import type { Company } from '../records/company';
import type { Product } from '../records/product';
import type { UserInfo } from '../records/user';

/** A member of a shop. */
export interface Clerk extends UserInfo {
  /** Some of their works. */
  products?: Product[];
}

export interface Team extends Company {
  clerkList?: Clerk[];
}

export interface ClerkSection {
  /** The shop's name. */
  name?: string;
  data: Clerk[];
}

export interface CompanyJoinRequest {
  _id: string;
  userInfo?: UserInfo;
}

const OWN_TEAM_PATH = 'new/users/company/manage/clerk/list';

const clerksOf = ({ clerkList, companyId }: Team): Clerk[] =>
  (clerkList ?? []).map((clerk) => ({ ...clerk, companyId }));

/** Asks to join a shop. @public */
export const postCompanyJoinAPI = (companyId: Id) =>
  appHttp.post('/new/company/join', { data: { companyId } });

export const getCompanyJoinListAPI = (companyId: Id) =>
  appHttp.get<CompanyJoinRequest[]>('/new/company/join/list', { params: { companyId } });

/** Accepts a request to join. */
export const putCompanyJoinAPI = (_id: string) => appHttp.put('new/company/join/pass', { params: { _id } });

/** Refuses a request to join. */
export const deleteCompanyJoinAPI = (_id: string) =>
  appHttp.delete('new/company/join/pass', { params: { _id } });

/** The shop's owner and managers. */
export const getManageListAPI = (companyId: Id) =>
  appHttp.get<Clerk[]>('/new/company/manage/list', { params: { companyId } });

export const getClerksListAPI = (companyId: Id) =>
  appHttp.get<Clerk[]>('/new/company/clerk/list', { params: { companyId } });

export const deleteCompanyClerkAPI = (companyId: Id, userId: Id) =>
  appHttp.delete('V3.0.0/Company/Admin/deleteClerk', { params: { companyId, userId } });

/** The shop in which the user works full time. */
export const getManageTeamInfoAPI = () => appHttp.get<Team>(OWN_TEAM_PATH);

/** That shop as the one section of a list. */
export const getManageClerkListAPI = () =>
  mapPayload(getManageTeamInfoAPI(), (team): (Team & ClerkSection)[] => {
    const clerks = clerksOf(team);
    return [{ ...team, clerkList: clerks, data: clerks }];
  });

/** A section for each shop in which the user works part time. */
export const getManagePartClerkListAPI = () =>
  mapPayload(appHttp.get<Team[]>('new/users/company/manage/part/clerk/list'), (teams) =>
    teams.map((team): ClerkSection => ({ name: team.name, data: clerksOf(team) })),
  );

/** A section for each full-time shop, then for each part-time one. */
export const getCompanyManageListAPI = () =>
  mapPayload(appHttp.get<{ full?: Team[]; part?: Team[] }>(OWN_TEAM_PATH), ({ full, part }) =>
    [...(full ?? []), ...(part ?? [])].map(({ name, clerkList }): ClerkSection => ({
      name,
      data: clerkList ?? [],
    })),
  );

/** `action`: 1 hands the shop over to the member, 2 makes a manager, 3 removes, 4 unmakes a manager. */
export const putManageClerkAPI = (userId: Id, action: number, companyId: Id) =>
  appHttp.put('new/users/company/manage/clerk', { data: { userId, action, companyId } });

/** The user leaves the shop. */
export const deleteManageClerkAPI = (companyId: Id) =>
  appHttp.delete('new/users/company/manage/clerk', { params: { companyId } });
