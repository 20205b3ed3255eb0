/*
 * Holds a table of tattoo-like designs, each a function returning shapes around the origin, so
 * that a caller places one with a transform on the group around it. Ring repeats a path by
 * rotation, Mirrored reflects half a drawing, and Halo adds a dotted circle. Later shapes cover
 * earlier ones, so the order of the elements is part of each design. Outline colour, and the fill
 * of shapes that name none, come from the caller's group.
 */
import type { ReactNode } from 'react';
import { Circle, G, Path } from 'react-native-svg';
import { colors } from '../colors';

const { accent, accentDeep, cream, green, night, red, slate, yellow } = colors;

/** Its shapes, and their reflection in the upright axis. */
function Mirrored({ children }: { children: ReactNode }) {
  // The reflected copy is painted first. Outlines that touch the axis, such as the anchor's shank,
  // are left open there: the fill still closes, but no stroke runs down the seam.
  return (
    <>
      <G transform="scale(-1 1)">{children}</G>
      {children}
    </>
  );
}

type RingProps = { count: number; d: string; fill?: string; turn?: number; scale?: number };

/** One shape, repeated around the origin. */
function Ring({ count, d, fill, turn = 0, scale = 1 }: RingProps) {
  // Copy `index` is turned by turn + index × 360 / count degrees, so three leaves with turn 36
  // stand at 36, 156 and 276. Scaling would thin the outline too, so its width is divided by the
  // scale first: 2 / 0.68 is about 2.94, which is drawn as 2.
  return Array.from({ length: count }, (_, index) => (
    <Path
      key={index}
      d={d}
      fill={fill}
      strokeWidth={2 / scale}
      transform={`rotate(${turn + (index * 360) / count}) scale(${scale})`}
    />
  ));
}

/**
 * With dashes of 0.1 and gaps of 8 this reads as dots only under round line caps, which it
 * inherits. A radius of 84 gives about 65 of them.
 */
function Halo({ r }: { r: number }) {
  return <Circle r={r} strokeWidth={2.6} strokeDasharray="0.1 8" />;
}

/**
 * The first subpath is the petal, its narrow end on the origin and its tip 66 units up; the second
 * is an open fold line below the rim.
 */
const ROSE_PETAL =
  'M0 0C-20-6-42-26-38-46c4-14 22-14 30-14l8-6 8 6c8 0 26 0 30 14C42-26 20-6 0 0zM-36-49c12-6 24-2 36-7 12 5 24 1 36 7';
const ROSE_LEAF = 'M0-44C-26-54-22-84 0-102 22-84 26-54 0-44zV-90M0-62l-11-9M0-62l11-9M0-75l-7-7M0-75l7-7';
/**
 * The shoulder is at the origin, so a rotation swings the wing about it.
 */
const WING =
  'M0 0C-12-30 10-72 72-88 70-78 64-72 56-66l12 0C64-56 56-50 46-47l10 3C50-35 42-31 32-30l8 6C34-16 28-13 20-13l6 9z';

/** Tattoo designs for a dark ground, each about 200 across and centred on the origin. They inherit their outline. */
export const MOTIFS = {
  // Petal rings of 5, 4 and 3 shrink by 1, 0.68 and 0.42, which puts their tips at about 66, 45
  // and 28 units, so each leaves the rim of the one beneath in view.
  rose: () => (
    <>
      <Ring count={3} d={ROSE_LEAF} fill={green} turn={36} />
      <Ring count={3} d={ROSE_LEAF} fill={slate} turn={96} scale={0.86} />
      <Ring count={5} d={ROSE_PETAL} fill={red} />
      <Ring count={4} d={ROSE_PETAL} fill={accentDeep} turn={40} scale={0.68} />
      <Ring count={3} d={ROSE_PETAL} fill={red} turn={10} scale={0.42} />
      <Circle r={14} fill={night} />
      <Path d="M-1 1c-5-3-1-8 4-6 6 4 3 12-4 12" />
    </>
  ),
  // One wing is painted before the body and the other after it, which gives the bird its depth.
  swallow: () => (
    <>
      <Circle cx={-6} cy={8} r={62} fill={accentDeep} stroke="none" />
      <Halo r={84} />
      <Path d={WING} fill={slate} transform="translate(-30 -8) rotate(-52) scale(0.85)" />
      <Path d="m-76-2-20 8 22 4z" fill={yellow} />
      <Path
        d="M-78 2c2-22 28-28 44-12C-10 0 18 14 38 38c20 8 38 10 58 8-16 10-32 12-46 10 6 14 12 26 22 42C52 86 38 70 28 54-8 56-46 46-62 20-66 12-72 6-78 2z"
        fill={night}
      />
      <Path d="M-62 20c4-8 12-10 20-8C-28 34 2 42 28 54-8 56-46 46-62 20z" fill={cream} />
      <Path d="M-78 2c12-2 28 2 36 10-2 8-6 14-12 18-10-8-12-20-24-28z" fill={red} />
      <G transform="translate(-10 16) rotate(6)">
        <Path d={WING} fill={slate} />
        <Path
          d="M0 0C-10-24 2-52 30-70c-2 10-6 14-10 18 2 8-2 14-6 18 4 8 2 14-2 18 4 6 4 10 2 14z"
          fill={green}
        />
        <Path d="M56-66 24-52M46-47 18-36M32-30l-16 6" />
      </G>
      <Circle cx={-60} cy={-6} r={2.4} fill={cream} />
    </>
  ),
  // The blade is painted twice: whole beneath the heart, then its upper part again on top, down to
  // y = 6. The short line at that height is the slit where it seems to enter.
  dagger: () => (
    <>
      <Ring count={20} d="M0-74V-86" turn={9} />
      <Path d="M-11-50H11V62L0 102-11 62zM0-44V88" fill={slate} />
      <Path d="M0 60C-34 38-56 16-56-10c0-34 44-42 56-10 12-32 56-24 56 10C56 16 34 38 0 60z" fill={red} />
      <Path d="M-44-8c0-10 6-16 16-16" />
      <Path d="M-11-50H11V6H-11zM0-44V6M-18 6h36" fill={slate} />
      <Path d="M-7-90H7l2 32H-9zM-8-80l16-4M-8-70l16-4M-9-61l17-4" fill={green} />
      <Mirrored>
        <Path d="M0-59h24c8 0 10-6 8-12 14 6 10 21-6 21H0" fill={yellow} />
      </Mirrored>
      <Circle cy={-94} r={8} fill={yellow} />
      <Path d="M30 52c-8 12-5 18 0 18s8-6 0-18zM-28 62c-6 9-4 14 0 14s6-5 0-14z" fill={red} />
    </>
  ),
  // The green petals are turned by 15 degrees, half the step of 360 / 12, so they show between the
  // dark ones.
  mandala: () => (
    <>
      <Halo r={97} />
      <Ring count={12} d="M0-50C-14-62-8-76 0-86 8-76 14-62 0-50z" fill={green} turn={15} />
      <Ring
        count={12}
        d="M0-36C-26-50-14-72 0-92 14-72 26-50 0-36zM0-50c-9-7-5-15 0-23 5 8 9 16 0 23z"
        fill={night}
      />
      <Circle r={46} fill={slate} />
      <Ring count={8} d="M0-10C-18-22-10-38 0-48 10-38 18-22 0-10z" fill={accent} />
      <Circle r={16} fill={night} />
      <Circle r={7} fill={yellow} />
    </>
  ),
  // The body comes last and outside the mirror, to cover the gap between the wing roots, which
  // start 6 units off the axis.
  moth: () => (
    <>
      <Path d="M-14-92a16 16 0 1 0 28 0 15 15 0 0 1-28 0z" fill={yellow} />
      <Mirrored>
        <Path d="M6 0c26-4 60 6 60 30C66 54 44 56 36 82 20 66 8 40 6 0z" fill={green} />
        <Circle cx={38} cy={32} r={10} fill={night} />
        <Path d="M6-26C30-50 70-60 98-52 98-20 70 10 6 4z" fill={accent} />
        <Path d="M98-52C98-26 80-2 40 3 66-8 82-28 82-55z" fill={night} />
        <Path d="M10-10 36-20M10-4l34-4M3-42c4-14 14-22 28-24M14-57l-2-8M21-62l-1-8" />
        <Circle cx={52} cy={-28} r={12} fill={night} />
        <Circle cx={52} cy={-28} r={3.5} fill={cream} />
      </Mirrored>
      <Path
        d="M0-44c16 2 14 24 10 36 4 26-2 48-10 62C-8 40-14 18-10-8c-4-12-6-34 10-36zM-10-8h20M-11 6h22M-10 20h20M-7 34H7"
        fill={slate}
      />
    </>
  ),
  // The star's rings need a translated group, since Ring turns only about the origin.
  moon: () => (
    <>
      <Halo r={92} />
      <Path
        d="M14-76A77 77 0 1 0 70 32C44 54 6 50-12 28l6-5-9-3 4-7-9-3 9-13C-26-12-18-58 14-76z"
        fill={accent}
      />
      <Path d="M-50-18c5 7 14 7 20 0M-47-13l-3 5M-40-12v6M-33-14l3 5M-30 26c5 2 11 0 15-6" />
      <Circle cx={-48} cy={14} r={8} fill={red} stroke="none" />
      <G transform="translate(34 -18)">
        <Ring count={4} d="M0 0-6-8 0-20 6-8z" fill={slate} turn={45} />
        <Ring count={4} d="M0 0-7-8 0-32 7-8z" fill={green} />
      </G>
    </>
  ),
  anchor: () => (
    <>
      <Circle cy={4} r={60} fill={green} stroke="none" />
      <Halo r={84} />
      <Circle cy={-80} r={13} fill={night} />
      <Circle cy={-80} r={5} />
      <Mirrored>
        <Path d="M0-68h7V50c18 4 38-6 46-26l-12-2L70-6l6 40-10-7C58 58 30 70 0 90" fill={slate} />
        <Path d="M0-56h38v12H0" fill={accent} />
        <Circle cx={42} cy={-50} r={8} fill={yellow} />
      </Mirrored>
      <Path d="M-48-20c30-12 60 14 96 0l-7 13 9 9C14 16-16-10-46 2l6-12z" fill={red} />
      <Path d="M-20-11h.1M0-7h.1M20-4h.1" strokeWidth={5} />
    </>
  ),
  // The rays start 58 units out, so the disc of radius 60 must follow them to hide their bases.
  eye: () => (
    <>
      <Ring count={12} d="M-9-58 0-96 9-58z" fill={accent} />
      <Ring count={12} d="M0-66V-82" turn={15} />
      <Circle r={60} fill={slate} />
      <Halo r={52} />
      <Path d="M-68 0C-36-44 36-44 68 0 36 40-36 40-68 0z" fill={night} />
      <Path d="M-54 0C-28-30 28-30 54 0 28 28-28 28-54 0z" fill={cream} />
      <Circle r={21} fill={green} stroke={night} />
      <Circle r={10} fill={night} stroke="none" />
      <Circle cx={6} cy={-6} r={3} fill={cream} />
    </>
  ),
  // The petals go from the outermost to the middle one, which covers the seam of the mirrored
  // pairs.
  lotus: () => (
    <>
      <Halo r={88} />
      <Mirrored>
        <Path d="M0 42C34 64 74 54 96 24 60 10 24 18 0 42zC30 40 56 36 76 30" fill={green} />
        <Path d="M0 42C46 46 78 14 84-24 42-20 10 4 0 42z" fill={accentDeep} />
        <Path d="M0 42C44 24 58-20 48-58 14-38-4-2 0 42z" fill={red} />
        <Path d="M12 16C18-6 28-22 38-34M40 22C52 14 62 2 68-10M0 66q10 8 20 0t20 0" />
      </Mirrored>
      <Path d="M0 42C-38 8-28-42 0-76 28-42 38 8 0 42z" fill={accent} />
      <Path d="M0 22C-14 2-10-20 0-38 10-20 14 2 0 22z" fill={night} />
    </>
  ),
  // Each long point has a red half and a dark half. The corner (17, -17) of one is also the corner
  // (-17, -17) of the next after its quarter turn, so they meet without overlapping.
  compass: () => (
    <>
      <Circle r={74} fill={slate} />
      <Halo r={66} />
      <Circle r={57} fill={night} />
      <Ring count={4} d="M0 0-14-22 0-66 14-22z" fill={green} turn={45} />
      <Ring count={4} d="M0 0V-100L17-17z" fill={red} />
      <Ring count={4} d="M0 0V-100L-17-17z" fill={night} />
      <Circle r={8} fill={yellow} />
    </>
  ),
};

export type MotifName = keyof typeof MOTIFS;
