import { inGroupsOf } from '@/app/lists';
import type { GalleryItem } from '@/app/records/pictureSet';

export const WORKS = '作品';
export const MORE_WORKS = '更多纹身师作品';

export interface WorkSection {
  title: string;
  data: GalleryItem[];
}

export const worksUnder = (sections: WorkSection[], title: string) =>
  sections.find((section) => section.title === title)?.data ?? [];

/** Adds a page to the section of this title, or opens one for it. An empty page opens none. */
export function withWorks(sections: WorkSection[], title: string, page: GalleryItem[]): WorkSection[] {
  return [WORKS, MORE_WORKS]
    .map((each) => ({ title: each, data: [...worksUnder(sections, each), ...(each === title ? page : [])] }))
    .filter(({ data }) => data.length > 0);
}

/** Where the page after these works starts. The server wants empty texts for a first page. */
export function cursorAfter(works: GalleryItem[]) {
  const last = works.at(-1);
  return last ? { time: last.updated, refreshed: last.refreshed } : { time: '', refreshed: '' };
}

/** A sectioned list has no columns, so each of its rows holds two works. */
export const inPairs = ({ title, data }: WorkSection) => ({
  title,
  data: inGroupsOf(2, data),
});
