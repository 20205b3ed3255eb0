import { memo } from 'react';
import { G } from 'react-native-svg';

import { Artwork } from '../Artwork';
import { colors } from '../colors';
import { Sparkles } from '../guide/parts';
import { MOTIFS, type MotifName } from './motifs';

const WIDTH = 750;
const HEIGHT = 2846;
const PITCH = WIDTH / 2;

// Rows of three run off both edges, so that the designs interlock like bricks.
const ROWS: MotifName[][] = [
  ['moth', 'mandala'],
  ['lotus', 'rose', 'moon'],
  ['swallow', 'dagger'],
  ['compass', 'eye', 'rose'],
  ['anchor', 'lotus'],
  ['mandala', 'moth', 'swallow'],
  ['rose', 'moon'],
  ['dagger', 'compass', 'eye'],
];

const ROW_HEIGHT = HEIGHT / ROWS.length;

export const flashSheetHeight = (width: number) => Math.trunc((HEIGHT * width) / WIDTH);

function Design({ name, x, turn }: { name: MotifName; x: number; turn: number }) {
  return (
    <G transform={`translate(${x} ${ROW_HEIGHT / 2})`}>
      <G transform={`rotate(${turn}) scale(1.65)`} fill="none" stroke={colors.cream} strokeWidth={2}>
        {MOTIFS[name]()}
      </G>
      <Sparkles
        color={colors.cream}
        at={[
          [PITCH / 2, -125, 17],
          [-PITCH / 2, 125, 11],
        ]}
      />
    </G>
  );
}

/** A tall sheet of tattoo designs, for a dark ground. Its foot joins its head without a seam. */
export const FlashSheet = memo(function FlashSheet({ width }: { width: number }) {
  const height = flashSheetHeight(width) / ROWS.length;
  // One drawing for each row: a single one would outgrow the largest texture of some phones.
  return ROWS.map((names, row) => (
    <Artwork key={row} width={width} height={height} viewBox={`0 0 ${WIDTH} ${ROW_HEIGHT}`}>
      {names.map((name, place) => (
        <Design
          key={name}
          name={name}
          x={WIDTH / 2 + (place - (names.length - 1) / 2) * PITCH}
          turn={(row + place) % 2 === 0 ? -9 : 11}
        />
      ))}
    </Artwork>
  ));
});
