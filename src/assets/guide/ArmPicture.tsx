/*
 * Draws an arm from two independent flags: `tattooed` adds the designs, while `selected` warms the
 * disc behind the arm and adds sparkles.
 */
import { Circle, Path } from 'react-native-svg';

import { Artwork, type PictureProps } from '../Artwork';
import { colors } from '../colors';
import { Flash } from './Flash';
import { Inked, Sparkles } from './parts';

type Props = PictureProps & { tattooed: boolean; selected: boolean };

/** A flexed arm, with or without ink. */
export function ArmPicture({ tattooed, selected, size = 140, style }: Props) {
  // Designs come in a box of 100, so a scale of 0.46 makes the rose's box 46 wide, from x 46 to
  // 92. They follow the arm in order to lie on its skin, and the sleeve follows it to cover its
  // cut end.
  return (
    <Artwork width={size} viewBox="0 0 160 160" style={style}>
      <Circle cx={80} cy={84} r={70} fill={selected ? colors.accentSoft : colors.mist} fillOpacity={0.6} />
      <Inked>
        <Path
          d="M30 88c14-16 50-16 66 6 4-12 4-24 2-36-8 4-20 2-22-8-2-12 8-24 22-24 12 0 20 6 24 18 8 24 16 50 14 72-2 22-64 26-106 18z"
          fill={colors.cream}
        />
        <Path d="M86 46c4 2 9 1 12-2M96 94c2 3 3 6 3 9" fill="none" />
        <Path d="M14 80h22c4 20 4 40 0 60H14z" fill={colors.slate} />
      </Inked>
      {tattooed && <Flash motif="rose" transform="translate(46 84) scale(0.46)" />}
      {tattooed && <Flash motif="swallow" transform="translate(102 70) scale(0.28)" />}
      {selected ? (
        <Sparkles
          at={[
            [44, 48, 10],
            [60, 28, 5],
            [144, 40, 7],
          ]}
        />
      ) : null}
    </Artwork>
  );
}
