/*
 * Lays a diagonal gradient in the tier's colours, draws faint rings in its ink at the upper right
 * and puts the children above them. The panel clips overflow but sets no size, so that must come
 * from the content or the caller's style.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Circle } from 'react-native-svg';
import { Artwork } from '../../Artwork';
import { TIERS, type Tier } from './tiers';

interface Props {
  tier: Tier;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * Radii that double as React keys, so they must differ. Around x = 170 the smallest just touches
 * the 220 edge.
 */
const RINGS = [50, 75, 100, 125, 150];

/** A panel in a membership's colours, engraved with rings like a banknote. */
export function TierGround({ tier, style, children }: Props) {
  const { ground, ink } = TIERS[tier];
  return (
    <LinearGradient colors={ground} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={[styles.panel, style]}>
      <Artwork width={220} viewBox="0 0 220 220" style={styles.rings}>
        {RINGS.map((r) => (
          <Circle key={r} cx={170} cy={56} r={r} fill="none" stroke={ink} strokeOpacity={0.1} />
        ))}
      </Artwork>
      {children}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  panel: { overflow: 'hidden' },
  rings: { position: 'absolute', top: 0, right: 0, pointerEvents: 'none' },
});
