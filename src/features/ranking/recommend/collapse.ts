/** How far the header shrinks, in design units. */
const RANGE = 74;

/** The header's measures at a scroll offset, in a window that is `scale` times the design's width. */
export function collapsedHeader(offset: number, scale: number) {
  const y = offset >= RANGE * scale ? RANGE : Math.max(0, offset);
  const share = y / RANGE;
  // In a wide window `y` runs past the range before it is pinned.
  const grey = (fall: number) => {
    const level = Math.round(Math.max(0, 255 - fall * share));
    return `rgb(${level},${level},${level})`;
  };
  return {
    height: (246 - y) * scale,
    pictureTop: -180 * share * scale,
    nameTop: (128 - 60 * share) * scale,
    tabsTop: (200 - 75 * share) * scale,
    nameColor: grey(223),
    pinyinColor: grey(85),
    isOverPicture: y <= (30 / 37) * scale,
  };
}

/** Beyond this offset nothing changes. */
export const collapseEnd = (scale: number) => RANGE * scale;
