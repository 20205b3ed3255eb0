/*
 * Adapts the shared video detail to each platform. On iOS it stops and resets the player when the
 * host hides the page, and keeps the bottom bar while a comment is written; on Android that bar
 * gives way.
 */
import { ScrollView } from 'react-native';
import { EventBus } from '@/app/eventBus';
import { isIOS } from '@/platform/os';
import { stopAndReset } from '../players/hostPlayer';
import { VideoDetailScreen } from './VideoDetailScreen';

/** The video detail that cards open. */
export class PlayVideoDetailScreen extends VideoDetailScreen {
  override onMount() {
    super.onMount();
    if (isIOS) this.listenToHost('PlayVideoDetailDisappear', () => stopAndReset('AdVideoPlayerDetail'));
  }

  override renderSuccessBody() {
    return (
      <ScrollView>
        {this.renderVideo()}
        {(isIOS || !this.isWriting) && this.renderBottomBar()}
      </ScrollView>
    );
  }

  protected override get commentBarTop() {
    return isIOS ? undefined : this.state.keyBoardTop;
  }

  /**
   * The event carries the post's id, so that listeners can find the post in their own lists.
   */
  protected override onCollected(isFavorite: boolean) {
    super.onCollected(isFavorite);
    EventBus.fire('feedCollect', { isFavorite, _id: this.state._id });
  }
}
