import { UMAnalytics } from '@/app/host/UMAnalytics';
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

export function runEntry({ needsPhone, usage = [], open }: EntryAction) {
  if (needsPhone && !isBindPhone(getOwnerInfo())) return void bindPhoneByOneKeyLogin();
  for (const eventId of usage) UMAnalytics.statisticsEvent(eventId);
  open();
}
