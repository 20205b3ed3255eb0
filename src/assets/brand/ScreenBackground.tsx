/*
 * Paints a dark backdrop with a glow near the top right and two faint rosettes. The drawing has a
 * box of 375 by 812 that is scaled to cover the parent. `slice` crops what sticks out, and
 * `xMidYMin` keeps the top edge in view on any screen shape.
 */
import { useId } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Svg, { Circle, Defs, G, Path, RadialGradient, Rect, Stop } from 'react-native-svg';
import { colors } from '../colors';

type Props = { style?: StyleProp<ViewStyle> };

/**
 * Steps of 22.5 degrees from 0 to 337.5, which make one full turn without a repeated angle.
 */
const PETAL_ANGLES = Array.from({ length: 16 }, (_, index) => index * 22.5);
/**
 * Two closed petals above the origin, from 52 to 112 and from 124 to 196 units out. The ring of
 * radius 118 runs through the gap between them, and the dotted one at 206 encloses both.
 */
const PETALS = 'M0-52C20-70 16-94 0-112C-16-94-20-70 0-52M0-124C34-140 26-172 0-196C-26-172-34-140 0-124';

function Rosette({ transform }: { transform: string }) {
  return (
    <G transform={transform} fill="none" stroke={colors.white} strokeOpacity={0.07}>
      {[22, 48, 118].map((radius) => (
        <Circle key={radius} r={radius} />
      ))}
      <Circle r={206} strokeWidth={2} strokeDasharray="1 9" strokeLinecap="round" />
      {PETAL_ANGLES.map((angle) => (
        <Path key={angle} d={PETALS} transform={`rotate(${angle})`} />
      ))}
    </G>
  );
}

/** Fills its parent, behind the parent's other children. Dark, so that white titles read on it. */
export function ScreenBackground({ style }: Props) {
  // Gives each mounted background its own gradient id, so the `url(#...)` fill does not rely on a
  // name that instances share.
  const glowId = useId();
  return (
    <View style={[StyleSheet.absoluteFill, styles.ground, style]}>
      <Svg width="100%" height="100%" viewBox="0 0 375 812" preserveAspectRatio="xMidYMin slice">
        <Defs>
          <RadialGradient id={glowId} cx={340} cy={40} r={420} gradientUnits="userSpaceOnUse">
            <Stop offset={0} stopColor={colors.accent} stopOpacity={0.3} />
            <Stop offset={1} stopColor={colors.accent} stopOpacity={0} />
          </RadialGradient>
        </Defs>
        <Rect width={375} height={812} fill={`url(#${glowId})`} />
        <Rosette transform="translate(330 90)" />
        <Rosette transform="translate(20 720) scale(0.85)" />
      </Svg>
    </View>
  );
}

/**
 * Touches pass through the backdrop, and whatever reaches beyond its edges is cut off.
 */
const styles = StyleSheet.create({
  ground: { backgroundColor: colors.night, overflow: 'hidden', pointerEvents: 'none' },
});
