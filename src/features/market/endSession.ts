import { Logout } from '@/app/host/Logout';
import type { ScreenNav } from '@/app/navigation/ScreenNav';

/** The `code` of a reply to a user whom the market does not know any more. */
export const SIGNED_OUT = 403;

/** Signs the user out after such a reply, unless the screen that asked has gone: another user may be signed in by then. */
export function endSession(nav: ScreenNav) {
  if (!nav.isGone) Logout.logout();
}
