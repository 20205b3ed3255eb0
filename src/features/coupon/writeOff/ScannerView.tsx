/*
 * Draws the scanning view: the camera's picture, four dark panels around a clear square, and a way
 * over to typing. It keeps no code itself. `onCode` goes straight to the camera, so the host has
 * to cope with repeated reports.
 */
import KeyboardIcon from 'lucide-react-native/icons/keyboard';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, commonStyles } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';
import { Camera } from '@/platform/Camera';

interface Props {
  onCode: (code: string) => unknown;
  onType: () => unknown;
}

/**
 * Gives the middle row its height too, as the veils have no size of their own and share the rest
 * by `flex: 1`. In a view 360 wide, each side veil gets (360 - 200) / 2 = 80. The square only
 * guides the eye: `Camera` is not told of its bounds.
 */
const SQUARE = 200;

/** The camera's picture, veiled but for a square in the middle. */
export function ScannerView({ onCode, onType }: Props) {
  // Starts as true, so that the message does not show before the camera has reported a failure.
  // Nothing sets it back to true while the view is mounted.
  const [hasCamera, setHasCamera] = useState(true);
  return (
    <View style={commonStyles.fill}>
      <Camera kind="photo" onCode={onCode} onUnavailable={() => setHasCamera(false)} />
      <View style={styles.veil} />
      <View style={styles.middle}>
        <View style={styles.veil} />
        <View style={[commonStyles.center, styles.square]}>
          {!hasCamera && <Text style={styles.white}>无法使用相机</Text>}
        </View>
        <View style={styles.veil} />
      </View>
      <View style={styles.veil}>
        <Text style={[styles.white, styles.hint]}>
          可识别：<Text style={styles.orange}>红包优惠卷兑换码</Text>
        </Text>
      </View>
      <Touchable hitSlop={6} style={[commonStyles.center, styles.typing]} onPress={onType}>
        <KeyboardIcon size={28} color={colors.white} strokeWidth={1.5} />
        <Text style={styles.white}>手动输入</Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  veil: { flex: 1, backgroundColor: 'rgba(0,0,0,0.65)' },
  middle: { flexDirection: 'row' },
  square: { width: SQUARE, height: SQUARE, borderWidth: 1.5, borderColor: colors.accent },
  white: { fontSize: 13, color: colors.white },
  hint: { marginTop: 16, textAlign: 'center' },
  orange: { color: colors.accent },
  typing: { position: 'absolute', bottom: 88, alignSelf: 'center', gap: 4 },
});
