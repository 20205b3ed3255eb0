import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

/** A value that runs evenly from 0 to 1 in `duration` ms, again and again, while the component is mounted. */
export function useEndlessLap(duration: number) {
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const lap = { toValue: 1, duration, easing: Easing.linear, useNativeDriver: true, isInteraction: false };
    // `Animated.loop` stops after one lap where there is no native driver.
    function runLap() {
      progress.setValue(0);
      Animated.timing(progress, lap).start(({ finished }) => finished && runLap());
    }
    runLap();
    return () => progress.stopAnimation();
  }, [progress, duration]);

  return progress;
}
