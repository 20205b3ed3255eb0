import { StyleSheet, View } from 'react-native';
import { showImageViewer } from '@/app/host/ImagePreview';
import type { Manuscript } from '@/app/records/manuscript';
import { playVideo } from '@/app/upload/videos';
import { PlayMark } from '@/assets/feed/PlayMark';
import { PreviewWatermark } from '@/assets/manuscript/PreviewWatermark';
import { imageCut } from '@/components/format';
import { PREVIEW_LOOK, VIDEO_BOX } from '@/components/listing/sizes';
import { windowHeight, windowWidth } from '@/components/metrics';
import { colors, commonStyles } from '@/components/styles';
import { NetImage, Text, Touchable } from '@/components/uiKit';
import { isIOS } from '@/platform/os';
import { detailStyles } from './detailParts';

const COVER = ((windowWidth - 35) * 2) / 3;
const THUMBNAIL = (windowWidth - 40) / 3;
const THUMBNAIL_COUNT = 3;
const DETAIL_QUALITY = 2 / 3;

function showDetails(urls: string[], index: number) {
  const windowSize = { width: windowWidth, height: windowHeight };
  const imageUrls = isIOS ? urls.map((url) => imageCut(url, windowSize, DETAIL_QUALITY, 0)) : urls;
  showImageViewer({ imageUrls, index, showCover: false });
}

/** What a design shows of itself before it is bought. */
export function PaidPreviews({ detail }: { detail: Manuscript }) {
  const { image_urls, manuscript_detail_urls: details = [], manuscript_video_url: video } = detail;
  const cover = image_urls?.[0];
  return (
    <View style={detailStyles.block}>
      <Heading title="手稿原图预览" />
      <View style={styles.coverBox}>
        <NetImage {...PREVIEW_LOOK} source={cover} style={styles.cover} />
        <PreviewWatermark size={COVER} style={StyleSheet.absoluteFill} />
      </View>
      {details.length > 0 && (
        <>
          <Heading title="手稿细节图" hint="（可点击查看大图）" />
          <View style={styles.thumbnails}>
            {details.slice(0, THUMBNAIL_COUNT).map((url, index) => (
              <Touchable
                key={index}
                accessibilityLabel="查看细节图"
                onPress={() => showDetails(details, index)}
              >
                <NetImage
                  source={url}
                  quality={DETAIL_QUALITY}
                  resizeModeValue={0}
                  style={styles.thumbnail}
                />
              </Touchable>
            ))}
          </View>
        </>
      )}
      {!!video && (
        <>
          <Heading title="手稿视频预览" />
          <Touchable style={commonStyles.center} onPress={() => playVideo(video)}>
            <NetImage source={cover} style={styles.video} />
            <PlayMark style={styles.play} />
          </Touchable>
        </>
      )}
    </View>
  );
}

function Heading({ title, hint }: { title: string; hint?: string }) {
  return (
    <View style={commonStyles.row}>
      <View style={styles.dot} />
      <Text style={styles.heading}>{title}</Text>
      {!!hint && <Text style={detailStyles.quiet}>{hint}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  dot: { width: 6, height: 6, marginRight: 7, borderRadius: 3, backgroundColor: colors.accent },
  heading: { fontSize: 14, fontWeight: '600', color: colors.ink },
  coverBox: { alignSelf: 'center', borderRadius: 6, overflow: 'hidden', backgroundColor: colors.ground },
  cover: { width: COVER, height: COVER },
  thumbnails: { flexDirection: 'row', gap: 5 },
  thumbnail: { width: THUMBNAIL, height: THUMBNAIL, borderRadius: 6, backgroundColor: colors.ground },
  video: { ...VIDEO_BOX, borderRadius: 6, backgroundColor: colors.night },
  play: { position: 'absolute' },
});
