import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isBeingCovered } from '@/app/host/openings';
import { useForeground, useLifetime } from '@/components/hooks';

/** By then any host has covered the screen. */
const COVERED_MS = 600;
const ABOVE_ALL = 10_000;

/**
 * Lies over a root that the host is about to cover, so that a second tap opens or sends nothing more. It stops taps alone:
 * what the code asks for goes on. Its timer may stand still while the app is away, so the return ends it too.
 */
export function TapShield() {
  const lifetime = useLifetime();
  const [isUp, setIsUp] = useState(false);
  useForeground(() => setIsUp(false));

  useEffect(() => {
    let cancel = () => {};
    return lifetime.add(
      isBeingCovered.watch(() => {
        cancel();
        setIsUp(isBeingCovered.get());
        if (isBeingCovered.get()) cancel = lifetime.after(COVERED_MS, () => setIsUp(false));
      }),
    );
  }, [lifetime]);

  return isUp && <View testID="tap-shield" collapsable={false} style={styles.shield} />;
}

const styles = StyleSheet.create({
  shield: { ...StyleSheet.absoluteFill, zIndex: ABOVE_ALL },
});
