/*
 * Draws one of two emblems in the same 64-unit square, so switching the tier leaves the layout
 * alone. Only 'super' gives the crown; a tier added later would get the stone until it has a
 * branch here. Each group sets the shared stroke, and single shapes override it.
 */
import { Circle, G, Path } from 'react-native-svg';
import { Artwork, type PictureProps } from '../../Artwork';
import { colors, metals } from '../../colors';
import type { Tier } from './tiers';

const { gold } = metals;

/** A crown for the super membership, a cut stone for the common one. */
export function Crest({ tier, size = 64, style }: PictureProps & { tier: Tier }) {
  return (
    <Artwork width={size} viewBox="0 0 64 64" style={style}>
      {tier === 'super' ? (
        <G fill={gold.main} stroke={gold.light} strokeWidth={2}>
          <Path d="M12 46 7 18l15 11 10-18 10 18 15-11-5 28z" />
          <Path d="M14 54h36" strokeWidth={4} />
          <Circle cx={32} cy={36} r={4} fill={colors.red} />
        </G>
      ) : (
        <G stroke={gold.deep} strokeWidth={2}>
          <Path d="M18 12h28l12 15-26 29L6 27z" fill={gold.main} />
          <Path d="m32 12 10 15-10 29-10-29z" fill={colors.white} fillOpacity={0.6} />
          <Path d="M6 27h52" />
        </G>
      )}
    </Artwork>
  );
}
