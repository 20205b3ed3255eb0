import { toQR } from 'toqr';
import { colors } from '@/assets/colors';
import { path, place, sheet } from '../drawing/svg';
import type { Kind } from './kind';

/** Of the frame's width; the rest is the blank margin that scanners need. */
const COVERAGE = 0.84;

/** "qrcode-of-TEXT" holds that text, and any other key itself. */
export const qrCode: Kind = ({ name, frame }) => {
  const modules = toQR(name.replace(/^qrcode-of-/, ''));
  const side = Math.sqrt(modules.length);
  const squares = Array.from(modules, (isDark, index) =>
    isDark ? `M${index % side} ${Math.floor(index / side)}h1v1h-1z` : '',
  );
  const width = COVERAGE * Math.min(frame.width, frame.height);
  return [
    sheet(frame, colors.white),
    place({ x: -width / 2, y: -width / 2, scale: width / side }, path(squares.join(''), colors.night)),
  ];
};
