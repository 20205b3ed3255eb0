import { getInBoxFeedsAPI } from '@/app/api/feedLists';
import type { Envelope } from '@/app/http/response';
import { SquareTab } from '@/app/navigation/squareTabs';
import { isTourist } from '@/app/roles';
import { indentedCard } from '../components/indentedCard';
import { LoginPrompt } from '../components/Invitation';
import { FeedsWithAdScreen } from '../feeds/FeedsWithAdScreen';
import { BlockLocation, type ListRow } from '../feeds/rows';

/** The posts of the users whom the user follows. */
export class CircleAttention extends FeedsWithAdScreen<'CircleAttention'> {
  override blockLocation() {
    return BlockLocation.inbox;
  }

  override reloadIndex() {
    return SquareTab.following;
  }

  override hearsCollects() {
    return false;
  }

  override getDataByApi(isMore?: boolean) {
    return getInBoxFeedsAPI(isMore ? { time: this.lastFeed?.updated } : undefined, isMore);
  }

  /** Even a short first page is followed by another request. */
  override getHasMore(_envelope: Envelope, firstRows: ListRow[]) {
    return firstRows.length > 0;
  }

  override cardOptions() {
    return { showCount: true, extraStyle: indentedCard };
  }

  override renderFloatViews() {
    return isTourist(this.ownerInfo) && <LoginPrompt />;
  }
}
