import { useEffect } from 'react';
import { Keyboard, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { navBarMetrics } from '../metrics';
import { colors } from '../styles';
import { Overlay, type OverlayProps } from './Overlay';

export interface BottomSheetProps extends OverlayProps {
  /** Laid over the panel, which is white, rounded at the top and clear of the home indicator. */
  style?: StyleProp<ViewStyle>;
}

/**
 * A panel at the bottom of a dimmed screen. It never hides itself: its owner clears `visible`.
 * As it opens it puts the keyboard away, which would cover it; so it is not for a field of its own.
 */
export function BottomSheet({ style, children, ...overlay }: BottomSheetProps) {
  const { visible } = overlay;
  useEffect(() => {
    if (visible) Keyboard.dismiss();
  }, [visible]);

  return (
    <Overlay {...overlay} style={styles.overlay}>
      <View role="dialog" testID="sheet" style={[styles.panel, style]}>
        {children}
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  overlay: { alignItems: 'stretch', justifyContent: 'flex-end' },
  panel: {
    maxHeight: '90%',
    paddingBottom: navBarMetrics.IphoneXTH,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
});
