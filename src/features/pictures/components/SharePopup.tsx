import { BubbleMenu } from '@/components/menus/BubbleMenu';
import { NavBar } from '@/components/uiKit';

type Props = { visible: boolean; onShare: () => unknown; onClose: () => void };

/** Hangs under the "more" mark of the top bar. */
export function SharePopup({ visible, onShare, onClose }: Props) {
  if (!visible) return null;
  const share = () => {
    onClose();
    onShare();
  };
  return (
    <BubbleMenu
      dim={0.1}
      pageY={NavBar.statusBarH + 15}
      entries={[{ title: '分享', onPress: share }]}
      onCancel={onClose}
    />
  );
}
