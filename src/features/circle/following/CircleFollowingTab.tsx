import type { Events } from '@/app/eventBus';
import { isTourist } from '@/app/roles';
import { showCollect } from '@/features/feed/components/shownFeed';
import { getCircleAttentionMessageListAPI } from '../api';
import { LoginPrompt } from '../components/Invitation';
import { AttentionMessagesScreen } from './AttentionMessagesScreen';

/** A user, a circle, a shop or a topic may have been followed. */
const FOLLOWS = [
  'relationChanged',
  'CircleSquareRefresh',
  'companyFavorites',
  'interLocutionFollowed',
] as const;

/** The following updates as a tab of the square. */
export class CircleFollowingTab extends AttentionMessagesScreen {
  override onMount() {
    this.listen('feedCollect', this._markCollected);
    // It never closes. Whoever has followed nothing before would find it empty until a pull.
    for (const event of FOLLOWS) this.listen(event, () => this.state.list.length === 0 && this.reInit());
  }

  override getDataByApi(_isMore: boolean, offset: number) {
    return getCircleAttentionMessageListAPI(offset);
  }

  override renderHeader() {
    return null;
  }

  override renderFloatViews() {
    return isTourist(this.ownerInfo) && <LoginPrompt />;
  }

  private readonly _markCollected = (collect: Events['feedCollect']) => {
    const feeds = this.state.list.map(({ feedInfo }) => feedInfo);
    showCollect(feeds, collect);
  };
}
