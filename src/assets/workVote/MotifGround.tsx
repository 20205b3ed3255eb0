/*
 * Paints a card's background: a plain colour, two faint discs and the outline of a motif, all
 * scaled with the card's height. It lies absolutely at the parent's top left corner and lets
 * touches through, so the card's content should be rendered after it.
 */
import { StyleSheet } from 'react-native';
import { Circle, G, Rect } from 'react-native-svg';
import { Artwork } from '../Artwork';
import { colors } from '../colors';
import { MOTIFS, type MotifName } from '../login/motifs';

export interface GroundLook {
  color: string;
  motif: MotifName;
  /** The motif's outline. */
  line?: string;
  /** The motif's opacity. */
  strength?: number;
}

type Props = GroundLook & { width: number; height: number; label?: string };

/** Fills a card of this size with a colour, and a tattoo design that runs off its right edge. */
export function MotifGround({
  width,
  height,
  color,
  motif,
  line = colors.cream,
  strength = 0.4,
  label,
}: Props) {
  // The capital letter is needed for JSX to treat the looked-up value as a component.
  const Motif = MOTIFS[motif];
  // A card of 340 by 170 puts the motif's origin at (263.5, 93.5) with scale 1. The origin stays
  // 76.5 motif units from the right edge at any height, and what reaches further is cut off.
  return (
    <Artwork
      width={width}
      height={height}
      viewBox={`0 0 ${width} ${height}`}
      label={label}
      style={styles.ground}
    >
      <Rect width={width} height={height} fill={color} />
      <G transform={`translate(${width - height * 0.45} ${height * 0.55}) scale(${height / 170})`}>
        <Circle r={190} fill={colors.white} fillOpacity={0.05} />
        <Circle r={135} fill={colors.white} fillOpacity={0.07} />
        <G opacity={strength} fill="none" stroke={line} strokeWidth={2}>
          <Motif />
        </G>
      </G>
    </Artwork>
  );
}

const styles = StyleSheet.create({
  ground: { position: 'absolute', top: 0, left: 0, pointerEvents: 'none' },
});
