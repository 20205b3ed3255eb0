/*
 * Draws a ribboned medal for a place on the podium and writes the rank over it as text. The rank
 * picks the metal, whose three tones colour the rim, the face and the digit.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Circle, Path } from 'react-native-svg';

import { Artwork, type PictureProps } from '../Artwork';
import { metals, palette } from '../palette';

type Props = PictureProps & { rank: number };

/**
 * The order is the ranking: index 0 is the first place.
 */
const PODIUM = [metals.gold, metals.silver, metals.bronze];

/** Draws nothing beyond the third place. */
export function RankMedal({ rank, size = 28, style }: Props) {
  // Rank 1 reads index 0 and gets gold, while rank 4 reads index 3 and rank 0 reads index -1. Both
  // of those are undefined, and so end in null.
  const metal = PODIUM[rank - 1];
  if (!metal) return null;
  return (
    <View
      accessibilityRole="image"
      accessibilityLabel={`第${rank}名`}
      style={[{ width: size, height: size }, style]}
    >
      <Artwork width={size} viewBox="0 0 32 32">
        <Path d="M5 0h8l6 11-7 3z" fill={palette.brandDeep} />
        <Path d="M27 0h-8l-6 11 7 3z" fill={palette.brand} />
        <Circle cx={16} cy={20} r={12} fill={metal.main} />
        <Circle cx={16} cy={20} r={9} fill={metal.light} />
      </Artwork>
      <View style={[styles.disc, { top: size / 4 }]}>
        <Text allowFontScaling={false} style={[styles.rank, { color: metal.deep, fontSize: size * 0.42 }]}>
          {rank}
        </Text>
      </View>
    </View>
  );
}

/**
 * The inline `top` of a quarter of the size centres the digit on the disc, not on the whole
 * picture: at size 28 the box runs from 7 to 28, with its middle at 17.5, and the disc's centre is
 * 20 / 32 of 28, also 17.5.
 */
const styles = StyleSheet.create({
  disc: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  rank: { fontWeight: '800', includeFontPadding: false },
});
