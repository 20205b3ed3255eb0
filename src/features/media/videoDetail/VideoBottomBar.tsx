/*
 * Draws the row under the video: an invitation to write, then the collect, like and comment
 * buttons. It holds no state: the looks come from the feed and each press goes to a callback, so a
 * change shows only when the parent passes a changed feed.
 */
import { StyleSheet, View } from 'react-native';
import type { Feed } from '@/app/records/feed';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';
import { FeedActionButton } from '@/features/feed/components/FeedActionButton';

interface Props {
  feed: Feed;
  onWrite: () => unknown;
  onCollect: () => unknown;
  onLike: () => unknown;
  onComments: () => unknown;
}

/**
 * The pill's radius is half of this, 17.5, which makes its ends round.
 */
const HEIGHT = 35;

export function VideoBottomBar({ feed, onWrite, onCollect, onLike, onComments }: Props) {
  // A like count of 0 becomes an empty text, while the comment count is passed on as it is.
  const { isFavorite, liked, like_count, comment_count } = feed;
  const look = { size: 21, idleColor: colors.white };
  return (
    <View style={[commonStyles.row, styles.bar]}>
      <Touchable style={styles.pill} onPress={onWrite}>
        <Text numberOfLines={1} style={styles.invitation}>
          说点什么吧…
        </Text>
      </Touchable>
      <FeedActionButton
        {...look}
        kind="collect"
        active={isFavorite}
        text={isFavorite ? '已收藏' : '收藏'}
        style={styles.collect}
        onPress={onCollect}
      />
      <FeedActionButton {...look} kind="like" active={liked} text={like_count || ''} onPress={onLike} />
      <FeedActionButton {...look} kind="comment" text={comment_count} onPress={onComments} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: HEIGHT, marginTop: 17, gap: 18, paddingHorizontal: pageMargin2 },
  pill: {
    flex: 1,
    height: HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: pageMargin2,
    borderRadius: HEIGHT / 2,
    backgroundColor: '#26262a',
  },
  invitation: { fontSize: 13, color: colors.muted },
  collect: { gap: 4 },
});
