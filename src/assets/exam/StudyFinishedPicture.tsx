/*
 * Draws a fixed scene for the end of a study list: a tilted sheet with three ticked rows, and a
 * waving owl in front of it.
 */
import { Circle, Ellipse, Path, Rect } from 'react-native-svg';

import { Artwork } from '../Artwork';
import { colors } from '../colors';
import { Inked, Owl, Sparkles } from '../guide/parts';

/** The owl beside a list that is ticked off. */
export function StudyFinishedPicture() {
  // Ticks and lines are separate paths that share a step of 26 (lines at 32, 58 and 84), so adding
  // or moving a row means changing both.
  return (
    <Artwork width={220} height={170} viewBox="0 0 220 170" label="学习完成">
      <Circle cx={110} cy={88} r={78} fill={colors.accentPale} />
      <Ellipse cx={110} cy={158} rx={88} ry={5} fill={colors.accentSoft} fillOpacity={0.5} />
      <Inked transform="translate(112 30) rotate(6)">
        <Rect width={84} height={116} rx={8} />
        <Rect x={26} y={-7} width={32} height={14} rx={5} fill={colors.accent} />
        <Path d="M38 32h32M38 58h32M38 84h22" />
        <Path
          d="m14 31 5 6 9-11M14 57l5 6 9-11M14 83l5 6 9-11"
          fill="none"
          stroke={colors.green}
          strokeWidth={4}
        />
      </Inked>
      <Owl transform="translate(20 50) scale(0.9)" waving />
      <Sparkles
        at={[
          [30, 30, 8],
          [84, 20, 5],
          [208, 96, 6],
        ]}
      />
    </Artwork>
  );
}
