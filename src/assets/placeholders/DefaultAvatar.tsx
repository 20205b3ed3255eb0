import { Circle, Path } from 'react-native-svg';

import { Artwork, type PictureProps } from '../Artwork';
import { OwlFace } from '../brand/OwlFace';
import { colors } from '../colors';

type Props = PictureProps & {
  /** For an account that is sealed or cancelled. */
  closed?: boolean;
};

export function DefaultAvatar({ size = 60, closed = false, style }: Props) {
  // Both pairs hold the ground first and the feathers second; the destructuring relies on that
  // order.
  const [ground, feathers] = closed ? [colors.mist, colors.muted] : [colors.accentPale, colors.accentSoft];
  // The stroke comes last so that it crosses the owl.
  return (
    <Artwork width={size} viewBox="0 0 100 100" label={closed ? '已停用的账号' : '默认头像'} style={style}>
      <Circle cx={50} cy={50} r={50} fill={ground} />
      <OwlFace feathers={feathers} eyes={colors.white} beak={colors.white} transform="translate(18 19)" />
      {closed && <Path d="M22 78 78 22" stroke={colors.secondary} strokeWidth={5} />}
    </Artwork>
  );
}
