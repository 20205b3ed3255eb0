import { likeCommentAPI, unlikeCommentAPI } from '@/app/api/comments';
import { EventBus } from '@/app/eventBus';
import { passesLogin } from '@/app/loginGate';
import { oneAtATime } from '@/app/oneAtATime';
import { toast, toastMessage } from '@/app/toast';
import { likeReplyCommentAPI, unLikeReplyCommentAPI } from '../commentApi';
import type { CommentRecord } from './commentList';

const REQUESTS = {
  comment: { like: likeCommentAPI, unlike: unlikeCommentAPI },
  reply: { like: likeReplyCommentAPI, unlike: unLikeReplyCommentAPI },
};

/** Makes the handler of a screen's hearts. `onChange` stores an accepted change; until then that heart takes no tap. */
export function commentLiker(
  kind: keyof typeof REQUESTS,
  onChange?: (_id: string, liked: boolean) => unknown,
) {
  return oneAtATime(
    async (record: CommentRecord | undefined) => {
      if (!passesLogin() || !record) return;
      const liked = !record.favorite;
      const res = await REQUESTS[kind][liked ? 'like' : 'unlike'](record._id);
      if (!res.isOk) return toastMessage(res);
      onChange?.(record._id, liked);
      EventBus.fire('commentLike', { _id: record._id, liked });
      toast(liked ? '点赞成功' : '取消点赞成功');
    },
    (record) => record?._id,
  );
}
