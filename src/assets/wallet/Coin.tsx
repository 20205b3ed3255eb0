import { Circle, Path } from 'react-native-svg';
import { metals } from '../colors';
import { Inked } from '../guide/parts';

const { gold } = metals;

/** A coin 40 across and centred on the origin, for use inside a drawing. */
export function Coin({ transform }: { transform: string }) {
  return (
    <Inked transform={transform}>
      <Circle r={20} fill={gold.main} />
      <Circle r={14.5} fill={gold.light} stroke="none" />
      <Path d="m-6-8 6 8 6-8M0 0v9M-6 0H6M-6 4.5H6" fill="none" stroke={gold.deep} strokeWidth={2.2} />
    </Inked>
  );
}
