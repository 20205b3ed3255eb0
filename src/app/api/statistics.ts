import { appHttp } from '../http/clients';
import type { Id } from '../records/common';

/** Counts a tap on an ad. `type`: 2 the home page's floating banner, 3 a system message, 4 the mine page, 5 a notice. */
export const advertiseStatisticsAPI = (type: number, extra?: string) =>
  appHttp.post('/new/users/advertise/statistics', { data: { type, extra } });

/** Counts a contact on a user's profile. */
export const postPersonalActionAPI = (
  userId: Id | undefined,
  action: 'clickWx' | 'clickPhone',
  wxNum?: string,
) => appHttp.post('/new/users/statistics/personal/action', { data: { userId, action, wxNum } });

/** Counts a contact on a shop's page. */
export const postCompanyActionAPI = (
  companyId: Id,
  action: 'clickWx' | 'clickPhone' | 'clickHx',
  wxNum?: string,
) => appHttp.post('/new/users/statistics/company/action', { data: { companyId, action, wxNum } });

/** Counts a contact on a special-price offer. */
export const putAnalytics = (_id: string, action: 'clickContact' | 'clickHx') =>
  appHttp.put('/new/feed/specialtattoo/analytics', { params: { _id, action } });

/** Counts a tap on an entry, and answers nothing. */
export async function statisticalClick(params: { type: number; companyId?: Id }) {
  await appHttp.post('new/user/statistics/findClick', { params });
}
