import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import { StyleSheet, View } from 'react-native';
import { takeBackKey } from '@/app/backKey';
import { hostModule } from '@/app/host/hostModule';
import { RCTAdVideoPlayerView } from '@/app/host/views';
import { LightStatusBar } from '@/components/bars/ScreenStatusBar';
import { colors } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, Screen } from '@/components/uiKit';
import { isIOS } from '@/platform/os';
import { PLAYER_SIZE, stopAndReset } from './hostPlayer';

const renderArrow = () => (
  <View style={styles.back}>
    <ChevronLeft size={26} color={colors.white} />
  </View>
);

/** One video in the host's player. */
export class PlayVideoScreen extends Screen<'PlayVideo'> {
  override onMount() {
    if (isIOS) {
      this.listenToHost('PlayVideoDisappear', () => stopAndReset('AdVideoPlayerView'));
      return;
    }
    // The key only stops the video; the bar's arrow is the way out.
    this.lifetime.add(takeBackKey(this.nav, () => stopAndReset('AdVideoPlayerView')));
  }

  override rootStyle() {
    return styles.black;
  }

  override renderStatusBar() {
    return <LightStatusBar />;
  }

  override renderHeader() {
    return (
      <CommonWithoutBottomLineNavBar
        style={styles.black}
        leftLabel="返回"
        renderLeftView={renderArrow}
        onClickLeft={this._leave}
      />
    );
  }

  override renderBody() {
    const { path = '' } = this.navigationParams;
    return <RCTAdVideoPlayerView style={PLAYER_SIZE} data={{ ...PLAYER_SIZE, path }} />;
  }

  private readonly _leave = () => {
    hostModule('AdVideoPlayerView').playVideo(false);
    this.close();
  };
}

const styles = StyleSheet.create({
  black: { backgroundColor: colors.black },
  back: { width: 60, paddingLeft: 9 },
});
