import type { AdSlot } from '@/app/ads/adSlots';
import { disposeList, type ListWithAds } from '@/app/ads/listAds';
import type { GalleryItem } from '@/app/records/pictureSet';
import { GalleryListType } from '../types';

/** The ad keys and events do not match the tabs' names: the host knows them so. */
export const GALLERY_TABS = [
  {
    tabIndex: 1,
    title: '新图',
    listType: GalleryListType.newest,
    adSlot: 'galleryListChoiceAdType',
    adCloseEvent: 'galleryListChoiceExpressMarqueeAd',
    tapEvent: undefined,
  },
  {
    tabIndex: 2,
    title: '热门',
    listType: GalleryListType.hot,
    adSlot: 'galleryListNewAdType',
    adCloseEvent: 'galleryListNewExpressMarqueeAd',
    tapEvent: 'gallery_hot',
  },
  {
    tabIndex: 3,
    title: '精选',
    listType: GalleryListType.featured,
    adSlot: 'galleryListHotAdType',
    adCloseEvent: 'galleryListHotExpressMarqueeAd',
    tapEvent: 'gallery_choice',
  },
] as const;

export type GalleryTab = (typeof GALLERY_TABS)[number];

export type GalleryRows = ListWithAds<GalleryItem>;

export const NO_ROWS: GalleryRows = { list: [], tempList: [] };

/** Appends a page, with the ad cells that fall into it. A slot without a spacing gives none. */
export function withPage(held: GalleryRows, page: GalleryItem[], slot: AdSlot = {}): GalleryRows {
  const { open, showIndex = 0, showSpace = 0 } = slot;
  if (!open || showSpace < 1) return { ...held, list: [...held.list, ...page] };
  return disposeList(held.list, [...page], held.tempList, showIndex, showSpace);
}
