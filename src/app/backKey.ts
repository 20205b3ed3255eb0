import { BackHandler } from 'react-native';
import { isIOS } from '@/platform/os';

/** Takes Android's back key away from the host, until the answered function is called. */
export function takeBackKey(onPress?: () => unknown): () => void {
  if (isIOS) return () => {};
  const listener = BackHandler.addEventListener('hardwareBackPress', () => {
    onPress?.();
    return true;
  });
  return () => listener.remove();
}
