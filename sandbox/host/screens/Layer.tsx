import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { palette } from '../look';

interface Props {
  shown: boolean;
  /** No longer found by queries or screen readers, but still seen and touched. */
  isClosing?: boolean;
  children: ReactNode;
}

// Unlike `display: none`, this keeps the layout and the scroll positions. Only a browser knows `visibility`.
const COVERED = { visibility: 'hidden', pointerEvents: 'none' } as const;

/** Fills its parent. While covered it stays mounted, but cannot be seen, found or touched. */
export function Layer({ shown, isClosing, children }: Props) {
  return (
    <View
      aria-hidden={!shown}
      style={[StyleSheet.absoluteFill, styles.layer, !shown && !isClosing && COVERED]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { overflow: 'hidden', backgroundColor: palette.surface },
});
