/*
 * Flattens a page of the discover response into rows tagged by `kind`, with the sections first and
 * the video posts last.
 */
import type { Feed } from '@/app/records/feed';
import type { FindPage } from '../types';

/**
 * This order is the order of the rows on the page.
 */
const SECTIONS = ['recommendInterLocution', 'banner', 'TattooKnow', 'WonderfulFeed'] as const;

/**
 * Looking the mapped type up by its own keys yields a union, so checking `kind` also narrows
 * `data`.
 */
type SectionRow = {
  [Kind in (typeof SECTIONS)[number]]: { kind: Kind; data: NonNullable<FindPage[Kind]> };
}[(typeof SECTIONS)[number]];

export type HubRow = SectionRow | { kind: 'videoFeedTitle' } | { kind: 'videoFeed'; data: Feed };

export const videoRows = (posts: Feed[] = []) => posts.map((data): HubRow => ({ kind: 'videoFeed', data }));

/** The rows of the first page. An empty list of posts still gets its title. */
export function hubRows(page: FindPage): HubRow[] {
  // Only missing sections are dropped; an empty array is truthy and keeps its row.
  const sections = SECTIONS.filter((kind) => page[kind]).map(
    (kind) => ({ kind, data: page[kind] }) as SectionRow,
  );
  return page.list ? [...sections, { kind: 'videoFeedTitle' }, ...videoRows(page.list)] : sections;
}
