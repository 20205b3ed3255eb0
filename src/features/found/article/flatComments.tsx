/*
 * Draws the flat comment list of an article: a head with likes and the count, and a row for each
 * comment. Both parts keep no state. They show what the props hold and hand likes and presses back
 * through callbacks, so the caller must change the data for anything to look different. The one
 * exception is a press on an author's avatar, which opens the profile directly.
 */
import Heart from 'lucide-react-native/icons/heart';
import MessageSquareText from 'lucide-react-native/icons/message-square-text';
import { StyleSheet, View } from 'react-native';
import { openProfile } from '@/app/navigation/openProfile';
import type { Comment } from '@/app/records/comment';
import type { UserInfo } from '@/app/records/user';
import { EmojiText } from '@/components/emoji/EmojiText';
import { feedArticleShowCreateTime } from '@/components/format';
import { colors, commonStyles, pageBgColor, pageMargin2 } from '@/components/styles';
import { Avatar, Text, Touchable } from '@/components/uiKit';
import { CommentHeart } from '@/features/feed/comments/CommentHeart';
import { commentRowStyles } from '@/features/feed/comments/CommentItem';
import { markLook } from './ArticleBar';

interface HeadProps {
  /**
   * Drawn in the given order and keyed by position. The strip is 25 high and clips, so faces that
   * do not fit are cut off.
   */
  likers: UserInfo[];
  liked: boolean;
  /**
   * Comes separately from `likers` and is shown as given; it is not worked out from the number of
   * faces.
   */
  likeCount: number;
  commentCount: number;
  onLike: () => unknown;
}

interface RowProps {
  comment: Comment;
  onLike: () => unknown;
  /**
   * A press on the comment's text. The text has a touchable of its own inside the row, so it can
   * act differently from the space around it.
   */
  onTextPress: () => unknown;
  /** A press anywhere else. */
  onPress: () => unknown;
}

/**
 * Also sets the indent of the text: 35 plus the gap of 10 puts the content at 45, right below the
 * author's name.
 */
const AVATAR = 35;

/** The likers' faces and the number of comments, between a page and its comments. */
export function FlatCommentsHead({ likers, liked, likeCount, commentCount, onLike }: HeadProps) {
  // The label names what a press would do, not the present state: a liked article offers to take
  // the like back. `hitSlop` widens the small heart's touch area by 12 on each side.
  return (
    <>
      <View style={[commonStyles.row, styles.likes]}>
        <View style={[commonStyles.row, styles.faces]}>
          {likers.map(({ avatar }, index) => (
            <Avatar key={index} source={avatar} diameter={25} style={index > 0 && styles.laterFace} />
          ))}
        </View>
        <Touchable
          accessibilityLabel={liked ? '取消点赞' : '点赞'}
          hitSlop={12}
          style={[commonStyles.row, styles.pair]}
          onPress={onLike}
        >
          <Heart size={18} {...markLook(liked, colors.muted)} />
          <Text style={styles.name}>{likeCount}</Text>
        </Touchable>
      </View>
      <View style={[commonStyles.row, styles.pair, styles.heading]}>
        <MessageSquareText size={17} color={colors.ink} />
        <Text style={styles.count}>{`${commentCount}条评论`}</Text>
      </View>
    </>
  );
}

/** A comment that holds no replies: a reply is a comment that names whom it answers. */
export function FlatCommentRow({ comment, onLike, onTextPress, onPress }: RowProps) {
  // The empty default covers a comment without `userInfo`: the name stays blank, the avatar's
  // label falls back to `用户`, and `openProfile` is called with undefined. `answered` gets no
  // default, because its absence is what marks a comment that answers nobody.
  const { userInfo: author = {}, replyUserInfo: answered } = comment;
  // An `activeOpacity` of 1 keeps the whole row from fading under a press.
  return (
    <Touchable holdsButtons activeOpacity={1} style={commentRowStyles.row} onPress={onPress}>
      <View style={commonStyles.row}>
        <Touchable
          accessibilityLabel={`${author.nickname ?? '用户'}的头像`}
          onPress={() => openProfile(author.userId)}
        >
          <Avatar source={author.avatar} diameter={AVATAR} />
        </Touchable>
        <View style={styles.who}>
          <View style={[commonStyles.row, styles.pair]}>
            <Text numberOfLines={1} style={styles.name}>
              {author.nickname}
            </Text>
            {answered && (
              <>
                <Text style={styles.joint}>回复</Text>
                <Text numberOfLines={1} style={styles.name}>
                  {answered.nickname}
                </Text>
              </>
            )}
          </View>
          <Text style={styles.time}>{feedArticleShowCreateTime(comment.created)}</Text>
        </View>
        <CommentHeart data={comment} onPress={onLike} />
      </View>
      <Touchable style={styles.content} onPress={onTextPress}>
        <EmojiText textContent={comment.content} textStyles={styles.text} />
      </Touchable>
    </Touchable>
  );
}

/**
 * With two long names on one line, both may shrink and be cut, while the word between them keeps
 * its full width through `flexShrink: 0`.
 */
const styles = StyleSheet.create({
  likes: {
    gap: 16,
    paddingVertical: 14,
    paddingHorizontal: pageMargin2,
    borderBottomWidth: 8,
    borderBottomColor: pageBgColor,
  },
  faces: { flex: 1, height: 25, overflow: 'hidden' },
  laterFace: { marginLeft: -3 },
  pair: { gap: 5 },
  heading: { marginTop: 16, marginBottom: 4, marginHorizontal: pageMargin2 },
  count: { fontSize: 15, fontWeight: '600', color: colors.ink },
  who: { flex: 1, gap: 2, marginLeft: 10 },
  name: { flexShrink: 1, fontSize: 13, color: colors.secondary },
  joint: { flexShrink: 0, fontSize: 13, color: colors.muted },
  time: { fontSize: 11, color: colors.muted },
  content: { marginTop: 6, marginLeft: AVATAR + 10 },
  text: { fontSize: 14, lineHeight: 23, color: colors.text },
});
