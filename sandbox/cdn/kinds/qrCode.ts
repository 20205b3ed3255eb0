import { colors } from '@/assets/colors';
import { times } from '../drawing/geometry';
import { path, place, rect, sheet, stamp, text } from '../drawing/svg';
import type { Kind } from './kind';

const SIDE = 29;
const MODULE = 14;
const FAR = SIDE - 7;

const isReserved = (x: number, y: number) =>
  Math.min(x, y) < 8 && (Math.max(x, y) < 8 || Math.max(x, y) >= FAR - 1);

/** It has the look of a QR code and encodes nothing. */
export const qrCode: Kind = ({ frame, random }) => {
  const modules = times(SIDE, (y) =>
    times(SIDE, (x) => (!isReserved(x, y) && random.chance(0.5) ? `M${x} ${y}h1v1h-1z` : '')),
  );
  return [
    sheet(frame, colors.white),
    place(
      { x: (-SIDE * MODULE) / 2, y: (-SIDE * MODULE) / 2, scale: MODULE },
      path(modules.flat().join(''), colors.night),
      stamp([{}, { x: FAR }, { y: FAR }], path('M0 0h7v7H0zM1 1v5h5V1zM2 2h3v3H2z', colors.night)),
    ),
    rect([-46, -46], 92, 92, colors.accent, { rx: 20, stroke: colors.white, 'stroke-width': 10 }),
    text('Q', [0, 19], 58, colors.white),
  ];
};
