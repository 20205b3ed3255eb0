/*
 * Provides two tiles built on `Poster`, and the small design card that the gallery tile and the
 * ranking banners share. The tiles put their words at the top and draw their shapes low in the
 * box, so the two keep apart.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Circle, G, Path, Rect } from 'react-native-svg';

import { colors } from '../colors';
import { Flash, type Motif } from '../guide/Flash';
import { Pin } from '../guide/parts';
import { ShopFront } from '../placeholders/ShopFront';
import { Poster, type PosterSize } from './Poster';

/**
 * `Poster` fits this box to the tile's height, so shapes are placed in these units and not in
 * screen points.
 */
const BOX = { width: 169, height: 118 };

/** A design on a card of 48 by 62, for use inside a drawing. */
export function Print({ motif, transform }: { motif: Motif; transform: string }) {
  // A motif's 100-unit box shrinks to 38, which leaves 5 on either side of a card 48 wide.
  return (
    <G transform={transform}>
      <Rect width={48} height={62} rx={5} fill={colors.accentPale} stroke={colors.night} strokeWidth={1.5} />
      <Flash motif={motif} transform="translate(5 9) scale(0.38)" />
    </G>
  );
}

/**
 * A card turns about its top left corner, since the rotation applies before the translation, so
 * changing the angle also swings its far side. The rose is painted last to lie over both
 * neighbours.
 */
export function GalleryTile(size: PosterSize) {
  return (
    <Poster {...size} dark title="纹身图库" line="海量图案找灵感" box={BOX} style={styles.tile}>
      <Circle cx={132} cy={108} r={76} fill={colors.accent} fillOpacity={0.14} />
      <Circle cx={132} cy={108} r={52} fill={colors.accent} fillOpacity={0.2} />
      <Print motif="swallow" transform="translate(44 74) rotate(-14)" />
      <Print motif="moon" transform="translate(124 50) rotate(14)" />
      <Print motif="rose" transform="translate(83 58)" />
    </Poster>
  );
}

export function NearbyTile(size: PosterSize) {
  // The badge sits outside `Poster` because that lays its children out as drawing shapes inside
  // `Artwork`, where a `Text` from React Native doesn't belong. The extra `View` gives the badge
  // something to be positioned against. In the drawing, the starting dot follows the dotted route
  // so that it covers the route's end at (18, 102).
  return (
    <View>
      <Poster {...size} title="附近纹身师" line="好手艺就在身边" box={BOX} style={styles.tile}>
        <Circle cx={124} cy={112} r={70} fill={colors.white} fillOpacity={0.35} />
        <Circle cx={124} cy={112} r={46} fill={colors.white} fillOpacity={0.5} />
        <Path
          d="M18 102c18-22 34 10 62 2"
          fill="none"
          stroke={colors.accent}
          strokeWidth={2.5}
          strokeDasharray="0.1 6"
        />
        <Circle cx={18} cy={102} r={4} fill={colors.white} stroke={colors.slate} strokeWidth={2} />
        <ShopFront transform="translate(86 62) scale(0.82)" />
        <Pin transform="translate(148 84) scale(0.68)" />
      </Poster>
      <Text style={styles.hot}>HOT</Text>
    </View>
  );
}

/**
 * The badge rounds two opposite corners: the top right repeats the poster's radius of 10, and the
 * bottom left faces into the tile.
 */
const styles = StyleSheet.create({
  tile: { paddingTop: 12 },
  hot: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingHorizontal: 8,
    borderTopRightRadius: 10,
    borderBottomLeftRadius: 10,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 18,
    fontWeight: 'bold',
    color: colors.white,
    backgroundColor: colors.red,
  },
});
