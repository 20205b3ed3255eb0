/*
 * Builds the rows shared by the community lists: posts, recommend blocks put in by withBlocks, and
 * ad placeholders put in by disposeList. A refresh starts from an empty list and an empty
 * tempList, while a further page is appended to the current list and carries tempList on, so that
 * the ad spacing runs across pages. Subclasses supply the request and may choose the block
 * location, the reload index and whether collects are heard. renderItem then tells the kinds of
 * row apart.
 */
import type { ReactNode } from 'react';
import type { AdSlot } from '@/app/ads/adSlots';
import { disposeList, isAdPlaceholder } from '@/app/ads/listAds';
import type { Events } from '@/app/eventBus';
import type { Envelope } from '@/app/http/response';
import type { RouteName } from '@/app/navigation/routeParams';
import { sameId } from '@/app/records/common';
import type { Feed } from '@/app/records/feed';
import type { ListPatch } from '@/components/screens/PagedScreen';
import { FeedsScreen, type Row } from '@/components/uiKit';
import type { CircleFeedCardProps } from '@/features/feed/components/CircleFeedCard';
import { CircleFeedItem } from '@/features/feed/components/CircleFeedItem';
import { showCollect } from '@/features/feed/components/shownFeed';
import { RecommendBlockRow } from '../blocks/RecommendBlockRow';
import { FeedListAdRow } from './FeedListAdRow';
import { isBlockRow, isFeedRow, withBlocks, type ContentRow, type ListRow } from './rows';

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

  /** One of `BlockLocation`, for a list that shows blocks. */
  blockLocation(): number | undefined {
    return undefined;
  }

  /** The `index` of `CircleReload` that this list answers. */
  reloadIndex(): number | undefined {
    return undefined;
  }

  /**
   * Decides whether a feedCollect event marks the rows here. It is read once, at mount, so a later
   * change of answer has no effect.
   */
  hearsCollects() {
    return true;
  }

  getFeeds({ data }: Envelope): Feed[] {
    // A reply whose data is null or otherwise not an array counts as an empty page.
    return Array.isArray(data) ? data : [];
  }

  cardOptions(): Pick<CircleFeedCardProps, 'showCount' | 'extraStyle'> {
    return { showCount: true };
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
    // Must be emptied before append reads it, or rows counted in the old list would shift the
    // first ads of the new one.
    this.tempList = [];
    // The blocks go in before the ads, so a block counts as a row in the ad spacing. A further
    // page gets ads but no blocks.
    const list = this.append([], location === undefined ? feeds : withBlocks(feeds, this.app, location));
    return { list, hasMore: this.getHasMore(envelope, list) };
  }

  override onLoadMoreSuccess(envelope: Envelope): ListPatch<ListRow, State> {
    const feeds = this.getFeeds(envelope);
    // An empty page keeps the former last post, so the cursor is not lost. A refresh does not keep
    // it, because that post belongs to the list being replaced.
    this.lastFeed = feeds.at(-1) ?? this.lastFeed;
    return { list: this.append(this.state.list, feeds), hasMore: !!envelope.hasMore };
  }

  override renderHeader(): ReactNode {
    return null;
  }

  override renderItem = ({ item, index }: Row<ListRow>) => {
    // What is neither an ad nor a block is drawn as a post, so a new kind of row needs its own
    // check before the last return.
    if (isAdPlaceholder(item)) {
      const { expressMarqueeAdParam, eventName } = this.props;
      return <FeedListAdRow open={expressMarqueeAdParam?.open} eventName={eventName} index={index} />;
    }
    if (isBlockRow(item)) return <RecommendBlockRow type={item.type} />;
    return <CircleFeedItem ref={this.rowRef(item._id)} data={item} {...this.cardOptions()} />;
  };

  private append(list: ListRow[], rows: ContentRow[]): ListRow[] {
    const { open, showIndex, showSpace } = this.props.expressMarqueeAdParam ?? {};
    // Without an open provider the rows are added as they are, and tempList is left alone.
    if (!open) return [...list, ...rows];
    const placed = disposeList(list, [...rows], this.tempList, showIndex, showSpace);
    this.tempList = placed.tempList;
    return placed.list;
  }

  /**
   * The host names the ad by its row index, so an index past the end removes nothing. The rows
   * below a closed ad move up by one, and renderItem then gives their ads the new index.
   */
  private readonly closeExpressMarqueeAd = (index: number) =>
    this.setAsyncState({ list: this.state.list.filter((_, row) => !sameId(row, index)) });

  private readonly _markCollected = (collect: Events['feedCollect']) =>
    showCollect(this.state.list.filter(isFeedRow), collect);
}
