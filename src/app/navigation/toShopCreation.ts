import { getCompanyApplicationAPI } from '../api/company';
import { oneAtATime } from '../oneAtATime';
import type { ScreenNav } from './ScreenNav';

/** Opens the form for a new shop, or the application that the user has filed already. */
export const toShopCreation = oneAtATime(async (nav: ScreenNav) => {
  const res = await getCompanyApplicationAPI();
  if (!res.isOk || nav.isCovered) return;
  if (res.data.data) nav.push('ShopCheckState', { checkInfo: JSON.stringify(res.data.data) });
  else nav.push('createShop');
});
