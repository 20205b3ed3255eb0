/*
 * Composes the approval picture from shared guide parts in a box of 170 by 170. Later children
 * paint over earlier ones, so the pale disc has to come first to stay behind the owl, the seal and
 * the sparkles.
 */
import { Circle, Path } from 'react-native-svg';

import { Artwork, type PictureProps } from '../Artwork';
import { colors } from '../colors';
import { Inked, Owl, Sparkles } from '../guide/parts';

/** The owl beside a ticked seal. */
export function ApprovedPicture({ size = 170, style }: PictureProps) {
  return (
    <Artwork width={size} viewBox="0 0 170 170" label="审核通过" style={style}>
      <Circle cx={85} cy={88} r={78} fill={colors.accentPale} />
      <Owl transform="translate(10 26)" waving />
      <Inked transform="translate(134 124)">
        <Circle r={24} fill={colors.green} />
        <Path d="m-11 0 8 9 14-17" fill="none" stroke={colors.white} strokeWidth={5} />
      </Inked>
      <Sparkles
        at={[
          [146, 36, 9],
          [22, 40, 6],
        ]}
      />
    </Artwork>
  );
}
