import { Path } from 'react-native-svg';

import { Artwork, type PictureProps } from '../Artwork';
import { colors } from '../colors';

/** A dashed arrow from a hint up to the control on its right. */
export function GuideLine({ style }: Pick<PictureProps, 'style'>) {
  return (
    <Artwork width={96} height={84} viewBox="0 0 96 84" style={style}>
      <Path
        d="M4 80C50 78 80 52 86 6"
        fill="none"
        stroke={colors.white}
        strokeWidth={1.5}
        strokeDasharray="4 5"
      />
      <Path d="m78 13 8-9 6 11" fill="none" stroke={colors.white} strokeWidth={1.5} />
    </Artwork>
  );
}
