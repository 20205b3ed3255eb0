/*
 * Draws an empty sofa at a fixed size of 85 by 66, with a label for screen readers.
 */
import { Ellipse, G, Path, Rect } from 'react-native-svg';

import { Artwork } from '../Artwork';
import { colors } from '../colors';

export function SofaPicture() {
  // The shadow comes first and the arms last, so that the arms cover the ends of the back and the
  // seat. The legs start at y 54, where the arms' lower edge runs, and end at 61 within the
  // shadow.
  return (
    <Artwork width={85} height={66} viewBox="0 0 85 66" label="空沙发">
      <Ellipse cx={42.5} cy={62} rx={41} ry={3.5} fill={colors.accentPale} />
      <G stroke={colors.slate} strokeWidth={2}>
        <Path d="m15 54-2 7M70 54l2 7" />
        <Rect x={11} y={6} width={63} height={40} rx={11} fill={colors.accentSoft} />
        <Path d="M42.5 7v29M27 19v.1M58 19v.1" />
        <Path d="M17 36h51v10H17z" fill={colors.white} />
        <Path
          d="M3 33a7 7 0 0 1 14 0v11h51V33a7 7 0 0 1 14 0v14a7 7 0 0 1-7 7H10a7 7 0 0 1-7-7z"
          fill={colors.accent}
        />
      </G>
    </Artwork>
  );
}
