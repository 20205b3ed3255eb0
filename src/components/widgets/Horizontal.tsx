import type { ComponentPropsWithRef } from 'react';
import { StyleSheet, View } from 'react-native';

export function Horizontal({ style, ...rest }: ComponentPropsWithRef<typeof View>) {
  return <View {...rest} style={[styles.row, style]} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
});
