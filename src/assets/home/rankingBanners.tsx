/*
 * Provides two wide banners that hand their words and shapes to `Poster`, which does the layout.
 * The shapes use the coordinates of `BOX`, whatever size the caller passes.
 */
import { StyleSheet } from 'react-native';
import { Circle, Path } from 'react-native-svg';

import { colors, metals } from '../colors';
import { Inked, Sparkles } from '../guide/parts';
import { Poster, type PosterSize } from './Poster';
import { Print } from './tiles';

/**
 * `Poster` scales this box by height alone and pins it to the right: a height of 126 doubles it to
 * 340 wide. On a narrower banner its left part is cut off.
 */
const BOX = { width: 170, height: 63 };

export function HotPicturesBanner(size: PosterSize) {
  return (
    <Poster {...size} dark title="热图榜" line="大家都在存的纹身图案" box={BOX} style={styles.banner}>
      <Circle cx={108} cy={60} r={62} fill={colors.accent} fillOpacity={0.18} />
      <Print motif="wave" transform="translate(52 22) rotate(-12) scale(0.8)" />
      <Print motif="lotus" transform="translate(122 13) rotate(12) scale(0.8)" />
      <Print motif="butterfly" transform="translate(86 10) scale(0.85)" />
    </Poster>
  );
}

/**
 * The cup's handles come before the bowl, which covers their inner ends.
 */
export function RankingsBanner(size: PosterSize) {
  const { light, main } = metals.gold;
  return (
    <Poster {...size} title="排行榜" line="人气纹身师与好店都在这里" box={BOX} style={styles.banner}>
      <Circle cx={108} cy={60} r={62} fill={colors.white} fillOpacity={0.45} />
      <Inked>
        <Path d="M94 17h-9c0 10 4 15 12 16M122 17h9c0 10-4 15-12 16" fill="none" />
        <Path d="M104 38h8v10h-8z" fill={light} />
        <Path d="M93 11h30v14a15 15 0 0 1-30 0z" fill={main} />
        <Path d="M96 48h24v7H96z" fill={colors.accent} />
      </Inked>
      <Sparkles at={[[108, 23, 7]]} color={colors.white} />
      <Sparkles
        at={[
          [70, 38, 6],
          [146, 18, 5],
          [142, 46, 3],
        ]}
      />
    </Poster>
  );
}

/**
 * Centres the words vertically. `Poster` applies this style last, so 18 replaces its own left
 * padding of 14.
 */
const styles = StyleSheet.create({
  banner: { justifyContent: 'center', paddingLeft: 18 },
});
