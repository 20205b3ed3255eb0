/*
 * Draws a wallet with a banknote and a coin sticking out of its top, on a pale disc.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { Artwork } from '../Artwork';
import { colors } from '../colors';
import { Inked, Sparkles } from '../guide/parts';
import { Coin } from './Coin';

export function WalletPicture() {
  // The note and the coin must come before the wallet, which hides their lower parts: the coin
  // reaches down to 58 + 20 = 78, while the wallet starts at 70. The note turns about its own
  // centre, (75, 71).
  return (
    <Artwork width={150} viewBox="0 0 170 170">
      <Circle cx={85} cy={88} r={78} fill={colors.accentPale} />
      <Inked>
        <Rect x={44} y={50} width={62} height={42} rx={5} fill={colors.green} transform="rotate(-14 75 71)" />
      </Inked>
      <Coin transform="translate(108 58) rotate(12)" />
      <Inked>
        <Rect x={34} y={70} width={100} height={66} rx={12} fill={colors.accent} />
        <Path d="M44 80h56M44 126h56" stroke={colors.accentSoft} strokeWidth={2} strokeDasharray="3 6" />
        <Path d="M139 91h-25a12 12 0 0 0 0 24h25z" fill={colors.cream} />
        <Circle cx={115} cy={103} r={2.5} fill={colors.ink} />
      </Inked>
      <Sparkles
        at={[
          [144, 42, 9],
          [28, 50, 6],
        ]}
      />
    </Artwork>
  );
}
