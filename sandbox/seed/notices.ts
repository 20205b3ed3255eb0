/*
 * Produces what a user finds in the message centre: notices about their posts and sets, system
 * messages, and official articles. noticesOf reads the world's current tables, drafts the notices
 * in two groups, and lets its inner dated function add ids, senders, ages and read marks by
 * position. The other two exports map fixed lists and need only the world's cdn and origin. Times
 * are counted back from the moment of the call, so each call gives fresh ones.
 */
import type { OfficialArticleMessage, SystemMessage } from '@/features/chat/cardApi';
import { ASSISTANT_ID, NoticeGroup, NoticeType, type FeedNotice } from '@/features/chat/types';
import { articles } from '../pages/articles';
import type { World } from './createWorld';
import { ids } from './ids';
import { cycle, times } from './lists';
import { daysAgo, hoursAgo } from './time';
import { isNewcomer, type User } from './users';

type Draft = Omit<FeedNotice, '_id'>;

const DAY_MS = 86_400_000;
const UNREAD_OF_A_GROUP = 3;
/** Enough for a second page. */
const OLD_LIKES = 18;

/** What has happened to a user's posts, sets and profile, with each notice's `NoticeGroup`. */
export function noticesOf({ users, feeds, pictureSets, removals }: World, user: User) {
  const crowd = users.pick([
    '10024',
    ids.users.master,
    '10025',
    ids.users.freelancer,
    '10027',
    '10019',
    '10028',
  ]);
  const assistant = { userId: ASSISTANT_ID, avatar: users.get(ids.users.official).avatar };

  // Copies the few fields a notice shows. If the post is no longer in the table, the fields are
  // undefined and the notice itself still stands.
  function post(id: string) {
    const { _id, type, feed_video_url, image_urls } = feeds.find(id) ?? {};
    return { _id, type, feed_video_url, image_urls };
  }

  const { rich, video, onePicture, consultation, textOnly } = ids.feeds;
  const pictures = pictureSets.find(ids.pictureSets.featured)?.picsList ?? [];
  // A list of at most one address. It is empty when the set is gone, has no pictures, or its first
  // picture lacks an address.
  const image_urls = pictures.slice(0, 1).flatMap(({ image_url }) => image_url ?? []);
  const set = { _id: { $id: ids.pictureSets.featured }, image_urls };
  // Sets userInfo itself, so the sender is the assistant and not someone from the crowd.
  const official = (type: number, content: string, extra?: Draft['extra']) => ({
    type,
    content,
    extra,
    userInfo: assistant,
  });

  // Read from the removals table on each call, and limited to posts this user wrote.
  const removed = removals.all
    .filter(({ authorId }) => authorId === user.userId)
    .map(({ _id }) => official(NoticeType.postRemoved, '你的一条动态因违规被删除，点击查看原因。', { _id }));
  const likes: Draft[] = [
    { type: NoticeType.postLiked, extra: post(rich) },
    { type: NoticeType.followed },
    { type: NoticeType.commentLiked, extra: post(video) },
    { type: NoticeType.setLiked, extra: set },
    { type: NoticeType.profileLiked, ownerId: user.userId },
    { type: NoticeType.setFollowed, extra: set },
    ...times(OLD_LIKES, (n) => ({ type: NoticeType.postLiked, extra: post(cycle([onePicture, rich], n)) })),
  ];
  const comments: Draft[] = [
    { type: NoticeType.commented, content: '线条好干净，恢复得也太好了吧！', extra: post(rich) },
    { type: NoticeType.replied, content: '这个位置可以做，建议再放大两厘米。', extra: post(consultation) },
    official(NoticeType.inHotFeeds, '恭喜，你的动态登上了社区热门，快去看看吧。', post(onePicture)),
    ...removed,
    official(NoticeType.picture, '你收藏的图片被选进了本周精选图集。', {
      _id: { $id: ids.pictures.inFeaturedSet },
      image_urls,
    }),
    { type: NoticeType.commented, content: '同问，我也想知道。', extra: post(textOnly) },
    official(NoticeType.tattooistsRecommended, '为你挑选了几位同城的纹身师。', { region: user.city }),
    official(NoticeType.inHotGallery, '你的图片进入了图库热门。'),
  ];

  // The draft is spread last so that its own userInfo wins over the crowd member picked by
  // position. Age grows with the square of the index: 0, 1.5, 6, then 13.5 hours on top of the
  // group's offset, which keeps the list newest first while reaching back about a month for the 24
  // likes. Ids are unique within one user's notices, but repeat from user to user.
  const dated = (group: number, drafts: Draft[]) =>
    drafts.map((draft, index) => ({
      _id: `notice-${group}-${index}`,
      group,
      userInfo: cycle(crowd, index + group - 1),
      created: hoursAgo(group * 0.2 + index * index * 1.5),
      read: index >= UNREAD_OF_A_GROUP,
      ...draft,
    }));
  // A newcomer has no likes or comments to report, so only removals are left, and the list is
  // empty if there are none.
  return isNewcomer(user)
    ? dated(NoticeGroup.comments, removed)
    : [...dated(NoticeGroup.followsAndLikes, likes), ...dated(NoticeGroup.comments, comments)];
}

// prettier-ignore
const MESSAGES: SystemMessage[] = [
  { title: '本周问答等你来聊', content: '有故事的纹身最动人。来说说你的经历，精选回答会登上首页。', img: 'cover-3', url: `interLocutionDetail?interLocutionId=${ids.interLocutions.hot}` },
  { title: '', content: '你的账号已在新设备上登录。如非本人操作，请尽快修改密码。' },
  { title: '器材商城上新', content: '新一批色料和一体针到货，会员下单更划算。', img: 'cover-5', url: 'mall' },
  { title: '纹身大赛报名开始', content: '带上你最满意的作品，和全国的纹身师同场较量。', url: 'workVote' },
  { title: '特价纹身专场', content: '同城店铺的小图特价，名额有限。', url: 'specialTattoo' },
  { title: '欢迎加入圈子', content: '在圈子里找到和你喜欢同一种风格的人。', url: `topicDetail?topicId=${ids.topics.joined}` },
  { title: '近期纹身展会一览', content: '各地的纹身展和交流会已更新，看看哪一场离你最近。', url: 'exhibition' },
];

/** `created` repeats the time under the name that paging reads. */
export const systemMessages = ({ cdn }: World) =>
  MESSAGES.map((message, index) => {
    const created = daysAgo(index * 4);
    // A message without a picture keeps img undefined, because cdn is called only when there is a
    // key.
    return { ...message, img: message.img && cdn(message.img), createdTime: created, created };
  });

export const officialArticles = ({ cdn, origin }: World) =>
  articles.map(({ title, lead }, index): OfficialArticleMessage => {
    // The article's position is its address, so reordering the articles list changes where every
    // moved message leads.
    const jump = `${origin}/web/article/${index}?feedId=article-${index}`;
    // Unlike the notices, this time is a number in milliseconds. The articles are 1, 8, 15 and so
    // on days old.
    return {
      timestamp: Date.now() - (index * 7 + 1) * DAY_MS,
      payload: { ext: { title, content: lead, img: cdn(`cover-${index + 1}`), jump } },
    };
  });
