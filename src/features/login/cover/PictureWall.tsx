import { LinearGradient } from 'expo-linear-gradient';
import { Animated, StyleSheet, View } from 'react-native';
import { FlashSheet, flashSheetHeight } from '@/assets/login/FlashSheet';
import { windowWidth } from '@/components/metrics';
import { colors } from '@/components/styles';
import { useEndlessLap } from '@/components/useEndlessLap';

const SHEET_HEIGHT = flashSheetHeight(windowWidth);
const LAP_MS = 60_000;
const COPIES = [0, 1, 2];
const { night } = colors;

/** Tattoo designs that drift upwards, fading into the dark where the cover's words and buttons stand. */
export function PictureWall() {
  // After two sheets the third lies where the first began, so the restart cannot be seen.
  const translateY = useEndlessLap(LAP_MS).interpolate({
    inputRange: [0, 1],
    outputRange: [0, -2 * SHEET_HEIGHT],
  });
  return (
    <View aria-hidden style={[StyleSheet.absoluteFill, styles.wall]}>
      <Animated.View style={[styles.sheets, { transform: [{ translateY }] }]}>
        {COPIES.map((copy) => (
          <FlashSheet key={copy} width={windowWidth} />
        ))}
      </Animated.View>
      <LinearGradient
        colors={[`${night}e6`, `${night}1a`, `${night}26`, `${night}f0`, `${night}fa`]}
        locations={[0, 0.15, 0.33, 0.53, 1]}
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
