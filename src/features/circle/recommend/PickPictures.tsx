/*
 * Shows a post's pictures in a fixed frame, as a carousel when there are several and as a single
 * image otherwise. Over them lie the play mark of a video post and, in the corner, the page label
 * and comment count. Every press leads to onOpen; the only state is the page in view.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Feed } from '@/app/records/feed';
import { PlayMark } from '@/assets/feed/PlayMark';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles } from '@/components/styles';
import { Carousel } from '@/components/tabs/Carousel';
import { NetImage, Text, Touchable } from '@/components/uiKit';

type Props = { feed: Feed; onOpen: () => unknown };

/**
 * The card sizes its own frame from this too, so picture, carousel and overlays stay aligned.
 */
export const PICTURE_SIZE = { width: windowWidth - 30, height: 444 };

/** A recommended post's pictures or video, with the page label and the comment count in its corner. */
export function PickPictures({ feed, onOpen }: Props) {
  // The page is kept for as long as the component is mounted, so the parent must change the key
  // when the post changes.
  const [index, setIndex] = useState(0);
  const { comment_count } = feed;
  const urls = feed.image_urls ?? [];

  // Serves both as the map callback, where page is the index, and for a lone picture, where it
  // falls back to 0.
  const picture = (url: string | undefined, page = 0) => (
    <Touchable key={page} accessibilityLabel="查看作品" activeOpacity={1} onPress={onOpen}>
      <NetImage source={url} style={styles.picture} />
    </Touchable>
  );

  // Without pictures the video cover is used and the page label is left out. Order matters for
  // touches: the play layer fills the frame above the pictures, and the corner comes last so that
  // it stays on top.
  return (
    <>
      {urls.length > 1 ? (
        <Carousel {...PICTURE_SIZE} onIndexChange={setIndex}>
          {urls.map(picture)}
        </Carousel>
      ) : (
        picture(urls[0] ?? feed.feed_video_cover_url)
      )}
      {feed.feed_video_url ? (
        <Touchable
          accessibilityLabel="播放视频"
          style={[StyleSheet.absoluteFill, commonStyles.center]}
          onPress={onOpen}
        >
          <PlayMark />
        </Touchable>
      ) : null}
      <View style={styles.corner}>
        {urls.length > 0 && <Text style={styles.pill}>{`${index + 1}/${urls.length}`}</Text>}
        <Touchable onPress={onOpen}>
          <Text style={styles.pill}>{comment_count ? `${comment_count}条评论` : '暂无评论'}</Text>
        </Touchable>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  picture: { ...PICTURE_SIZE, backgroundColor: colors.slate },
  corner: { position: 'absolute', left: 12, bottom: 12, flexDirection: 'row', gap: 6 },
  pill: {
    paddingHorizontal: 10,
    borderRadius: 11,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 22,
    color: colors.white,
    backgroundColor: 'rgba(0,0,0,0.55)',
  },
});
