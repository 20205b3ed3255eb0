import { createRef, type ReactElement, type ReactNode } from 'react';
import { View, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { sentLength } from '@/app/http/encoding';
import type { Listed } from '@/app/http/paging';
import type { Envelope } from '@/app/http/response';
import { notYetHeld } from '@/app/lists';
import type { RouteName } from '@/app/navigation/routeParams';
import { sameId, type Id } from '@/app/records/common';
import { windowHeight } from '../metrics';
import { LAYOUT_MS, PageList, type PageListHandle } from '../tabs/TabPage';
import { InitScreen, type LoadState } from './InitScreen';
import { ListFooter, StateText } from './LoadStates';
import type { Patch } from './ScreenBase';

/** The pause before a page is asked for again from a scroll event. */
export const PAGE_REST_MS = 1000;

/** So many pages in a row may hold nothing to show. A list that pages by its last row would ask for the same one for ever. */
export const MOST_BLANK_PAGES = 5;

export type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** The ids by which the row of a post or a work knows that it is gone. */
export interface RowSubject {
  _id?: Id;
  /** The work that a post shows, which takes the post with it. */
  productId?: Id;
}

/** What `renderItem` is given. */
export interface Row<Item> {
  item: Item;
  index: number;
}

export interface PagingState<Item> {
  list: Item[];
  /** For subclasses that regroup their rows: the number of raw items received, deleted ones included. */
  listCount: number;
  hasMore: boolean;
  isMoreLoading: boolean;
  /** Whether the list can be scrolled. */
  enable: boolean;
}

export type ListPatch<Item, State = object> = Patch<LoadState & PagingState<Item>, State>;

/** The paging cycle, and all else that the list bases share whatever view draws their rows. */
export abstract class PagedScreen<
  Route extends RouteName,
  Item,
  State extends object,
  Props extends object,
> extends InitScreen<Route, State, Props, PagingState<Item>> {
  private readonly pageList = createRef<PageListHandle>();
  private isPageAwaited?: () => boolean;
  /** The entries left out of the rows held: deleted records, and rows sent again. The server counts them too. */
  private omittedCount = 0;
  private blankPages = 0;
  /** The last page brought nothing, so the list does not ask for another by itself. */
  private hasStalled = false;
  /** The content's. 0 before the list is drawn, and while it is hidden. */
  private drawnHeight = 0;
  /** False for a moment after a page that brought nothing, so that a burst of scroll events does not send as many requests. */
  protected hasRested = true;

  /** The rows of one page. Override it unless they are the payload, its `list`, or a `list` beside it. */
  getRows(envelope: Envelope): Item[] | undefined {
    if (Array.isArray(envelope.data)) return envelope.data;
    const { data, list } = envelope as Envelope<Listed<Item>> & Listed<Item>;
    return data?.list ?? list;
  }

  /** Whether a further page follows this one. */
  getHasMore(envelope: Envelope, _rows: Item[]): boolean {
    return !!envelope.hasMore;
  }

  override onRefreshSuccess(envelope: Envelope): ListPatch<Item, State> {
    this.omittedCount = 0;
    return this.withPage([], envelope);
  }

  onLoadMoreSuccess(envelope: Envelope): ListPatch<Item, State> {
    return this.withPage(this.state.list, envelope);
  }

  onLoadMoreFailed(_envelope: Envelope): ListPatch<Item, State> {
    return {};
  }

  canLoadMore(): boolean {
    return true;
  }

  /** The post or the work that a row is about. Override it where the row is not that record itself. */
  getSubject(row: Item): RowSubject | undefined {
    return row as RowSubject;
  }

  override componentDidMount() {
    super.componentDidMount();
    this.listen('PublishThenScrollTop', (change) => this.dropRows(change._id, ['_id']));
    this.listen('productChanged', (change) => this.dropRows(change?.deletedId, ['_id', 'productId']));
    this.listen('visitRows', (visit) => this.state.list.forEach((row) => visit(this.getSubject(row))));
  }

  override async onRefresh() {
    // The page that is on its way will be dropped.
    if (this.isPageAwaited) void this.patchPaging({ isMoreLoading: false });
    const isOk = await super.onRefresh();
    if (isOk) {
      this.passBlankPage({ rows: 0, read: 0 });
      // Rows as high as those before change no size.
      const { drawnHeight } = this;
      this.after(LAYOUT_MS, () => this.drawnHeight === drawnHeight && this.fillWindow());
    }
    return isOk;
  }

  async onLoadMore(): Promise<void> {
    if (!this.canLoadMore() || !this.state.hasMore || !this.showsCurrentQuery) return;
    if (this.refreshIsRunning || this.isPageAwaited?.()) return;
    const isCurrent = this.watchForRefresh();
    this.isPageAwaited = isCurrent;
    await this.patchPaging({ isMoreLoading: true });
    if (!isCurrent()) return;

    const res = await this.request(true, this.nextOffset);
    if (!isCurrent()) return;

    const before = { rows: this.rowCount(), read: this.readCount };
    const patch = this.readReply(() =>
      res.isOk ? this.onLoadMoreSuccess(res.data) : this.onLoadMoreFailed(res.data),
    );
    await this.patchPaging({ isMoreLoading: false, ...patch });
    if (this.isPageAwaited === isCurrent) this.isPageAwaited = undefined;
    if (res.isOk && patch) this.passBlankPage(before);
    else this.hasStalled = true;
    if (!this.hasStalled) return;
    this.hasRested = false;
    this.after(PAGE_REST_MS, () => (this.hasRested = true));
  }

  /** `onLoadMore` as a handler. */
  readonly loadMore = () => void this.onLoadMore();

  abstract scrollToTop(): void;

  /** `reInit` from the top. */
  readonly reloadFromTop = () => {
    this.scrollToTop();
    this.reInit();
  };

  /**
   * For another filter, word or order chosen on the screen: it opens at the top. Until its first page is here, the rows shown
   * are those of the query before, so no further page is asked for.
   */
  readonly requery = () => {
    this.beginQuery();
    this.scrollToTop();
    this.pull();
  };

  setEnable({ res }: { res: boolean }) {
    void this.patchPaging({ enable: res });
  }

  /** A view above the rows, which scrolls with them. */
  _getHeaderComponent(): ReactElement | null {
    return null;
  }

  _getSeparatorHeight(): number {
    return 0;
  }

  getEmptyText(): string {
    return '没有更多数据';
  }

  getListFooterLoadingText(): string {
    return '加载中...';
  }

  getListFooterNoMoreText(): string {
    return '没有更多数据';
  }

  renderEmpty(): ReactElement | null {
    return <StateText>{this.getEmptyText()}</StateText>;
  }

  renderListFooter(): ReactElement | null {
    return this.state.list.length > 0 ? <ListFooter text={this.footerText()} /> : null;
  }

  _onScroll(_event: ScrollEvent) {}

  _onScrollBeginDrag(_event: ScrollEvent) {}

  _onScrollEndDrag(_event: ScrollEvent) {}

  _onMomentumScrollEnd(_event: ScrollEvent) {}

  abstract override renderSuccessBody(): ReactNode;

  protected override renderLoaded(): ReactNode {
    return <PageList ref={this.pageList}>{this.renderSuccessBody()}</PageList>;
  }

  /** Every scroll that code asks for goes through here, as a tab that nobody has seen does not draw its list yet. */
  protected scroll(move: () => void) {
    if (this.pageList.current) this.pageList.current.scroll(move);
    else move();
  }

  protected override getBaseState(): LoadState & PagingState<Item> {
    return {
      ...super.getBaseState(),
      list: [],
      listCount: 0,
      hasMore: false,
      isMoreLoading: false,
      enable: true,
    };
  }

  protected readonly scrollHandlers = {
    scrollEventThrottle: 16,
    onScroll: (event: ScrollEvent) => this._onScroll(event),
    onScrollBeginDrag: (event: ScrollEvent) => this._onScrollBeginDrag(event),
    onScrollEndDrag: (event: ScrollEvent) => {
      this._onScrollEndDrag(event);
      (this.props as { onScrollEndDrag?: (event: ScrollEvent) => void }).onScrollEndDrag?.(event);
    },
    onMomentumScrollEnd: (event: ScrollEvent) => this._onMomentumScrollEnd(event),
  };

  /**
   * A list view reports its end once for each height, not at all when it was empty before, and a waterfall only when it is
   * scrolled. So what is too low to be scrolled asks for the next page itself.
   */
  protected readonly onContentSizeChange = (_width: number, height: number) => {
    this.drawnHeight = height;
    if (this.drawsAtOnce()) this.fillWindow();
  };

  /** What a list view draws between its rows. */
  protected get rowSeparator() {
    return this._getSeparatorHeight() > 0 ? this.Separator : undefined;
  }

  protected footerText(): string | undefined {
    if (this.state.isMoreLoading) return this.getListFooterLoadingText();
    return this.state.hasMore ? undefined : this.getListFooterNoMoreText();
  }

  private readonly Separator = () => <View style={{ height: this._getSeparatorHeight() }} />;

  /** Whether one turn is enough to draw all rows. After a later one, a list view does report its end. */
  protected drawsAtOnce(): boolean {
    return true;
  }

  /** What the list shows. */
  protected rowCount(): number {
    return this.state.list.length;
  }

  /** The offset of the next page. */
  protected get nextOffset() {
    return this.state.list.length + this.omittedCount;
  }

  /** What the server has sent besides the rows held. */
  private get readCount() {
    return this.state.listCount + this.omittedCount;
  }

  private fillWindow() {
    const isLow = this.drawnHeight > 0 && this.drawnHeight < windowHeight;
    if (isLow && !this.hasStalled) this.loadMore();
  }

  /** A list that has not grown never reports its end, so a page without a row to show leads on to the next. */
  private passBlankPage(before: { rows: number; read: number }) {
    this.hasStalled = this.rowCount() <= before.rows;
    const goesOn = this.hasStalled && this.readCount > before.read && this.blankPages < MOST_BLANK_PAGES;
    this.blankPages = goesOn ? this.blankPages + 1 : 0;
    if (goesOn) this.loadMore();
  }

  private withPage(held: Item[], envelope: Envelope): Partial<PagingState<Item>> {
    const page = this.getRows(envelope);
    const rows = Array.isArray(page) ? page : [];
    const added = notYetHeld(held, rows);
    this.omittedCount += sentLength(rows) - added.length;
    return { list: [...held, ...added], hasMore: this.getHasMore(envelope, rows) };
  }

  private dropRows(deletedId: Id | undefined, keys: (keyof RowSubject)[]) {
    if (deletedId === undefined) return;
    const stays = (row: Item) => !keys.some((key) => sameId(this.getSubject(row)?.[key], deletedId));
    this.accept(({ list, listCount }) => {
      const rows = list.filter(stays);
      const dropped = list.length - rows.length;
      return dropped > 0 ? { list: rows, listCount: Math.max(0, listCount - dropped) } : {};
    });
  }

  private patchPaging(patch: Partial<PagingState<Item>>) {
    return this.setAsyncState(patch);
  }
}
