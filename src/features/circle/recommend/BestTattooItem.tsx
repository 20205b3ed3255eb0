/*
 * Draws the large card of a recommended post: pictures, hot comment, like and collect buttons,
 * author, and optionally a strip of the author's works. The card reads the post through
 * useNewestFeed and not straight from the list item. Likes are handled by likePick alone, whereas
 * a successful collect is also reported through onCollected, so that the owning list can update
 * its rows and show a toast. Pictures and author row share one open action.
 */
import Heart from 'lucide-react-native/icons/heart';
import Star from 'lucide-react-native/icons/star';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RecommendHistoryItem } from '@/app/api/gallery';
import { navigation } from '@/app/navigation/navigation';
import type { Feed } from '@/app/records/feed';
import { HotCommentMark } from '@/assets/feed/HotCommentMark';
import { EmojiText } from '@/components/emoji/EmojiText';
import { useOneAtATime } from '@/components/hooks';
import { colors, commonStyles } from '@/components/styles';
import { IconButton, Text, Touchable } from '@/components/uiKit';
import { likeText } from '@/features/feed/actions/like';
import { openGalleryPost, openHotComment } from '@/features/feed/actions/open';
import { FeedAuthorHeader } from '@/features/feed/components/FeedAuthorHeader';
import { useNewestFeed } from '@/features/feed/components/useShownFeed';
import { HotWorks } from './HotWorks';
import { collectPick, likePick, type Collect } from './pickMarks';
import { PICTURE_SIZE, PickPictures } from './PickPictures';

type Props = { item: RecommendHistoryItem; onCollected: (collect: Collect) => void };

const SHADE = 'rgba(0,0,0,0.55)';

/**
 * A post with a video address opens the video page, even if it has pictures too. Every other post
 * opens as a gallery post.
 */
function openPick({ _id, feed_video_url }: Feed) {
  if (feed_video_url) navigation.push('PlayVideoDetail', { _id });
  else openGalleryPost(_id);
}

function HotCommentBar({ feed }: { feed: Feed }) {
  const comment = feed.recommendComment;
  // Without a recommended comment the bar is left out completely, so it covers no part of the
  // picture.
  if (!comment) return null;
  return (
    <Touchable style={[commonStyles.row, styles.hotComment]} onPress={() => openHotComment(feed, comment)}>
      <HotCommentMark />
      <EmojiText numberOfLines={1} textContent={comment.content} textStyles={styles.hotCommentText} />
    </Touchable>
  );
}

/** The big card of one recommended tattoo. */
export const BestTattooItem = memo(function BestTattooItem({ item, onCollected }: Props) {
  const { products, showMoreProduct } = item;
  const feed = useNewestFeed(item.feed);
  // The second argument supplies the post id as the key for both actions, so they are told apart
  // by post and not by card.
  const like = useOneAtATime(likePick, ({ _id }) => _id);
  // collectPick does nothing without a login. On success it calls onCollected with the opposite of
  // the isFavorite it was given, and on failure it shows a toast and leaves the list alone.
  const collect = useOneAtATime(collectPick, ({ _id }) => _id);
  // This return has to stay below the hooks, since React needs the same hooks to run on every
  // render, with or without a post.
  if (!feed) return null;
  const { liked, isFavorite, userInfo } = feed;
  const open = () => openPick(feed);

  // PickPictures is keyed by the post id, so a card that is given another post starts again at the
  // first picture. The `!!` before the product count turns 0 into false; a bare 0 would be
  // rendered as text outside a Text element, which React Native rejects.
  return (
    <View style={styles.card}>
      <View style={PICTURE_SIZE}>
        <PickPictures key={feed._id} feed={feed} onOpen={open} />
        <HotCommentBar feed={feed} />
        <Touchable style={[commonStyles.center, styles.like]} onPress={() => like(feed)}>
          <Heart size={25} color={liked ? colors.red : colors.white} fill={liked ? colors.red : 'none'} />
          <Text numberOfLines={1} style={styles.likeText}>
            {likeText(feed)}
          </Text>
        </Touchable>
        <IconButton
          icon={Star}
          label={isFavorite ? '取消收藏' : '收藏'}
          size={19}
          color={isFavorite ? colors.yellow : colors.white}
          fill={isFavorite ? colors.yellow : 'none'}
          style={styles.collect}
          onPress={() => collect(feed, onCollected)}
        />
      </View>
      <Touchable holdsButtons activeOpacity={1} style={styles.author} onPress={open}>
        <FeedAuthorHeader canPress userInfo={userInfo} avatarWidth={38} />
      </Touchable>
      {!!products?.length && (
        <HotWorks products={products} authorId={userInfo?.userId} showMore={!!showMoreProduct} />
      )}
    </View>
  );
});

/**
 * The overlay positions depend on each other. The like button takes 12 + 62 = 74 from the right
 * edge, so the hot comment stops at 84 and leaves a gap of 10. The labels in the lower left corner
 * reach up to 12 + 22 = 34, and the hot comment starts at 42, just above them.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    width: PICTURE_SIZE.width,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  author: { paddingVertical: 14 },
  like: {
    position: 'absolute',
    right: 12,
    bottom: 12,
    width: 62,
    height: 62,
    borderRadius: 31,
    backgroundColor: SHADE,
  },
  likeText: { marginTop: 1, fontSize: 10, color: colors.white },
  collect: {
    position: 'absolute',
    top: 12,
    right: 12,
    width: 36,
    height: 36,
    borderRadius: 18,
    backgroundColor: SHADE,
  },
  hotComment: {
    position: 'absolute',
    left: 12,
    right: 84,
    bottom: 42,
    height: 30,
    gap: 6,
    paddingHorizontal: 6,
    borderRadius: 15,
    backgroundColor: SHADE,
  },
  hotCommentText: { flex: 1, fontSize: 12, color: colors.white },
});
