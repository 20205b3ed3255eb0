/*
 * Opens pages that the host draws rather than React Native. The first argument of JSActivity.go
 * tells whether the second is a page's name or a web address.
 */
import { JSActivity } from '@/app/host/JSActivity';
import { UMAnalytics } from '@/app/host/UMAnalytics';
import { POPULARITY_PAGE } from '@/app/links';
import { store } from '@/app/store/store';

const NAMED_PAGE = '1';
const WEB_PAGE = '2';

export const openConversations = () => JSActivity.go(NAMED_PAGE, 'conversation');

export const openSystemSettings = () => JSActivity.go(NAMED_PAGE, 'setting');

export const openPopularity = () => JSActivity.go(WEB_PAGE, POPULARITY_PAGE);

/** The user id of customer service, as text. Without one there is nobody to chat with. */
export function serviceUserId(): string | undefined {
  // The setting may not be there yet, and a number of 0 counts as none.
  const kefuNumber = store.state.app.setting?.kefuNumber;
  return kefuNumber ? String(kefuNumber) : undefined;
}

export function openServiceChat() {
  // Counted before the id is looked up, so a tap that opens nothing still counts.
  UMAnalytics.statisticsEvent('mine_kefu');
  const userId = serviceUserId();
  if (userId) JSActivity.go(NAMED_PAGE, 'kefu', { userId, userName: '客服' });
}
