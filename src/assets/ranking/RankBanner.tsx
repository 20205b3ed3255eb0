/*
 * Draws the banners and the small tiles for rankings, each a coloured ground with a title, a line
 * and a line-art emblem at the right. Two tables map a kind to its words, motif and ground, and
 * both components pass the motif to one shared emblem. The sizes are worked out from the given
 * width and height, and the emblem runs past the right edge, where the box clips it.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Circle, G } from 'react-native-svg';

import { Artwork } from '../Artwork';
import { colors } from '../colors';
import { Sparkles } from '../guide/parts';
import type { PosterSize } from '../home/Poster';
import { MOTIFS, type MotifName } from '../login/motifs';

/**
 * What a banner and a tile have in common; banners add `left` to it.
 */
type Look = { title: string; line: string; motif: MotifName; ground: string };

/**
 * Dark grounds shared by the two tables, so that a theme keeps its colour in both, as the rose
 * does with this one.
 */
const PLUM = '#4a1d33';
const PINE = '#16302c';
const UMBER = '#382612';
const NAVY = '#1b2a4a';

/** `left` lines the words up with the controls that a screen lays over the picture. */
const BANNERS = {
  tattooists: {
    title: '同城纹身师榜',
    line: '好手艺，就在你身边',
    motif: 'swallow',
    ground: colors.night,
    left: 37,
  },
  shops: { title: '同城好店榜', line: '找一家放心的纹身店', motif: 'anchor', ground: NAVY, left: 37 },
  female: { title: '她的针尖', line: '细腻，也有力量', motif: 'rose', ground: PLUM, left: 58 },
  craft: { title: '匠心手艺榜', line: '大赛获奖，平台认证', motif: 'dagger', ground: UMBER, left: 18 },
  magnate: { title: '名家秀场', line: '深耕多年的纹身艺术家', motif: 'eye', ground: colors.night, left: 24 },
  literary: { title: '新锐力量', line: '值得关注的年轻纹身师', motif: 'moon', ground: NAVY, left: 24 },
  explain: { title: '榜单怎么排', line: '认证在先，人气为序', motif: 'compass', ground: PINE, left: 24 },
  craftExplain: {
    title: '让手艺被看见',
    line: '金、银、铜三级认证',
    motif: 'dagger',
    ground: UMBER,
    left: 24,
  },
} satisfies Record<string, Look & { left: number }>;

/**
 * `satisfies` checks each row, including the motif's name, yet keeps the exact keys, from which
 * the kinds below are derived. A plain `Record<string, Look>` annotation would widen them to
 * string.
 */
const ENTRIES = {
  style: { title: '风格排行', line: '按喜欢的风格找人', motif: 'mandala', ground: PINE },
  craft: { title: '手艺排行', line: '大赛获奖者', motif: 'dagger', ground: UMBER },
  female: { title: '女纹身师', line: '细腻有力量', motif: 'rose', ground: PLUM },
} satisfies Record<string, Look>;

export type RankBannerKind = keyof typeof BANNERS;
export type RankEntryKind = keyof typeof ENTRIES;

/**
 * Places a motif by its distance from the right and bottom edges. Negative values push it outside
 * the box, so the parent has to clip.
 */
function Emblem({
  motif,
  size,
  right,
  bottom,
}: {
  motif: MotifName;
  size: number;
  right: number;
  bottom: number;
}) {
  // The view box is centred on 0, 0, so the circles need no centre and the sparkles are placed
  // around the motif with positive and negative offsets. The larger circle, of radius 138, just
  // fits the half width of 140.
  return (
    <Artwork width={size} viewBox="-140 -140 280 280" style={[styles.emblem, { right, bottom }]}>
      <Circle r={138} fill={colors.white} fillOpacity={0.04} />
      <Circle r={112} fill={colors.white} fillOpacity={0.05} />
      <G fill="none" stroke={colors.cream} strokeWidth={2}>
        {MOTIFS[motif]()}
      </G>
      <Sparkles
        color={colors.cream}
        at={[
          [-92, -92, 10],
          [-100, 84, 6],
          [88, -100, 6],
        ]}
      />
    </Artwork>
  );
}

/** The picture at the head of a ranking or an explanation. */
export const RankBanner = memo(function RankBanner({
  kind,
  width,
  height,
}: PosterSize & { kind: RankBannerKind }) {
  // `memo` skips a new render as long as the kind, width and height are unchanged.
  const { title, line, motif, ground, left } = BANNERS[kind];
  // The smaller limit wins, so that the emblem neither outgrows the height by much nor runs far
  // under the words. At 375 by 180 the limits are 189 and 202.5, which gives 189.
  const size = Math.min(height * 1.05, width * 0.54);
  // For that size of 189, `right` is about -15, and `bottom` is (180 - 189) / 2 + 4 = -0.5, which
  // is centred and then raised by 4. The title's margin and font follow the box too: 46.8 and
  // 24.75.
  return (
    <View style={[styles.picture, { width, height, paddingLeft: left, backgroundColor: ground }]}>
      <Emblem motif={motif} size={size} right={-size * 0.08} bottom={(height - size) / 2 + 4} />
      <Text style={[styles.title, { marginTop: height * 0.26, fontSize: width * 0.066 }]}>{title}</Text>
      <Text style={styles.line}>{line}</Text>
    </View>
  );
});

/** A tile of the hub that leads to one of the special rankings. */
export function RankEntryPicture({ kind, width, height }: PosterSize & { kind: RankEntryKind }) {
  const { title, line, motif, ground } = ENTRIES[kind];
  // The same rule with the limits of a tile: at 110 by 80 they are 96 and 74.8, so the emblem is
  // 74.8 wide and hangs about 7.5 below the lower edge.
  const size = Math.min(height * 1.2, width * 0.68);
  // The entry styles follow the shared ones because they override the line's margin and font size
  // and give the title its fixed size.
  return (
    <View style={[styles.picture, styles.entry, { width, height, backgroundColor: ground }]}>
      <Emblem motif={motif} size={size} right={-size * 0.08} bottom={-size * 0.1} />
      <Text style={[styles.title, styles.entryTitle]}>{title}</Text>
      <Text style={[styles.line, styles.entryLine]}>{line}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { overflow: 'hidden' },
  emblem: { position: 'absolute' },
  title: { fontWeight: 'bold', color: colors.white },
  line: { marginTop: 4, fontSize: 13, color: colors.cream },
  entry: { paddingTop: 11, paddingLeft: 12, borderRadius: 8 },
  entryTitle: { fontSize: 15 },
  entryLine: { marginTop: 1, fontSize: 11 },
});
