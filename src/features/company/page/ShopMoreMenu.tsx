/*
 * Builds the bubble menu of a shop's page from the handlers it is given, and renders nothing while
 * hidden.
 */
import { BubbleMenu } from '@/components/menus/BubbleMenu';
import { isIphoneX } from '@/components/metrics';
import { isIOS } from '@/platform/os';

interface Props {
  visible: boolean;
  isFavorite: boolean;
  /** Adds the entry for leaving the shop. */
  isShopExit: boolean;
  /** Also called before each entry's handler. */
  onCancel: () => unknown;
  share: () => unknown;
  collect: () => unknown;
  report: () => unknown;
  exit: () => unknown;
}

export function ShopMoreMenu({
  visible,
  isFavorite,
  isShopExit,
  onCancel,
  share,
  collect,
  report,
  exit,
}: Props) {
  if (!visible) return null;

  const entry = (title: string, action: () => unknown) => ({
    title,
    // The menu is closed before the action runs, so whatever the action opens does not share the
    // screen with it.
    onPress() {
      onCancel();
      return action();
    },
  });
  const entries = [
    entry('分享', share),
    entry(isFavorite ? '已关注' : '关注', collect),
    entry('举报', report),
  ];
  // Leaving comes last, so the other entries keep their places.
  if (isShopExit) entries.push(entry('退出店铺', exit));

  const iosPageY = isIphoneX() ? 65 : 40;
  return <BubbleMenu pageY={isIOS ? iosPageY : 15} entries={entries} onCancel={onCancel} />;
}
