import { vignette } from '../drawing/grounds';
import { createPen, inked, type Ground, type Motif, type Style } from '../drawing/pen';
import { cycle } from '../drawing/random';
import { group, place, rect, SANS, sheet, text } from '../drawing/svg';
import { butterfly } from '../motifs/butterfly';
import { koi } from '../motifs/koi';
import { mandala } from '../motifs/mandala';
import { moon } from '../motifs/moon';
import { rose } from '../motifs/rose';
import { wave } from '../motifs/wave';
import type { Kind } from './kind';

type Campaign = readonly [headline: string, subline: string, Motif, Style, Ground];

const CAMPAIGNS: readonly [Campaign, ...Campaign[]] = [
  ['原创手稿季', '一人一图，只属于你', moon, 'fineLine', { paper: '#34141a', line: '#f0d3b0' }],
  ['第一次纹身', '动针之前，先读这一篇', mandala, 'dotwork', { paper: '#16181f', line: '#e6c687' }],
  ['东方传统', '本周精选作品', koi, 'vermilion', { paper: '#f1e4c8', line: '#231a15' }],
  ['夏日护理指南', '好好恢复，颜色更持久', wave, 'oldSchool', { paper: '#d8ebe6', line: '#10283f' }],
  ['同城好店', '找到懂你的纹身师', rose, 'oldSchool', { paper: '#f9e1d6', line: '#3a1a1e' }],
  ['水彩新风', '把颜色留在身上', butterfly, 'watercolour', { paper: '#eeeaf7', line: '#262245' }],
];

const USUAL_WIDTH = 1150;

/** A thin strip crops the design to keep its words legible. */
const scaleFor = (width: number) => (width > 2 * USUAL_WIDTH ? 1.6 : Math.min(1, width / USUAL_WIDTH));

export const banner: Kind = ({ serial, frame, random }) => {
  const [headline, subline, motif, style, ground] = cycle(CAMPAIGNS, serial);
  const pen = createPen(style, ground, random);
  const fromLeft = { 'text-anchor': 'start', 'letter-spacing': 4 };
  return [
    sheet(frame, pen.paper),
    place(
      { scale: scaleFor(frame.width) },
      inked(
        pen,
        group({ opacity: 0.08 }, place({ x: -520, y: 170, scale: 1.4 }, mandala(pen))),
        place({ x: 310, scale: 1.04 }, motif(pen)),
      ),
      text('QUORLIN', [-478, -92], 24, pen.line, { ...fromLeft, 'letter-spacing': 10, opacity: 0.7 }),
      text(headline, [-482, 8], 84, pen.line, fromLeft),
      rect([-478, 42], 64, 6, '#ff7700', { rx: 3 }),
      text(subline, [-478, 106], 34, pen.line, { ...fromLeft, 'font-family': SANS, 'font-weight': 400 }),
    ),
    vignette(frame, '#000000', 0.12),
  ];
};
