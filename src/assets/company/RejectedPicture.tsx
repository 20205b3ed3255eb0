/*
 * Sets the owl and a tilted form with a red cross on a pale disc, under a label for a failed
 * review.
 */
import { Circle, Path, Rect } from 'react-native-svg';

import { Artwork, type PictureProps } from '../Artwork';
import { colors } from '../colors';
import { Inked, Owl } from '../guide/parts';

/** The owl beside a form that came back crossed. */
export function RejectedPicture({ size = 170, style }: PictureProps) {
  // The form is drawn around its own origin, from -23 to 23 across, so `rotate(6)` tilts it nearly
  // in place. The cross comes last to stay visible on its disc.
  return (
    <Artwork width={size} viewBox="0 0 170 170" label="审核未通过" style={style}>
      <Circle cx={85} cy={88} r={78} fill={colors.accentPale} />
      <Owl transform="translate(10 26)" />
      <Inked transform="translate(130 108) rotate(6)">
        <Rect x={-23} y={-34} width={46} height={64} rx={5} />
        <Path d="M-13-21h26M-13-11h16" />
        <Circle cx={4} cy={12} r={13} fill={colors.red} stroke="none" />
        <Path d="m-1 7 10 10m0-10L-1 17" stroke={colors.white} />
      </Inked>
    </Artwork>
  );
}
