import ThumbsUp from 'lucide-react-native/icons/thumbs-up';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { deleteCommentsLikeAPI, postCommentsLikeAPI } from '@/app/api/comments';
import { passesLogin } from '@/app/loginGate';
import type { Comment } from '@/app/records/comment';
import { toastFailure } from '@/app/toast';
import { useOneAtATime } from '@/components/hooks';
import { colors, commonStyles } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';
import { CommentFrame } from '../components/CommentFrame';

interface Props {
  data: Comment;
  onCommentContentPress: (comment: Comment) => unknown;
}

/** It starts from the comment's likes, and then keeps its own. */
function LikeButton({ _id, favorite, likeCount }: Comment) {
  const [{ isLiked, count }, setLikes] = useState({ isLiked: !!favorite, count: Number(likeCount) || 0 });
  const toggle = useOneAtATime(async () => {
    if (!passesLogin()) return;
    const res = await (isLiked ? deleteCommentsLikeAPI : postCommentsLikeAPI)(_id);
    if (res.isOk) setLikes({ isLiked: !isLiked, count: count + (isLiked ? -1 : 1) });
    else toastFailure(res);
  });

  const color = isLiked ? colors.accent : colors.muted;
  return (
    <Touchable
      accessibilityLabel={isLiked ? '取消点赞' : '点赞'}
      hitSlop={8}
      style={[commonStyles.row, styles.like]}
      onPress={toggle}
    >
      <ThumbsUp size={16} color={color} fill={isLiked ? colors.accentPale : 'none'} />
      <Text style={{ fontSize: 12, color }}>{count}</Text>
    </Touchable>
  );
}

export function CommentCard({ data, onCommentContentPress }: Props) {
  return (
    <CommentFrame
      comment={data}
      action={<LikeButton {...data} />}
      onPress={() => onCommentContentPress(data)}
    />
  );
}

const styles = StyleSheet.create({
  like: { gap: 4, paddingVertical: 8 },
});
