/*
 * Plays the video at the path from the params in a black 3:4 box under the page bar.
 */
import { StyleSheet, View } from 'react-native';
import { VideoPlayer } from '@/platform/VideoPlayer';
import { PageFrame } from './PageFrame';

/** The host's `showNativeVideo`. */
export function VideoPage({ params }: { params: unknown }) {
  // Null or missing params give an empty path, and the player still mounts.
  const { path = '' } = (params ?? {}) as { path?: string };
  return (
    <PageFrame title="播放视频">
      <View style={styles.screen}>
        <VideoPlayer uri={path} />
      </View>
    </PageFrame>
  );
}

const styles = StyleSheet.create({
  screen: { width: '100%', aspectRatio: 3 / 4, backgroundColor: '#000' },
});
