/*
 * Fills the shared Poster with an invitation and a gold crown that bears a red bolt. The shapes
 * are laid out on the 170 by 109 BOX that is handed to Poster with them.
 */
import { StyleSheet } from 'react-native';
import { Circle, Path } from 'react-native-svg';
import { colors, metals } from '../colors';
import { Poster } from '../home/Poster';

const BOX = { width: 170, height: 109 };

const { gold } = metals;

/** Invites to the membership, at the top of the seckill page. */
export function SubsidyBanner({ width }: { width: number }) {
  // The height keeps a ratio of 109 to 375, so a width of 750 gives 218. Where the two discs
  // overlap, the accent builds up to about 0.36 opacity, 1 − 0.84 × 0.76.
  return (
    <Poster
      dark
      title="官方补贴 限时秒杀"
      line="开通会员，抢购正品器材"
      width={width}
      height={(width * BOX.height) / 375}
      box={BOX}
      style={styles.banner}
    >
      <Circle cx={104} cy={60} r={74} fill={colors.accent} fillOpacity={0.16} />
      <Circle cx={104} cy={60} r={50} fill={colors.accent} fillOpacity={0.24} />
      <Path
        d="m72 76-7-40 22 16 17-27 17 27 22-16-7 40z"
        fill={gold.main}
        stroke={gold.light}
        strokeWidth={2}
      />
      <Path d="M74 84h60" stroke={gold.light} strokeWidth={5} />
      <Path d="m107 47-10 14h7l-3 11 11-15h-7z" fill={colors.red} />
      <Path d="M40 26v10M35 31h10M154 78v8M150 82h8" stroke={colors.cream} strokeWidth={2} />
    </Poster>
  );
}

const styles = StyleSheet.create({
  banner: { justifyContent: 'center', gap: 4, paddingLeft: 22, borderRadius: 0 },
});
