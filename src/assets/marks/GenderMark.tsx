/*
 * Draws a round gender badge by picking one row of a table and feeding its colour, label and
 * geometry to a single shared drawing.
 */
import { Circle, G, Path } from 'react-native-svg';

import { Artwork, type PictureProps } from '../Artwork';
import { colors } from '../colors';

type Props = PictureProps & { gender: keyof typeof MARKS };

/**
 * Each tail starts at the edge of its ring, whose radius is 3.7 below: for female the ring's
 * centre is at y 9.5 and the tail begins at 13.3. Move a ring and its tail together.
 */
const MARKS = {
  male: {
    label: '男',
    ground: colors.blue,
    ring: { cx: 10.5, cy: 13.5 },
    tail: 'm13.2 10.8 3.8-3.8M13.5 7H17v3.5',
  },
  female: { label: '女', ground: colors.pink, ring: { cx: 12, cy: 9.5 }, tail: 'M12 13.3V19M9.5 16.5h5' },
};

export function GenderMark({ gender, size = 16, style }: Props) {
  const { label, ground, ring, tail } = MARKS[gender];
  return (
    <Artwork width={size} viewBox="0 0 24 24" label={label} style={style}>
      <Circle cx={12} cy={12} r={12} fill={ground} />
      <G fill="none" stroke={colors.white} strokeWidth={1.9}>
        <Circle {...ring} r={3.7} />
        <Path d={tail} />
      </G>
    </Artwork>
  );
}
