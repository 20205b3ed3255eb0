import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { showImageViewer } from '@/app/host/ImagePreview';
import { PlayMark } from '@/assets/feed/PlayMark';
import { ReviewStamp } from '@/assets/marks/ReviewStamp';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles } from '@/components/styles';
import { Carousel } from '@/components/tabs/Carousel';
import { NetImage, PillButton, Touchable } from '@/components/uiKit';
import { isIOS } from '@/platform/os';
import type { WorkVoteStep } from '../types';

interface Props {
  /** The first holds the work, the second the model, whatever their types say. */
  steps?: WorkVoteStep[];
  onPlay: () => unknown;
}

const HEIGHT = (windowWidth * 16) / 15;
const TURN_MS = 2500;

const Picture = ({ url }: { url?: string }) => (
  <NetImage source={url} cut={false} resizeMode="contain" style={styles.frame} />
);

export function WorksBanner({ steps = [], onPlay }: Props) {
  const [isVideo, setVideo] = useState(false);
  const marked = steps[1]?.image_urls ?? [];
  const imageUrls = [...(steps[0]?.image_urls ?? []), ...marked];

  const modeButton = (text: string, video: boolean) => (
    <PillButton
      text={text}
      height={26}
      aria-selected={video === isVideo}
      color={video === isVideo ? colors.accent : 'rgba(90,90,90,0.75)'}
      style={styles.mode}
      onPress={() => setVideo(video)}
    />
  );

  return (
    <View style={[styles.frame, styles.black]}>
      {isVideo ? (
        <Touchable accessibilityLabel="播放视频" activeOpacity={0.9} onPress={onPlay}>
          <Picture url={imageUrls[0]} />
          <View style={[StyleSheet.absoluteFill, commonStyles.center, styles.veil]}>
            <PlayMark />
          </View>
        </Touchable>
      ) : (
        <Carousel key={imageUrls.length} height={HEIGHT} loop={isIOS} autoplayMs={TURN_MS}>
          {imageUrls.map((url, index) => (
            <Touchable
              key={index}
              accessibilityLabel="查看图片"
              activeOpacity={1}
              onPress={() => showImageViewer({ imageUrls, index })}
            >
              <Picture url={url} />
              {marked.includes(url) && (
                <View style={[commonStyles.center, styles.badge]}>
                  <ReviewStamp kind="beforeTattoo" style={styles.veil} />
                </View>
              )}
            </Touchable>
          ))}
        </Carousel>
      )}
      <View style={styles.modes}>
        {modeButton('视频', true)}
        {modeButton('图片', false)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { width: windowWidth, height: HEIGHT },
  black: { backgroundColor: colors.black },
  veil: { backgroundColor: 'rgba(0,0,0,0.4)' },
  badge: { position: 'absolute', top: 0, right: 0, width: 106, height: 89 },
  modes: { position: 'absolute', left: 15, bottom: 15, flexDirection: 'row', gap: 8 },
  mode: { minWidth: 50 },
});
