/*
 * Sets the shared owl on the left of a pale disc and an hourglass on the right, with two sparkles
 * above the glass. The hourglass is drawn symmetrically around its own origin, so the one
 * translate on its group moves glass, sand and caps together.
 */
import { Circle, Path } from 'react-native-svg';

import { Artwork, type PictureProps } from '../Artwork';
import { colors } from '../colors';
import { Inked, Owl, Sparkles } from '../guide/parts';

/** The owl beside an hourglass. */
export function WaitingPicture({ size = 170, style }: PictureProps) {
  return (
    <Artwork width={size} viewBox="0 0 170 170" label="等待审核" style={style}>
      <Circle cx={85} cy={88} r={78} fill={colors.accentPale} />
      <Owl transform="translate(10 26)" />
      <Inked transform="translate(130 112)">
        <Path d="M-17-28h34C17-10 4-6 4 0s13 10 13 28h-34C-17 10-4 6-4 0s-13-10-13-28z" />
        <Path d="M-10-17h20L0-5zM0 12l12 14h-24z" fill={colors.yellow} stroke="none" />
        <Path d="M-21-34h42v6h-42zM-21 28h42v6h-42z" fill={colors.accent} />
      </Inked>
      <Sparkles
        at={[
          [134, 48, 9],
          [150, 64, 5],
        ]}
      />
    </Artwork>
  );
}
