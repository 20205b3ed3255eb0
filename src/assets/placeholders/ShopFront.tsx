import { G, Path } from 'react-native-svg';
import { colors } from '../colors';

/** A shop under its awning, in a box of 60 by 56, for use inside a drawing. */
export function ShopFront({ transform }: { transform: string }) {
  return (
    <G transform={transform} stroke={colors.slate} strokeWidth={2.5}>
      <Path d="M7 22h46v34H7z" fill={colors.white} />
      <Path d="M14 56V36h12v20zM33 36h13v11H33z" fill={colors.accentSoft} />
      <Path
        d="M9 4h42l7 17a7 7 0 0 1-14 0 7 7 0 0 1-14 0 7 7 0 0 1-14 0 7 7 0 0 1-14 0z"
        fill={colors.accent}
      />
      <Path d="M16 21l3-17M30 21V4M44 21 41 4" fill="none" />
    </G>
  );
}
