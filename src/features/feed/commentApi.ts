import { appHttp } from '@/app/http/clients';
import type { Comment, CommentReply } from '@/app/records/comment';
import type { CommentInfo, NewComment } from './types';

const COMMENTS = '/new/feeds/common/comments';
const REPLY_LIKE = '/new/feeds/comments/reply/like';
const HOT_MARK = '/new/admin/feeds/comments/recommend';

export const isReply = (record: Comment | CommentReply): record is CommentReply =>
  'comment_id' in record && Boolean(record.comment_id);

/** The fields by which a new comment names what it answers. A reply is always filed under a top-level comment. */
export function replyFields(target?: Comment | CommentReply | null) {
  if (target && isReply(target)) return { comment_id: target.comment_id, commentReply_id: target._id };
  return { comment_id: target?._id ?? '', commentReply_id: '' };
}

/** For posts and `WebBridge`. The twin for exhibitions is in `app/api/comments.ts`. */
export function commentAPI({
  content,
  feed_id,
  comment_id = '',
  commentReply_id = '',
  image_urls = null,
}: NewComment) {
  const data = { content, feed_id, comment_id, commentReply_id, image_urls };
  return appHttp.put<Comment | CommentReply>(COMMENTS, { data });
}

/** Deletes a comment or a reply. The server finds the post by itself. */
export const deleteFeedCommentAPI = (_id: string) => appHttp.delete(COMMENTS, { params: { _id } });

export const getCommentInfoAPI = (_id: string) =>
  appHttp.get<CommentInfo>('/new/feeds/comments/more/list', { params: { _id } });

export const likeReplyCommentAPI = (_id: string) => appHttp.post(REPLY_LIKE, { data: { _id } });
export const unLikeReplyCommentAPI = (_id: string) => appHttp.delete(REPLY_LIKE, { params: { _id } });

export const commentHotAPI = (_id: string) => appHttp.post(HOT_MARK, { data: { _id } });
export const commentUnHotAPI = (_id: string) => appHttp.delete(HOT_MARK, { params: { _id } });
