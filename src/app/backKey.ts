import { BackHandler } from 'react-native';
import { isIOS } from '@/platform/os';
import type { ScreenNav } from './navigation/ScreenNav';

/** Takes Android's back key away from the host while this root is on top, until the answered function is called. */
export function takeBackKey(nav: ScreenNav, onPress?: () => unknown): () => void {
  if (isIOS) return () => {};
  const listener = BackHandler.addEventListener('hardwareBackPress', () => {
    if (nav.isCovered) return false;
    onPress?.();
    return true;
  });
  return () => listener.remove();
}
