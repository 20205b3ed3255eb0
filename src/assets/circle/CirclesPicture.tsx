/*
 * Draws the owl on a pale disc inside a dotted ring, with three small discs around it that carry a
 * heart, a hash sign and a star in white. Each glyph follows its own disc, since a later shape
 * paints over an earlier one.
 */
import { Circle, Path } from 'react-native-svg';

import { Artwork, type PictureProps } from '../Artwork';
import { OwlFace } from '../brand/OwlFace';
import { colors } from '../colors';

const { accent, accentPale, accentSoft, slate, white } = colors;

/** The owl amid three circles of interest. */
export function CirclesPicture({ size = 146, label, style }: PictureProps & { label?: string }) {
  // The ring's dashes are 1 unit long and look like dots through the round caps of `Artwork`. The
  // owl's 64 unit box shrinks to 57.6, so an offset of 44 puts its middle at 72.8, close to the
  // centre at 73.
  return (
    <Artwork width={size} viewBox="0 0 146 146" label={label} style={style}>
      <Circle cx={73} cy={73} r={46} fill={accentPale} />
      <Circle cx={73} cy={73} r={60} fill="none" stroke={accentSoft} strokeWidth={2} strokeDasharray="1 7" />
      <OwlFace feathers={slate} eyes={white} transform="translate(44 44) scale(0.9)" />
      <Circle cx={116} cy={31} r={16} fill={accent} />
      <Path d="M116 39c-12-7-8-18 0-12 8-6 12 5 0 12z" fill={white} />
      <Circle cx={16} cy={58} r={13} fill={slate} />
      <Path d="M14 52l-1 12M19 52l-1 12M11 56h11M10 60h11" stroke={white} strokeWidth={1.6} />
      <Circle cx={95} cy={128} r={14} fill={accentSoft} />
      <Path d="m95 120 2.4 5 5.6.8-4 3.9 1 5.5-5-2.6-5 2.6 1-5.5-4-3.9 5.6-.8z" fill={white} />
    </Artwork>
  );
}
