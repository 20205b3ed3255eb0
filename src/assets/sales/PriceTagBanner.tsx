/*
 * Draws a tilted price tag with a yen sign on a pale ground, between a rose and a swallow taken
 * from the shared tattoo designs, with two sparkles. Only the width is given, and the height
 * follows from it.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { Artwork } from '../Artwork';
import { colors } from '../colors';
import { Flash } from '../guide/Flash';

const { accent, accentPale, accentSoft, ink, white, yellow } = colors;

/** A price tag between two tattoo designs, 300 by 120. */
export function PriceTagBanner({ width }: { width: number }) {
  // 0.4 is 120 / 300, the ratio of the view box, so a width of 375 gives a height of 150. The tag,
  // its hole and its string sit in one group and turn together by 14 degrees about 150, 64; the
  // yen sign overrides the group's ink with white.
  return (
    <Artwork width={width} height={width * 0.4} viewBox="0 0 300 120">
      <Rect width={300} height={120} fill={accentPale} />
      <Circle cx={150} cy={128} r={104} fill={accentSoft} fillOpacity={0.55} />
      <Flash motif="rose" transform="translate(22 48) rotate(-12) scale(.62)" />
      <Flash motif="swallow" transform="translate(216 42) rotate(8) scale(.6)" />
      <G transform="rotate(14 150 64)" stroke={ink} strokeWidth={2.4}>
        <Path d="m150 16 28 24v62a6 6 0 0 1-6 6h-44a6 6 0 0 1-6-6V40z" fill={accent} />
        <Circle cx={150} cy={36} r={4.5} fill={white} />
        <Path d="M150 32c-2-12-10-22-24-24" fill="none" />
        <Path
          d="m139 55 11 15 11-15M150 70v24M139 73h22M139 83h22"
          fill="none"
          stroke={white}
          strokeWidth={4.5}
        />
      </G>
      <Path d="m100 26 3 7 7 3-7 3-3 7-3-7-7-3 7-3zM202 84l2 6 6 2-6 2-2 6-2-6-6-2 6-2z" fill={yellow} />
    </Artwork>
  );
}
