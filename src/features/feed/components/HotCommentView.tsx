/*
 * Shows a comment inside a post's card, with its like count, up to three lines of text and a few
 * pictures. The whole box is one touchable that hands both the post and the comment to
 * `openHotComment`, so the opened screen can find the comment.
 */
import { StyleSheet, View } from 'react-native';
import type { HotComment } from '@/app/records/comment';
import type { Feed } from '@/app/records/feed';
import { HotCommentMark } from '@/assets/feed/HotCommentMark';
import { EmojiText } from '@/components/emoji/EmojiText';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';
import { openHotComment } from '../actions/open';
import { CommentImageView } from './CommentImageView';

interface Props {
  data: HotComment;
  /**
   * The id is enough, so a caller need not have the complete post.
   */
  feed: Pick<Feed, '_id'>;
}

/**
 * Further pictures are dropped without a count: of five, the first three are shown.
 */
const MAX_PICTURES = 3;

/** A post's hot comment on its card. It opens the post at that comment. */
export function HotCommentView({ data, feed }: Props) {
  // `likeCount` may be missing and then reads "0 赞". A missing or empty picture list draws no row,
  // so its top margin goes too.
  const { content, image_urls, likeCount } = data;
  const open = () => openHotComment(feed, data);
  return (
    <Touchable activeOpacity={0.8} style={styles.box} onPress={open}>
      <View style={[commonStyles.row, styles.top]}>
        <HotCommentMark />
        <Text style={styles.likes}>{`${likeCount ?? 0} 赞`}</Text>
      </View>
      <EmojiText textContent={content} numberOfLines={3} textStyles={styles.text} />
      {image_urls?.length ? (
        <View style={[commonStyles.row, styles.pictures]}>
          {image_urls.slice(0, MAX_PICTURES).map((url, index) => (
            <CommentImageView key={index} imageUrl={url} />
          ))}
        </View>
      ) : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: {
    marginTop: 12,
    marginHorizontal: pageMargin2,
    paddingHorizontal: 11,
    paddingBottom: 15,
    borderRadius: 5,
    overflow: 'hidden',
    backgroundColor: colors.ground,
  },
  top: { justifyContent: 'space-between', marginTop: 13, marginBottom: 10 },
  likes: { fontSize: 13, color: '#797979' },
  text: { fontSize: 15, lineHeight: 23, color: '#404449' },
  pictures: { marginTop: 10 },
});
