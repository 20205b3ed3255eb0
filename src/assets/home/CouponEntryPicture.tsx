/*
 * Shows a small drawing with a caption tucked under it, both chosen by `forTattooist`. The shop
 * front draws itself, while the packet's group sets the outline its shapes inherit, with a thinner
 * stroke for the sign on the coin.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Circle, G, Path, Rect } from 'react-native-svg';

import { Artwork } from '../Artwork';
import { colors } from '../colors';
import { ShopFront } from '../placeholders/ShopFront';

type Props = { forTattooist: boolean };

/** Offers tattooists more customers, and everybody else a red packet. */
export function CouponEntryPicture({ forTattooist }: Props) {
  return (
    <View style={styles.entry}>
      <Artwork width={52} viewBox="0 0 64 64">
        {forTattooist ? (
          <ShopFront transform="translate(2 4)" />
        ) : (
          <G transform="rotate(8 32 36)" stroke={colors.slate} strokeWidth={2.5}>
            <Rect x={10} y={6} width={44} height={56} rx={7} fill={colors.red} />
            <Path d="M10 20c12 12 32 12 44 0" fill="none" />
            <Circle cx={32} cy={30} r={10} fill={colors.yellow} />
            <Path d="m28 25 4 5 4-5M32 30v6M28 31h8" fill="none" strokeWidth={1.8} />
          </G>
        )}
      </Artwork>
      <Text style={styles.words}>{forTattooist ? '店铺获客' : '红包补贴'}</Text>
    </View>
  );
}

/**
 * The negative top margin pulls the caption up over the drawing's foot, and its own background
 * keeps the words legible there. `overflow: 'hidden'` makes that background follow the rounded
 * corners of a `Text` on iOS.
 */
const styles = StyleSheet.create({
  entry: { alignItems: 'center' },
  words: {
    marginTop: -9,
    paddingHorizontal: 7,
    borderWidth: 1.5,
    borderColor: colors.slate,
    borderRadius: 10,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 17,
    fontWeight: 'bold',
    color: colors.slate,
    backgroundColor: colors.cream,
  },
});
