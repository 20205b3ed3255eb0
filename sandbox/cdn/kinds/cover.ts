import { NIGHT, penFor, vignette } from '../drawing/grounds';
import { inked } from '../drawing/pen';
import { group, place, sheet, stamp } from '../drawing/svg';
import { mandala } from '../motifs/mandala';
import { motifAt } from '../motifs/motifs';
import type { Kind } from './kind';

/** Always dark and without words: screens lay white text over covers. */
export const cover: Kind = ({ serial, frame, random }) => {
  const pen = penFor(NIGHT, random);
  const corners = [-1, 1].map((side) => ({ x: (side * frame.width) / 2, y: side * 150, scale: 1.1 }));
  return [
    sheet(frame, pen.paper),
    inked(
      pen,
      group({ opacity: 0.22 }, stamp(corners, mandala(pen))),
      group({ opacity: 0.85 }, place({ scale: 0.95 }, motifAt(serial)(pen))),
    ),
    vignette(frame, '#000000', 0.5),
  ];
};

/** A wide cover whose motif keeps to the right, for words that stand at the left. */
export const backdrop: Kind = ({ serial, frame, random }) => {
  const pen = penFor(NIGHT, random);
  const motif = place({ x: frame.width * 0.26, scale: 0.74 }, motifAt(serial)(pen));
  return [sheet(frame, pen.paper), inked(pen, motif)];
};
