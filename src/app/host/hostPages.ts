import { JSActivity } from './JSActivity';
import { UMAnalytics } from './UMAnalytics';
import { POPULARITY_PAGE } from '../links';
import { store } from '../store/store';

const NAMED_PAGE = '1';
const WEB_PAGE = '2';

/** Opens a page that the host knows by name. */
export const openHostPage = (name: string, extra?: object) => JSActivity.go(NAMED_PAGE, name, extra);

export const openConversations = () => openHostPage('conversation');

export const openSystemSettings = () => openHostPage('setting');

export const openPopularity = () => JSActivity.go(WEB_PAGE, POPULARITY_PAGE);

/** The user id of customer service, as text. Without one there is nobody to chat with. */
export function serviceUserId(): string | undefined {
  const kefuNumber = store.state.app.setting?.kefuNumber;
  return kefuNumber ? String(kefuNumber) : undefined;
}

export function chatWithService() {
  const userId = serviceUserId();
  if (userId) openHostPage('kefu', { userId, userName: '客服' });
}

/** The same from the mine pages, which count it. */
export function openServiceChat() {
  UMAnalytics.statisticsEvent('mine_kefu');
  chatWithService();
}
