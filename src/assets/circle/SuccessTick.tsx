/*
 * Draws a thick tick as one open stroke, with a label saying that publishing succeeded.
 */
import { Path } from 'react-native-svg';

import { Artwork } from '../Artwork';
import { colors } from '../colors';

export function SuccessTick() {
  return (
    <Artwork width={52} height={41} viewBox="0 0 52 41" label="发布成功">
      <Path d="m5 22 14 14L47 5" fill="none" stroke={colors.accent} strokeWidth={8} />
    </Artwork>
  );
}
