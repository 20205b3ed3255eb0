import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

export interface VideoLoopProps {
  uri: string;
  paused?: boolean;
  /** Shows the platform's playback controls. */
  controls?: boolean;
}

/** Plays a video from its start, muted and without end, scaled to fit inside its parent. */
export function VideoLoop({ uri, paused, controls = false }: VideoLoopProps) {
  const player = useVideoPlayer(uri, (created) => {
    created.loop = true;
    created.muted = true;
  });
  useEffect(() => {
    if (paused) player.pause();
    else player.play();
  }, [player, paused]);

  return (
    <VideoView
      player={player}
      nativeControls={controls}
      contentFit="contain"
      style={StyleSheet.absoluteFill}
    />
  );
}
