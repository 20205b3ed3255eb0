/*
 * Draws one row of the comment sheet: the comment itself, then its replies indented beneath it.
 * Presses on a reply go to the row's handlers together with the index of the comment it belongs
 * to. The component is memoized, so a row is drawn again only when one of its props is a new
 * value; a changed comment must therefore arrive as a new object.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { openProfile } from '@/app/navigation/openProfile';
import type { CommentReply } from '@/app/records/comment';
import type { UserInfo } from '@/app/records/user';
import { EmojiText } from '@/components/emoji/EmojiText';
import { colors, commonStyles } from '@/components/styles';
import { Avatar, Text, Touchable } from '@/components/uiKit';
import { ApproveBadgeIcon } from '@/features/feed/comments/ApproveBadgeIcon';
import { COMMENT_INDENT, CommentBlock } from '@/features/feed/comments/CommentBlock';
import { commentRowStyles, ownRecordProps, type CommentRowProps } from '@/features/feed/comments/CommentItem';

/**
 * Avatar and gap together, 24 + 6 = 30, are also the left margin of the reply's text, which so
 * begins under the name.
 */
const REPLY_AVATAR = 24;
const GAP = 6;

function Name({ user }: { user?: UserInfo }) {
  return (
    <Text numberOfLines={1} style={styles.name} onPress={() => openProfile(user?.userId)}>
      {user?.nickname}
    </Text>
  );
}

/**
 * With replyUserInfo the head names two people, the writer and the one answered, joined by "回复";
 * without it the writer stands alone.
 */
function Reply({ reply: { userInfo, replyUserInfo, content } }: { reply: CommentReply }) {
  return (
    <>
      <View style={[commonStyles.row, styles.names]}>
        <Avatar source={userInfo?.avatar} diameter={REPLY_AVATAR} />
        <Name user={userInfo} />
        {replyUserInfo ? (
          <>
            <Text style={styles.joint}>回复</Text>
            <Name user={replyUserInfo} />
          </>
        ) : null}
      </View>
      <View style={styles.replyBody}>
        <EmojiText textContent={content} textStyles={styles.text} />
      </View>
    </>
  );
}

/** A comment of the sheet, with all its replies and without pictures. */
export const VideoCommentItem = memo(function VideoCommentItem(row: CommentRowProps) {
  // Here index is the comment's place in the list and subIndex the reply's place within that
  // comment. A press hands on the index and the reply; a long press adds subIndex.
  const { index, data } = row;
  return (
    <View style={commentRowStyles.row}>
      <CommentBlock
        {...ownRecordProps(row)}
        showPictures={false}
        badges={<ApproveBadgeIcon userInfo={data.userInfo} />}
      />
      {data.replyList?.map((reply, subIndex) => (
        <Touchable
          key={subIndex}
          holdsButtons
          style={styles.reply}
          onPress={() => row.onCommentItemPress?.(index, reply)}
          onLongPress={() => row.onCommentItemLongPress?.(index, reply, subIndex)}
        >
          <Reply reply={reply} />
        </Touchable>
      ))}
    </View>
  );
});

/**
 * Names may shrink and are cut to one line, while the joint may not, so "回复" stays readable
 * between two long names.
 */
const styles = StyleSheet.create({
  reply: { marginLeft: COMMENT_INDENT, paddingTop: 12 },
  names: { gap: GAP },
  name: { flexShrink: 1, fontSize: 13, fontWeight: 'bold', color: colors.ink },
  joint: { flexShrink: 0, fontSize: 13, color: colors.muted },
  replyBody: { marginLeft: REPLY_AVATAR + GAP },
  text: { fontSize: 14, lineHeight: 23, color: colors.text },
});
