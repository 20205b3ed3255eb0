import { BubbleMenu } from '@/components/menus/BubbleMenu';
import { usePopupEntries, type PopupMenuProps } from './usePopupEntries';

interface Props extends PopupMenuProps {
  /** Replaces the menu's own sharing, and must close the menu itself. */
  share?: () => unknown;
}

/** The pop-up menu of a post: share, collect, and delete or report. */
export function FeedMenuDialog({ share, ...menu }: Props) {
  const entries = usePopupEntries(menu);
  if (!entries) return null;
  const shareEntry = share ? { ...entries.share, onPress: share } : entries.share;
  return (
    <BubbleMenu
      pageY={menu.params?.pageY}
      entries={[shareEntry, entries.collect, entries.deleteOrReport]}
      onCancel={menu.onCancel}
    />
  );
}
