/** The host's switch for one place where an ad may appear. A missing field counts as 0. */
export interface AdSlot {
  /** 0 for no ad, otherwise the provider whose view draws it. */
  open?: number;
  /** In a list, the number of items before the first ad. */
  showIndex?: number;
  /** In a list, the number of items between two later ads. */
  showSpace?: number;
}

export interface AdOnOff {
  feedDetailAdType?: AdSlot;
  searchAdType?: AdSlot;
  galleryDetailAdType?: AdSlot;
  freeManuscriptAdType?: AdSlot;
  feedListHotAdType?: AdSlot;
  feedListNewAdType?: AdSlot;
  feedListChoiceAdType?: AdSlot;
  galleryListHotAdType?: AdSlot;
  galleryListNewAdType?: AdSlot;
  galleryListChoiceAdType?: AdSlot;
}
