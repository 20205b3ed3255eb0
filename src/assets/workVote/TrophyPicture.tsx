/*
 * Draws a contest cup in the colours of its metal, with a heading above and a caption below. The
 * cup is passed to the stage as children, so its coordinates count from the light's centre and
 * scale with the page's width. The texts are ordinary views laid over the stage, and so keep their
 * font sizes on a page of any width.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Ellipse, G, Path } from 'react-native-svg';
import { OwlFace } from '../brand/OwlFace';
import { colors, metals, type Metal } from '../colors';
import { stageColor } from './contestColors';
import { Stage } from './Stage';

/**
 * The name serves twice, as the drawing's label and as the caption's first line.
 */
const WORDS: Record<Metal, [name: string, line: string]> = {
  gold: ['金奖奖杯', '黄铜镀金 · 高 32cm · 授予各组第一名'],
  silver: ['银奖奖杯', '黄铜镀银 · 高 28cm · 授予各组第二名'],
  bronze: ['铜奖奖杯', '紫铜做旧 · 高 25cm · 授予各组第三名'],
};

/** A full-page portrait of one of the contest's cups. */
export function TrophyPicture({ metal, width, height }: { metal: Metal; width: number; height: number }) {
  const { light, main, deep } = metals[metal];
  const [name, line] = WORDS[metal];
  // The cup reaches from -136 to 172, and its shadow to 184. With the focus at 0.45 the stage must
  // be at least about 335 units deep, or 0.9 of its width, to hold it. The handles and the stem
  // are drawn before the bowl, which covers their joints.
  return (
    <View>
      <Stage width={width} height={height} focus={0.45} label={name}>
        <Ellipse cy={172} rx={120} ry={12} fill={colors.black} />
        <Path
          d="M-72-96h-46c0 56 22 84 64 94M72-96h46c0 56-22 84-64 94"
          fill="none"
          stroke={deep}
          strokeWidth={12}
        />
        <Path d="M-14 30h28v50l30 30h-88l30-30z" fill={deep} />
        <Path d="M-80-124H80v70C80 6 44 42 0 42S-80 6-80-54z" fill={main} />
        <Path
          d="M-62-104v48c0 24 6 42 16 56"
          fill="none"
          stroke={light}
          strokeWidth={7}
          strokeOpacity={0.7}
        />
        <Path d="M-88-136H88v16H-88zM-26 56h52v12h-52zM-54 104H54v14H-54z" fill={light} />
        <G transform="translate(-45 -96) scale(1.4)">
          <OwlFace feathers={deep} eyes={light} beak={stageColor} />
        </G>
        <Path d="M-74 118H74l8 54H-82z" fill={colors.slate} />
        <Path d="M-42 134h84v22h-84z" fill={main} />
      </Stage>
      <Text style={[styles.words, styles.contest, { color: light }]}>全国纹身艺术大赛</Text>
      <View style={[styles.words, styles.caption]}>
        <Text style={[styles.name, { color: main }]}>{name}</Text>
        <Text style={styles.line}>{line}</Text>
      </View>
    </View>
  );
}

/**
 * The texts are absolute and add nothing to the parent's height, so the percentages are measured
 * against the stage's height.
 */
const styles = StyleSheet.create({
  words: { position: 'absolute', alignSelf: 'center' },
  contest: { top: '10%', fontSize: 15, letterSpacing: 6 },
  caption: { bottom: '10%', alignItems: 'center', gap: 10 },
  name: { fontSize: 30, fontWeight: '700', letterSpacing: 4 },
  line: { fontSize: 13, color: colors.faint },
});
