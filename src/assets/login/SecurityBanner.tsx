/*
 * Paints a dark ground with two faint mandalas, one near each end. Their outer rings reach 97 ×
 * 1.15, about 112 units from the centres at x = 30 and 720, so roughly 143 to 607 stays free for
 * the title.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { G, Rect } from 'react-native-svg';

import { Artwork } from '../Artwork';
import { colors } from '../colors';
import { MOTIFS } from './motifs';

type Props = { width: number; height: number; style?: StyleProp<ViewStyle> };

/** A dark strip, 750 by 168, that leaves its middle free for a white title. */
export function SecurityBanner(frame: Props) {
  return (
    <Artwork {...frame} viewBox="0 0 750 168">
      <Rect x={-10} y={-10} width={770} height={188} fill={colors.night} />
      <G fill="none" stroke={colors.cream} strokeWidth={2} opacity={0.55}>
        <G transform="translate(30 120) scale(1.15)">{MOTIFS.mandala()}</G>
        <G transform="translate(720 48) scale(1.15)">{MOTIFS.mandala()}</G>
      </G>
    </Artwork>
  );
}
