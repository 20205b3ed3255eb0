/*
 * Draws a round studio badge: a motif inside two rings, with lettering bent along the band between
 * them. Odd serials use a dark ground and even ones a pale one.
 */
import { disc } from '../drawing/geometry';
import { NIGHT, PAPER } from '../drawing/grounds';
import { createPen, inked } from '../drawing/pen';
import { dotted, element, path, place, sheet, stroke, text } from '../drawing/svg';
import { motifAt } from '../motifs/motifs';
import type { Kind } from './kind';

export const logo: Kind = ({ serial, frame, random }) => {
  const pen =
    serial % 2
      ? createPen('blackwork', random.pick(NIGHT.grounds), random)
      : createPen('oldSchool', random.pick(PAPER.grounds), random);
  // The unfilled path is the baseline that the lettering refers to by id, so the ids must differ.
  // The upper arc has radius 168 with letters pointing outwards, the lower 194 with letters
  // pointing inwards, so both fill the same band.
  const lettering = (id: string, arc: string, words: string) => [
    path(arc, 'none', { id }),
    text(element('textPath', { href: `#${id}`, startOffset: '50%' }, words), [0, 0], 36, pen.line, {
      'letter-spacing': 12,
    }),
  ];
  // The dotted line is one unit longer than its gap of 364, so it yields just two dots, at -182
  // and 182, midway between the rings.
  return [
    sheet(frame, pen.paper),
    inked(
      pen,
      stroke(disc(212), 7),
      stroke(disc(152), 3),
      dotted('M-182 0H183', 12, 364),
      place({ scale: 0.72 }, motifAt(serial * 5)(pen)),
    ),
    lettering('above', 'M-168 0A168 168 0 0 1 168 0', 'TATTOO STUDIO'),
    lettering('below', 'M-194 0A194 194 0 0 0 194 0', `EST ${2008 + (serial % 14)}`),
  ];
};
