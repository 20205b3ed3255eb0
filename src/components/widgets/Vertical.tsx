/*
 * Passes its props straight on to a View, adding nothing.
 */
import type { ComponentPropsWithRef } from 'react';
import { View } from 'react-native';

/** @public */
export function Vertical(props: ComponentPropsWithRef<typeof View>) {
  return <View {...props} />;
}
