/*
 * Lists the main tabs in display order and picks the shop and profile routes by the user's role.
 */
import Compass from 'lucide-react-native/icons/compass';
import House from 'lucide-react-native/icons/house';
import Images from 'lucide-react-native/icons/images';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import ShoppingBag from 'lucide-react-native/icons/shopping-bag';
import UserRound from 'lucide-react-native/icons/user-round';
import type { UserInfo } from '@/app/records/user';
import { isTattoo, isTourist } from '@/app/roles';

export const isMainScreen = (name: string) => name === 'MainFans' || name === 'MainTattooer';

/** The tabs of a main screen. A tab's `index` is the one that `selectTabController` takes. */
export function mainTabsOf(user: UserInfo | undefined) {
  // The index is the position in this list, so inserting or moving an entry renumbers the tabs
  // after it: the shop is 3 and the messages are 4. Each entry carries its number along, so it
  // survives later filtering.
  return [
    { route: 'RNHome', label: '首页', Icon: House },
    { route: 'RNCircle', label: '社区', Icon: Compass },
    { route: 'RNGallery', label: '图库', Icon: Images },
    { route: isTattoo(user) ? 'MarketHome' : 'FanMarketHome', label: '商城', Icon: ShoppingBag },
    { route: 'ChatConversation', label: '消息', Icon: MessageCircle, needsLogin: true },
    { route: isTourist(user) ? 'RNTouristMine' : 'RNMine', label: '我的', Icon: UserRound },
  ].map((tab, index) => ({ ...tab, index }));
}
