/*
 * Shows the owl beneath a question mark, next to a scene looked up by `worry`. The scenes return
 * bare shapes and are called inside a shared `Inked`, so a shape without a fill comes out white
 * with an ink outline. The speech bubble follows the scene and the owl comes last, so they cover
 * whatever they overlap.
 */
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';

import { Artwork, type PictureProps } from '../Artwork';
import { colors } from '../colors';
import { ShopFront } from '../placeholders/ShopFront';
import { Flash } from './Flash';
import { Inked, Machine, Owl, Pin, Sparkles } from './parts';

const { accent, accentDeep, accentSoft, cream, green, red, white, yellow } = colors;

/** What the owl is puzzling over. */
const SCENES = {
  // `place` pairs a motif with its transform, so the two lists must keep the same length and
  // order. The rose comes last and lies on top of the other two cards.
  design: () => (
    <>
      {(['swallow', 'wave', 'rose'] as const).map((motif, place) => (
        <G
          key={motif}
          transform={
            ['translate(112 48) rotate(-14)', 'translate(202 30) rotate(13)', 'translate(152 84) rotate(-2)'][
              place
            ]
          }
        >
          <Rect width={78} height={96} rx={9} />
          <Flash motif={motif} transform="translate(8 10) scale(0.62)" />
          <Path d="M16 83h30" stroke={accentSoft} strokeWidth={4} />
        </G>
      ))}
    </>
  ),
  // The magnifier's handle starts at (202, 106), about 44 from the lens centre, so the disc of
  // radius 46 painted after it hides that end. The white disc of 37 leaves a rim 9 wide. `Pin` has
  // its point at the origin, so the point lands on (240, 170) at any scale.
  artist: () => (
    <>
      <Path d="m132 150 42 6 44-8 44 8 16 36-58-6-50 8-52-8z" fill={cream} />
      <Path d="M134 174c24-16 44 8 72-6" fill="none" stroke={accentDeep} strokeDasharray="1 7" />
      <Pin transform="translate(240 170) scale(0.95)" />
      <Path d="m202 106 20 22" strokeWidth={10} />
      <Circle cx={172} cy={74} r={46} fill={accentSoft} />
      <Circle cx={172} cy={74} r={37} />
      <Machine transform="translate(162 40) rotate(16) scale(0.72)" />
    </>
  ),
  // The coins are 11 high and their `y` values 11 apart, so they stack without gaps, from the
  // bottom up. Odd values shift right by 4: 180 gives x 220, 169 gives 224. The square hole is
  // centred on the loose coin at (194, 174).
  price: () => (
    <>
      <G transform="translate(160 16) rotate(14)">
        <Path d="M42 0 84 34v88a8 8 0 0 1-8 8H8a8 8 0 0 1-8-8V34z" fill={accent} />
        <Circle cx={42} cy={28} r={7} />
        <Path d="m26 56 16 22 16-22M42 78v32M27 82h30M27 96h30" fill="none" stroke={white} strokeWidth={6} />
      </G>
      {[180, 169, 158, 147].map((y) => (
        <Rect key={y} x={y % 2 ? 224 : 220} y={y} width={48} height={11} rx={5.5} fill={yellow} />
      ))}
      <Circle cx={194} cy={174} r={17} fill={yellow} />
      <Rect x={189} y={169} width={10} height={10} rx={1} />
    </>
  ),
  // The plaster's pad spans 21 to 45, which centres it at 33 on a strip 66 wide, and the red cross
  // shares that centre.
  care: () => (
    <>
      <ShopFront transform="translate(204 122) scale(1.15)" />
      <Path d="M178 22c14 10 30 14 48 14 2 48-10 80-48 98-38-18-50-50-48-98 18 0 34-4 48-14z" fill={green} />
      <Path d="M170 54h16v16h16v16h-16v16h-16V86h-16V70h16z" />
      <G transform="translate(126 168) rotate(-22)">
        <Rect width={66} height={26} rx={13} fill={accentSoft} />
        <Rect x={21} width={24} height={26} />
        <Path d="M33 9v8M29 13h8" stroke={red} />
      </G>
    </>
  ),
};

export type Worry = keyof typeof SCENES;

export function QuestionPicture({ worry, size = 290, style }: PictureProps & { worry: Worry }) {
  // The height factor matches 210 / 300. In the question mark, `M72 46v.1` is a line almost
  // without length, which needs round line caps to show as a dot.
  return (
    <Artwork width={size} height={size * 0.7} viewBox="0 0 300 210" style={style}>
      <Ellipse cx={150} cy={194} rx={136} ry={9} fill={accentSoft} fillOpacity={0.45} />
      <Sparkles
        at={[
          [22, 64, 7],
          [282, 112, 6],
          [262, 18, 9],
        ]}
      />
      <Inked>
        {SCENES[worry]()}
        <Path d="M58 14h28a12 12 0 0 1 12 12v16a12 12 0 0 1-12 12H76L64 65V54h-6a12 12 0 0 1-12-12V26a12 12 0 0 1 12-12z" />
        <Path d="M65 29a7 7 0 1 1 10 6c-2 1-3 2-3 4M72 46v.1" fill="none" stroke={accent} strokeWidth={4} />
      </Inked>
      <Owl transform="translate(14 76)" />
    </Artwork>
  );
}
