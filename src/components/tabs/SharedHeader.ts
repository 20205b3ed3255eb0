import { createContext } from 'react';
import { Animated, type FlatList } from 'react-native';

type PageList = Pick<FlatList, 'scrollToOffset'>;

/** Ties the lists of a tab view to the header they share: the list in front moves it, and the others keep up. */
export class SharedHeader {
  readonly translateY = new Animated.Value(0);
  /** What a pull on the header itself does. */
  onPull?: () => void;

  private readonly pages = new Map<number, { list: PageList; offset: number }>();
  private activePage = 0;
  /** How far the header can scroll away, and how far it has. */
  private range = 0;
  private collapsed = 0;

  get activeOffset() {
    return this.pages.get(this.activePage)?.offset ?? 0;
  }

  update(activePage: number, range: number, onPull?: () => void) {
    this.onPull = onPull;
    this.activePage = activePage;
    if (range === this.range) return;
    this.range = range;
    this.follow(this.activeOffset);
  }

  addPage(page: number, list: PageList) {
    this.pages.set(page, { list, offset: 0 });
    return () => void this.pages.delete(page);
  }

  /** Answers whether the page is the one in front. */
  noteScroll(page: number, offset: number): boolean {
    const entry = this.pages.get(page);
    if (entry) entry.offset = offset;
    if (page === this.activePage) this.follow(offset);
    return page === this.activePage;
  }

  /** Brings a page's first row up to the header, unless both are already scrolled past. */
  align(page: number) {
    const entry = this.pages.get(page);
    if (!entry || Math.min(Math.max(entry.offset, 0), this.range) === this.collapsed) return;
    entry.offset = this.collapsed;
    entry.list.scrollToOffset({ offset: this.collapsed, animated: false });
  }

  scrollTo(offset: number, animated = false) {
    this.pages.get(this.activePage)?.list.scrollToOffset({ offset: Math.max(offset, 0), animated });
  }

  private follow(offset: number) {
    const collapsed = Math.min(Math.max(offset, 0), this.range);
    if (collapsed === this.collapsed) return;
    this.collapsed = collapsed;
    this.translateY.setValue(-collapsed);
    for (const page of this.pages.keys()) if (page !== this.activePage) this.align(page);
  }
}

export interface CollapsiblePage {
  header: SharedHeader;
  page: number;
  isInFront: boolean;
  /** The room to leave for header and tab bar. */
  inset: number;
  /** The content height with which even a short list can scroll the header away. */
  minHeight: number;
  refreshing: boolean;
  onRefresh?: () => void;
}

export const CollapsiblePageContext = createContext<CollapsiblePage | undefined>(undefined);
