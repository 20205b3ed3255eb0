/*
 * Shows the video at one address with the player's own controls, fitted whole inside the black
 * frame, and leaves closing to the caller.
 */
import { useVideoPlayer, VideoView } from 'expo-video';
import { StyleSheet } from 'react-native';
import { ViewerFrame } from './ViewerFrame';

interface Props {
  url: string;
  onClose(): void;
}

export function VideoViewer({ url, onClose }: Props) {
  // No setup callback is passed, so nothing here starts the playback; the user does that with the
  // controls.
  const player = useVideoPlayer(url);

  return (
    <ViewerFrame label="视频预览" onClose={onClose}>
      <VideoView player={player} nativeControls contentFit="contain" style={styles.video} />
    </ViewerFrame>
  );
}

const styles = StyleSheet.create({
  video: { width: '100%', height: '100%' },
});
