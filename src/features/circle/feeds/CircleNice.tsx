/*
 * Lists selected posts, paging by the last one's updated time, with a grid of hot circles as the
 * header once the app holds them.
 */
import { getHotFeedsAPI } from '@/app/api/feedLists';
import { HotTopicsGrid } from '../blocks/HotTopicsGrid';
import { FeedsWithAdScreen } from './FeedsWithAdScreen';
import { BlockLocation } from './rows';

/** The posts that staff have selected, under the hot circles. */
export class CircleNice extends FeedsWithAdScreen<'CircleNice'> {
  override blockLocation() {
    return BlockLocation.selection;
  }

  override reloadIndex() {
    return 0;
  }

  override hearsCollects() {
    // Leaves feedCollect unheard, so a collect made elsewhere is not marked on these rows.
    return false;
  }

  override getDataByApi(isMore?: boolean) {
    return getHotFeedsAPI(isMore ? { time: this.lastFeed?.updated } : undefined);
  }

  override _getHeaderComponent() {
    const { circleTopics } = this.app;
    return circleTopics ? <HotTopicsGrid data={circleTopics} /> : null;
  }
}
