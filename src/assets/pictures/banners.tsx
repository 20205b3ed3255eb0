/*
 * Draws two wide banners, each made of a dark box, a vector picture and two lines of text. The
 * caller gives the outer width and height, and the picture is laid out of the flow at the right
 * edge, so that the words are placed by the box's padding alone. Both share the style of the
 * smaller line and take their tones from the same colour tables.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Circle, G, Path, Rect } from 'react-native-svg';

import { Artwork } from '../Artwork';
import { colors, metals } from '../colors';

type Props = { width: number; height: number };

/**
 * Painted in this order, so the upright white card lies on top of the two tilted ones. Each
 * `place` also serves as the React key and must stay unique.
 */
const PRINTS = [
  { place: 'translate(238 22) rotate(-12)', fill: colors.cream },
  { place: 'translate(300 12) rotate(12)', fill: colors.accentSoft },
  { place: 'translate(268 11)', fill: colors.white },
];

/** Invites to the featured picture sets. */
export function FeaturedSetsBanner({ width, height }: Props) {
  // The art's width follows from the height, in the ratio of its view box, and not from the
  // banner's width: a height of 79 gives 365, and 158 gives 730. As it is held at the right, a
  // narrower banner cuts off its left side, and `overflow: 'hidden'` does the cutting.
  return (
    <View style={[styles.sets, { width, height }]}>
      <Artwork width={(height * 365) / 79} height={height} viewBox="0 0 365 79" style={styles.rightArt}>
        <Circle cx={300} cy={70} r={78} fill={colors.accent} fillOpacity={0.16} />
        <Circle cx={300} cy={70} r={54} fill={colors.accent} fillOpacity={0.22} />
        {PRINTS.map(({ place, fill }) => (
          <G key={place} transform={place}>
            <Rect width={44} height={56} rx={4} fill={fill} stroke={colors.night} strokeWidth={1.5} />
            <Circle cx={29} cy={17} r={6} fill={colors.accent} />
            <Path d="M6 46l11-19 8 12 5-6 8 13z" fill={colors.slate} />
          </G>
        ))}
      </Artwork>
      <Text style={styles.setsTitle}>精选图集</Text>
      <Text style={styles.line}>把喜欢的图案收成一册</Text>
    </View>
  );
}

/** A crowned podium, with room above it for a floating bar. */
export function RankingBanner({ width, height }: Props) {
  // Gold serves both the middle block and the crown above it.
  const { light, main, deep } = metals.gold;
  // The three blocks stand on the lower edge of the view box, since y plus height is 208 for each:
  // 158 + 50, 168 + 40 and 140 + 68. To make a block taller, lower its y by as much.
  return (
    <View style={[styles.ranking, { width, height }]}>
      <Artwork width={width} height={height} viewBox="0 0 375 208" style={styles.rightArt}>
        {[130, 100, 70].map((r) => (
          <Circle key={r} cx={288} cy={140} r={r} fill={colors.accent} fillOpacity={0.11} />
        ))}
        <Rect x={232} y={158} width={38} height={50} rx={4} fill={metals.silver.main} />
        <Rect x={306} y={168} width={38} height={40} rx={4} fill={metals.bronze.main} />
        <Rect x={268} y={140} width={40} height={68} rx={4} fill={main} />
        <Path d="M284 157l5-4v22" stroke={deep} strokeWidth={4} fill="none" />
        <Path d="M270 130l-5-30 14 12 9-19 9 19 14-12-5 30z" fill={light} stroke={main} strokeWidth={3} />
        <Path d="M238 104v12M232 110h12M340 120v8M336 124h8" stroke={light} strokeWidth={2} />
      </Artwork>
      <Text style={styles.rankingTitle}>人气图案</Text>
      <Text style={styles.line}>大家都在存、都在赞的纹身</Text>
    </View>
  );
}

/**
 * In both banners the art comes before the texts in the tree, so the words are painted over it.
 */
const styles = StyleSheet.create({
  sets: {
    justifyContent: 'center',
    paddingLeft: 20,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: colors.night,
  },
  ranking: { justifyContent: 'flex-end', paddingLeft: 24, paddingBottom: 46, backgroundColor: colors.night },
  rightArt: { position: 'absolute', top: 0, right: 0 },
  setsTitle: { fontSize: 19, fontWeight: 'bold', letterSpacing: 1, color: colors.white },
  rankingTitle: { fontSize: 30, fontWeight: 'bold', letterSpacing: 2, color: metals.gold.light },
  line: { marginTop: 5, fontSize: 12, color: colors.accentSoft },
});
