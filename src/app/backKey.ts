import { BackHandler } from 'react-native';
import { isIOS } from '@/platform/os';
import { ScreenNav } from './navigation/ScreenNav';

/** Must come before any screen: the key is offered to the newest listener first. */
export const watchBackKey = () => BackHandler.addEventListener('hardwareBackPress', ScreenNav.hearBackKey);

/**
 * Takes Android's back key away from the host while this root is on top, until the answered function is called. A page
 * whose arrow does more than go back has the key do the same.
 */
export function takeBackKey(nav: ScreenNav, onPress?: () => unknown): () => void {
  if (isIOS) return () => {};
  const listener = BackHandler.addEventListener('hardwareBackPress', () => {
    if (nav.isCovered) return false;
    if (onPress) nav.tap(onPress);
    return true;
  });
  return () => listener.remove();
}
