/*
 * Draws a phone with a round badge over its lower right edge, on a pale disc in a 72-unit square.
 * The badge's exclamation mark stays outside the group because it needs a white stroke instead of
 * the ink one.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';

import { Artwork, type PictureProps } from '../Artwork';
import { colors } from '../colors';

/** A phone with a mark that asks for attention. */
export function PhonePicture({ size = 72, style }: PictureProps) {
  return (
    <Artwork width={size} viewBox="0 0 72 72" style={style}>
      <Circle cx={36} cy={36} r={36} fill={colors.accentPale} />
      <G fill={colors.white} stroke={colors.ink} strokeWidth={2.2}>
        <Rect x={22} y={14} width={26} height={44} rx={6} />
        <Path d="M31 19h8M32 52h6" />
        <Circle cx={49} cy={42} r={10} fill={colors.accent} />
      </G>
      <Path d="M49 37v6M49 47h.1" stroke={colors.white} strokeWidth={2.6} />
    </Artwork>
  );
}
