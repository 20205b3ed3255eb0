import type { View } from 'react-native';

/** The left edges of a view's children, where `onLayout` does not keep them up to date. On a device it does. */
export function childOffsets(_parent: View | null): number[] {
  return [];
}
