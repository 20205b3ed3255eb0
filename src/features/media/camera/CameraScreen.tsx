/*
 * Runs the cycle from live view through capture to preview, and leaves the preview and the answer
 * to its subclasses. Pressing the button starts a capture whose result arrives later by promise;
 * releasing it stops the camera and shows the preview at once. The preview can therefore be up
 * before its capture is there, so the state keeps the mode and the held capture apart.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import { createRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { log } from '@/app/log';
import { ScreenStatusBar } from '@/components/bars/ScreenStatusBar';
import { ScreenBase } from '@/components/screens/ScreenBase';
import { colors, commonStyles } from '@/components/styles';
import { IconButton, NavBar, Root } from '@/components/uiKit';
import { Camera, type Capture } from '@/platform/Camera';
import { photoLibrary, type MediaKind } from '@/platform/photoLibrary';
import { CameraUnavailable, PreviewButtons, Shutter } from './cameraControls';

interface State {
  /**
   * Pressing leads from live to capturing, releasing to preview, and a retake back to live.
   */
  mode: 'live' | 'capturing' | 'preview';
  /** The last capture delivered. A retake keeps it until the next one arrives. */
  held?: Capture;
  isUnavailable?: boolean;
}

/** The frame of both camera screens: capture while the button is down, then preview, and retake or confirm. */
export abstract class CameraScreen<Route extends 'CameraPhoto' | 'CameraVideo'> extends ScreenBase<
  Route,
  State
> {
  protected abstract readonly kind: MediaKind;
  private readonly camera = createRef<Camera>();
  /**
   * A field and not state, because `setState` may apply late and a second stop must see the change
   * at once.
   */
  private isCapturing = false;

  protected abstract renderPreview(held: Capture): ReactNode;

  protected abstract confirm(held: Capture): void;

  override getInitState(): State {
    return { mode: 'live' };
  }

  override render() {
    const { mode, held, isUnavailable } = this.state;
    return (
      <Root style={styles.black}>
        <ScreenStatusBar hidden barStyle="light-content" />
        {/* It stays under the preview, as it may still owe a capture. */}
        <Camera
          ref={this.camera}
          kind={this.kind}
          onUnavailable={() => this.setState({ isUnavailable: true })}
        />
        {isUnavailable && <CameraUnavailable />}
        {mode === 'preview' && held && (
          <View style={[StyleSheet.absoluteFill, styles.black]}>{this.renderPreview(held)}</View>
        )}
        <View style={[commonStyles.row, styles.top]}>
          <IconButton
            icon={ChevronLeft}
            label="返回"
            size={25}
            color={colors.white}
            hitSlop={16}
            onPress={this.nav.close}
          />
          {this.renderTopRight()}
        </View>
        <View style={[commonStyles.center, styles.band]}>
          {mode === 'preview' ? (
            <PreviewButtons
              onRetake={() => this.setState({ mode: 'live' })}
              onConfirm={() => held && this.confirm(held)}
            />
          ) : (
            <Shutter
              label={this.kind === 'photo' ? '拍照' : '录制'}
              onPressIn={() => this.startCapture()}
              onPressOut={() => this.endCapture()}
            />
          )}
        </View>
        {this.renderFloatViews()}
      </Root>
    );
  }

  protected renderTopRight(): ReactNode {
    return null;
  }

  protected renderFloatViews(): ReactNode {
    return null;
  }

  /**
   * Does not wait for the capture, which goes on past the release. A failure of it, or of the
   * saving after it, is logged and does not change the mode.
   */
  protected startCapture() {
    this.isCapturing = true;
    this.setState({ mode: 'capturing' });
    this.capture().catch((error: unknown) => log('The capture failed.', error));
  }

  /**
   * Acts once for each start. When a time limit and the finger's release both end a capture, the
   * later call finds the flag down and returns, so it cannot stop the camera again or force the
   * preview back after a retake.
   */
  protected endCapture() {
    if (!this.isCapturing) return;
    this.isCapturing = false;
    this.camera.current?.stop();
    this.setState({ mode: 'preview' });
  }

  /**
   * Resolves some time after `stop`, when the mode is usually preview already; setting `held` then
   * fills the preview in. With no camera mounted there is nothing to hold or save.
   */
  private async capture() {
    const held = await this.camera.current?.capture();
    if (!held) return;
    this.setState({ held });
    // Comes after the state is set, so a slow or failed save does not keep the user from
    // confirming. Every delivered capture is saved, including one that is then retaken.
    await photoLibrary.save(held.path, this.kind);
  }
}

const styles = StyleSheet.create({
  black: { backgroundColor: colors.black },
  top: {
    position: 'absolute',
    top: 16 + NavBar.IphoneXHeight,
    left: 16,
    right: 16,
    justifyContent: 'space-between',
  },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 100,
    backgroundColor: 'rgba(0,0,0,0.4)',
  },
});
