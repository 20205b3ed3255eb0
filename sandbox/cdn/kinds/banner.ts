/*
 * Draws campaign banners with words at the left and a motif at the right. The second part of the
 * key chooses a list of campaigns, and the serial chooses one campaign from it, which brings its
 * own words, motif, pen style and colours. Words and motif share one scaled layout, while the
 * sheet and the vignette are sized by the frame itself.
 */
import { cycle } from '../../seed/lists';
import { vignette } from '../drawing/grounds';
import { createPen, inked, type Ground, type Motif, type Style } from '../drawing/pen';
import { group, place, rect, SANS, sheet, text } from '../drawing/svg';
import { butterfly } from '../motifs/butterfly';
import { koi } from '../motifs/koi';
import { mandala } from '../motifs/mandala';
import { moon } from '../motifs/moon';
import { rose } from '../motifs/rose';
import { wave } from '../motifs/wave';
import { cartridges, machine, powerSupply } from './goods';
import type { Kind } from './kind';

/**
 * The ground's line colour also letters the words straight onto its paper colour, so the two must
 * contrast.
 */
type Campaign = readonly [headline: string, subline: string, Motif, Style, Ground];

const CAMPAIGNS: readonly [Campaign, ...Campaign[]] = [
  ['原创手稿季', '一人一图，只属于你', moon, 'fineLine', { paper: '#34141a', line: '#f0d3b0' }],
  ['第一次纹身', '动针之前，先读这一篇', mandala, 'dotwork', { paper: '#16181f', line: '#e6c687' }],
  ['东方传统', '本周精选作品', koi, 'vermilion', { paper: '#f1e4c8', line: '#231a15' }],
  ['夏日护理指南', '好好恢复，颜色更持久', wave, 'oldSchool', { paper: '#d8ebe6', line: '#10283f' }],
  ['同城好店', '找到懂你的纹身师', rose, 'oldSchool', { paper: '#f9e1d6', line: '#3a1a1e' }],
  ['水彩新风', '把颜色留在身上', butterfly, 'watercolour', { paper: '#eeeaf7', line: '#262245' }],
];

/** For keys such as "banner-mall-1". */
const SHOP_CAMPAIGNS: Record<string, typeof CAMPAIGNS | undefined> = {
  mall: [
    ['器材上新', '正品直供，满200包邮', machine, 'oldSchool', { paper: '#ffe0c2', line: '#3a1a0e' }],
    ['耗材囤货节', '针嘴色料，一次备齐', cartridges, 'oldSchool', { paper: '#d8ebe6', line: '#10283f' }],
    ['超级会员', '全场会员价，每月包邮券', powerSupply, 'oldSchool', { paper: '#f6e7bd', line: '#231a15' }],
  ],
  sticker: [
    ['先贴再纹', '草本纹身贴，可留两周', butterfly, 'watercolour', { paper: '#eeeaf7', line: '#262245' }],
    ['夏日新图', '满49减5，满29包邮', rose, 'oldSchool', { paper: '#f9e1d6', line: '#3a1a1e' }],
  ],
};

/**
 * Layout width at full size. A frame 690 wide gives scale 0.6, widths from 1150 to 2300 give 1,
 * and 2400 gives 1.5.
 */
const USUAL_WIDTH = 1150;

/** A thin strip enlarges the words to keep them legible. */
const scaleFor = (width: number) => (width > 2 * USUAL_WIDTH ? 1.5 : Math.min(1, width / USUAL_WIDTH));

export const banner: Kind = ({ name, serial, frame, random }) => {
  // "banner-mall-1" finds the "mall" list; "banner-3" looks up "3", finds nothing and falls back
  // to the general campaigns.
  const campaigns = SHOP_CAMPAIGNS[name.split('-')[1] ?? ''] ?? CAMPAIGNS;
  const [headline, subline, motif, style, ground] = cycle(campaigns, serial);
  const pen = createPen(style, ground, random);
  // The motif is divided by this scale when it exceeds 1, so on a strip only the words grow: 1.5
  // times 1.04 / 1.5 is still 1.04. At 0.6 the motif shrinks along with the words.
  const scale = scaleFor(frame.width);
  // Spread before other attributes, so a later letter spacing, such as the 10 on the top line,
  // overrides this 4.
  const fromLeft = { 'text-anchor': 'start', 'letter-spacing': 4 };
  return [
    sheet(frame, pen.paper),
    place(
      { scale },
      inked(
        pen,
        group({ opacity: 0.08 }, place({ x: -520, y: 170, scale: 1.4 }, mandala(pen))),
        place({ x: 310, scale: 1.04 / Math.max(1, scale) }, motif(pen)),
      ),
      text('QUORLIN', [-478, -92], 24, pen.line, { ...fromLeft, 'letter-spacing': 10, opacity: 0.7 }),
      text(headline, [-482, 8], 84, pen.line, fromLeft),
      rect([-478, 42], 64, 6, '#ff7700', { rx: 3 }),
      text(subline, [-478, 106], 34, pen.line, { ...fromLeft, 'font-family': SANS, 'font-weight': 400 }),
    ),
    vignette(frame, '#000000', 0.12),
  ];
};
