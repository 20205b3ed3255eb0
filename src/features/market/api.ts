import { marketHttp } from '@/app/http/clients';
import type { UserInfo } from '@/app/records/user';

/** Opens the user's session on the market server. A record that says nothing about its user sends nothing. */
export async function loginMarketAPI({ phonenum, nickname, avatar, sector }: UserInfo) {
  const fields = [phonenum, nickname, avatar, sector];
  if (!fields.some(Boolean)) return undefined;
  // The server expects this encoded twice: here, then by the query.
  return marketHttp.post('/mall/user/loginByApp', { params: { token: encodeURI(fields.join('#')) } });
}

export interface MarketAccountInfo {
  cartCount?: number;
  /** The WeChat id of the market's customer service. */
  wxNum?: string;
  /** 0 none, 1 common, 2 super. */
  membership?: number;
  /** What super membership saves in a year, in yuan. */
  saveMoney?: number;
}

export const getAccountInfoAPI = () => marketHttp.get<MarketAccountInfo>('mall/user/info');
