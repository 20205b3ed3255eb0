/*
 * Provides three grounds drawn in points at the size the caller passes. Without a view box, shapes
 * keep their size and hang on the edges instead of scaling. AddressStripe takes part in the
 * layout, while the other two fill their parent absolutely.
 */
import { StyleSheet } from 'react-native';
import Svg, { Circle, Path, Rect } from 'react-native-svg';

import { colors } from '../colors';

type Size = { width: number; height: number };

const STRIPE_STEP = 34;

/** The edge of an air-mail envelope, under a delivery address. */
export function AddressStripe({ width }: Pick<Size, 'width'>) {
  // Rounding up carries the stripes to the right edge: a width of 360 gives 11, the last starting
  // at 344 and running past the end.
  return (
    <Svg width={width} height={3}>
      {Array.from({ length: Math.ceil(width / STRIPE_STEP) }, (_, index) => (
        <Path
          key={index}
          d={`M${index * STRIPE_STEP + 4} 0h24l-4 3h-24z`}
          fill={index % 2 ? colors.blue : colors.accent}
          fillOpacity={0.7}
        />
      ))}
    </Svg>
  );
}

/** Lies behind the state of an order. */
export function StatusGround({ width, height }: Size) {
  return (
    <Svg width={width} height={height} style={StyleSheet.absoluteFill}>
      <Rect width={width} height={height} fill={colors.accent} />
      <Circle cx={width - 24} cy={height + 10} r={76} fill={colors.accentDeep} fillOpacity={0.5} />
      <Circle cx={8} cy={-14} r={58} fill={colors.accentSoft} fillOpacity={0.25} />
      <Circle cx={width - 118} cy={16} r={7} fill={colors.accentSoft} fillOpacity={0.3} />
    </Svg>
  );
}

/** A red packet's pocket, with a note showing above it. It lies behind its parent's content. */
export function RedPacketGround({ width, height }: Size) {
  // The rim starts 58 above the bottom, so the height must exceed that. Its curve sags by half the
  // control point's 26: at height 100 it lies at 42 on the sides and 55 in the middle. The pocket
  // and its cream line repeat the same curve and must change together.
  const rim = height - 58;
  return (
    <Svg width={width} height={height} style={StyleSheet.absoluteFill}>
      <Rect y={22} width={width} height={height - 22} rx={10} fill={colors.accentDeep} />
      <Rect x={8} width={width - 16} height={height - 20} rx={8} fill={colors.accentPale} />
      <Path
        d={`M0 ${rim}q${width / 2} 26 ${width} 0V${height - 10}q0 10-10 10H10q-10 0-10-10z`}
        fill={colors.red}
      />
      <Path d={`M0 ${rim}q${width / 2} 26 ${width} 0`} fill="none" stroke={colors.cream} strokeWidth={2} />
    </Svg>
  );
}
