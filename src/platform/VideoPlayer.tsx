import { useVideoPlayer, VideoView } from 'expo-video';
import { StyleSheet } from 'react-native';

/** Plays a video once, with its sound and the platform's controls, scaled to fit inside its parent. */
export function VideoPlayer({ uri }: { uri: string }) {
  const player = useVideoPlayer(uri, (created) => created.play());
  return <VideoView nativeControls player={player} contentFit="contain" style={StyleSheet.absoluteFill} />;
}
