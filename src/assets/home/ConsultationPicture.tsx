/*
 * Stages a short exchange: the owl at the left with a white bubble holding a rose, and a machine
 * at the right with an accent bubble holding three dots. The bubbles share one `Inked`, and their
 * tails point to their speakers.
 */
import { Circle, Path } from 'react-native-svg';

import { Artwork, type PictureProps } from '../Artwork';
import { colors } from '../colors';
import { Flash } from '../guide/Flash';
import { Inked, Machine, Owl, Sparkles } from '../guide/parts';

/** The owl asks about a design, and a tattooist's machine answers. */
export function ConsultationPicture({ size = 290, style }: PictureProps) {
  return (
    <Artwork width={size} height={size * 0.36} viewBox="0 0 290 104" style={style}>
      <Circle cx={48} cy={56} r={44} fill={colors.cream} />
      <Circle cx={250} cy={60} r={36} fill={colors.cream} />
      <Owl waving transform="translate(12 12) scale(0.72)" />
      <Inked>
        <Path d="M108 6h46a10 10 0 0 1 10 10v34a10 10 0 0 1-10 10h-46l-16 6 6-14V16a10 10 0 0 1 10-10z" />
        <Path
          d="M160 66h42a10 10 0 0 1 10 10v3l10 5-10 4a10 10 0 0 1-10 9h-42a10 10 0 0 1-10-10V76a10 10 0 0 1 10-10z"
          fill={colors.accent}
        />
        <Path d="M168 82h.1M181 82h.1M194 82h.1" stroke={colors.white} strokeWidth={6} />
      </Inked>
      <Flash motif="rose" transform="translate(109 10) scale(0.44)" />
      <Machine transform="translate(244 16) rotate(14) scale(0.86)" />
      <Sparkles
        at={[
          [192, 30, 8],
          [208, 14, 4],
          [120, 86, 5],
        ]}
      />
    </Artwork>
  );
}
