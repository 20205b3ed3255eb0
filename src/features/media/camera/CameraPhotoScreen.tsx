/*
 * Photo variant of the capture screen: the base class runs shooting and preview, and confirming
 * sends the photo's path out as a one-element array.
 */
import { StyleSheet } from 'react-native';
import { EventBus } from '@/app/eventBus';
import { NetImage } from '@/components/uiKit';
import type { Capture } from '@/platform/Camera';
import { CameraScreen } from './CameraScreen';

/** Takes one photo for the form beneath the picker that opened it. */
export class CameraPhotoScreen extends CameraScreen<'CameraPhoto'> {
  protected override readonly kind = 'photo';

  protected override renderPreview({ path }: Capture) {
    return <NetImage source={path} accessibilityLabel="照片预览" style={StyleSheet.absoluteFill} />;
  }

  protected override confirm({ path }: Capture) {
    // A second tap on 保存 while the screen is leaving must not fire again.
    if (this.nav.isGone) return;
    EventBus.fire('imagePicker', [path]);
    this.closeScreens(2);
  }
}
