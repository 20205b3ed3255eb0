import { useMemo } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';

/** A browser has no native driver, so the script would draw every frame. A CSS animation runs without it. */
export function useEndlessDrift(axis: 'X' | 'Y', distance: number, duration: number) {
  return useMemo(() => {
    const drift: object = {
      animationKeyframes: [{ to: { transform: `translate${axis}(${distance}px)` } }],
      animationDuration: `${duration}ms`,
      animationTimingFunction: 'linear',
      animationIterationCount: 'infinite',
    };
    // Only a style sheet compiles key frames.
    return StyleSheet.create<{ drift: ViewStyle }>({ drift }).drift;
  }, [axis, distance, duration]);
}
