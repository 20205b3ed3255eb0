/*
 * Draws a finished tattoo or a sketch by putting one motif on skin, paper or a dark ground. The
 * surface supplies the pen and adds its finish over the design.
 */
import { NIGHT, PAPER, penFor, SKIN, type Surface } from '../drawing/grounds';
import { inked } from '../drawing/pen';
import { place, sheet } from '../drawing/svg';
import { motifAt, motifNamedIn } from '../motifs/motifs';
import type { Commission, Kind } from './kind';

function drawOn(surface: Surface, { name, serial, frame, random }: Commission) {
  const pen = penFor(surface, random);
  const motif = motifNamedIn(name) ?? motifAt(serial);
  const design = inked(pen, motif(pen));
  // A design with lettering is not mirrored, because its words would read backwards.
  const flip = !design.includes('<text') && random.chance(0.5);
  return [
    sheet(frame, pen.paper),
    place({ flip, scale: surface === SKIN ? 0.96 : 1 }, design),
    surface.finish(frame, pen),
  ];
}

export const work: Kind = (commission) =>
  drawOn(commission.random.pick([SKIN, SKIN, PAPER, PAPER, NIGHT]), commission);

export const sketch: Kind = (commission) => drawOn(PAPER, commission);
