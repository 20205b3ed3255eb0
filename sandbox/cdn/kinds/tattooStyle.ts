/*
 * Draws pictures for tattoo styles: a dark tile with a title, a dark banner without one, or the
 * title alone. The serial selects the style, which supplies both words and motif.
 */
import { cycle } from '../../seed/lists';
import { TATTOO_STYLES } from '../../seed/tattooStyles';
import { NIGHT, vignette } from '../drawing/grounds';
import { createPen, inked } from '../drawing/pen';
import { place, sheet, text } from '../drawing/svg';
import { motifAt, motifNamedIn } from '../motifs/motifs';
import type { Kind } from './kind';

const WORDS = '#ffffff';

/** For the keys "style-tile-N", "style-banner-N" and "style-title-N". */
export const tattooStyle: Kind = ({ name, serial, frame, random }) => {
  const [title, motifName] = cycle(TATTOO_STYLES, serial);
  const left = -frame.width / 2;
  const fromLeft = { 'text-anchor': 'start' };
  // Returns before any sheet is drawn, so the title has no background of its own.
  if (name.includes('title')) return text(title, [left, 150], 400, WORDS, fromLeft);

  const pen = createPen('fineLine', random.pick(NIGHT.grounds), random);
  // A motif name that is not recognised falls back to a motif chosen by serial.
  const design = inked(pen, (motifNamedIn(motifName) ?? motifAt(serial))(pen));
  const isTile = name.includes('tile');
  return [
    sheet(frame, pen.paper),
    place(isTile ? { x: 190, scale: 0.9 } : { x: 130, y: -50, scale: 0.66 }, design),
    vignette(frame, '#000000', 0.4),
    isTile && text(title, [left + 44, 170], title.length > 4 ? 66 : 88, WORDS, fromLeft),
  ];
};
