import { isIOS } from '@/platform/os';
import type { Company } from '../records/company';
import { navigation } from './navigation';

/** A map position as the iOS host takes it. */
export const joinedLocation = ({ location }: Company) =>
  location?.length ? location.slice(0, 2).join('|') : undefined;

/** Opens the host's map at a shop. `beside` is what iOS shows next to the marker. */
export function openShopMap(shop: Company, beside?: Pick<Company, 'cityName' | 'address'>) {
  if (!isIOS) return navigation.push('BaiDuMapMarker', shop, true);
  navigation.push('BaiDuMapMarker', { location: joinedLocation(shop), ...beside });
}
