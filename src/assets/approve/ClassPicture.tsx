/*
 * Draws one of three scenes with the caller's motif set into it. `ClassPicture` looks the scene up
 * in `SCENES`, calls it with the motif and frames the result in an `Artwork`.
 */
import { Path, Rect } from 'react-native-svg';

import { Artwork } from '../Artwork';
import { colors } from '../colors';
import { Flash, type Motif } from '../guide/Flash';
import { Inked, Machine, Owl, Sticker } from '../guide/parts';
import { ShopFront } from '../placeholders/ShopFront';

/** Each in a box of 170 by 140. */
const SCENES = {
  school: (motif: Motif) => (
    <>
      <ShopFront transform="translate(8 22) scale(1.8)" />
      <Sticker motif={motif} transform="translate(130 94) scale(0.58)" />
    </>
  ),
  // The board's square spans 80 to 164 across and 16 to 100 down. The motif's origin at (87, 23)
  // lies 7 units inside its corner, so the two have to move together.
  teacher: (motif: Motif) => (
    <>
      <Inked transform="translate(122 58)">
        <Path d="m-22 40-8 34M22 40l8 34" stroke={colors.accentSoft} strokeWidth={4} />
        <Rect x={-42} y={-42} width={84} height={84} rx={6} />
      </Inked>
      <Flash motif={motif} transform="translate(87 23) scale(0.7)" />
      <Owl transform="translate(0 24) scale(0.92)" waving />
    </>
  ),
  practice: (motif: Motif) => (
    <>
      <Sticker motif={motif} transform="translate(76 74) scale(0.95)" />
      <Machine transform="translate(132 14) rotate(24) scale(0.85)" />
    </>
  ),
};

export type ClassScene = keyof typeof SCENES;

/** A scene from a tattoo school, around one design. */
export function ClassPicture({ scene, motif, width }: { scene: ClassScene; motif: Motif; width: number }) {
  // The height keeps the box's proportions, 140/170 = 14/17, so a width of 340 gives a height of
  // 280 and no empty bars.
  return (
    <Artwork width={width} height={(width * 14) / 17} viewBox="0 0 170 140">
      {SCENES[scene](motif)}
    </Artwork>
  );
}
