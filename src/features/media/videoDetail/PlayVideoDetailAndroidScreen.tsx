import { RefreshControl, ScrollView } from 'react-native';
import { StateText } from '@/components/screens/LoadStates';
import { VideoDetailScreen } from './VideoDetailScreen';

/** The video detail that only the host opens. It reloads when pulled, and once when the user turns to the comments. */
export class PlayVideoDetailAndroidScreen extends VideoDetailScreen {
  private hasReloadedForComments = false;

  override renderSuccessBody() {
    const { list } = this.state;
    return (
      <ScrollView refreshControl={<RefreshControl refreshing={this.isSpinning} onRefresh={this.pull} />}>
        {this.renderVideo()}
        {!this.isWriting && this.renderBottomBar()}
        {list.length === 0 && <StateText>没有更多数据</StateText>}
      </ScrollView>
    );
  }

  protected override get commentBarTop() {
    return undefined;
  }

  protected override turnToComments(turn: () => void) {
    if (!this.hasReloadedForComments) this.reInit();
    this.hasReloadedForComments = true;
    super.turnToComments(turn);
  }
}
