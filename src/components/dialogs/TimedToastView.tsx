import { useEffect, useRef, type ReactNode } from 'react';
import { StyleSheet, Text, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { windowHeight, windowWidth } from '../metrics';
import { colors, layers } from '../styles';

interface Props {
  message?: string;
  /** How long it stays, in milliseconds. */
  time: number;
  /** The owner removes the toast here. */
  onDismiss?: () => unknown;
  /** Laid over the bubble. */
  style?: StyleProp<ViewStyle>;
  /** Replaces the message's style. */
  textStyle?: StyleProp<TextStyle>;
  /** Laid over the dimming layer. */
  containerStyle?: StyleProp<ViewStyle>;
  /** Drawn in place of the message. */
  children?: ReactNode;
}

const LEAD_IN_MS = 80;
const LEAD_OUT_MS = 100;

/** A passing message that lets touches through. Every drawing by its owner starts the wait again. */
export function TimedToastView({
  message = '',
  time,
  onDismiss,
  style,
  textStyle,
  containerStyle,
  children,
}: Props) {
  const leadIn = useRef(LEAD_IN_MS);

  useEffect(() => {
    const timer = setTimeout(() => onDismiss?.(), leadIn.current + time + LEAD_OUT_MS);
    leadIn.current = 0;
    return () => clearTimeout(timer);
  });

  return (
    <View style={[styles.layer, containerStyle]}>
      <View role="alert" style={[styles.bubble, style]}>
        {children ?? <Text style={textStyle ?? styles.message}>{message}</Text>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: layers.overlay,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.7)',
    pointerEvents: 'none',
  },
  bubble: {
    position: 'absolute',
    bottom: windowHeight / 2,
    maxWidth: windowWidth / 2,
    alignItems: 'center',
    padding: 10,
    borderRadius: 8,
    backgroundColor: '#0009',
  },
  message: { fontSize: 15, color: colors.white, textAlign: 'center' },
});
