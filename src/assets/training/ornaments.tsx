import { Circle } from 'react-native-svg';

import { Artwork, type PictureProps } from '../Artwork';
import { colors } from '../colors';
import { Sparkles } from '../guide/parts';

/** Pale rings, which lie behind a page's corner or a block of facts. */
export function Ripples({ size = 120, color = colors.accentSoft, style }: PictureProps & { color?: string }) {
  return (
    <Artwork width={size} viewBox="0 0 120 120" style={style}>
      {[60, 44, 28].map((radius) => (
        <Circle key={radius} cx={60} cy={60} r={radius} fill={color} fillOpacity={0.16} />
      ))}
      <Sparkles
        color={color}
        at={[
          [30, 78, 4],
          [46, 98, 2.5],
        ]}
      />
    </Artwork>
  );
}
