import type { RouteParams } from '@/app/navigation/routeParams';
import type { UserInfo } from '@/app/records/user';
import { isFan, isTattoo } from '@/app/roles';

/** The paged lists of a profile. */
export type ListKind = 'works' | 'pictureSets' | 'posts';
export type TabKind = ListKind | 'info';

type Params = RouteParams['User'];

// Tabs go by number, and a fan's lack the works.
const TABS: TabKind[] = ['info', 'works', 'pictureSets', 'posts'];
const FAN_TABS: TabKind[] = ['info', 'pictureSets', 'posts'];

export const tabKind = (user: UserInfo, tab: number): TabKind =>
  (isFan(user) ? FAN_TABS : TABS)[tab] ?? 'info';

const postsTab = (user: UserInfo) => (isTattoo(user) ? 3 : 2);

function askedTab({ isCircle, showWorks }: Params, user: UserInfo) {
  if (isCircle) return postsTab(user);
  return showWorks ? 1 : undefined;
}

/** The tab to show while only the route's partial record is known. */
export function tabBeforeLoad(params: Params, viewer: UserInfo): number {
  const user = params.userInfo ?? {};
  const asked = askedTab(params, user);
  if (asked !== undefined) return asked;
  if (!params.isMine) return isTattoo(user) ? 0 : 3;
  if (!isTattoo(viewer)) return 2;
  return params.isWorks ? 1 : 0;
}

/** The tab to show after every load of the record: customers see a tattooist's works, colleagues the posts. */
export function tabAfterLoad(params: Params, viewer: UserInfo, user: UserInfo, currentTab: number): number {
  const asked = params.showExam ? 0 : askedTab(params, user);
  if (asked !== undefined) return asked;
  if (params.isMine) return currentTab;
  if (user.officialAccount) return 3;
  return isTattoo(user) && !isTattoo(viewer) ? 1 : postsTab(user);
}
