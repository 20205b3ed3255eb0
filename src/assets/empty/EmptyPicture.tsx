/*
 * Draws the picture for a view with nothing to show: a fixed scene with the owl on the left, and
 * on the right the subject that `kind` looks up together with its label. The shapes are painted
 * from back to front, ending with the subject.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Circle, Ellipse, G, Path } from 'react-native-svg';

import { Artwork } from '../Artwork';
import { OwlFace } from '../brand/OwlFace';
import { colors } from '../colors';
import { SUBJECTS } from './subjects';

export type EmptyKind = keyof typeof SUBJECTS;

type Props = {
  kind: EmptyKind;
  width?: number;
  style?: StyleProp<ViewStyle>;
};

const WIDTH = 195;
/**
 * Together with WIDTH this is the scene's coordinate box as well as its default size. The height
 * is derived from the width in the same ratio: 390 across gives 390 × 145 / 195 = 290.
 */
const HEIGHT = 145;

export function EmptyPicture({ kind, width = WIDTH, style }: Props) {
  // `draw` is called further down inside a group that supplies the white fill and the slate
  // outline. That group starts at 96 by 54, so a subject's box of 70 ends at 166 by 124, level
  // with the shadow on the ground.
  const { label, draw } = SUBJECTS[kind];
  return (
    <Artwork
      width={width}
      height={(width * HEIGHT) / WIDTH}
      viewBox={`0 0 ${WIDTH} ${HEIGHT}`}
      label={label}
      style={style}
    >
      <Path
        d="M22 104C6 66 38 14 92 12c50-2 92 30 86 80-3 26-24 36-78 36-42 0-70-4-78-24z"
        fill={colors.accentPale}
      />
      <Ellipse cx={98} cy={126} rx={76} ry={5} fill={colors.accentSoft} fillOpacity={0.5} />
      <Path d="M160 18v10M155 23h10M36 30v7M32.5 33.5h7" stroke={colors.accentSoft} strokeWidth={2} />
      <Circle cx={80} cy={30} r={2.5} fill={colors.accentSoft} />
      <Circle cx={184} cy={54} r={2} fill={colors.accentSoft} />

      <Ellipse cx={55} cy={104} rx={22} ry={20} fill={colors.slate} />
      <Ellipse cx={55} cy={109} rx={13} ry={12} fill={colors.white} />
      <Path
        d="m48 108 2.5 3 2.5-3m4 0 2.5 3 2.5-3m-9.5 6 2.5 3 2.5-3"
        fill="none"
        stroke={colors.accentSoft}
        strokeWidth={1.5}
      />
      <Path d="M44 125h6M60 125h6" stroke={colors.accent} strokeWidth={4} />
      <OwlFace
        feathers={colors.slate}
        eyes={colors.white}
        transform="translate(33 49) rotate(7) scale(0.82)"
      />

      <G transform="translate(96 54)" fill={colors.white} stroke={colors.slate} strokeWidth={2.5}>
        {draw()}
      </G>
    </Artwork>
  );
}
