/*
 * Draws the controls laid over the camera picture: the hold-down button, the retake and confirm
 * pair, and the notice for a missing permission. They keep no state; the capture screen decides
 * which of them is mounted and acts on their callbacks.
 */
import CameraOff from 'lucide-react-native/icons/camera-off';
import Check from 'lucide-react-native/icons/check';
import Undo2 from 'lucide-react-native/icons/undo-2';
import Video from 'lucide-react-native/icons/video';
import { StyleSheet, View } from 'react-native';
import { colors, commonStyles } from '@/components/styles';
import { IconButton, Text } from '@/components/uiKit';

interface ShutterProps {
  label: string;
  /**
   * Capturing starts here and ends with `onPressOut`, so the two must come in pairs.
   */
  onPressIn: () => unknown;
  onPressOut: () => unknown;
}

interface PreviewProps {
  onRetake: () => unknown;
  /**
   * May be called before the capture has arrived; the screen that passes it in has to cope with
   * that.
   */
  onConfirm: () => unknown;
}

/**
 * Width and height of the round buttons; half of it, 33, as the radius makes them circles.
 */
const BUTTON = 66;

export function Shutter(props: ShutterProps) {
  // Only a button with `onPress` dims, and reports the start and the end of a very short tap.
  return (
    <IconButton {...props} onPress={() => {}} icon={Video} size={28} style={[styles.round, styles.shutter]} />
  );
}

export function PreviewButtons({ onRetake, onConfirm }: PreviewProps) {
  return (
    <View style={[commonStyles.row, styles.pair]}>
      <IconButton icon={Undo2} label="重拍" size={28} style={styles.round} onPress={onRetake} />
      <IconButton
        icon={Check}
        label="保存"
        size={30}
        color={colors.white}
        style={[styles.round, styles.confirm]}
        onPress={onConfirm}
      />
    </View>
  );
}

/**
 * Covers the whole camera area. The capture screen draws its back button and bottom band after it,
 * so those stay visible and can be pressed.
 */
export function CameraUnavailable() {
  return (
    <View style={[StyleSheet.absoluteFill, commonStyles.center, styles.notice]}>
      <CameraOff size={44} strokeWidth={1.2} color={colors.muted} />
      <Text style={styles.noticeTitle}>请求相机权限</Text>
      <Text style={commonStyles.stateText}>无法使用相机，请在系统设置中允许访问</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  round: { width: BUTTON, height: BUTTON, borderRadius: BUTTON / 2, backgroundColor: colors.white },
  shutter: { boxShadow: '0 0 0 5px rgba(255,255,255,0.3)' },
  confirm: { backgroundColor: colors.accent },
  pair: { gap: 100 },
  notice: { gap: 10 },
  noticeTitle: { marginTop: 6, fontSize: 16, color: colors.white },
});
