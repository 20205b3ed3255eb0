import { UMAnalytics } from '@/app/host/UMAnalytics';
import type { ScreenNav } from '@/app/navigation/ScreenNav';
import { bindPhoneByOneKeyLogin } from '@/app/phoneGate';
import { isBindPhone } from '@/app/roles';
import { getOwnerInfo } from '@/app/store/store';

export interface EntryAction {
  /** A user without a bound phone is sent to bind one, and nothing else happens. */
  needsPhone?: boolean;
  /** The usage events to count, in order, before the entry opens. */
  usage?: string[];
  open: () => unknown;
}

export function runEntry({ usage = [], open }: Omit<EntryAction, 'needsPhone'>) {
  for (const eventId of usage) UMAnalytics.statisticsEvent(eventId);
  open();
}

/** For an entry that may need a phone. */
export function runGatedEntry(nav: ScreenNav, entry: EntryAction) {
  if (entry.needsPhone && !isBindPhone(getOwnerInfo())) void bindPhoneByOneKeyLogin(nav);
  else runEntry(entry);
}
