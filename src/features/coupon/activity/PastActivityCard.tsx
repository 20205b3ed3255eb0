/*
 * Draws a past activity as a banner with its registration period, and wraps that banner in a
 * pressable card for the list. The detail screen reuses the banner with `stamped` set.
 */
import { navigation } from '@/app/navigation/navigation';
import { dateStrFormat } from '@/components/dateFormat';
import { Touchable } from '@/components/uiKit';
import { ActivityBanner, BannerNote } from '../components/ActivityBanner';
import type { CompanyActivity } from '../types';

export function PastBanner({ item, stamped }: { item: Partial<CompanyActivity>; stamped?: boolean }) {
  // The format ends in a hyphen, so start and end join directly into one range.
  const start = dateStrFormat(item.registrationStartTime, 'YYYY年MM月DD日-');
  const end = dateStrFormat(item.registrationEndTime, 'YYYY年MM月DD日');
  return (
    <ActivityBanner activity={item} expired={stamped}>
      <BannerNote>{`${start}${end}  活动已过期`}</BannerNote>
    </ActivityBanner>
  );
}

export function PastActivityCard({ item }: { item: CompanyActivity }) {
  // Passes the whole record, because the detail screen draws from `data` and makes no request for
  // it.
  return (
    <Touchable activeOpacity={0.8} onPress={() => navigation.push('PastActivitiesDetail', { data: item })}>
      <PastBanner item={item} />
    </Touchable>
  );
}
