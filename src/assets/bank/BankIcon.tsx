/*
 * Draws a white disc with a ring and a character in the given colour.
 */
import { Circle, Text } from 'react-native-svg';
import { Artwork, type PictureProps } from '../Artwork';
import { colors } from '../colors';

type Props = PictureProps & { mark: string; color: string };

/** A seal with one character of the bank's name. */
export function BankIcon({ mark, color, size = 46, style }: Props) {
  // `textAnchor` centres the character only across. `y` is its baseline, so it sits at 31, below
  // the centre at 24, to look centred in height.
  return (
    <Artwork width={size} viewBox="0 0 48 48" style={style}>
      <Circle cx={24} cy={24} r={24} fill={colors.white} />
      <Circle cx={24} cy={24} r={19} fill="none" stroke={color} strokeWidth={2.5} />
      <Text x={24} y={31} fontSize={20} fontWeight="bold" textAnchor="middle" fill={color}>
        {mark}
      </Text>
    </Artwork>
  );
}
