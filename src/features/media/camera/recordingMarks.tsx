/*
 * Shows the time limits of recording: a bar that grows while a video is taken and a hint that
 * fades out. Both run on one linear animation that starts on mounting, so mounting the bar anew
 * for each recording is what sets it back to zero.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { windowWidth } from '@/components/metrics';
import { colors } from '@/components/styles';
import { Text } from '@/components/uiKit';

/**
 * Also the length of the screen's stop timer, so bar and recording end together: at 2500 ms the
 * bar is half the window wide.
 */
export const MAX_RECORDING_MS = 5000;
const HINT_FADE_MS = 3000;

/** A value that moves evenly from the moment of mounting. */
function useRun(from: number, toValue: number, duration: number) {
  // The initializer runs once, so re-renders keep the same value and do not restart the motion.
  const [value] = useState(() => new Animated.Value(from));
  useEffect(() => {
    // The native driver cannot animate `width`, so the run stays in JavaScript.
    const run = Animated.timing(value, { toValue, duration, easing: Easing.linear, useNativeDriver: false });
    run.start();
    return () => run.stop();
  }, [value, toValue, duration]);
  return value;
}

/** It is full when the recording stops by itself. */
export function RecordingProgress() {
  const width = useRun(0, windowWidth, MAX_RECORDING_MS);
  return <Animated.View role="progressbar" aria-label="录制进度" style={[styles.progress, { width }]} />;
}

/**
 * Its fade starts with the screen, not with a recording, and is over after 3 s.
 */
export function RecordingHint() {
  const opacity = useRun(1, 0, HINT_FADE_MS);
  return (
    <Animated.View style={[styles.hint, { opacity }]}>
      <Text style={styles.hintText}>长按录制</Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  progress: { position: 'absolute', left: 0, bottom: 100, height: 3, backgroundColor: '#2fd34a' },
  hint: {
    position: 'absolute',
    bottom: 120,
    alignSelf: 'center',
    paddingVertical: 6,
    paddingHorizontal: 14,
    borderRadius: 15,
    backgroundColor: 'rgba(0,0,0,0.5)',
    pointerEvents: 'none',
  },
  hintText: { fontSize: 14, color: colors.white },
});
