import type { ReactElement, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { getHotFeedsAPI } from '@/app/api/feedLists';
import { globals } from '@/app/globals';
import { ReVoravaduz } from '@/app/host/ReVoravaduz';
import type { ApiResponse, Envelope } from '@/app/http/response';
import type { RouteName } from '@/app/navigation/routeParams';
import type { Feed } from '@/app/records/feed';
import { PublishButton } from '@/assets/brand/PublishButton';
import { Touchable } from '../widgets/Touchable';
import { defaultFeedRow, type FeedRowHandle } from './defaultFeedRow';
import { ListScreen, type ViewableItemsChange } from './ListScreen';
import type { ListPatch, Row } from './PagedScreen';

/** A list of posts. It tells rows when they leave the view, and records the posts that were seen. */
export abstract class FeedsScreen<
  Route extends RouteName,
  Item extends object = Feed,
  State extends object = object,
  Props extends object = object,
> extends ListScreen<Route, Item, State, Props> {
  private rowsHandlerCache = new Map<string, FeedRowHandle>();

  override getDataByApi(isMore?: boolean, _offset?: number): Promise<ApiResponse> {
    const last: Partial<Feed> | undefined = this.state.list.at(-1);
    return isMore ? getHotFeedsAPI({ time: last?.updated }) : getHotFeedsAPI();
  }

  override onRefreshSuccess(envelope: Envelope): ListPatch<Item, State> {
    if (this.reportsRefresh()) ReVoravaduz.circleOnRefreshSuccess();
    return super.onRefreshSuccess(envelope);
  }

  override rowHeight() {
    return 250;
  }

  override renderItem = ({ item }: Row<Item>): ReactElement | null => {
    const FeedRow = defaultFeedRow();
    const feed = item as Feed;
    return <FeedRow ref={this.rowRef(feed._id)} data={feed} />;
  };

  /** Whether the host hears of each refresh, as it does of the community's lists. */
  reportsRefresh(): boolean {
    return true;
  }

  needVisitFeedListStatistics(): boolean {
    return (this.props as { visitFeedListStatistics?: number }).visitFeedListStatistics === 1;
  }

  override _onViewableItemsChanged({ changed, viewableItems }: ViewableItemsChange<Item>) {
    for (const { item, isViewable } of changed) {
      const { _id }: Partial<Feed> = item;
      if (!_id) continue;
      if (isViewable && this.needVisitFeedListStatistics()) globals.feedIds.push(_id);
      this.rowsHandlerCache.get(_id)?.setVisible(isViewable);
    }
    // A leaving row is reported with the post that it first held, which a reload may have moved to a row in view.
    for (const { item } of viewableItems) {
      const { _id }: Partial<Feed> = item;
      if (_id) this.rowsHandlerCache.get(_id)?.setVisible(true);
    }
  }

  /** The `ref` for a row that wants to hear when it leaves the view. */
  protected rowRef(feedId: string | undefined) {
    return (row: FeedRowHandle | null) => {
      if (!feedId) return;
      if (row) this.rowsHandlerCache.set(feedId, row);
      else this.rowsHandlerCache.delete(feedId);
    };
  }
}

/** A list of posts with a floating publish button. */
export abstract class FeedsWithAddBtnScreen<
  Route extends RouteName,
  Item extends object = Feed,
  State extends object = object,
  Props extends object = object,
> extends FeedsScreen<Route, Item, State, Props> {
  _showPublishBtn(): boolean {
    return false;
  }

  _onPublishBtnPress() {}

  override renderFloatViews(): ReactNode {
    if (!this._showPublishBtn()) return null;
    return (
      <Touchable accessibilityLabel="发布" style={styles.publish} onPress={() => this._onPublishBtnPress()}>
        <PublishButton />
      </Touchable>
    );
  }
}

const styles = StyleSheet.create({
  publish: { position: 'absolute', right: 20, bottom: 60 },
});
