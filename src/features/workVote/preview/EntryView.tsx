/*
 * Draws a contest entry for the screens that show one: title, optional byline, the model before
 * the work, the finished work, and whatever the caller adds at the end. The entry's `feed` is a
 * list of steps, from which two are picked by type; a section whose step is missing is left out
 * with its heading. `viewer` is handed down unchanged to the pictures, where it decides what a tap
 * opens.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { showImageViewer } from '@/app/host/ImagePreview';
import { playVideo, videoFrameUrl } from '@/app/upload/videos';
import { PlayMark } from '@/assets/feed/PlayMark';
import { gold } from '@/assets/workVote/contestColors';
import { Flourish } from '@/assets/workVote/marks';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { NetImage, Text, Touchable } from '@/components/uiKit';
import { StatePill } from '../components/StatePill';
import { GroupType, type WorkVoteFeed, type WorkVoteStep } from '../types';
import { originalityName, stepOf } from './entrySteps';

/** What a tap on a picture opens. Pictures that open nothing are loaded as smaller copies. */
type Viewer = 'picture' | 'step' | 'none';

interface Props {
  entry: WorkVoteFeed;
  viewer: Viewer;
  /** Drawn under the title. */
  byline?: ReactNode;
  /** Drawn at the end. */
  children?: ReactNode;
}

type StepProps = { step: WorkVoteStep; viewer: Viewer };

/**
 * The page's inner width, matching the horizontal padding of `entry`, so pictures reach both
 * margins.
 */
const WIDTH = windowWidth - 2 * pageMargin2;

/**
 * The flourish is positioned absolutely and drawn first, so it lies beneath the text. The text's
 * white background blanks out the part of the ornament behind it.
 */
function Heading({ text }: { text: string }) {
  return (
    <View style={[commonStyles.center, styles.heading]}>
      <View style={styles.flourish}>
        <Flourish width={windowWidth - 40} />
      </View>
      <Text style={styles.headingText}>{text}</Text>
    </View>
  );
}

/**
 * Without a `limit`, `slice(0, undefined)` keeps all pictures. A step without `image_urls` draws
 * nothing.
 */
function Pictures({ step: { image_urls = [] }, viewer, limit }: StepProps & { limit?: number }) {
  // Keyed by position, since the same address may occur twice in one step.
  return image_urls.slice(0, limit).map((url, index) => {
    if (viewer === 'none') return <NetImage key={index} source={url} style={styles.picture} />;
    // Of the pictures a and b, a tap on b opens both at index 1 for 'step', but b alone at index 0
    // for 'picture'. 'step' passes the full list, so a `limit` shortens what is drawn and not what
    // can be paged through.
    const shown = viewer === 'step' ? { imageUrls: image_urls, index } : { imageUrls: [url], index: 0 };
    return (
      <Touchable
        key={index}
        accessibilityLabel="查看图片"
        activeOpacity={0.9}
        onPress={() => showImageViewer(shown)}
      >
        <NetImage source={url} cut={false} style={styles.picture} />
      </Touchable>
    );
  });
}

/**
 * The cover is a still derived from the video's address, with a dark veil and the play mark over
 * it. The style's minimum height keeps something to tap while the still has no height yet.
 */
function VideoCover({ url }: { url: string }) {
  return (
    <Touchable accessibilityLabel="播放视频" style={styles.video} onPress={() => playVideo(url)}>
      <NetImage source={videoFrameUrl(url)} cut={false} style={styles.picture} />
      <View style={[StyleSheet.absoluteFill, commonStyles.center, styles.veil]}>
        <PlayMark />
      </View>
    </Touchable>
  );
}

/**
 * Pictures, video, text and origin are independent of each other, and each is left out when the
 * step lacks it.
 */
function FinishedWork({ step, viewer }: StepProps) {
  // The step holds a list of videos, but just the first is shown.
  const video = step.video_url?.[0];
  // A code outside the known names gives undefined. The caption about the origin then still
  // appears, without a pill.
  const source = originalityName(step.originality);
  return (
    <>
      <Pictures step={step} viewer={viewer} />
      {!!video && <VideoCover url={video} />}
      {!!step.content && <Text style={[styles.content, styles.large]}>{step.content}</Text>}
      {!!step.originality && (
        <View style={styles.source}>
          <Text style={styles.content}>本作品创意来源：</Text>
          {!!source && <StatePill text={source} color={gold.light} ink={gold.deep} />}
        </View>
      )}
    </>
  );
}

/** An entry's model and its finished work. The making of it is never shown. */
export function EntryView({ entry: { workVoteInfo, feed }, viewer, byline, children }: Props) {
  // `stepOf` treats a missing `feed` as empty. A model without text gets a stock caption, and any
  // group type other than `tattoo`, a missing one included, gets the heading for drawn designs.
  const model = stepOf(feed, 'workBefore');
  const work = stepOf(feed, 'workAfter');
  return (
    <View style={styles.entry}>
      <Text style={styles.title}>{workVoteInfo?.title}</Text>
      {byline}
      {model && (
        <>
          <Heading text="纹身前模特照" />
          <Pictures step={model} viewer={viewer} limit={1} />
          <Text style={styles.content}>{model.content || '模特纹身前'}</Text>
        </>
      )}
      {work && (
        <>
          <Heading text={workVoteInfo?.type === GroupType.tattoo ? '纹身成品效果' : '手稿成品效果'} />
          <FinishedWork step={work} viewer={viewer} />
        </>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  entry: { gap: 12, paddingHorizontal: pageMargin2, paddingVertical: 20, backgroundColor: colors.white },
  title: { fontSize: 22, fontWeight: '700', color: colors.ink },
  heading: { height: 40 },
  flourish: { position: 'absolute' },
  headingText: {
    paddingHorizontal: 14,
    fontSize: 16,
    fontWeight: '600',
    color: colors.ink,
    backgroundColor: colors.white,
  },
  picture: { width: WIDTH, borderRadius: 6 },
  video: { minHeight: 100, borderRadius: 6, overflow: 'hidden', backgroundColor: colors.night },
  veil: { backgroundColor: 'rgba(0,0,0,0.25)' },
  content: { fontSize: 14, lineHeight: 22, color: colors.secondary },
  large: { fontSize: 16, lineHeight: 26, color: colors.text },
  source: { alignItems: 'flex-start', gap: 8 },
});
