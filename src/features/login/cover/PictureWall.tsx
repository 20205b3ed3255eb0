import { LinearGradient } from 'expo-linear-gradient';
import { Animated, StyleSheet, View } from 'react-native';
import { FlashSheet, flashSheetHeight } from '@/assets/login/FlashSheet';
import { windowHeight, windowWidth } from '@/components/metrics';
import { colors } from '@/components/styles';
import { useEndlessDrift } from '@/platform/useEndlessDrift';

const SHEET_HEIGHT = flashSheetHeight(windowWidth);
const LAP_MS = 30_000;
const { night } = colors;
/** The words and buttons take the same height in any window, so in a short one the dark begins higher. */
const WORDS_HEIGHT = 380;
const DARK_FROM = Math.max(0.3, 1 - WORDS_HEIGHT / windowHeight);

/** Tattoo designs that drift upwards, fading into the dark where the cover's words and buttons stand. */
export function PictureWall() {
  // At a lap's end the second sheet lies where the first began, so the restart cannot be seen.
  const drift = useEndlessDrift('Y', -SHEET_HEIGHT, LAP_MS);
  return (
    <View aria-hidden style={[StyleSheet.absoluteFill, styles.wall]}>
      <Animated.View style={[styles.sheets, drift]}>
        <FlashSheet width={windowWidth} />
        <FlashSheet width={windowWidth} />
      </Animated.View>
      <LinearGradient
        colors={[`${night}e6`, `${night}1a`, `${night}26`, `${night}f0`, `${night}fa`]}
        locations={[0, DARK_FROM * 0.28, DARK_FROM * 0.62, DARK_FROM, 1]}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  wall: { overflow: 'hidden', pointerEvents: 'none', backgroundColor: night },
  // A layer of its own, so that moving it repaints nothing.
  sheets: { position: 'absolute', backfaceVisibility: 'hidden' },
});
