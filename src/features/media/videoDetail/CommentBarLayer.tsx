import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Overlay } from '@/components/dialogs/Overlay';
import { windowHeight } from '@/components/metrics';
import { colors } from '@/components/styles';

interface Props {
  /** The bar's top edge. Without it the bar stands on the window's bottom edge. */
  top?: number;
  isAway?: boolean;
  onClose: () => unknown;
  onBackKey: () => unknown;
  children: ReactNode;
}

/** Dims the screen and places the comment bar. */
export function CommentBarLayer({ top, isAway, onClose, onBackKey, children }: Props) {
  // Once it is in the window, a bar that grows or opens its emoji panel rises as far as it must to fit.
  const room = top === undefined ? styles.allRoom : { height: top, flexShrink: top < windowHeight ? 1 : 0 };
  return (
    <Overlay
      visible
      isAway={isAway}
      dim={0.5}
      style={styles.layer}
      onBackdropPress={onClose}
      onBackKey={onBackKey}
    >
      <View style={[styles.above, room]} />
      {children}
      {top !== undefined && <View style={styles.beneath} />}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  layer: { alignItems: 'stretch', justifyContent: 'flex-start' },
  above: { pointerEvents: 'none' },
  allRoom: { flex: 1 },
  beneath: { flexGrow: 1, backgroundColor: colors.white },
});
