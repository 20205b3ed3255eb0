/*
 * Writes the comments under seeded posts and articles. `seedComments` gives one named post a
 * handwritten discussion, leaves another untouched, and draws short stock comments for the rest.
 * Both kinds take their times from `clockAfter`, so the order in which comments are created is
 * also their order in time.
 */
import type { Comment, CommentReply } from '@/app/records/comment';
import { FeedType } from '@/app/records/feed';
import type { Post } from './feeds';
import { ids } from './ids';
import { cycle, scatter, times } from './lists';
import { art, type Cdn } from './pictures';
import type { Table } from './Table';
import { sinceThen } from './time';
import type { User } from './users';

const { fan, tattooist, owner, master, otherFan } = ids.users;

const onPictures = [
  '线条好干净，放大看了半天/{zan}',
  '请问这个大小要做多久？',
  '位置选得太妙了',
  '已收藏，等我攒够钱就去/{kelian}',
  '蹲一个恢复后的样子',
  '这个过渡是怎么做到这么柔的/{jingya}',
  '好看！比手稿还有味道',
  '疼不疼啊，看得我又心动又害怕',
  '/{dianzan}/{dianzan}/{dianzan}',
  '越看越耐看，是能陪一辈子的图',
  '外地的可以约周末吗？',
];
const onTexts = [
  '说得太真实了/{xiaoku}',
  '谢谢分享，先记下了',
  '同感，我当时也是这样',
  '坐等更多人来聊聊/{shafa}',
  '看完想了很久',
];
/**
 * Answers to a consultation, which `plainComments` lets only users with `v` equal to 1 write.
 */
const onConsultations = [
  '可以做，主页有类似的作品，欢迎来看看。',
  '这个位置很合适，建议先到店量一下尺寸。',
  '想法不错，我可以先出一版草图给你。',
];

/** Gives ever later times between the post and now. */
function clockAfter({ created }: Post, steps: number) {
  // Each call moves one step on. With 3 steps the fractions are 1/4, 2/4 and 3/4, so even the last
  // comment lies before now. More calls than `steps` would reach or pass it.
  let step = 0;
  return () => sinceThen(created, ++step / (steps + 1));
}

function richComments(post: Post, cdn: Cdn, users: Table<User>): Comment[] {
  // Thirteen comments and replies are created below, so the last falls at 13/15. Raise the number
  // when adding more.
  const next = clockAfter(post, 14);
  // Takes the next time on each call, unless `more` brings its own `created`.
  const comment = (_id: string, by: string, content: string, more?: Partial<Comment>): Comment => ({
    _id,
    feedId: post._id,
    userInfo: users.get(by),
    content,
    created: next(),
    likeCount: 0,
    ...more,
  });
  // A row without `to` finds no user and leaves `replyUserInfo` undefined.
  const repliesTo = (comment_id: string, rows: [by: string, content: string, to?: string][]) =>
    rows.map(([by, content, to], index): CommentReply => ({
      ...comment(`${comment_id}-reply-${index + 1}`, by, content),
      comment_id,
      replyUserInfo: users.find(to),
    }));

  const hot = comment(ids.comments.sixReplies, '10025', '鱼尾那一下甩得太有劲了，这得坐多少个小时？/{six}', {
    recommend: 1,
    likeCount: 36,
  });
  // Set afterwards, because the replies need the comment's id and must be later than the comment.
  hot.replyList = repliesTo(hot._id, [
    [otherFan, '两次，加起来十一个小时/{liulei}'],
    ['10025', '是个狠人', otherFan],
    [tattooist, '她全程没喊停，还吃完了一整盒蛋挞。'],
    [otherFan, '老师这个可以不用说/{bizui}', tattooist],
    [fan, '上色的时候记得再发一次！'],
    ['10024', '一起蹲', fan],
  ]);
  const pictured = comment(ids.comments.withPictures, '10027', '我的也是在墨斋做的，来交个作业', {
    image_urls: times(3, (n) => cdn(art('koi', 50 + n, 'square'))),
    likeCount: 12,
  });
  pictured.replyList = repliesTo(pictured._id, [[owner, '养得不错，有空回来喝茶。']]);
  return [
    hot,
    pictured,
    comment(ids.comments.byFan, fan, '太好看了，看得我也想开花臂/{se}', { likeCount: 5 }),
    comment('comment-by-master', master, '水纹的疏密处理得真好，学习了。', { likeCount: 9 }),
    comment('comment-sticker', '10030', '', {
      image_urls: [cdn('emotions_owl_kendingteng_100x100_new.png')],
    }),
    comment('comment-flat-reply', '10029', '手肘那一圈才是真的疼', { replyUserInfo: users.get('10030') }),
  ];
}

function plainComments(post: Post, index: number, crowd: User[]) {
  const isConsultation = post.type === FeedType.consultation;
  const texts = isConsultation ? onConsultations : post.tag ? onPictures : onTexts;
  // Nobody comments on their own post. The check is by identity, as posts and crowd share the user
  // objects.
  const writers = crowd.filter((user) => user !== post.userInfo && (!isConsultation || user.v === 1));
  const count = 1 + scatter(index, 3);
  const next = clockAfter(post, count);
  // Starting points of 5 and 4 per post vary the writers and texts between neighbouring posts.
  // Only the first comment can be recommended, and only for posts 5, 14, 23 and so on.
  return times(count, (n): Comment => ({
    _id: `${post._id}-comment-${n + 1}`,
    feedId: post._id,
    userInfo: cycle(writers, index * 5 + n),
    content: cycle(texts, index * 4 + n),
    created: next(),
    likeCount: scatter(index + n, 18),
    recommend: Number(n === 0 && index % 9 === 5),
  }));
}

/**
 * Changes the posts in place, replacing any comments they had, so it must run before replies are
 * added elsewhere.
 */
export function seedComments(posts: Post[], cdn: Cdn, users: Table<User>, crowd: User[]) {
  posts.forEach((post, index) => {
    if (post._id === ids.feeds.noComments) return;
    post.comment_list =
      post._id === ids.feeds.rich ? richComments(post, cdn, users) : plainComments(post, index, crowd);
    // Replies count too: the rich post has 6 comments and 7 replies, which makes 13.
    post.comment_count = post.comment_list.reduce((sum, { replyList = [] }) => sum + 1 + replyList.length, 0);
  });
}
