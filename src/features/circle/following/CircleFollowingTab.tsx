import type { Events } from '@/app/eventBus';
import { isTourist } from '@/app/roles';
import { showCollect } from '@/features/feed/components/shownFeed';
import { getCircleAttentionMessageListAPI } from '../api';
import { LoginPrompt } from '../components/Invitation';
import { AttentionMessagesScreen } from './AttentionMessagesScreen';

/** The following updates as a tab of the square. */
export class CircleFollowingTab extends AttentionMessagesScreen {
  override onMount() {
    this.listen('feedCollect', this._markCollected);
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
