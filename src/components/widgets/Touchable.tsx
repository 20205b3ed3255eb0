import { useState, type ReactNode, type Ref } from 'react';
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

/** Until then a thumb that has come to scroll dims nothing. A shorter tap still dims, when it ends. */
const PRESS_DELAY_MS = 100;

export function Touchable({ onPress, activeOpacity = 0.6, holdsButtons, style, ...rest }: TouchableProps) {
  const nav = useNav();
  const [isPressed, setIsPressed] = useState(false);
  const dimmed = () => ({ opacity: Number(StyleSheet.flatten(style)?.opacity ?? 1) * activeOpacity });
  return (
    <Pressable
      accessible={!holdsButtons}
      accessibilityRole={holdsButtons ? undefined : 'button'}
      // A touch right after a tap takes over its dimming. If it waited, and then became a scroll, that would never end.
      unstable_pressDelay={rest.onPressIn || isPressed ? 0 : PRESS_DELAY_MS}
      {...rest}
      onPress={onPress && (() => nav.tap(onPress))}
      onPressIn={(event) => {
        setIsPressed(true);
        rest.onPressIn?.(event);
      }}
      onPressOut={(event) => {
        setIsPressed(false);
        rest.onPressOut?.(event);
      }}
      style={isPressed && onPress ? [style, dimmed()] : style}
    />
  );
}
