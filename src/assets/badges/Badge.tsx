/*
 * Draws identity badges as small icons with an accessibility label. `BADGES` pairs each kind with
 * its label and a function that draws it, built from a disc, a shield or a medal; on the first
 * two, `line` strokes the glyph. `Badge` looks the kind up, works out the frame and then calls the
 * drawing.
 */
import type { ReactNode } from 'react';
import { Circle, Path } from 'react-native-svg';

import { Artwork, type PictureProps } from '../Artwork';
import { colors, metals, type Metal } from '../colors';

type Props = PictureProps & { kind: BadgeKind };

const SHIELD = 'M12 1c3 2 6 3 10 3v8c0 5-4 9-10 11.5C6 21 2 17 2 12V4c4 0 7-1 10-3z';
const TICK = 'm7.5 12.3 3.2 3.2 6-6.5';
const SHOP = 'M6.5 10.5 8 7h8l1.5 3.5zM8 11v5.5h8V11M12 16.5v-2.5';

/**
 * The defaults suit the tick. Glyphs with more detail pass a thinner width, such as 1.6 for the
 * shop, or their strokes would run together.
 */
const line = (d: string, stroke: string = colors.white, width = 2.4) => (
  <Path d={d} fill="none" stroke={stroke} strokeWidth={width} />
);

/**
 * The radius of 11.2 and half of the 1.6 stroke add up to 12, so the white rim just touches the
 * edge of the 24 unit box without being cut.
 */
const onDisc = (fill: string, glyph: ReactNode) => (
  <>
    <Circle cx={12} cy={12} r={11.2} fill={fill} stroke={colors.white} strokeWidth={1.6} />
    {glyph}
  </>
);

const onShield = (fill: string, glyph: ReactNode) => (
  <>
    <Path d={SHIELD} fill={fill} />
    {glyph}
  </>
);

/**
 * The ribbon is painted first so that the discs cover its top. The widest disc spans x 2.2 to
 * 21.8, which is why the view box of a medal can start at 2 and be 20 wide.
 */
const medal = (metal: Metal) => (
  <>
    <Path d="M5.5 15 3.5 23l4.5-1.5 2.5 2.5 1.5-6 1.5 6 2.5-2.5 4.5 1.5-2-8z" fill={metals[metal].deep} />
    <Circle cx={12} cy={10} r={9.8} fill={metals[metal].main} />
    <Circle cx={12} cy={10} r={7.2} fill={metals[metal].light} />
    <Path
      d="m12 4.6 1.6 3.4 3.7.5-2.7 2.6.7 3.7-3.3-1.8-3.3 1.8.7-3.7-2.7-2.6 3.7-.5z"
      fill={metals[metal].deep}
    />
  </>
);

const BADGES = {
  realName: { label: '实名认证', draw: () => onDisc(colors.blue, line(TICK)) },
  official: { label: '官方账号', draw: () => onDisc(colors.red, line('m8 8 4 9 4-9')) },
  guarantee: { label: '签约保障', draw: () => onShield(colors.accent, line(TICK)) },
  craft: {
    label: '手艺认证',
    draw: () => onDisc(colors.yellow, line('m7 17 1-4 6.5-6.5 3 3L11 16zM13 8l3 3', colors.white, 1.8)),
  },
  gold: { label: '金牌手艺', draw: () => medal('gold') },
  silver: { label: '银牌手艺', draw: () => medal('silver') },
  bronze: { label: '铜牌手艺', draw: () => medal('bronze') },
  shopApproval: { label: '营业认证', draw: () => onDisc(colors.blue, line(SHOP, colors.white, 1.6)) },
  signedShop: { label: '签约店铺', draw: () => onShield(colors.accent, line(SHOP, colors.white, 1.6)) },
  hygiene: { label: '卫生考核', draw: () => onShield(colors.green, line('M12 7.5v8M8 11.5h8')) },
  uncertified: { label: '未认证', draw: () => onDisc(colors.faint, line('M12 7v6M12 17v.1')) },
};

export type BadgeKind = keyof typeof BADGES;

const MEDAL_SIZE = 19;
const ICON_SIZE = 15;

/** An identity icon without words. `size` is its height; medals are a little narrower than high. */
export function Badge({ kind, size, style }: Props) {
  const { label, draw } = BADGES[kind];
  // A kind is a medal when `metals` has a key of the same name, so no other badge may be named
  // after a metal.
  const isMedal = kind in metals;
  const height = size ?? (isMedal ? MEDAL_SIZE : ICON_SIZE);
  // A medal is 16 wide at its usual height of 19, so a `size` of 38 gives a width of 32. The other
  // badges are square.
  const width = isMedal ? (height * 16) / MEDAL_SIZE : height;
  return (
    <Artwork
      width={width}
      height={height}
      viewBox={isMedal ? '2 0 20 24' : '0 0 24 24'}
      label={label}
      style={style}
    >
      {draw()}
    </Artwork>
  );
}
