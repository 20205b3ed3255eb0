import { Circle, Path } from 'react-native-svg';

import { Artwork, type PictureProps } from '../Artwork';
import { colors } from '../colors';

/** The picture of the floating publish button. The touchable around it carries the label. */
export function PublishButton({ size = 70, style }: PictureProps) {
  return (
    <Artwork width={size} viewBox="0 0 70 70" style={style}>
      {[32, 30, 28].map((radius) => (
        <Circle key={radius} cx={35} cy={37} r={radius} fill={colors.accent} fillOpacity={0.08} />
      ))}
      <Circle cx={35} cy={35} r={27} fill={colors.accent} />
      <Path d="M35 24v22M24 35h22" stroke={colors.white} strokeWidth={4} />
    </Artwork>
  );
}
