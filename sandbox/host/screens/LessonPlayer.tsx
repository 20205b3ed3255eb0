/*
 * Plays one sample video under a title built from the route's parameters, and reports the lesson
 * to the server from an effect, so playback does not wait for the report.
 */
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';
import { StyleSheet, Text } from 'react-native';
import type { HostRouteParams } from '@/app/navigation/hostRoutes';
import { useHost } from '../HostContext';
import { palette } from '../look';
import { PageFrame } from './PageFrame';

/** The host's `CourseDetail`. A lesson counts as studied as soon as it is opened. */
export function LessonPlayer({ params }: { params: unknown }) {
  // Missing params fall back to an empty id and to 0. The index counts from zero, so a
  // chapterIndex of 2 gives the title 第3节.
  const { _id = '', chapterIndex = 0 } = (params ?? {}) as Partial<HostRouteParams['CourseDetail']>;
  const { core } = useHost();
  const player = useVideoPlayer(`${core.origin}/cdn/video/sample.mp4`);

  useEffect(() => {
    // The refresh event waits for a truthy result, so a failed report makes no listener reload.
    void core
      .notifyServer('/new/tattoo/class/course/study', { _id })
      .then((isOk) => isOk && core.emitter.emit('refreshClassDescriptionScreen'));
  }, [_id, core]);

  return (
    <PageFrame title={`第${chapterIndex + 1}节`}>
      <VideoView player={player} nativeControls contentFit="contain" style={styles.video} />
      <Text style={styles.note}>此页面由宿主应用提供</Text>
    </PageFrame>
  );
}

const styles = StyleSheet.create({
  video: { width: '100%', height: 210, backgroundColor: '#000' },
  note: { marginTop: 24, fontSize: 14, color: palette.muted, textAlign: 'center' },
});
