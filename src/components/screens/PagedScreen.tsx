import type { ReactElement, ReactNode } from 'react';
import { View, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import type { Listed } from '@/app/http/paging';
import type { Envelope } from '@/app/http/response';
import type { RouteName } from '@/app/navigation/routeParams';
import { InitScreen, type LoadState } from './InitScreen';
import { ListFooter, StateText } from './LoadStates';
import type { Patch } from './ScreenBase';

export type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** What `renderItem` is given. */
export interface Row<Item> {
  item: Item;
  index: number;
}

export interface PagingState<Item> {
  list: Item[];
  /** For subclasses that regroup their rows: the number of raw items received. */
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
  private isPageAwaited?: () => boolean;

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

  override onRefresh() {
    // The page that is on its way will be dropped.
    if (this.isPageAwaited) void this.patchPaging({ isMoreLoading: false });
    return super.onRefresh();
  }

  async onLoadMore(): Promise<void> {
    if (!this.canLoadMore() || !this.state.hasMore || !this.showsCurrentQuery) return;
    if (this.refreshIsRunning || this.isPageAwaited?.()) return;
    const isCurrent = this.watchForRefresh();
    this.isPageAwaited = isCurrent;
    await this.patchPaging({ isMoreLoading: true });
    if (!isCurrent()) return;

    const res = await this.request(true, this.state.list.length);
    if (!isCurrent()) return;

    const patch = this.readReply(() =>
      res.isOk ? this.onLoadMoreSuccess(res.data) : this.onLoadMoreFailed(res.data),
    );
    await this.patchPaging({ isMoreLoading: false, ...patch });
    if (this.isPageAwaited === isCurrent) this.isPageAwaited = undefined;
  }

  /** `onLoadMore` as a handler. */
  readonly loadMore = () => void this.onLoadMore();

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

  /** What a list view draws between its rows. */
  protected get rowSeparator() {
    return this._getSeparatorHeight() > 0 ? this.Separator : undefined;
  }

  protected footerText(): string | undefined {
    if (this.state.isMoreLoading) return this.getListFooterLoadingText();
    return this.state.hasMore ? undefined : this.getListFooterNoMoreText();
  }

  private readonly Separator = () => <View style={{ height: this._getSeparatorHeight() }} />;

  private withPage(held: Item[], envelope: Envelope): Partial<PagingState<Item>> {
    const page = this.getRows(envelope);
    const rows = Array.isArray(page) ? page : [];
    return { list: [...held, ...rows], hasMore: this.getHasMore(envelope, rows) };
  }

  private patchPaging(patch: Partial<PagingState<Item>>) {
    return this.setAsyncState(patch);
  }
}
