import { Path } from 'react-native-svg';

import { Artwork } from '../Artwork';
import { palette } from '../palette';

export function SuccessTick() {
  return (
    <Artwork width={52} height={41} viewBox="0 0 52 41" label="发布成功">
      <Path d="m5 22 14 14L47 5" fill="none" stroke={palette.brand} strokeWidth={8} />
    </Artwork>
  );
}
