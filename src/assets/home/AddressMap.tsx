import { Path, Rect } from 'react-native-svg';

import { Artwork, type PictureProps } from '../Artwork';
import { colors } from '../colors';
import { Pin } from '../guide/parts';

/** A pin on a street plan, 208 by 147. Its lower half is left plain, for the address. */
export function AddressMap({ style }: Pick<PictureProps, 'style'>) {
  return (
    <Artwork width={208} height={147} viewBox="0 0 208 147" style={style}>
      <Rect width={208} height={147} rx={10} fill={colors.accentPale} />
      <Path d="M14 12h30v18H14zM160 44h34v20h-34z" fill={colors.green} fillOpacity={0.3} />
      <Path d="M66 12h22v20H66zM150 10h44v14h-44zM14 52h30v14H14z" fill={colors.cream} />
      <Path d="M0 42 208 34M56 0l-2 80M136 0l12 80" fill="none" stroke={colors.white} strokeWidth={7} />
      <Pin transform="translate(104 64) scale(0.9)" />
    </Artwork>
  );
}
