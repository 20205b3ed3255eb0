/*
 * Draws dashed diagonals from the four corners to a ringed C in the centre. They stop about 20
 * units from the centre, clear of the circle of radius 16. With no fill and a faint stroke, the
 * design beneath stays visible.
 */
import { Circle, G, Path } from 'react-native-svg';
import { Artwork, type PictureProps } from '../Artwork';
import { colors } from '../colors';

/** Lies over a design that has not been bought. */
export function PreviewWatermark({ size = 200, style }: PictureProps) {
  return (
    <Artwork width={size} viewBox="0 0 200 200" style={style}>
      <G fill="none" stroke={colors.muted} strokeOpacity={0.45} strokeWidth={0.8}>
        <Path d="M0 0l86 86M200 0l-86 86M0 200l86-86M200 200l-86-86" strokeDasharray="4 4" />
        <Circle cx={100} cy={100} r={16} strokeWidth={1.6} />
        <Path d="M106 94a8.5 8.5 0 1 0 0 12" strokeWidth={2} />
      </G>
    </Artwork>
  );
}
