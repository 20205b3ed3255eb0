/*
 * Draws two stacked sheets, the front one holding a landscape, with a tick in a yellow disc at
 * their lower right corner, on a 120 by 120 grid.
 */
import { Circle, Path, Rect } from 'react-native-svg';

import { Artwork, type PictureProps } from '../Artwork';
import { colors } from '../colors';

/** A framed picture with a tick, for dark grounds. */
export function WorkPublishedPicture({ size = 120, style }: PictureProps) {
  // Later shapes cover earlier ones. The back sheet turns about its own centre, (34 + 23, 28 + 29)
  // = (57, 57), and the tick's disc has a border in the ground's colour to set it off from the
  // white sheet.
  return (
    <Artwork width={size} viewBox="0 0 120 120" style={style}>
      <Circle cx={60} cy={60} r={56} fill={colors.slate} />
      <Rect x={34} y={28} width={46} height={58} rx={5} fill={colors.accent} transform="rotate(-12 57 57)" />
      <Rect x={38} y={30} width={46} height={58} rx={5} fill={colors.white} />
      <Path d="m43 76 11-19 8 12 6-8 11 15z" fill={colors.slate} />
      <Circle cx={71} cy={44} r={5} fill={colors.accent} />
      <Circle cx={85} cy={85} r={15} fill={colors.yellow} stroke={colors.slate} strokeWidth={3} />
      <Path d="m78.5 85 4.5 5 8.5-9.5" fill="none" stroke={colors.night} strokeWidth={3.2} />
      <Path d="M107 10v12M101 16h12M10 96v8M6 100h8" stroke={colors.yellow} strokeWidth={2} />
    </Artwork>
  );
}
