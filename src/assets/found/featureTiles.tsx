/*
 * Draws two feature tiles by handing Poster a title, a line and a drawing. Both build the drawing
 * the same way: pale discs at the back, then a tilted print, then an object on top of it.
 */
import { StyleSheet } from 'react-native';
import { Circle, G, Path } from 'react-native-svg';

import { colors } from '../colors';
import { Poster, type PosterSize } from '../home/Poster';
import { Print } from '../home/tiles';

/**
 * Both drawings are laid out against this box; the cap's right corner, for example, is at 126 + 36
 * = 162 of 168.
 */
const BOX = { width: 168, height: 115 };

export function TrainingTile(size: PosterSize) {
  // `size` is spread first, so the props named after it win. The tassel stays outside the group
  // because it has its own colour and width.
  return (
    <Poster {...size} dark title="纹身培训" line="跟名师学手艺" box={BOX} style={styles.tile}>
      <Circle cx={134} cy={106} r={68} fill={colors.accent} fillOpacity={0.14} />
      <Circle cx={134} cy={106} r={46} fill={colors.accent} fillOpacity={0.2} />
      <Print motif="lotus" transform="translate(54 76) rotate(-12)" />
      <G stroke={colors.night} strokeWidth={1.5}>
        <Path d="M105 76v15c9 10 33 10 42 0V76z" fill={colors.accentDeep} />
        <Path d="m126 55 36 15-36 15-36-15z" fill={colors.accent} />
      </G>
      <Path d="m126 70 27 6v18" fill="none" stroke={colors.yellow} strokeWidth={2} />
      <Circle cx={153} cy={97} r={3.5} fill={colors.yellow} />
    </Poster>
  );
}

export function SpecialPriceTile(size: PosterSize) {
  // The price tag is drawn around its origin, from -19 to 19 across, so the rotation tilts it
  // about its middle line.
  return (
    <Poster {...size} title="特价纹身" line="好图也有好价" box={BOX} style={styles.tile}>
      <Circle cx={130} cy={108} r={66} fill={colors.white} fillOpacity={0.35} />
      <Circle cx={130} cy={108} r={44} fill={colors.white} fillOpacity={0.5} />
      <Print motif="heart" transform="translate(66 70) rotate(-10)" />
      <G transform="translate(134 76) rotate(18)" stroke={colors.night} strokeWidth={1.5}>
        <Path d="M0-32 19-14v40a4 4 0 0 1-4 4h-30a4 4 0 0 1-4-4v-40z" fill={colors.red} />
        <Circle cy={-17} r={3.5} fill={colors.cream} />
        <Path d="m-8-3 8 10 8-10M0 7v14M-7 8H7M-7 14H7" fill="none" stroke={colors.white} strokeWidth={2.6} />
      </G>
    </Poster>
  );
}

const styles = StyleSheet.create({
  tile: { paddingTop: 11 },
});
