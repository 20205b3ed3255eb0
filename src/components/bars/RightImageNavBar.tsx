/*
 * Adds an ellipsis button to `CommonNavBar`, in the ink of the bar's theme so that it matches the
 * arrow.
 */
import Ellipsis from 'lucide-react-native/icons/ellipsis';
import { BarButton } from './BarButton';
import { barInk } from './BarRow';
import { CommonNavBar, type CommonNavBarProps } from './CommonNavBar';

export interface RightImageNavBarProps extends Omit<CommonNavBarProps, 'customRight' | 'right'> {
  onCustomRight?: () => unknown;
}

/** The default header with a "more" button. @public */
export function RightImageNavBar({ onCustomRight, ...bar }: RightImageNavBarProps) {
  const more = (
    <BarButton label="更多" icon={Ellipsis} iconSize={24} color={barInk(bar.theme)} onPress={onCustomRight} />
  );
  // `CommonNavBar` draws `right` after its other right buttons, so this one sits at the edge.
  return <CommonNavBar {...bar} right={more} />;
}
