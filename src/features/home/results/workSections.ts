import type { GalleryItem } from '@/app/records/pictureSet';

export const WORKS = '作品';
export const MORE_WORKS = '更多纹身师作品';

export interface WorkSection {
  title: string;
  data: GalleryItem[];
}

export const worksUnder = (sections: WorkSection[], title: string) =>
  sections.find((section) => section.title === title)?.data ?? [];

/** Adds a page to the last section, or opens a new one for it. An empty page opens none. */
export function withWorks(sections: WorkSection[], title: string, page: GalleryItem[]): WorkSection[] {
  if (page.length === 0) return sections;
  const earlier = sections.filter((section) => section.title !== title);
  return [...earlier, { title, data: [...worksUnder(sections, title), ...page] }];
}

/** Where the page after these works starts. The server wants empty texts for a first page. */
export function cursorAfter(works: GalleryItem[]) {
  const last = works.at(-1);
  return last ? { time: last.updated, refreshed: last.refreshed } : { time: '', refreshed: '' };
}

/** A sectioned list has no columns, so each of its rows holds two works. */
export const inPairs = ({ title, data }: WorkSection) => ({
  title,
  data: Array.from({ length: Math.ceil(data.length / 2) }, (_, row) => data.slice(2 * row, 2 * row + 2)),
});
