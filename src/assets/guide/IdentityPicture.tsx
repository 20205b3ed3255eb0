/*
 * Draws the owl on a disc, dressed for one of two identities, with a look that follows `selected`.
 * The owl is painted before its props, so the cap, the machine and the heart's string lie over it.
 * Selection changes the disc's colour and adds sparkles, while the figure itself stays put.
 */
import { Circle, Path } from 'react-native-svg';

import { Artwork, type PictureProps } from '../Artwork';
import { colors } from '../colors';
import { Flash } from './Flash';
import { Inked, Machine, Owl, Sparkles } from './parts';

type Props = PictureProps & { identity: 'tattooist' | 'fan'; selected: boolean };

/**
 * `selected` comes from the caller, since the picture keeps no state. Its sparkles pass no colour
 * and so take the accent default of `Sparkles`.
 */
export function IdentityPicture({ identity, selected, size = 140, style }: Props) {
  return (
    <Artwork width={size} viewBox="0 0 160 160" style={style}>
      <Circle cx={80} cy={84} r={70} fill={selected ? colors.accentSoft : colors.mist} fillOpacity={0.6} />
      <Owl waving transform="translate(14 30)" />
      {identity === 'tattooist' ? (
        <>
          <Inked>
            <Path d="M36 46c-4-18 46-28 58-6-12 10-44 14-58 6z" fill={colors.accent} />
            <Path d="m62 28-1-7" />
          </Inked>
          <Machine transform="translate(106 34) rotate(-10)" />
          <Path d="M136 126c10 8-16 10-10 20" fill="none" stroke={colors.accentDeep} strokeWidth={2.5} />
        </>
      ) : (
        <>
          <Path d="M111 82c8-4 13-10 14-20" fill="none" stroke={colors.ink} strokeWidth={2} />
          <Flash motif="heart" transform="translate(100 4) rotate(8) scale(0.62)" />
        </>
      )}
      {selected ? (
        <Sparkles
          at={[
            [16, 30, 9],
            [34, 12, 5],
            [148, 102, 7],
          ]}
        />
      ) : null}
    </Artwork>
  );
}
