/*
 * Lists the hot posts under an entry to recommendations, and jumps down the list when a
 * scrollToIndex event asks for it. If rows are present, _startJump schedules the jump itself; if
 * not, it sets shouldScroll, and afterRef schedules the jump once there are rows. A failed scroll
 * comes back through _onScrollToIndexFailed, which tries again after a short wait.
 */
import { getLatestHotFeedsAPI } from '@/app/api/feedLists';
import { SquareTab } from '@/app/navigation/squareTabs';
import type { Flag } from '@/app/records/common';
import { isFan, isTourist } from '@/app/roles';
import { windowHeight } from '@/components/metrics';
import { FeedsWithAdScreen } from './FeedsWithAdScreen';
import { GuessLikeEntry } from './GuessLikeEntry';
import { BlockLocation } from './rows';

type State = {
  recommendContentAuth?: Flag;
  /** A jump has been asked for. A list scrolls only as far as it has drawn, and tall posts end that before the jump's row. */
  drawsJump?: boolean;
};

/** The first row that the home page does not show. */
const JUMP_ROW = 8;
const JUMP_DELAY_MS = 500;
const JUMP_RETRY_MS = 200;

export class CircleHot extends FeedsWithAdScreen<'CircleHot', State> {
  /** A jump is waiting for the first rows. */
  private shouldScroll = false;

  override getInitState(): State {
    // Gives just the starting value. It is held in state so that the update event can show or hide
    // the header's entry at once.
    return { recommendContentAuth: this.ownerInfo.recommendContentAuth };
  }

  override onMount() {
    this.listen('scrollToIndex', this._startJump);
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
    // A further page goes on from the last post's updated and refreshed; a first page sends no
    // cursor.
    const cursor = isMore
      ? { updated: this.lastFeed?.updated, refreshed: this.lastFeed?.refreshed }
      : undefined;
    return getLatestHotFeedsAPI(cursor, !isMore, isFan(this.ownerInfo));
  }

  override afterRef() {
    if (!this.shouldScroll || this.state.list.length === 0) return;
    // Cleared before scheduling, so that a later call does not start a second jump.
    this.shouldScroll = false;
    this.after(JUMP_DELAY_MS, this._jump);
  }

  override _onScrollToIndexFailed() {
    this.after(JUMP_RETRY_MS, this._jump);
  }

  override getListProps() {
    if (!this.state.drawsJump) return {};
    // Draws the rows before the target and a screenful after them, so the target can reach the
    // top. A window of 800 with rows of 300 gives 8 + 3 = 11.
    return { initialNumToRender: JUMP_ROW + Math.ceil(windowHeight / this.rowHeight()) };
  }

  override _getHeaderComponent() {
    return this.state.recommendContentAuth && !isTourist(this.ownerInfo) ? <GuessLikeEntry /> : null;
  }

  private readonly _startJump = () => {
    this.shouldScroll = this.state.list.length === 0;
    this.setState({ drawsJump: true });
    if (!this.shouldScroll) this.after(JUMP_RETRY_MS, this._jump);
  };

  private readonly _jump = () => {
    const { length } = this.state.list;
    // A short list jumps to its last row instead: 4 rows give index 3.
    this.scrollToIndex({ index: Math.min(JUMP_ROW, length - 1), viewPosition: 0 });
  };
}
