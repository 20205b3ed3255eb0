import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLifetime } from '../hooks';

/** A second tap within this time belongs to the first. */
export const DOUBLE_TAP_MS = 300;

/**
 * Takes the second tap of a double tap on what has opened this menu or sheet: it would choose what lies there now, or close
 * it. Covers its parent, or just the height of a button from `top`.
 */
export function DoubleTapShield({ top }: { top?: number }) {
  const lifetime = useLifetime();
  const [isUp, setIsUp] = useState(true);
  useEffect(() => lifetime.after(DOUBLE_TAP_MS, () => setIsUp(false)), [lifetime]);
  const place = top === undefined ? StyleSheet.absoluteFill : [styles.button, { top }];
  return isUp && <View testID="double-tap-shield" collapsable={false} style={place} />;
}

const styles = StyleSheet.create({
  button: { position: 'absolute', left: 0, right: 0, height: 50 },
});
