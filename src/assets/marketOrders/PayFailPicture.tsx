/*
 * Stacks a tilted card, a wallet with a clasp and a red badge from back to front, so the wallet
 * hides the card's lower part. The group gives them one slate outline; the badge's white
 * exclamation mark stays outside it. The card turns about its own centre, (60, 31).
 */
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';

import { Artwork } from '../Artwork';
import { colors } from '../colors';

export function PayFailPicture() {
  return (
    <Artwork width={132} height={96} viewBox="0 0 132 96">
      <Ellipse cx={66} cy={52} rx={62} ry={42} fill={colors.accentPale} />
      <G stroke={colors.slate} strokeWidth={2.5}>
        <Rect
          x={36}
          y={16}
          width={48}
          height={30}
          rx={4}
          fill={colors.accentSoft}
          transform="rotate(-10 60 31)"
        />
        <Rect x={26} y={32} width={70} height={48} rx={8} fill={colors.white} />
        <Path d="M96 47H79a9 9 0 0 0 0 18h17z" fill={colors.accent} />
        <Path d="M80 56h.1" stroke={colors.white} strokeWidth={5} />
        <Circle cx={100} cy={28} r={13} fill={colors.red} />
      </G>
      <Path d="M100 21v8M100 35v.1" stroke={colors.white} strokeWidth={3.5} />
    </Artwork>
  );
}
