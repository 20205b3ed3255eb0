/*
 * Adds comments to posts and likes to comments. The adding calls share one PUT to the same path
 * and differ only in the fields they send. Likes are keyed by the comment's own `_id`, not by the
 * post's `feed_id`.
 */
import { appHttp } from '../http/clients';
import type { Comment } from '../records/comment';
import type { Id } from '../records/common';

export interface NewComment {
  content?: string;
  feed_id: string;
  replyUserId?: Id;
  image_urls?: string[];
}

const putComment = (data: object) => appHttp.put<Comment>('/new/feeds/comments', { data });

/** For exhibitions. The twin for posts and `WebBridge` is in `features/feed/commentApi.ts`. */
export const commentAPI = ({ content, feed_id, replyUserId, image_urls }: NewComment) =>
  putComment({ content, feed_id, replyUserId, image_urls });

export const commentArticleAPI = (content: string, feed_id: string) => putComment({ content, feed_id });

/**
 * Unlike `commentAPI`, this also sends the nickname of the user replied to and takes no pictures.
 */
export const replyArticleAPI = (content: string, feed_id: string, replyUserId?: Id, replyNickName?: string) =>
  putComment({ content, feed_id, replyUserId, replyNickName });

export const likeCommentAPI = (_id: string) => appHttp.post('/new/feeds/comments/like', { data: { _id } });

export const unlikeCommentAPI = (_id: string) =>
  appHttp.delete('/new/feeds/comments/like', { params: { _id } });

export { likeCommentAPI as postCommentsLikeAPI, unlikeCommentAPI as deleteCommentsLikeAPI };
