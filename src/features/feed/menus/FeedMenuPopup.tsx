import { BubbleMenu } from '@/components/menus/BubbleMenu';
import { usePopupEntries, type PopupMenuProps } from './usePopupEntries';

/** The pop-up menu of a post on a profile, which offers no sharing. */
export function FeedMenuPopup(menu: PopupMenuProps) {
  const entries = usePopupEntries(menu);
  if (!entries) return null;
  return (
    <BubbleMenu
      pageY={menu.params?.pageY}
      entries={[entries.deleteOrReport, entries.collect]}
      onCancel={menu.onCancel}
    />
  );
}
