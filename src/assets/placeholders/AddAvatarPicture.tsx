/*
 * Draws the prompt for adding a member: a dashed disc with the outline of a person and a plus
 * sign.
 */
import { Circle, G, Path } from 'react-native-svg';

import { Artwork, type PictureProps } from '../Artwork';
import { colors } from '../colors';

export function AddAvatarPicture({ size = 60, style }: PictureProps) {
  // The radius is 29 in a box whose half is 30, which leaves the dashed outline room inside the
  // edge.
  return (
    <Artwork width={size} viewBox="0 0 60 60" label="添加成员" style={style}>
      <Circle
        cx={30}
        cy={30}
        r={29}
        fill={colors.accentPale}
        stroke={colors.accentSoft}
        strokeDasharray="3 4"
      />
      <G fill="none" stroke={colors.accent} strokeWidth={2.2}>
        <Circle cx={27} cy={23} r={6} />
        <Path d="M16 42c0-6 5-9 11-9s11 3 11 9M43 24v8M39 28h8" />
      </G>
    </Artwork>
  );
}
