import { useEffect, useState } from 'react';
import { EventBus } from '@/app/eventBus';
import { useBusEvent } from '@/components/hooks';
import { FeedMenuDialog } from './FeedMenuDialog';
import { FeedMenuPopup } from './FeedMenuPopup';
import type { FeedMenuEvent, FeedMenuRequest } from './menuTypes';
import type { PopupMenuProps } from './usePopupEntries';

interface Props {
  /** The event that this page's cards fire. */
  event: FeedMenuEvent;
}

const closeMenus = () => EventBus.fire('feedMenuClosed');

/** A profile that closes takes the menus of the profiles beneath it along. */
function ProfileMenu(menu: PopupMenuProps) {
  useBusEvent('UserFeedMenuDialogDismiss', menu.onCancel);
  useEffect(() => () => EventBus.fire('UserFeedMenuDialogDismiss'), []);
  return <FeedMenuPopup {...menu} />;
}

/** The one menu of a page that lists cards. It belongs among the float views, and opens without redrawing the page. */
export function FeedMenuHolder({ event }: Props) {
  const [request, setRequest] = useState<FeedMenuRequest>();
  useBusEvent(event, setRequest);
  // Pages further down the stack hear the same event, and must not be left with an open menu.
  useBusEvent('feedMenuClosed', () => setRequest(undefined));
  // The system's back closes the page without closing its menu.
  useEffect(() => closeMenus, []);

  const menu = { visible: Boolean(request), params: request, onCancel: closeMenus };
  if (event === 'UserFeedMenuDialogNotice') return <ProfileMenu {...menu} />;
  return <FeedMenuDialog {...menu} isFromTopic={event === 'TopicFeedMenuDialogNotice'} />;
}
