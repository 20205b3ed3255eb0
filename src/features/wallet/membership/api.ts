/*
 * Typed requests behind the membership pages. The perks of each tier are read from the market's
 * server, while the state of the approvals and both openings go through the app's client.
 */
import { appHttp, marketHttp } from '@/app/http/clients';
import type { MembershipEquities, MembershipServiceInfo } from './types';

export const getCommonEquitiesAPI = () =>
  marketHttp.get<MembershipEquities>('mall/user/membership/auth/info');

export const getSuperEquitiesAPI = () =>
  marketHttp.get<MembershipEquities>('mall/user/superMembership/auth/info');

// Despite their paths, the rest are on the app's server.
export const getMembershipInfoAPI = ({ isQuiet = false } = {}) =>
  appHttp.get<MembershipServiceInfo>('new/mall/user/membership/service', { isQuiet });

/**
 * Both openings send no body. Callers must check `isOk`, and a failure doesn't prove that nothing
 * was opened.
 */
export const openCommonMemberAPI = () => appHttp.post('new/mall/user/membership/openMembership/service');

export const openSuperMemberAPI = () => appHttp.post('new/mall/user/membership/openSuperMembership/service');
