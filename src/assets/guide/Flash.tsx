/*
 * Keeps a set of small designs and offers them in two forms: a bare group to place inside another
 * drawing, and a picture of its own that wraps that group in Artwork. The motif's function is
 * called on render, inside a group that sets an ink outline and no fill. A shape that names no
 * fill is therefore just a line.
 */
import { Circle, G, Path } from 'react-native-svg';

import { Artwork, type PictureProps } from '../Artwork';
import { colors } from '../colors';

const { accent, accentSoft, blue, cream, green, ink, pink, red, white, yellow } = colors;

/**
 * Transforms apply from right to left: x is negated and then moved by 100, so 20 becomes 80 and
 * the middle line at 50 stays put.
 */
const MIRROR = 'translate(100 0) scale(-1 1)';

const MOTIFS = {
  // Leaves start at y 68, beneath a bloom that reaches 71, so they must be painted first.
  rose: () => (
    <>
      <Path
        d="M46 68C34 62 14 68 8 90c20 6 38-4 38-22zM54 68c12-6 32 0 38 22-20 6-38-4-38-22z"
        fill={green}
      />
      <Path d="M38 74 21 84M62 74l17 10" />
      <Path
        d="M50 12c8-6 22-2 24 10 12 2 17 16 10 26 5 12-4 25-17 23-7 11-27 11-34 0-13 2-22-11-17-23-7-10-2-24 10-26 2-12 16-16 24-10z"
        fill={red}
      />
      <Path d="M34 42c-4-24 36-24 32 0l-16 8z" fill={accentSoft} />
      <Path d="M29 35c-2 18 7 30 21 30s23-12 21-30c-6 7-13 10-21 10s-15-3-21-10z" fill={pink} />
      <Path d="M44 36c0-7 13-7 12 0M50 45c-6 4-9 9-9 17" />
    </>
  ),
  // The eye takes the inherited outline as well: 1.2 plus half of 3 gives a visible radius of 2.7.
  swallow: () => (
    <>
      <Path d="M40 40C32 28 32 16 38 6c8 8 14 18 16 30z" fill={cream} />
      <Path d="m6 46 16-6v9z" fill={yellow} />
      <Path
        d="M20 42c2-12 17-14 24-5 6-16 22-25 48-27-4 18-15 32-29 41 6 8 16 13 32 15l-21 5 10 22C70 85 62 76 56 69 34 71 20 60 20 42z"
        fill={blue}
      />
      <Path d="M21 49c4 13 15 22 35 20-5-13-20-21-35-20z" fill={accentSoft} />
      <Path d="M56 42 76 22M63 45l13-10" stroke={white} />
      <Circle cx={30} cy={41} r={1.2} fill={ink} />
    </>
  ),
  // Two arcs join the same end points, about 68 apart. The inner radius must stay above half of
  // that, about 34, or the renderer enlarges it to fit.
  moon: () => (
    <>
      <Path d="M52 10a41 41 0 1 0 36 58A35 35 0 0 1 52 10z" fill={yellow} />
      <Path d="M20 52c3 5 9 5 12 0M34 70c4 4 9 5 13 3" />
      <Path d="m74 18 4 11 11 4-11 4-4 11-4-11-11-4 11-4z" fill={accent} />
    </>
  ),
  // The sun is painted first so that the wave can rise in front of it.
  wave: () => (
    <>
      <Circle cx={76} cy={56} r={14} fill={red} />
      <Path d="M6 84C10 42 30 16 56 16c18 0 28 14 22 27-4-7-15-9-21-2-9 12 5 34 37 33v10z" fill={blue} />
      <Path d="M28 31C44 8 88 12 78 43c-3-6-8-7-12-6 0-6-6-8-11-5-2-6-9-6-13-1-4-4-10-4-14 0z" fill={white} />
      <Path d="M22 74c1-12 4-22 10-30M38 74c-2-10-1-18 3-26" stroke={white} />
    </>
  ),
  // The snow follows the slopes of the green peak, so the two paths have to move together.
  mountain: () => (
    <>
      <Circle cx={68} cy={30} r={17} fill={accent} />
      <Path d="m46 84 24-42 25 42z" fill={blue} />
      <Path d="M5 84 39 22l35 62z" fill={green} />
      <Path d="M27 44 39 22l13 23-7 5-6-7-6 6z" fill={white} />
      <Path d="m39 60-5 9 7 7" />
    </>
  ),
  // The arrow is one line across the whole box; the heart painted over it makes it seem to pass
  // through.
  heart: () => (
    <>
      <Path d="m12 88 76-74M88 14l-13 2M88 14l-2 13M12 88l1-10M12 88l10-1M18 82l1-10" />
      <Path d="M50 88C26 72 14 58 14 42c0-21 27-26 36-7 9-19 36-14 36 7 0 16-12 30-36 46z" fill={red} />
      <Path d="M6 50c28-8 60 8 88 0l-5 9 5 8c-28 8-60-8-88 0l5-9z" fill={cream} />
      <Path d="M23 41c0-6 4-10 9-10" stroke={white} />
      <Path d="M34 57h.1M50 58.5h.1M66 60h.1" strokeWidth={4.5} />
    </>
  ),
  // One side is drawn and then repeated through MIRROR; `undefined` leaves the first copy as it
  // is. The body comes last and covers the seam at x 50.
  butterfly: () => (
    <>
      {[undefined, MIRROR].map((transform, side) => (
        <G key={side} transform={transform}>
          <Path d="M48 52C28 48 14 62 20 80c6 14 26 0 28-28z" fill={pink} />
          <Path d="M48 50C42 26 20 12 7 18 2 42 20 60 48 50z" fill={accent} />
          <Circle cx={23} cy={35} r={6} fill={cream} />
          <Path d="M49 36c-1-10-4-17-10-21" />
        </G>
      ))}
      <Path d="M50 36v34" strokeWidth={7} />
    </>
  ),
  // Just the side petals and leaves are mirrored. The middle petal spans both halves and is
  // painted over them.
  lotus: () => (
    <>
      {[undefined, MIRROR].map((transform, side) => (
        <G key={side} transform={transform}>
          <Path d="M50 76C30 84 12 76 4 58c20-6 38 2 46 18z" fill={green} />
          <Path d="M50 76C26 72 14 54 16 30c22 4 34 22 34 46z" fill={accentSoft} />
        </G>
      ))}
      <Path d="M50 76C28 58 32 32 50 14c18 18 22 44 0 62z" fill={pink} />
      <Path d="M50 44v18M36 90h28" />
    </>
  ),
};

export type Motif = keyof typeof MOTIFS;

type Props = { motif: Motif; transform?: string };

/** A small tattoo design in a box of 100 by 100, for use inside a drawing. */
export function Flash({ motif, transform }: Props) {
  // The outline scales with the transform: at 0.46 the width of 3 is drawn as 1.38.
  return (
    <G transform={transform} fill="none" stroke={ink} strokeWidth={3}>
      {MOTIFS[motif]()}
    </G>
  );
}

export function FlashPicture({ motif, size = 48, style }: PictureProps & Pick<Props, 'motif'>) {
  // No transform is needed, since the viewBox is the design's own box of 100.
  return (
    <Artwork width={size} viewBox="0 0 100 100" style={style}>
      <Flash motif={motif} />
    </Artwork>
  );
}
