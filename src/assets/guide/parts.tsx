import type { ReactNode } from 'react';
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';

import { OwlFace } from '../brand/OwlFace';
import { colors } from '../colors';
import { Flash, type Motif } from './Flash';

const { accent, accentSoft, cream, ink, mist, slate, white, yellow } = colors;

type Placed = { transform?: string };

/** Gives its shapes the outline and the white fill that the guide's drawings share. */
export function Inked({ transform, children }: Placed & { children: ReactNode }) {
  return (
    <G transform={transform} fill={white} stroke={ink} strokeWidth={2.5}>
      {children}
    </G>
  );
}

/** The owl from head to toe, in a box of 100 by 120. `waving` lifts the wing on the right. */
export function Owl({ transform, waving }: Placed & { waving?: boolean }) {
  const wing = waving ? 'M76 68c8-2 16-10 22-20 6 16 0 34-18 42z' : 'M78 62c12 8 16 24 12 38-8-2-14-8-16-16z';
  return (
    <G transform={transform} stroke="none">
      <Path d={`M22 62C10 70 6 86 10 100c8-2 14-8 16-16z${wing}`} fill={ink} />
      <Path d="M38 110v8m-6 0h12M62 110v8m-6 0h12" stroke={accent} strokeWidth={4} />
      <Ellipse cx={50} cy={78} rx={33} ry={36} fill={slate} />
      <Ellipse cx={50} cy={88} rx={22} ry={22} fill={cream} />
      <Path d="M38 84q4 6 8 0M54 84q4 6 8 0M46 95q4 6 8 0" fill="none" stroke={accent} strokeWidth={2.2} />
      <OwlFace feathers={slate} eyes={white} transform="translate(10 -2) scale(1.25)" />
    </G>
  );
}

/** A tattoo machine, needle down, in a box of 50 by 90. */
export function Machine({ transform }: Placed) {
  return (
    <Inked transform={transform}>
      <Path d="M14 74v14" />
      <Path d="m9 66 5 11 5-11z" fill={mist} />
      <Rect x={6} y={42} width={16} height={25} rx={5} fill={accent} />
      <Path d="M6 51h16M6 58h16M14 42V10" />
      <Rect x={20} y={15} width={11} height={20} rx={3} fill={yellow} />
      <Rect x={34} y={15} width={11} height={20} rx={3} fill={yellow} />
      <Path d="M8 35h40v7H8zM10 9l38 1v5H10z" fill={mist} />
      <Path d="m28 9 4-7" />
    </Inked>
  );
}

/** A design on a round sticker, 120 across and centred on the origin. */
export function Sticker({ motif, transform }: Placed & { motif: Motif }) {
  return (
    <G transform={transform} stroke="none">
      <Circle r={60} fill={colors.accentPale} />
      <Circle r={54} fill="none" stroke={accentSoft} strokeWidth={2} strokeDasharray="1 7" />
      <Flash motif={motif} transform="scale(0.8) translate(-50 -50)" />
    </G>
  );
}

type SparklesProps = { at: [x: number, y: number, radius: number][]; color?: string };

export function Sparkles({ at, color = accent }: SparklesProps) {
  const stars = at.map(
    ([x, y, r]) =>
      `M${x} ${y - r}q0 ${r} ${r} ${r}q${-r} 0 ${-r} ${r}q0 ${-r} ${-r} ${-r}q${r} 0 ${r} ${-r}z`,
  );
  return <Path d={stars.join('')} fill={color} stroke="none" />;
}

/** A map pin whose point is the origin. */
export function Pin({ transform }: Placed) {
  return (
    <Inked transform={transform}>
      <Path d="M0 0c-12-14-19-23-19-36a19 19 0 0 1 38 0C19-23 12-14 0 0z" fill={accent} />
      <Circle cy={-36} r={7} />
    </Inked>
  );
}
