/*
 * Draws a medal with two ribbon ends and a numeral. The rank is turned into a metal, and the metal
 * selects both the colours and the face.
 */
import { Circle, Path } from 'react-native-svg';
import { Artwork, type PictureProps } from '../Artwork';
import { colors, metals } from '../colors';
import { metalOfRank } from './contestColors';

/**
 * The numerals are stroked paths in the medal's 21 by 26 grid, so they don't depend on a font.
 */
const FACES = {
  gold: { label: '金牌', digit: 'm9 15.5 2-1.5v7' },
  silver: { label: '银牌', digit: 'M8.5 15.5c.5-2 4-2 4 .3 0 1.7-2.5 3-4 5.2h4.2' },
  bronze: { label: '铜牌', digit: 'M8.5 14h4l-2.3 2.7c3.3 0 3 4.3 0 4.3-.8 0-1.4-.3-1.8-.8' },
};

/** The medal of one of the first three places, and nothing for any other. `size` is its width. */
export function RankMedal({ rank, size = 21, style }: PictureProps & { rank?: number }) {
  // A missing rank becomes NaN, which has no metal, just like rank 4 or 0.
  const metal = metalOfRank(rank);
  if (!metal) return null;
  const { light, main, deep } = metals[metal];
  const { label, digit } = FACES[metal];
  // The height follows from the width: a size of 42 gives 52. The ribbons come first so that the
  // disc covers their lower ends.
  return (
    <Artwork width={size} height={(size * 26) / 21} viewBox="0 0 21 26" label={label} style={style}>
      <Path d="M2 0h6l5 11H7z" fill={colors.accentDeep} />
      <Path d="M19 0h-6L8 11h6z" fill={colors.red} />
      <Circle cx={10.5} cy={17.5} r={8.2} fill={main} />
      <Circle cx={10.5} cy={17.5} r={6.3} fill={light} />
      <Path d={digit} fill="none" stroke={deep} strokeWidth={1.5} />
    </Artwork>
  );
}
