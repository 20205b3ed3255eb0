import type { ReactNode, Ref } from 'react';
import {
  Pressable,
  StyleSheet,
  type PressableProps,
  type StyleProp,
  type View,
  type ViewStyle,
} from 'react-native';
import { useNav } from '@/app/navigation/ScreenNav';

export interface TouchableProps extends Omit<PressableProps, 'style' | 'children' | 'onPress'> {
  /** Called without the press event, so any method with optional arguments can be passed as it is. */
  onPress?: () => unknown;
  /** The opacity while pressed; 1 for no feedback. */
  activeOpacity?: number;
  /** For a card with buttons inside: it takes no role of its own, so that they stay reachable. */
  holdsButtons?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  ref?: Ref<View>;
}

export function Touchable({ onPress, activeOpacity = 0.6, holdsButtons, style, ...rest }: TouchableProps) {
  const nav = useNav();
  const dimmed = () => ({ opacity: Number(StyleSheet.flatten(style)?.opacity ?? 1) * activeOpacity });
  return (
    <Pressable
      accessible={!holdsButtons}
      accessibilityRole={holdsButtons ? undefined : 'button'}
      {...rest}
      onPress={onPress && (() => nav.tap(onPress))}
      style={({ pressed }) => (pressed && onPress ? [style, dimmed()] : style)}
    />
  );
}
