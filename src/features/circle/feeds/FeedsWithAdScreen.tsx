import type { ReactElement, ReactNode } from 'react';
import type { AdSlot } from '@/app/ads/adSlots';
import { disposeList, isAdPlaceholder } from '@/app/ads/listAds';
import type { Events } from '@/app/eventBus';
import type { Envelope } from '@/app/http/response';
import type { RouteName } from '@/app/navigation/routeParams';
import { sameId } from '@/app/records/common';
import type { Feed } from '@/app/records/feed';
import type { ListPatch } from '@/components/screens/PagedScreen';
import { FeedsScreen, type Row } from '@/components/uiKit';
import { CircleFeedItem } from '@/features/feed/components/CircleFeedItem';
import { RecommendBlockRow } from '../blocks/RecommendBlockRow';
import { FeedListAdRow } from './FeedListAdRow';
import { isBlockRow, withBlocks, type ContentRow, type ListRow } from './rows';

/** What the square gives its lists. Opened as a route, a list has none of them. */
export interface FeedListProps {
  expressMarqueeAdParam?: AdSlot;
  /** The host's event that closes one of this list's ads. */
  eventName?: 'feedListHotUpTextDownImageAd' | 'feedListNewUpTextDownImageAd';
  visitFeedListStatistics?: number;
}

/** A community list: posts, with recommend blocks in the first page and ads throughout. */
export abstract class FeedsWithAdScreen<
  Route extends RouteName,
  State extends object = object,
  Props extends object = object,
> extends FeedsScreen<Route, ListRow, State, FeedListProps & Props> {
  /** The last post received, from which the next page's cursor is read. */
  protected lastFeed?: Feed;
  /** The rows since the last ad. */
  private tempList: ContentRow[] = [];
  private readonly rowKeys = new WeakMap<ListRow, string>();
  private keysGiven = 0;

  /** One of `BlockLocation`, for a list that shows blocks. */
  blockLocation(): number | undefined {
    return undefined;
  }

  /** The `index` of `CircleReload` that this list answers. */
  reloadIndex(): number | undefined {
    return undefined;
  }

  hearsCollects() {
    return true;
  }

  getFeeds({ data }: Envelope): Feed[] {
    return Array.isArray(data) ? data : [];
  }

  renderFeed(feed: Feed): ReactElement {
    return <CircleFeedItem data={feed} showCount />;
  }

  override componentDidMount() {
    super.componentDidMount();
    if (this.props.eventName) this.listenToHost(this.props.eventName, this.closeExpressMarqueeAd);
    if (this.hearsCollects()) this.listen('feedCollect', this._markCollected);
    this.listen('CircleReload', ({ index }) => index === this.reloadIndex() && this.reloadFromTop());
  }

  override onRefreshSuccess(envelope: Envelope): ListPatch<ListRow, State> {
    const feeds = this.getFeeds(envelope);
    const location = this.blockLocation();
    this.lastFeed = feeds.at(-1);
    this.tempList = [];
    const list = this._append([], location === undefined ? feeds : withBlocks(feeds, this.app, location));
    return { list, hasMore: this.getHasMore(envelope, list) };
  }

  override onLoadMoreSuccess(envelope: Envelope): ListPatch<ListRow, State> {
    const feeds = this.getFeeds(envelope);
    this.lastFeed = feeds.at(-1) ?? this.lastFeed;
    return { list: this._append(this.state.list, feeds), hasMore: !!envelope.hasMore };
  }

  override renderHeader(): ReactNode {
    return null;
  }

  /** Cards hold their own likes, so a row must keep its key when an ad above it closes. Ids may come twice. */
  override _keyExtractor(row: ListRow) {
    const key = this.rowKeys.get(row) ?? String(++this.keysGiven);
    this.rowKeys.set(row, key);
    return key;
  }

  override renderItem = ({ item, index }: Row<ListRow>) => {
    if (isAdPlaceholder(item)) {
      const { expressMarqueeAdParam, eventName } = this.props;
      return <FeedListAdRow open={expressMarqueeAdParam?.open} eventName={eventName} index={index} />;
    }
    return isBlockRow(item) ? <RecommendBlockRow type={item.type} /> : this.renderFeed(item);
  };

  protected reloadFromTop() {
    this.scrollToTop();
    this.reInit();
  }

  private _append(list: ListRow[], rows: ContentRow[]): ListRow[] {
    const { open, showIndex, showSpace } = this.props.expressMarqueeAdParam ?? {};
    if (!open) return [...list, ...rows];
    const placed = disposeList(list, [...rows], this.tempList, showIndex, showSpace);
    this.tempList = placed.tempList;
    return placed.list;
  }

  private closeExpressMarqueeAd = (index: number) =>
    this.setAsyncState({ list: this.state.list.filter((_, row) => !sameId(row, index)) });

  private _markCollected = ({ _id, isFavorite }: Events['feedCollect']) =>
    this.setAsyncState({
      list: this.state.list.map((row) =>
        '_id' in row && sameId(row._id, _id) ? { ...row, isFavorite } : row,
      ),
    });
}
