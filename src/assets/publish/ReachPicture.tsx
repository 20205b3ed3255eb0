/*
 * Paints a tile's background: a gradient across the whole tile with a faint white line drawing at
 * the right. The chosen reach supplies the two gradient colours and a function that returns the
 * shapes, while the frame and the common stroke are set once for both.
 */
import { useId } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Circle, Defs, Ellipse, G, LinearGradient, Path, Rect, Stop } from 'react-native-svg';

import { Artwork } from '../Artwork';
import { colors } from '../colors';

/**
 * `stops` is ordered from the upper left to the lower right. Shapes without a fill or stroke of
 * their own inherit them from the group that calls `draw`.
 */
const REACHES = {
  nation: {
    stops: [colors.accentDeep, colors.yellow],
    draw: () => (
      <>
        <Circle cx={142} cy={58} r={38} fill={colors.white} fillOpacity={0.16} />
        <Ellipse cx={142} cy={58} rx={17} ry={38} />
        <Path d="M104 58h76M111 37c20 7 42 7 62 0M111 79c20-7 42-7 62 0" />
      </>
    ),
  },
  province: {
    stops: [colors.blue, colors.green],
    // The pin's tip is at y 77, just inside the flat ring centred at 78, so the pin seems to stand
    // in it.
    draw: () => (
      <>
        <Ellipse cx={138} cy={78} rx={26} ry={7} />
        <Path
          d="M138 77c-14-15-21-26-21-36a21 21 0 0 1 42 0c0 10-7 21-21 36z"
          fill={colors.white}
          fillOpacity={0.22}
        />
        <Circle cx={138} cy={41} r={8} />
      </>
    ),
  },
};

export type Reach = keyof typeof REACHES;

type Props = { reach: Reach; style?: StyleProp<ViewStyle> };

/** The ground of a tile that leads to the consultations of the country, or of one province. */
export function ReachPicture({ reach, style }: Props) {
  // Gives each mounted tile its own gradient name. The definition and the `url(#…)` of the fill
  // must use the same one.
  const groundId = useId();
  const { stops, draw } = REACHES[reach];
  // The gradient's end lies beyond the right edge, at 1.3 of the width, so the second colour is
  // approached but not reached in full.
  return (
    <Artwork width={169} height={95} viewBox="0 0 169 95" style={style}>
      <Defs>
        <LinearGradient id={groundId} x1={0} y1={0} x2={1.3} y2={0.6}>
          <Stop offset={0} stopColor={stops[0]} />
          <Stop offset={1} stopColor={stops[1]} />
        </LinearGradient>
      </Defs>
      <Rect width={169} height={95} fill={`url(#${groundId})`} />
      <G fill="none" stroke={colors.white} strokeOpacity={0.55} strokeWidth={1.8}>
        {draw()}
      </G>
    </Artwork>
  );
}
