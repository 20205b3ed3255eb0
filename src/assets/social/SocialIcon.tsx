/*
 * Draws the round logo of a social service on a 48 by 48 grid, scaled to the wanted size. A table
 * gives each kind its label, ground colour and drawing function. The component looks up one entry,
 * fills a disc with the ground and then calls the function inside a group that is filled with
 * white. The ground is passed on so that details can be stroked in it and look cut out of the
 * white shape.
 */
import type { ReactNode } from 'react';
import { Circle, Ellipse, G, Path } from 'react-native-svg';

import { Artwork, type PictureProps } from '../Artwork';
import { colors } from '../colors';

export type SocialKind = 'wechat' | 'moments' | 'qq' | 'weibo' | 'apple';

type Props = PictureProps & { kind: SocialKind };

/**
 * A shape that sets no fill inherits the group's white, so an open curve must set fill to none or
 * its inside is painted too.
 */
type Glyph = { label: string; ground: string; draw: (ground: string) => ReactNode };

const GLYPHS: Record<SocialKind, Glyph> = {
  wechat: {
    label: '微信',
    ground: '#2dc26b',
    // The second bubble is outlined in the ground colour, which parts it from the first where the
    // two white shapes overlap.
    draw: (ground) => (
      <>
        <Path d="M20 12c-6 0-11 4-11 9 0 3 1.5 5 4 7l-1 4 5-2.3c8 1.5 14-3 14-8.7 0-5-5-9-11-9z" />
        <Path
          d="M30 20c6 0 10 3.5 10 8 0 2.5-1.3 4.5-3.3 6l1 4-4.7-2.3c-7 1.3-13-2.5-13-7.7 0-4.5 4-8 10-8z"
          stroke={ground}
          strokeWidth={1.5}
        />
        <Path d="M16 18.5h.1M23.5 18.5h.1M27 26h.1M33 26h.1" stroke={ground} strokeWidth={2.6} />
      </>
    ),
  },
  moments: {
    label: '朋友圈',
    ground: '#5cc94a',
    // One petal is turned about the centre (24, 24) in six steps of 60 degrees, which close the
    // circle.
    draw: () =>
      [0, 60, 120, 180, 240, 300].map((angle) => (
        <Path key={angle} d="M18.5 12a13 13 0 0 1 11 0l3.5 6.3H22z" transform={`rotate(${angle} 24 24)`} />
      )),
  },
  qq: {
    label: 'QQ',
    ground: '#2aa7f0',
    draw: (ground) => (
      <>
        <Path d="M24 10c-6 0-8.5 5-8.5 11-2.5 4-4.5 8-3.5 11l3-2c.5 2 1.5 3.5 2.5 4.5-4 2-2 3.5 6.5 2.5 8.5 1 10.5-.5 6.5-2.5 1-1 2-2.5 2.5-4.5l3 2c1-3-1-7-3.5-11 0-6-2.5-11-8.5-11z" />
        <Path d="M15 23q9 4.5 18 0M21.5 16v1.5M26.5 16v1.5" fill="none" stroke={ground} strokeWidth={1.8} />
      </>
    ),
  },
  weibo: {
    label: '微博',
    ground: '#f0524a',
    // Order matters here: the ellipse in the ground colour covers part of the white body, and the
    // small white circle must come after it.
    draw: (ground) => (
      <>
        <Path d="M9 29c0-5 8-13 13-13 2 0 2 3 1.5 4.5C29 19 35 23 35 28s-6 8.5-13.5 8.5S9 33 9 29z" />
        <Ellipse cx={21} cy={29} rx={7.5} ry={5} fill={ground} />
        <Circle cx={20.5} cy={29} r={2.6} />
        <Path
          d="M30 16.5a4 4 0 0 1 4.5 4.5M30 12a8.5 8.5 0 0 1 9 10"
          fill="none"
          stroke={colors.white}
          strokeWidth={2}
        />
      </>
    ),
  },
  apple: {
    label: 'Apple',
    ground: colors.ink,
    draw: () => (
      <Path d="M24 18.5c-5-3.5-11-.5-11 6.5 0 6 4 12 7.5 12 1.5 0 2-.8 3.5-.8s2 .8 3.5.8C31 37 35 31 35 25c0-7-6-10-11-6.5zM24 16.5c0-4 2-6 5.5-6.5 0 4-2 6-5.5 6.5z" />
    ),
  },
};

export function SocialIcon({ kind, size = 48, style }: Props) {
  const { label, ground, draw } = GLYPHS[kind];
  return (
    <Artwork width={size} viewBox="0 0 48 48" label={`${label}图标`} style={style}>
      <Circle cx={24} cy={24} r={24} fill={ground} />
      <G fill={colors.white}>{draw(ground)}</G>
    </Artwork>
  );
}
