/*
 * Shows a sample photo as a drawing: a customer with a flower tattoo on the upper arm, inside the
 * corner marks of a viewfinder, with a caption at the left. The flowers come from a small helper
 * that is placed twice, at different sizes. The figure is built from back to front, so the order
 * of the shapes is what makes it readable.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Circle, G, Path, Rect } from 'react-native-svg';

import { Artwork } from '../Artwork';
import { colors, metals } from '../colors';

/**
 * Borrowed from the bronze tones, as is the line of the face, so a change to that metal also
 * changes the person.
 */
const SKIN = metals.bronze.light;
/**
 * Six petals, 60 degrees apart, make a full turn. The angles also serve as keys.
 */
const PETAL_ANGLES = [0, 60, 120, 180, 240, 300];

/**
 * Each petal's path begins at 0, 0, so a bare `rotate` turns it about the flower's centre. The
 * yellow circle has no centre given, which means 0, 0 as well, and comes last to cover the point
 * where the petals meet. The caller's transform then moves the whole flower.
 */
function Blossom({ transform }: { transform: string }) {
  return (
    <G transform={transform} stroke={colors.night} strokeWidth={1.2}>
      {PETAL_ANGLES.map((angle) => (
        <Path
          key={angle}
          d="M0 0C-8-6-6-15 0-17 6-15 8-6 0 0z"
          fill={colors.red}
          transform={`rotate(${angle})`}
        />
      ))}
      <Circle r={3.5} fill={colors.yellow} />
    </G>
  );
}

/** What a good buyer show looks like: the customer and the tattoo, both in view. */
export function BuyerShowExample({ width }: { width: number }) {
  // The factor 78 / 115 is the ratio of the view box, 234 / 345, so nothing is stretched: a width
  // of 230 gives a height of 156. The hair must stay before the face and the skin before the shirt
  // and the flowers, or the later shapes would be hidden.
  return (
    <View style={styles.frame}>
      <Artwork width={width} height={(width * 78) / 115} viewBox="0 0 345 234" label="买家秀示例">
        <Rect width={345} height={234} fill={colors.slate} />
        <Circle cx={232} cy={124} r={96} fill={colors.accent} />
        <Path d="M196 76c-4-52 76-52 72 0l5 46h-82z" fill={colors.night} />
        <Path
          d="M220 100v22c-6 9-18 10-31 14-15 5-19 22-20 40l-3 58h132l-3-58c-1-18-5-35-20-40-13-4-25-5-31-14v-22z"
          fill={SKIN}
        />
        <Path d="M208 66c14 0 30-6 36-16 3 8 7 13 12 16v16c0 34-48 34-48 0z" fill={SKIN} />
        <Path
          d="M217 79q4-4 8 0m14 0q4-4 8 0m-21 13q6 6 12 0M220 107q12 9 24 0"
          fill="none"
          stroke={metals.bronze.deep}
          strokeWidth={1.6}
        />
        <Path
          d="m206 131 7-2c4 28 34 28 38 0l7 2c0 24 9 32 9 46l-2 57h-62l1-57c0-14 2-22 2-46z"
          fill={colors.white}
        />
        <Path d="M187 168c-8 20 6 36-3 60" fill="none" stroke={colors.night} strokeWidth={1.4} />
        <Path
          d="M184 188c-8 0-12-4-12-9 7 0 11 3 12 9zm2 34c2-7 6-9 12-8-1 6-5 8-12 8z"
          fill={colors.green}
          stroke={colors.night}
        />
        <Blossom transform="translate(188 160) scale(0.88)" />
        <Blossom transform="translate(186 202) rotate(30) scale(0.62)" />
        <Path
          d="M152 40V26h14m132 0h14v14m0 168v14h-14m-132 0h-14v-14"
          fill="none"
          stroke={colors.white}
          strokeOpacity={0.7}
          strokeWidth={2}
        />
      </Artwork>
      <View style={styles.caption}>
        <Text style={styles.title}>示例</Text>
        <Text style={styles.line}>{'客人出镜\n纹身清晰可见'}</Text>
      </View>
    </View>
  );
}

/**
 * The caption is absolute but has no `top`; the frame's `justifyContent` is what centres it
 * vertically over the drawing.
 */
const styles = StyleSheet.create({
  frame: { justifyContent: 'center', borderRadius: 8, overflow: 'hidden' },
  caption: { position: 'absolute', left: 22, gap: 8 },
  title: { fontSize: 24, fontWeight: 'bold', color: colors.white },
  line: { fontSize: 13, lineHeight: 22, color: colors.accentSoft },
});
