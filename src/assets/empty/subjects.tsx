/*
 * Holds the table of subjects for the empty-state picture, pairing a label with a function that
 * returns bare shapes. They cannot stand alone: the caller supplies the svg, the position and the
 * default paint, and a shape states a fill or stroke just where it differs. Within an entry the
 * order is the depth, so moving a line changes what covers what.
 */
import { Circle, Path, Rect } from 'react-native-svg';

import { colors } from '../colors';
import { ShopFront } from '../placeholders/ShopFront';

const { accent, accentSoft, white } = colors;

/** What stands beside the owl, each in a box of 70 by 70. Outlines and the white fill are inherited. */
export const SUBJECTS = {
  posts: {
    label: '暂无内容',
    // The pencil comes last because it crosses the lower right corner of the sheet.
    draw: () => (
      <>
        <Rect x={6} y={4} width={50} height={66} rx={6} />
        <Rect x={14} y={13} width={34} height={20} rx={3} fill={accentSoft} />
        <Path d="M14 44h28M14 54h18" />
        <Path d="m44 62 2-10 17-22 8 6-17 22z" fill={accent} />
      </>
    ),
  },
  search: {
    label: '没有找到结果',
    // The handle goes first so that the lens covers its upper end. The question mark turns the
    // fill off, or its open curve would be filled with white.
    draw: () => (
      <>
        <Path d="m45 50 7-6 16 19a4.5 4.5 0 0 1-7 6z" fill={accent} />
        <Circle cx={31} cy={28} r={26} />
        <Circle cx={31} cy={28} r={19} fill={accentSoft} />
        <Path d="M25 23a6 6 0 1 1 9 5c-2 1-3 2-3 4M31 38v.1" fill="none" />
      </>
    ),
  },
  collection: {
    label: '暂无收藏',
    // Box and flaps are symmetrical about x 35: the left flap starts at 8 and the right one at 62.
    draw: () => (
      <>
        <Path d="m35 0 5 10 11 2-8 7 2 11-10-5-10 5 2-11-8-7 11-2z" fill={accent} />
        <Path d="M8 42h54v28H8z" />
        <Path d="M8 42 0 32h18l5 10zM62 42l8-10H52l-5 10z" fill={accentSoft} />
        <Path d="M28 53h14" />
      </>
    ),
  },
  likes: {
    label: '暂无喜欢',
    // The highlight needs its own white stroke, as the inherited one is dark.
    draw: () => (
      <>
        <Path
          d="M35 68C14 54 3 42 3 28c0-18 23-23 32-6 9-17 32-12 32 6 0 14-11 26-32 40z"
          fill={accentSoft}
        />
        <Path d="M12 29c0-5 3-9 8-9" fill="none" stroke={white} strokeWidth={3.5} />
      </>
    ),
  },
  messages: {
    label: '暂无消息',
    // The accent bubble is painted first, so the white one overlaps it.
    draw: () => (
      <>
        <Path d="M38 30h24a8 8 0 0 1 8 8v14a8 8 0 0 1-8 8v9l-10-9H38a8 8 0 0 1-8-8z" fill={accent} />
        <Path d="M10 2h36a10 10 0 0 1 10 10v20a10 10 0 0 1-10 10H22L10 53V42A10 10 0 0 1 0 32V12A10 10 0 0 1 10 2z" />
        <Path d="M16 22h.1M28 22h.1M40 22h.1" strokeWidth={5} />
      </>
    ),
  },
  pictures: {
    label: '暂无图片',
    // `rotate(10 39 32)` turns the back picture about its own middle: 12 + 54 / 2 = 39 and 8 + 48
    // / 2 = 32.
    draw: () => (
      <>
        <Rect x={12} y={8} width={54} height={48} rx={5} fill={accentSoft} transform="rotate(10 39 32)" />
        <Rect x={2} y={20} width={60} height={50} rx={5} />
        <Path d="m9 62 14-20 11 13 7-7 14 14z" fill={accent} />
        <Circle cx={46} cy={34} r={5} fill={accentSoft} />
      </>
    ),
  },
  users: {
    label: '暂无用户',
    // The tinted figure stands behind, so it has to come before the white one.
    draw: () => (
      <>
        <Path d="M34 62c0-24 36-24 36 0z" fill={accentSoft} />
        <Circle cx={52} cy={28} r={10} fill={accentSoft} />
        <Path d="M2 70c0-33 48-33 48 0z" />
        <Circle cx={26} cy={25} r={14} />
        <Path d="m20 46 6 9 6-9z" fill={accent} />
      </>
    ),
  },
  shops: { label: '暂无店铺', draw: () => <ShopFront transform="translate(0 3) scale(1.2)" /> },
  location: {
    label: '没有位置信息',
    // The pin's tip, at y 58, lands on the map, which runs from 46 to 70.
    draw: () => (
      <>
        <Path d="m9 46 17 4 18-4 17 4 8 20-24-4-20 4-24-4z" />
        <Path d="M35 58C23 44 16 35 16 22a19 19 0 0 1 38 0c0 13-7 22-19 36z" fill={accent} />
        <Circle cx={35} cy={22} r={7} />
      </>
    ),
  },
  orders: {
    label: '暂无订单',
    // Six steps of 8 carry the torn edge back over the width of 48; a wider receipt needs more
    // steps.
    draw: () => (
      <>
        <Path d="M8 2h48v66l-8-6-8 6-8-6-8 6-8-6-8 6z" />
        <Path d="M18 16h28M18 27h28M18 38h14" />
        <Path d="m40 46 14-6 14 6v17l-14 7-14-7z" fill={accentSoft} />
        <Path d="m40 46 14 7 14-7-14-6zM54 53v17" fill={accent} />
      </>
    ),
  },
  coupons: {
    label: '暂无优惠券',
    // The back coupon turns about its middle, 36 by 30. The front one has a notch of radius 7 on
    // each side.
    draw: () => (
      <>
        <Rect x={8} y={14} width={56} height={32} rx={4} fill={accentSoft} transform="rotate(-14 36 30)" />
        <Path d="M2 32h66v12a7 7 0 0 0 0 14v12H2V58a7 7 0 0 0 0-14z" />
        <Path d="M50 39v4M50 49v4M50 59v4" />
        <Path d="m22 41 7 8 7-8M29 49v13M23 51h12M23 56h12" fill="none" stroke={accent} />
      </>
    ),
  },
  cart: {
    label: '购物车是空的',
    // The frame is an open line, so without `fill="none"` it would paint a white area over the
    // basket.
    draw: () => (
      <>
        <Path d="M14 20h54l-7 28H20z" fill={accentSoft} />
        <Path d="M2 8h9l11 48h38M31 28l1 12M41 28v12M51 28l-1 12" fill="none" />
        <Circle cx={28} cy={65} r={5} fill={accent} />
        <Circle cx={54} cy={65} r={5} fill={accent} />
      </>
    ),
  },
  locked: {
    label: '内容不可见',
    // The shackle's legs run down to y 32 and the body starts at 30, which hides their ends.
    draw: () => (
      <>
        <Path d="M16 32V21a19 19 0 0 1 38 0v11h-8V21a11 11 0 0 0-22 0v11z" />
        <Rect x={8} y={30} width={54} height={40} rx={7} fill={accentSoft} />
        <Path d="m32 51-1 9h8l-1-9a6 6 0 1 0-6 0z" fill={accent} />
      </>
    ),
  },
};
