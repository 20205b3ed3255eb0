import type { ImageProps } from 'expo-image';

/** Props with which a picture that scrolls back into view is not read and decoded again. The system limits the cache. */
export function keptInMemory(_address: string): Pick<ImageProps, 'cachePolicy' | 'onDisplay'> {
  return { cachePolicy: 'memory-disk' };
}
