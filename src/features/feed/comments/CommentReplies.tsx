import { StyleSheet, View } from 'react-native';
import { showImageViewer } from '@/app/host/ImagePreview';
import { navigation } from '@/app/navigation/navigation';
import { openProfile } from '@/app/navigation/openProfile';
import type { Comment, CommentReply } from '@/app/records/comment';
import type { UserInfo } from '@/app/records/user';
import { EmojiText } from '@/components/emoji/EmojiText';
import { colors } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';
import { COMMENT_INDENT, LINK_BLUE } from './CommentBlock';
import { CommentImageGrid } from './CommentImageGrid';

interface Props {
  comment: Comment;
  /** Shows every reply, and no pictures. */
  plain?: boolean;
  onPress: (reply: CommentReply) => unknown;
  onLongPress: (reply: CommentReply, subIndex: number) => unknown;
}

const MOST_SHOWN = 5;

const nameLink = (user: UserInfo | undefined) => (
  <Text style={styles.link} onPress={() => openProfile(user?.userId)}>
    {user?.nickname}
  </Text>
);

function ReplyLine({ reply, isCut }: { reply: CommentReply; isCut: boolean }) {
  const { userInfo, replyUserInfo, image_urls: imageUrls = [] } = reply;
  const drawNames = () => (
    <>
      {nameLink(userInfo)}
      {replyUserInfo ? <>回复{nameLink(replyUserInfo)}</> : null}：
    </>
  );
  const drawPictureLink = () => (
    <Text style={styles.link} onPress={() => showImageViewer({ imageUrls, index: 0 })}>
      「查看图片」
    </Text>
  );
  return (
    <>
      <EmojiText
        textContent={reply.content}
        textStyles={styles.text}
        drawExtraView={drawNames}
        drawEndExtraView={isCut && imageUrls.length > 0 ? drawPictureLink : undefined}
      />
      {!isCut && <CommentImageGrid images={reply.image_urls} imageContainer={styles.picture} />}
    </>
  );
}

/** The box of a comment's first replies. */
export function CommentReplies({ comment: { _id, replyList }, plain, onPress, onLongPress }: Props) {
  if (!replyList?.length) return null;
  const isCut = !plain && replyList.length > MOST_SHOWN;
  return (
    <View style={styles.box}>
      {replyList.slice(0, isCut ? MOST_SHOWN : undefined).map((reply, subIndex) => (
        <Touchable
          key={subIndex}
          holdsButtons
          style={styles.line}
          onPress={() => onPress(reply)}
          onLongPress={() => onLongPress(reply, subIndex)}
        >
          <ReplyLine reply={plain ? { ...reply, image_urls: undefined } : reply} isCut={isCut} />
        </Touchable>
      ))}
      {isCut && (
        <Touchable style={styles.line} onPress={() => navigation.push('CommentDetail', { _id })}>
          <Text style={[styles.text, styles.link]}>查看全部评论</Text>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    marginTop: 10,
    marginLeft: COMMENT_INDENT,
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderRadius: 6,
    backgroundColor: colors.ground,
  },
  line: { paddingVertical: 2 },
  text: { fontSize: 13, lineHeight: 23, color: colors.text },
  link: { color: LINK_BLUE },
  picture: { width: 90, height: 90 },
});
