import { Circle, G, Path } from 'react-native-svg';
import { colors } from '../colors';

type Props = {
  feathers: string;
  eyes: string;
  beak?: string;
  transform?: string;
};

/** The owl of the logo, in a box of 64 by 64, for use inside a drawing. Its beak is a drop of ink. */
export function OwlFace({ feathers, eyes, beak = colors.accent, transform }: Props) {
  return (
    <G transform={transform}>
      <Path
        d="M7 4c6 6 14 8 25 8s19-2 25-8c2 6 2 11 0 16 3 4 4 9 4 14 0 16-13 26-29 26S3 50 3 34c0-5 1-10 4-14C5 15 5 10 7 4z"
        fill={feathers}
      />
      {[20, 44].map((x) => (
        <G key={x}>
          <Circle cx={x} cy={31} r={10.5} fill={eyes} />
          <Circle cx={x} cy={31} r={5.4} fill={feathers} />
          <Circle cx={x + 2} cy={29} r={1.7} fill={eyes} />
        </G>
      ))}
      <Path d="M32 52c-3-4-4.5-6.5-4.5-8.5a4.5 4.5 0 0 1 9 0c0 2-1.5 4.5-4.5 8.5z" fill={beak} />
    </G>
  );
}
