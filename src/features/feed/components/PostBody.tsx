import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { FeedType, type Feed } from '@/app/records/feed';
import { ManuscriptNote } from './cardBlocks';
import { FeedImagesGrid } from './FeedImagesGrid';
import { FeedText } from './FeedText';
import { FeedVideoCover } from './FeedVideoCover';
import type { GridLengths } from './pictureLayouts';

/** The ad origin that the picture browser is told for a card in a list. */
const AD_FROM_LIST = 5;

interface Props {
  feed: Feed;
  /** Tells the picture browser where it was opened from. */
  from: number;
  contentStyle?: StyleProp<ViewStyle>;
  imagesStyle?: GridLengths;
  isFocusView?: boolean;
  toDetail: () => unknown;
}

/** What a card shows of the post itself: its text with pictures or a video, or else its design. */
export function PostBody({ feed, from, contentStyle, imagesStyle, isFocusView, toDetail }: Props) {
  if (feed.type === FeedType.paidManuscript) return <ManuscriptNote feed={feed} style={contentStyle} />;
  const { _id, content, image_urls, feed_video_url } = feed;
  return (
    <>
      {content ? (
        <View style={contentStyle}>
          <FeedText content={content} />
        </View>
      ) : (
        <View style={styles.noText} />
      )}
      {feed_video_url ? (
        <FeedVideoCover cover={feed.feed_video_cover_url} isFocusView={isFocusView} />
      ) : image_urls?.length ? (
        <FeedImagesGrid
          _id={_id}
          adTypeFrom={AD_FROM_LIST}
          from={from}
          images={image_urls}
          extraStyle={imagesStyle}
          toDetail={toDetail}
        />
      ) : (
        <View style={styles.noMedia} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  noText: { height: 15 },
  // Takes back the space that the text leaves for pictures.
  noMedia: { marginTop: -15 },
});
