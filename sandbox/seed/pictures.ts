/** Gives the address of a picture's key. An address stays as it is. */
export type Cdn = (keyOrUrl: string) => string;

/** What the CDN can draw, with the element and style that tags call it by. */
export const motifs = {
  koi: { element: '锦鲤', style: '新传统' },
  rose: { element: '玫瑰', style: '水彩' },
  mountain: { element: '山水', style: '水墨' },
  moth: { element: '飞蛾', style: '欧美写实' },
  peony: { element: '牡丹', style: '老传统' },
  swallow: { element: '燕子', style: 'Old School' },
  mandala: { element: '曼陀罗', style: '点刺' },
  wave: { element: '浪花', style: '老传统' },
  butterfly: { element: '蝴蝶', style: '水彩' },
  snake: { element: '蛇', style: '新传统' },
  lotus: { element: '莲花', style: '水墨' },
  compass: { element: '罗盘', style: '几何' },
  moon: { element: '月亮', style: '点刺' },
  dagger: { element: '匕首', style: 'Old School' },
  feather: { element: '羽毛', style: '图腾' },
  sprig: { element: '植物', style: '小清新' },
};

export type Motif = keyof typeof motifs;

const sizes = { tall: '750X1000', square: '800X800', wide: '1000X700' };

export type Shape = keyof typeof sizes;

/** The key of a tattoo photo. Each `variant` is another drawing of the motif. */
export const art = (motif: Motif, variant: number, shape: Shape = 'tall') =>
  `work-${motif}-${variant}_W_${sizes[shape]}`;

/** The key of a design on paper. */
export const sketch = (motif: Motif, variant: number, shape: Shape = 'tall') =>
  `sketch-${motif}-${variant}_W_${sizes[shape]}`;

export const tagOf = (motif: Motif) => `${motifs[motif].style}#${motifs[motif].element}`;

export const genreTagsOf = (motif: Motif) =>
  `styleTags:${motifs[motif].style}##elementTags:${motifs[motif].element}`;
