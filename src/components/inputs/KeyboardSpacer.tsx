import { View } from 'react-native';
import { isIOS } from '@/platform/os';
import { PANEL_COLOR } from '../emoji/panels';
import { navBarMetrics } from '../metrics';
import { colors } from '../styles';
import { useKeyboardHeight } from './keyboard';

interface Props {
  color?: string;
  /** An emoji panel stands on it, in the place of a keyboard that may still be on its way out. */
  underPanel?: boolean;
}

/** Goes under a bottom bar, to lift it above the iOS keyboard or home indicator. Android resizes the window itself. */
export function KeyboardSpacer({ color = colors.white, underPanel }: Props) {
  const keyboardHeight = useKeyboardHeight();
  if (!isIOS) return null;
  const height = (!underPanel && keyboardHeight) || navBarMetrics.IphoneXTH;
  return <View style={{ height, backgroundColor: underPanel ? PANEL_COLOR : color }} />;
}
