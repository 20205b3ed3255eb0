/*
 * Plays a video that fills the page beneath a navigation bar. The outer view's layout gives the
 * page height, and the body stays empty until that is in the state; playerSize then turns it into
 * the size of the host's view. Playback ends by two paths: iOS's disappear event or Android's back
 * key stops and resets the player, while the bar's arrow stops it and closes the screen.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import { takeBackKey } from '@/app/backKey';
import { hostModule } from '@/app/host/hostModule';
import { RCTAdVideoPlayerView } from '@/app/host/views';
import { LightStatusBar } from '@/components/bars/ScreenStatusBar';
import { colors, commonStyles } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, Screen } from '@/components/uiKit';
import { isIOS } from '@/platform/os';
import { measuredHeight, playerSize, stopAndReset } from './hostPlayer';

const renderArrow = () => (
  <View style={styles.back}>
    <ChevronLeft size={26} color={colors.white} />
  </View>
);

interface State {
  pageHeight?: number;
}

/** One video in the host's player. */
export class PlayVideoScreen extends Screen<'PlayVideo', State> {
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

  /**
   * The size goes to the host's view twice, as its style and within its data, so both must come
   * from the same playerSize result. Nothing is drawn before the first layout, since the size
   * cannot be worked out without a height.
   */
  override renderBody() {
    const { path = '' } = this.navigationParams;
    const { pageHeight } = this.state;
    if (!pageHeight) return null;
    const size = playerSize(pageHeight);
    return <RCTAdVideoPlayerView style={size} data={{ ...size, path }} />;
  }

  /**
   * The measured view wraps the header as well as the body, because playerSize itself takes the
   * bar's height off. Measuring the body alone would subtract the bar twice.
   */
  override render() {
    return (
      <View style={commonStyles.fill} onLayout={this._measure}>
        {super.render()}
      </View>
    );
  }

  // A phone empties the event before the state changes.
  private readonly _measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    this.setState(({ pageHeight }) => ({ pageHeight: measuredHeight(layout.height, pageHeight) }));

  private readonly _leave = () => {
    hostModule('AdVideoPlayerView').playVideo(false);
    this.close();
  };
}

const styles = StyleSheet.create({
  black: { backgroundColor: colors.black },
  back: { width: 60, paddingLeft: 9 },
});
