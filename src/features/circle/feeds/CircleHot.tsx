import { getLatestHotFeedsAPI } from '@/app/api/feedLists';
import { SquareTab } from '@/app/navigation/squareTabs';
import type { Flag } from '@/app/records/common';
import { isFan, isTourist } from '@/app/roles';
import { FeedsWithAdScreen } from './FeedsWithAdScreen';
import { GuessLikeEntry } from './GuessLikeEntry';
import { BlockLocation } from './rows';

type State = { recommendContentAuth?: Flag };

/** The first row that the home page does not show. */
const JUMP_ROW = 8;
const JUMP_DELAY_MS = 500;
const JUMP_RETRY_MS = 200;

export class CircleHot extends FeedsWithAdScreen<'CircleHot', State> {
  /** A jump is waiting for the first rows. */
  private shouldScroll = false;

  override getInitState(): State {
    return { recommendContentAuth: this.ownerInfo.recommendContentAuth };
  }

  override onMount() {
    this.listen('scrollToIndex', this._jump);
    this.listen('updateRecommendContentAuth', ({ recommendContentAuth }) =>
      this.setState({ recommendContentAuth }),
    );
  }

  override blockLocation() {
    return BlockLocation.hot;
  }

  override reloadIndex() {
    return SquareTab.hot;
  }

  override getDataByApi(isMore?: boolean) {
    const cursor = isMore
      ? { updated: this.lastFeed?.updated, refreshed: this.lastFeed?.refreshed }
      : undefined;
    return getLatestHotFeedsAPI(cursor, !isMore, isFan(this.ownerInfo));
  }

  override afterRef() {
    if (!this.shouldScroll || this.state.list.length === 0) return;
    this.shouldScroll = false;
    this.after(JUMP_DELAY_MS, this._jump);
  }

  override _onScrollToIndexFailed() {
    this.after(JUMP_RETRY_MS, this._jump);
  }

  override _getHeaderComponent() {
    return this.state.recommendContentAuth && !isTourist(this.ownerInfo) ? <GuessLikeEntry /> : null;
  }

  private readonly _jump = () => {
    const { length } = this.state.list;
    this.shouldScroll = length === 0;
    this.scrollToIndex({ index: Math.min(JUMP_ROW, length - 1), viewPosition: 0 });
  };
}
