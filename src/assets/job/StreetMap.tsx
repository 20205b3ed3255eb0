/*
 * Paints a street plan from the ground up: blocks, then a wide blue band, then white streets over
 * both, and the pin on top.
 */
import { Path, Rect } from 'react-native-svg';

import { Artwork } from '../Artwork';
import { colors } from '../colors';
import { Pin } from '../guide/parts';

/** A made-up street plan with a pin below its middle. The room above the pin is for a callout. */
export function StreetMap({ width }: { width: number }) {
  // The height follows the box, so a width of 345 gives 93. The pin's point is at half the width,
  // and its head reaches up to 174 - 55 × 1.05 ≈ 116, which leaves the space above that for the
  // callout.
  return (
    <Artwork width={width} height={(width * 186) / 690} viewBox="0 0 690 186">
      <Rect width={690} height={186} fill={colors.ground} />
      <Path d="M20 112h96v58H20zM452 14h92v62h-92z" fill={colors.green} fillOpacity={0.3} />
      <Path
        d="M160 16h84v64h-84zM170 118h96v52h-96zM446 112h70v60h-70zM24 14h84v70H24z"
        fill={colors.cream}
      />
      <Path
        d="M650-10c-60 60 20 120-50 210"
        fill="none"
        stroke={colors.blue}
        strokeOpacity={0.25}
        strokeWidth={40}
      />
      <Path d="M0 102 690 90M132 0l14 186M424 0l-6 186" fill="none" stroke={colors.white} strokeWidth={16} />
      <Path d="m270 0 18 186M566 0l-22 186M288 146h132" fill="none" stroke={colors.white} strokeWidth={8} />
      <Pin transform="translate(345 174) scale(1.05)" />
    </Artwork>
  );
}
