/*
 * Draws the emblem for a kind of certification, with an optional seal for its state. `Emblem`
 * takes the drawing from `SUBJECTS` and the corner mark from `SEALS`. The `expired` seal also
 * changes the rest: the disc turns to another colour, the subject fades and the sparkles go.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';

import { Artwork, type PictureProps } from '../Artwork';
import { colors, metals } from '../colors';
import { Inked, Machine, Sparkles } from '../guide/parts';
import { ShopFront } from '../placeholders/ShopFront';

const { accent, accentSoft, blue, cream, green, slate, white, yellow } = colors;

/** Each in a box of 120 by 120. */
const SUBJECTS = {
  // The entries are functions, so only the chosen subject's elements are created, at each render.
  realName: () => (
    <Inked transform="translate(60 62) rotate(-6)">
      <Rect x={-44} y={-29} width={88} height={58} rx={8} />
      <Rect x={-35} y={-19} width={30} height={38} rx={4} fill={blue} />
      <Circle cx={-20} cy={-5} r={6} stroke="none" />
      <Path d="M-31 16c1-14 21-14 22 0z" stroke="none" />
      <Path d="M5-13h28M5-1h28M5 11h15" />
    </Inked>
  ),
  // The handles begin at x -22 and 22, just inside the cup's sides at -23 and 23, and the stem
  // begins at y 8, above the cup's bottom at 11. Drawing the cup after them hides these joins.
  skill: () => (
    <Inked transform="translate(60 62)">
      <Path d="M-22-26h-13c0 16 5 24 17 25M22-26h13c0 16-5 24-17 25" fill="none" />
      <Path d="M-5 8h10v18H-5z" fill={metals.gold.deep} />
      <Path d="M-23-35h46v22c0 15-10 24-23 24s-23-9-23-24z" fill={yellow} />
      <Path d="m0-26 4 8 8 1-6 6 2 8-8-4-8 4 2-8-6-6 8-1z" stroke="none" />
      <Rect x={-20} y={24} width={40} height={12} rx={3} fill={slate} />
    </Inked>
  ),
  shop: () => <ShopFront transform="translate(21 21) scale(1.3)" />,
  sign: () => (
    <Inked transform="translate(60 60)">
      <Path
        d="M0-40c11 7 22 10 35 10v28C35 17 21 32 0 41-21 32-35 17-35-2v-28c13 0 24-3 35-10z"
        fill={accent}
      />
      <Path
        d="M0-30c8 5 16 7 26 8v20C26 12 16 23 0 31-16 23-26 12-26-2v-20c10-1 18-3 26-8z"
        fill={cream}
        stroke="none"
      />
      <Path d="m-12 0 9 9 16-18" fill="none" strokeWidth={5} />
    </Inked>
  ),
  training: () => (
    <>
      <Inked transform="translate(52 62)">
        <Path d="M-22-4v20c12 11 32 11 44 0V-4z" fill={green} />
        <Path d="M-40-12 0-30l40 18L0 6z" fill={slate} />
        <Path d="M-32-8v22" stroke={yellow} strokeWidth={4} />
      </Inked>
      <Machine transform="translate(82 48) rotate(12) scale(0.62)" />
    </>
  ),
};

export type CertificationKind = keyof typeof SUBJECTS;

/**
 * Each glyph is a stroked path centred on its seal. The dot of the exclamation mark is a line only
 * 0.1 long, which the round caps set by `Artwork` turn into a visible point.
 */
const SEALS = {
  valid: { fill: green, glyph: 'm-6 0 4.5 5L7-5' },
  expired: { fill: colors.red, glyph: 'M0-7v8M0 7v.1' },
};

type Props = PictureProps & { kind: CertificationKind; seal?: keyof typeof SEALS };

/** What a certification is about, on a pale disc. An expired one is faded. */
export function Emblem({ kind, seal, size = 120, style }: Props) {
  // Without a seal the emblem looks like a valid one, only with no mark in its corner.
  const isExpired = seal === 'expired';
  // The seal stays outside the faded group, so its colour keeps full strength on an expired
  // emblem. With radius 16 and half of its 3 unit stroke it reaches x 115.5, still inside the box
  // of 120.
  return (
    <Artwork width={size} viewBox="0 0 120 120" style={style}>
      <Circle cx={60} cy={60} r={54} fill={isExpired ? colors.mist : colors.accentPale} />
      <G opacity={isExpired ? 0.45 : 1}>{SUBJECTS[kind]()}</G>
      {!isExpired && (
        <Sparkles
          color={accentSoft}
          at={[
            [107, 14, 8],
            [10, 102, 6],
          ]}
        />
      )}
      {seal && (
        <G transform="translate(98 97)" stroke={white} strokeWidth={3}>
          <Circle r={16} fill={SEALS[seal].fill} />
          <Path d={SEALS[seal].glyph} fill="none" />
        </G>
      )}
    </Artwork>
  );
}
