/*
 * Places the shared owl and coin on a pale ellipse.
 */
import { Ellipse } from 'react-native-svg';
import { Artwork } from '../Artwork';
import { colors } from '../colors';
import { Owl, Sparkles } from '../guide/parts';
import { Coin } from './Coin';

/** The owl holds up a single coin. */
export function OneYuanPicture() {
  // Both sides shrink by the same 0.8 (160 / 200 and 116 / 145), so nothing is distorted and the
  // coin comes out 32 across.
  return (
    <Artwork width={160} height={116} viewBox="0 0 200 145">
      <Ellipse cx={100} cy={78} rx={92} ry={64} fill={colors.accentPale} />
      <Owl transform="translate(36 18)" waving />
      <Coin transform="translate(146 46) rotate(10)" />
      <Sparkles at={[[174, 80, 7]]} />
    </Artwork>
  );
}
