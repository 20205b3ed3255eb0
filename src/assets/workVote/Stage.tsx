/*
 * Draws a dark stage with rays that spread from one point, and puts its children at that point.
 * The drawing is always 375 units wide, whatever its real width, so children can use fixed
 * coordinates with the light's centre as their origin.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Circle, G, Path, Rect } from 'react-native-svg';
import { Artwork } from '../Artwork';
import { Sparkles } from '../guide/parts';
import { gold, stageColor } from './contestColors';

interface Props {
  width: number;
  height: number;
  /** How far down the light's centre lies, from 0 to 1. */
  focus?: number;
  label?: string;
  style?: StyleProp<ViewStyle>;
  /** Drawn around the light's centre, on a stage that is 375 wide. */
  children?: ReactNode;
}

const WIDTH = 375;
/**
 * Turns from 0 to 340 degrees in steps of 20. Each ray is about 8 degrees wide, which leaves dark
 * gaps of about 12 between them.
 */
const RAYS = Array.from({ length: 18 }, (_, index) => index * 20);

/** Golden rays on the dark ground of an award ceremony. */
export function Stage({ width, height, focus = 0.5, label, style, children }: Props) {
  // Keeps the proportions of the real size: 750 by 1000 gives a depth of 500, and a focus of 0.5
  // then puts the centre at 250. The width must not be zero.
  const depth = (WIDTH * height) / width;
  return (
    <Artwork width={width} height={height} viewBox={`0 0 ${WIDTH} ${depth}`} label={label} style={style}>
      <Rect width={WIDTH} height={depth} fill={stageColor} />
      <G transform={`translate(${WIDTH / 2} ${depth * focus})`}>
        {RAYS.map((turn) => (
          <Path
            key={turn}
            d="M0 0-44-600h88z"
            fill={gold.main}
            fillOpacity={0.07}
            transform={`rotate(${turn})`}
          />
        ))}
        <Circle r={120} fill={gold.main} fillOpacity={0.05} />
        <Circle r={80} fill={gold.main} fillOpacity={0.07} />
        <Sparkles
          color={gold.main}
          at={[
            [-140, -52, 7],
            [-104, -18, 4],
            [128, -60, 5],
            [152, -22, 8],
          ]}
        />
        {children}
      </G>
    </Artwork>
  );
}
