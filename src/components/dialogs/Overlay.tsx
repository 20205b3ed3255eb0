import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { WayOut } from '@/app/backKey';
import { awayStyle } from '@/platform/awayStyle';
import { useBackKey } from '../hooks';
import { commonStyles, layers } from '../styles';
import { DoubleTapShield } from './DoubleTapShield';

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
  /**
   * What Android's back key does: the same as the close mark, "取消" or a notice's only button. By default it is a tap on
   * the backdrop; null leaves it to the page.
   */
  onBackKey?: WayOut;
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
  onBackKey = onBackdropPress,
  style,
  children,
}: OverlayProps) {
  useBackKey(!!visible && !isAway, onBackKey);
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
      <DoubleTapShield />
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
