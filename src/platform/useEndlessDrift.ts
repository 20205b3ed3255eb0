import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

/** The style of an `Animated.View` that moves evenly by `distance` in `duration` ms, again and again. */
export function useEndlessDrift(axis: 'X' | 'Y', distance: number, duration: number) {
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

  const shift = progress.interpolate({ inputRange: [0, 1], outputRange: [0, distance] });
  return { transform: [axis === 'X' ? { translateX: shift } : { translateY: shift }] };
}
