/*
 * Shows a still picture of a video and plays the video on a tap. A stored video gets a frame image
 * made from its address, while another entry is drawn by a paused player. The tap area with the
 * play mark covers either one, and the optional badge comes after it so that its own taps still
 * reach it.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { isStoredVideo, playVideo, videoAddress, videoFrameUrl, type VideoEntry } from '@/app/upload/videos';
import { PlayMark } from '@/assets/feed/PlayMark';
import { VideoLoop } from '@/platform/VideoLoop';
import { colors, commonStyles } from '../styles';
import { NetImage } from '../widgets/NetImage';
import { Touchable } from '../widgets/Touchable';
import { DeleteBadge } from './RemovablePicture';

interface Props {
  video: VideoEntry;
  width: number;
  height: number;
  style?: StyleProp<ViewStyle>;
  /** Adds a delete badge. */
  onDelete?: () => unknown;
}

/** A video's first frame under a play mark. A tap plays it full screen. */
export function VideoTile({ video, width, height, style, onDelete }: Props) {
  // The still and the player share this address. An empty one is passed on as it is, without
  // asking for a frame URL. The play mark is the height divided by 2.4, at most 48: a height of 96
  // gives 40.
  const address = videoAddress(video);
  return (
    <View style={[styles.tile, { width, height }, style]}>
      {isStoredVideo(video) ? (
        <NetImage source={address && videoFrameUrl(address)} cut={false} style={{ width, height }} />
      ) : (
        <VideoLoop uri={address} paused />
      )}
      <Touchable
        accessibilityLabel="播放视频"
        style={[StyleSheet.absoluteFill, commonStyles.center, styles.veil]}
        onPress={() => playVideo(address)}
      >
        <PlayMark size={Math.min(48, height / 2.4)} />
      </Touchable>
      {onDelete && <DeleteBadge label="删除视频" onPress={onDelete} />}
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { overflow: 'hidden', borderRadius: 4, backgroundColor: colors.night },
  veil: { backgroundColor: 'rgba(0,0,0,0.15)' },
});
