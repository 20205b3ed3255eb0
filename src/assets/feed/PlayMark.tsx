/*
 * Draws a white triangle on a half-transparent dark disc, with a label for playing a video.
 */
import { Circle, Path } from 'react-native-svg';

import { Artwork, type PictureProps } from '../Artwork';
import { colors } from '../colors';

export function PlayMark({ size = 56, style }: PictureProps) {
  // The triangle's centroid, (23 + 23 + 38) / 3 = 28, lies on the disc's centre.
  return (
    <Artwork width={size} viewBox="0 0 56 56" label="播放视频" style={style}>
      <Circle
        cx={28}
        cy={28}
        r={27}
        fill={colors.night}
        fillOpacity={0.5}
        stroke={colors.white}
        strokeWidth={1.5}
      />
      <Path d="M23 19v18l15-9z" fill={colors.white} stroke={colors.white} strokeWidth={3} />
    </Artwork>
  );
}
