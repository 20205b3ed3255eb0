/*
 * Draws the pictures of the contest. The second part of the key picks a painter from a table, and
 * its shapes go on top of a sheet in the stage colour. A key that names no painter gives the bare
 * sheet.
 */
import { stageColor } from '@/assets/workVote/contestColors';
import { metals, type Metal } from '@/assets/colors';
import { cycle } from '../../seed/lists';
import { createPen, inked } from '../drawing/pen';
import { circle, path, place, rect, ring, SANS, sheet, text, type Markup } from '../drawing/svg';
import { koi } from '../motifs/koi';
import type { Commission, Kind } from './kind';

const { light, main } = metals.gold;
const PLAIN = { 'font-family': SANS, 'font-weight': 400 };
const SPACED = { 'letter-spacing': 6 };

/**
 * A heading and two lines that are broken by hand, since SVG text does not wrap. The longest line
 * has 13 full-width characters, about 273 units at size 21, on a card 400 wide.
 */
const RULES = [
  ['参赛作品', '须在上传期内独立完成', '照片和视频均须包含参赛编号'],
  ['评委打分', '百分制，去掉一个最高分', '和一个最低分后取平均分'],
  ['大众投票', '投票期间只展示大众排名', '投票结束后公布综合得分'],
  ['奖项与积分', '每组前三名获得奖杯和积分', '总积分最高者为全国总冠军'],
] as const;

/**
 * The height given here must match that of the cup or disc in front, or the rays spread from the
 * wrong point.
 */
const rays = (y: number) => place({ y }, ring(18, 0, path('M0 0-70-900h140z', main, { opacity: 0.07 })));

function cup(metal: Metal): Markup {
  const tone = metals[metal];
  // Handles and stem come first so that later parts hide their ends: the bowl covers the handles'
  // lower ends, and the base, from 106 to 130, covers the stem's foot at 110.
  return [
    path('M-72-96h-46c0 56 22 84 64 94M72-96h46c0 56-22 84-64 94', 'none', {
      stroke: tone.deep,
      'stroke-width': 12,
    }),
    path('M-14 30h28v50l30 30h-88l30-30z', tone.deep),
    path('M-80-124H80v70C80 6 44 42 0 42S-80 6-80-54z', tone.main),
    path(
      'M-88-136H88v16H-88zM-60 106H60v24H-60zM0-92q0 36 36 36Q0-56 0-20q0-36-36-36Q0-56 0-92z',
      tone.light,
    ),
  ];
}

const PICTURES: Record<string, ((commission: Commission) => Markup) | undefined> = {
  // The koi's pen is made for pale paper, so a disc of that paper separates it from the stage
  // colour. At scale 0.68 the disc's radius of 150 holds a motif reaching about 220 units.
  banner({ random }) {
    const pen = createPen('vermilion', { paper: '#f1e4c8', line: '#231a15' }, random);
    return [
      rays(-30),
      circle([0, -30], 150, pen.paper, { stroke: main, 'stroke-width': 5 }),
      inked(pen, place({ y: -30, scale: 0.68 }, koi(pen))),
      text('VANTERO', [0, 180], 48, main, SPACED),
      text('全国纹身艺术大赛', [0, 228], 34, light, SPACED),
      text('第四届 · 以针为笔，同台竞技', [0, 268], 17, light, PLAIN),
    ];
  },
  awards: () => [
    rays(0),
    place({ x: 330, scale: 1.2 }, cup('gold')),
    text('为好作品投一票', [-150, 20], 84, main),
    text('每组前三名获得奖杯与手艺认证', [-150, 100], 38, light, PLAIN),
  ],
  // Covers the stage sheet with gold. Four characters at size 240 need a frame at least 960 wide.
  button: ({ frame }) => [
    sheet(frame, main),
    text('评选规则', [0, 85], 240, stageColor, { 'font-family': SANS }),
  ],
  // Cards are 290 tall and start 350 apart, which leaves gaps of 60. The fourth starts at 570 and
  // ends at 860, so another rule needs a taller frame.
  rules: () => [
    rays(-760),
    place({ y: -760, scale: 0.8 }, cup('gold')),
    text('评选规则', [0, -570], 48, main, SPACED),
    RULES.map(([heading, first, second], index) =>
      place(
        { y: -480 + index * 350 },
        rect([-200, 0], 400, 290, '#22242b', { rx: 14 }),
        text(`0${index + 1}`, [0, 66], 30, main),
        text(heading, [0, 120], 32, light, SPACED),
        text(first, [0, 186], 21, '#ffffff', PLAIN),
        text(second, [0, 226], 21, '#ffffff', PLAIN),
      ),
    ),
  ],
  trophy: ({ serial }) => [
    rays(0),
    place({ scale: 1.3 }, cup(cycle(['bronze', 'gold', 'silver'] as const, serial))),
  ],
};

/** The contest's own pictures, such as "contest-banner" and "contest-trophy-1". */
export const contest: Kind = (commission) => [
  sheet(commission.frame, stageColor),
  PICTURES[commission.name.split('-')[1] ?? '']?.(commission) ?? false,
];
