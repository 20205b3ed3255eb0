import { StyleSheet, View } from 'react-native';
import { isOne, sameId } from '@/app/records/common';
import { HonourBadge } from '@/assets/workVote/marks';
import { feedShowCreateTime } from '@/components/format';
import { colors, commonStyles } from '@/components/styles';
import { Avatar, Text, Touchable } from '@/components/uiKit';
import type { Player } from '../types';
import type { ProductComment, ProductReply, ReplyFields } from '../voteTypes';
import { Block } from './Block';

/** Without a placeholder, the input shows its usual one. */
type OnReply = (fields: ReplyFields, placeholder?: string) => unknown;

interface Props {
  comments?: ProductComment[];
  onReply: OnReply;
}

interface ReplyProps {
  reply: ProductReply;
  commentId: string;
  onReply: OnReply;
}

/** The one account that carries a second badge. */
const GUEST_OF_HONOUR = 17513897;

const addressedTo = (user?: Player) => ({ replyUserId: user?.userId, replyNickName: user?.nickname });

function ReplyLine({ reply, commentId, onReply }: ReplyProps) {
  const { _id, userInfo, replyUserInfo, reply_commentId, content } = reply;
  const fields = { replyId: commentId, reply_commentId: _id, ...addressedTo(userInfo) };
  return (
    <Touchable onPress={() => onReply(fields, `回复：${userInfo?.nickname ?? ''}`)}>
      <Text style={styles.reply}>
        <Text style={styles.replier}>{userInfo?.nickname}：</Text>
        {!!reply_commentId && '回复'}
        {!!reply_commentId && replyUserInfo && <Text style={styles.replier}>{replyUserInfo.nickname}：</Text>}
        {content}
      </Text>
    </Touchable>
  );
}

function CommentRow({ comment, onReply }: { comment: ProductComment; onReply: OnReply }) {
  const { _id, userInfo, isJudge, content, created, replyList = [] } = comment;
  return (
    <View style={styles.row}>
      <Avatar source={userInfo?.avatar} diameter={40} />
      <View style={styles.body}>
        <Touchable style={styles.words} onPress={() => onReply({ replyId: _id, ...addressedTo(userInfo) })}>
          <View style={[commonStyles.row, styles.words]}>
            <Text numberOfLines={1} style={styles.nickname}>
              {userInfo?.nickname}
            </Text>
            {isOne(isJudge) && <HonourBadge />}
            {sameId(userInfo?.userId, GUEST_OF_HONOUR) && <HonourBadge text="特邀嘉宾" />}
          </View>
          <Text style={styles.content}>{content}</Text>
          <Text style={styles.time}>{feedShowCreateTime(created)}</Text>
        </Touchable>
        {replyList.length > 0 && (
          <View style={styles.replies}>
            {replyList.map((reply, index) => (
              <ReplyLine key={index} reply={reply} commentId={_id} onReply={onReply} />
            ))}
          </View>
        )}
      </View>
    </View>
  );
}

export function WorksComments({ comments, onReply }: Props) {
  if (!comments?.length) return null;
  return (
    <Block title="导师评论">
      {comments.map((comment, index) => (
        <CommentRow key={index} comment={comment} onReply={onReply} />
      ))}
    </Block>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, marginTop: 4 },
  body: { flex: 1, gap: 8 },
  words: { gap: 5 },
  nickname: { flexShrink: 1, fontSize: 14, fontWeight: '600', color: colors.ink },
  content: { fontSize: 14, lineHeight: 22 },
  time: { fontSize: 11, color: colors.muted },
  replies: { gap: 6, padding: 10, borderRadius: 6, backgroundColor: colors.ground },
  reply: { fontSize: 13, lineHeight: 20 },
  replier: { color: colors.blue },
});
