/*
 * Serves one post with its comments and likers, and lets users write, delete and like comments.
 * Comments lie two levels deep: a post holds top-level comments, and each of these holds a flat
 * replyList, even for replies to replies. Requests name a comment by id alone, so locate searches
 * the posts for it and hands back the post and the thread as well. Handlers then change those
 * records in place.
 */
import type { Comment, CommentReply } from '@/app/records/comment';
import { namesToCodes } from '@/components/emoji/bracketNames';
import type { Post } from '../../seed/feeds';
import { now } from '../../seed/time';
import type { Call } from '../Call';
import type { Backend } from '../Endpoints';
import { listOf } from '../fields';
import { designFilesFor, mostLikedFirst } from '../queries';
import { refuse } from '../refuse';
import { requireStaff } from '../requireStaff';

const HOT_POSTS = 2;

/** A post's detail, its comments and its likers. */
export function feedDetail({ api, world }: Backend) {
  const postOf = (_id: string | undefined): Post =>
    world.feeds.find(_id) ?? world.articles.find(_id) ?? world.manuscripts.get(_id);

  /** `record` is the comment or the reply with this id, `comment` the top-level comment that it is or lies under. */
  function locate(_id: string | undefined) {
    for (const post of [...world.feeds.all, ...world.articles.all, ...world.manuscripts.all]) {
      for (const comment of post.comment_list) {
        // The top-level comment goes first into the search, so record === comment tells callers
        // that the id named a comment and not a reply.
        const record = [comment, ...(comment.replyList ?? [])].find((item) => item._id === _id);
        if (record) return { post, comment, record };
      }
    }
    return refuse(404, '评论不存在');
  }

  api.get('/new/feeds/detail', ({ fields: { _id = '' }, show, viewer }) => ({
    ...show.feedDetail(postOf(_id)),
    manuscript_urls: designFilesFor(world, _id, viewer),
  }));

  api.get('/new/feeds/common/detail', ({ fields, show }) => {
    const post = postOf(fields._id);
    // filter makes a new array, so the sort leaves the order of world.feeds as it was.
    const relativeHotFeedList = world.feeds.all
      .filter((other) => other.userInfo === post.userInfo && other !== post && other.content)
      .sort(mostLikedFirst)
      .slice(0, HOT_POSTS)
      .map(show.feed);
    return { ...show.feedDetail(post), relativeHotFeedList };
  });

  api.get('/new/feeds/likeUsers', ({ fields, show }) =>
    world.users.pick(world.likes.usersOf(postOf(fields._id)._id)).map(show.liker),
  );

  api.get('/new/feeds/comments/more/list', ({ fields, show }) => {
    const { post, comment } = locate(fields._id);
    // Replies are taken out of the comment and sent as list, so they do not travel twice.
    const { replyList = [], ...shown } = show.comment(comment);
    return { comment: shown, list: replyList, feed: show.feed(post) };
  });

  api.put('/new/feeds/common/comments', ({ user, fields }) => {
    const post = postOf(fields.feed_id);
    const written: Comment = {
      _id: `comment-${world.newId()}`,
      feedId: post._id,
      userInfo: user,
      // A post's comment input sends emoji by name, and comments are drawn from codes.
      content: fields.content && namesToCodes(fields.content),
      image_urls: listOf(fields.image_urls).map(world.cdn),
      created: now(),
      likeCount: 0,
    };
    // Without a comment_id the text is a comment of its own on the post; the rest of the handler
    // deals with replies.
    if (!fields.comment_id) {
      post.comment_list.push(written);
      post.comment_count += 1;
      return written;
    }

    // An empty commentReply_id must fall through to comment_id, hence || and not ??.
    const { comment, record: answered } = locate(fields.commentReply_id || fields.comment_id);
    // replyUserInfo is set only when a reply is answered. Answering user U's reply under comment A
    // stores the new reply in A's replyList, with U as replyUserInfo.
    const replyUserInfo = answered === comment ? undefined : answered.userInfo;
    const reply: CommentReply = { ...written, comment_id: comment._id, replyUserInfo };
    // A comment without replies may lack the list, so a new array is built instead of pushing.
    comment.replyList = [...(comment.replyList ?? []), reply];
    post.comment_count += 1;
    return reply;
  });

  api.delete('/new/feeds/common/comments', (call) => {
    const { post, comment, record } = locate(call.fields._id);
    // The writer of the comment and the owner of the post may delete it; anyone else has to pass
    // requireStaff.
    if (call.user !== record.userInfo && call.user !== post.userInfo) requireStaff(call);
    // record sits in one of the two lists, so one filter removes it and the other changes nothing.
    post.comment_list = post.comment_list.filter((item) => item !== record);
    comment.replyList = comment.replyList?.filter((item) => item !== record);
    post.comment_count -= 1;
  });

  function like({ user, fields }: Call, on: boolean) {
    // Exhibition comments are searched first because locate does not cover them and would refuse
    // with 404.
    const onExhibitions = world.exhibitions.all.flatMap(({ comment_list }) => comment_list);
    const record = onExhibitions.find(({ _id }) => _id === fields._id) ?? locate(fields._id).record;
    record.likeCount = (record.likeCount ?? 0) + world.likes.set(user.userId, record._id, on);
  }
  api.toggle('/new/feeds/comments/like', like);
  api.toggle('/new/feeds/comments/reply/like', like);

  api.toggle('/new/admin/feeds/comments/recommend', (call, on) => {
    requireStaff(call);
    // The flag goes on the top-level comment, even when the id names one of its replies.
    locate(call.fields._id).comment.recommend = Number(on);
  });
}
