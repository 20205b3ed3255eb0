/*
 * Draws a ticket as two outlines that meet at `stubWidth`, in points and without a view box, so
 * corners and notches keep their size at any width.
 */
import { StyleSheet } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

import { colors } from '../colors';

type Props = { width: number; height: number; stubWidth: number; tint: string };

const CORNER = 8;
const NOTCH = 5;

/** A ticket: a coloured stub, perforated off a white body. It lies behind its parent's content. */
export function CouponGround({ width, height, stubWidth, tint }: Props) {
  // Both strings lack the arc's end point, which is added at each use. Sweep flag 1 rounds a
  // corner outwards, 0 cuts a notch inwards.
  const corner = `a${CORNER} ${CORNER} 0 0 1`;
  const notch = `a${NOTCH} ${NOTCH} 0 0 0`;
  // With stubWidth 100 and height 80 the top edge runs to x = 95, the notch curves to (100, 5),
  // and the side falls to y = 75 before the lower notch.
  const stub = `M0 ${CORNER}${corner} ${CORNER} -${CORNER}H${stubWidth - NOTCH}${notch} ${NOTCH} ${NOTCH}V${height - NOTCH}${notch} -${NOTCH} ${NOTCH}H${CORNER}${corner} -${CORNER} -${CORNER}z`;
  const body = `M${stubWidth} ${NOTCH}${notch} ${NOTCH} -${NOTCH}H${width - CORNER}${corner} ${CORNER} ${CORNER}V${height - CORNER}${corner} -${CORNER} ${CORNER}H${stubWidth + NOTCH}${notch} -${NOTCH} -${NOTCH}z`;
  return (
    <Svg width={width} height={height} style={StyleSheet.absoluteFill}>
      <Path d={body} fill={colors.white} />
      <Path d={stub} fill={tint} />
      <Circle cx={26} cy={26} r={18} fill={colors.white} fillOpacity={0.1} />
      <Circle cx={stubWidth - 24} cy={height - 20} r={12} fill={colors.white} fillOpacity={0.1} />
      <Path
        d={`M${stubWidth} ${NOTCH + 4}V${height - NOTCH - 2}`}
        stroke={colors.white}
        strokeWidth={3}
        strokeDasharray="0.1 6"
        strokeLinecap="round"
      />
    </Svg>
  );
}
