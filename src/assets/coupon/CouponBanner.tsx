/*
 * Draws two coupon pictures from the same private ticket and coin: a large banner with words laid
 * over the drawing, and a small strip without words. Both put an Artwork on the same gradient. In
 * the banner the drawing scales through its viewBox while the words are placed by hand from the
 * height, so a change to one has to be matched in the other.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, Text } from 'react-native';
import { Circle, Ellipse, G, Path } from 'react-native-svg';

import { Artwork } from '../Artwork';
import { colors } from '../colors';
import { Inked, Owl, Sparkles } from '../guide/parts';

/**
 * The banner's viewBox repeats this number as a literal, so the two must change together.
 */
const HEIGHT = 386;
/** The top bar and the tab to the rules lie over this much of the banner, however low it is. */
const COVERED_TOP = 88;
const GROUND = [colors.red, '#ff8a3d'] as const;

/** A ticket in a box of 110 by 64. */
function Ticket({ transform, fill }: { transform: string; fill: string }) {
  // The arcs bite a half circle of radius 9 out of each side, from y 23 to 41, which centres them
  // on 32, half the height. The last path is a yuan sign, kept left of the dashed tear at x 80.
  return (
    <Inked transform={transform}>
      <Path
        d="M8 0h94q8 0 8 8v15a9 9 0 0 0 0 18v15q0 8-8 8H8q-8 0-8-8V41a9 9 0 0 0 0-18V8q0-8 8-8z"
        fill={fill}
      />
      <Path d="M80 9v46" strokeDasharray="3 7" strokeWidth={2} />
      <Path
        d="m33 17 10 13 10-13M43 30v18M33 32h20M33 40h20"
        fill="none"
        stroke={colors.red}
        strokeWidth={4}
      />
    </Inked>
  );
}

function Coin({ transform }: { transform: string }) {
  // The coin is centred on the origin, so `translate` names its middle and a rotation or scale
  // leaves it in place. A ticket is placed by its corner instead.
  return (
    <Inked transform={transform}>
      <Circle r={15} fill={colors.yellow} />
      <Path d="M-4-4h8v8h-8z" fill={colors.cream} strokeWidth={2} />
    </Inked>
  );
}

/** Heads the list of shops. It is drawn for a height of 386 at a width of 375. */
export function CouponBanner({ width, height }: { width: number; height: number }) {
  const scale = height / HEIGHT;
  // At a height of 386 the title starts at 104. At 300 the scaled value is about 81, so the floor
  // of 88 wins; the second line is measured from `top` and moves down with it.
  const top = Math.max(104 * scale, COVERED_TOP);
  return (
    <LinearGradient colors={GROUND} style={{ width, height }}>
      <Artwork width={width} height={height} viewBox="0 0 375 386">
        <G fill={colors.white} fillOpacity={0.1}>
          <Circle cx={188} cy={330} r={190} />
          <Circle cx={188} cy={330} r={130} />
        </G>
        <Ellipse cx={188} cy={350} rx={130} ry={8} fill={colors.accentDeep} />
        <Ticket transform="translate(38 280) rotate(-18)" fill={colors.cream} />
        <Ticket transform="translate(240 240) rotate(16)" fill={colors.white} />
        <Owl transform="translate(128 206) scale(1.2)" waving />
        <Coin transform="translate(62 226) rotate(20)" />
        <Coin transform="translate(346 232) rotate(-15) scale(0.8)" />
        <Coin transform="translate(278 338) scale(0.7)" />
        <Sparkles
          color={colors.cream}
          at={[
            [32, 150, 8],
            [345, 160, 6],
            [112, 212, 6],
            [348, 330, 9],
          ]}
        />
      </Artwork>
      <Text allowFontScaling={false} style={[styles.title, { top, fontSize: 38 * scale }]}>
        领券纹身更划算
      </Text>
      <Text allowFontScaling={false} style={[styles.line, { top: top + 54 * scale }]}>
        同城好店 · 到店出示即享优惠
      </Text>
    </LinearGradient>
  );
}

/** Heads the dialog in which a shop enrols. */
export function EnrolmentPicture() {
  // 240 by 76 is the viewBox times 0.8 both ways, so nothing is stretched or left over.
  return (
    <LinearGradient colors={GROUND} style={styles.strip}>
      <Artwork width={240} height={76} viewBox="0 0 300 95">
        <Ticket transform="translate(50 32) rotate(-14) scale(0.8)" fill={colors.cream} />
        <Ticket transform="translate(172 12) rotate(14) scale(0.8)" fill={colors.white} />
        <Owl transform="translate(115 12) scale(0.7)" waving />
        <Coin transform="translate(22 34) rotate(20) scale(0.7)" />
        <Sparkles color={colors.cream} at={[[280, 30, 9]]} />
      </Artwork>
    </LinearGradient>
  );
}

/**
 * Pinning both sides stretches the text box across the banner, which gives `textAlign` a width to
 * centre in.
 */
const centred = { position: 'absolute', left: 0, right: 0, textAlign: 'center' } as const;

const styles = StyleSheet.create({
  title: { ...centred, fontWeight: '900', letterSpacing: 2, color: colors.white },
  line: { ...centred, fontSize: 14, letterSpacing: 1, color: colors.cream },
  strip: { alignItems: 'center' },
});
