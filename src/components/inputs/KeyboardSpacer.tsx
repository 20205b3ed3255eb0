import { View } from 'react-native';
import { isIOS } from '@/platform/os';
import { navBarMetrics } from '../metrics';
import { colors } from '../styles';
import { useKeyboardHeight } from './keyboard';

type Props = { color?: string };

/** Goes under a bottom bar, to lift it above the iOS keyboard or home indicator. Android resizes the window itself. */
export function KeyboardSpacer({ color = colors.white }: Props) {
  const keyboardHeight = useKeyboardHeight();
  if (!isIOS) return null;
  return <View style={{ height: keyboardHeight || navBarMetrics.IphoneXTH, backgroundColor: color }} />;
}
