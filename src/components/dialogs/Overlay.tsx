import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { awayStyle } from '@/platform/awayStyle';
import { commonStyles, layers } from '../styles';

export interface OverlayProps {
  visible?: boolean;
  /** Hides it, but keeps all that it holds as it is. */
  isAway?: boolean;
  /** Overlays without one stack in the order they are drawn, above floating bars. */
  zIndex?: number;
  /** The backdrop's opacity. */
  dim?: number;
  /** Without it a tap on the backdrop does nothing. */
  onBackdropPress?: () => unknown;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Dims and blocks the view that holds it, and centres its children. Among a screen's float views that is the whole screen. */
export function Overlay({
  visible,
  isAway,
  zIndex = layers.overlay,
  dim = 0.4,
  onBackdropPress,
  style,
  children,
}: OverlayProps) {
  if (!visible) return null;
  return (
    <View
      aria-hidden={isAway}
      style={[
        StyleSheet.absoluteFill,
        commonStyles.center,
        { zIndex, backgroundColor: `rgba(0,0,0,${dim})` },
        style,
        isAway && awayStyle,
      ]}
    >
      {onBackdropPress && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="关闭弹窗"
          style={styles.backdrop}
          onPress={() => onBackdropPress()}
        />
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: '100%',
    height: '100%',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
