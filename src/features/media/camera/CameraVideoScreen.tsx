/*
 * Adds a time limit and an album shortcut to the capture screen. A recording ends on release or
 * when the timer runs out, whichever is first, and both ways go through `endCapture`. Recorded and
 * picked videos leave by the same `confirm`, so listeners to `cameraVideo` get either one capture
 * object or an array of picks.
 */
import { StyleSheet } from 'react-native';
import { EventBus } from '@/app/eventBus';
import { awaitPickedPaths } from '@/app/host/pickedPaths';
import { SelectImages } from '@/app/host/SelectImages';
import { oneAtATime } from '@/app/oneAtATime';
import { colors } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';
import type { Capture } from '@/platform/Camera';
import { isIOS } from '@/platform/os';
import { VideoLoop } from '@/platform/VideoLoop';
import type { CameraVideoResult, PickedVideo } from '../types';
import { CameraScreen } from './CameraScreen';
import { MAX_RECORDING_MS, RecordingHint, RecordingProgress } from './recordingMarks';

async function pickVideos(max: number): Promise<PickedVideo[]> {
  const paths = await awaitPickedPaths(
    isIOS ? SelectImages.select(max, false, true) : SelectImages.selectVideo(max),
  );
  // On Android each pick also carries `path`: an answer of "/a#1##" becomes one video whose `path`
  // and `uri` are both "/a#1".
  return paths.map((uri) => (isIOS ? { uri } : { path: uri, uri }));
}

/** Records a short silent video while the button is held, or picks videos through the host. */
export class CameraVideoScreen extends CameraScreen<'CameraVideo'> {
  protected override readonly kind = 'video';
  private cancelStopTimer?: () => void;

  protected override renderPreview({ path }: Capture) {
    return <VideoLoop uri={path} controls={isIOS} />;
  }

  protected override renderTopRight() {
    if (!this.navigationParams.right) return null;
    return (
      <Touchable hitSlop={16} onPress={this._pick}>
        <Text style={styles.album}>相册</Text>
      </Touchable>
    );
  }

  protected override renderFloatViews() {
    return (
      <>
        <RecordingHint />
        {this.state.mode === 'capturing' && <RecordingProgress />}
      </>
    );
  }

  protected override startCapture() {
    super.startCapture();
    this.cancelStopTimer = this.after(MAX_RECORDING_MS, () => this.endCapture());
  }

  protected override endCapture() {
    // The old timer has to go before the next recording. Released at once and retaken after 3 s, a
    // timer left running would end the second recording 2 s in.
    this.cancelStopTimer?.();
    super.endCapture();
  }

  protected override confirm(result: CameraVideoResult) {
    // The host's album may answer after this screen has been left.
    if (this.nav.isGone) return;
    EventBus.fire('cameraVideo', result);
    this.close();
  }

  /**
   * Further taps do nothing while a pick is pending. A cancelled pick comes back empty and leaves
   * the screen open.
   */
  private readonly _pick = oneAtATime(async () => {
    const videos = await pickVideos(this.navigationParams.max ?? 1);
    if (videos.length > 0) this.confirm(videos);
  });
}

const styles = StyleSheet.create({
  album: { fontSize: 16, color: colors.white },
});
