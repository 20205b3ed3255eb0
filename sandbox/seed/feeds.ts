/*
 * Makes the community posts. `newPost` gives the blank form that other seeders and new posts build
 * on, `toPost` fills it from a draft, and `seedWorkPosts` derives posts from works in the shop. In
 * `toPost`, the type and channels follow from what the draft contains, while circles, questions
 * and mentions are looked up in tables that must already be seeded.
 */
import { FeedChannel, FeedType, type Feed } from '@/app/records/feed';
import { ids } from './ids';
import { questionStub, type Question } from './interLocutions';
import { scatter, times } from './lists';
import { art, tagOf, type Cdn } from './pictures';
import { postDrafts, type PostDraft } from './postDrafts';
import type { Work } from './products';
import type { Filled, Table } from './Table';
import { hoursAgo } from './time';
import type { Circle } from './topics';
import { isTattooist, type User } from './users';

export type Post = Filled<
  Feed,
  'type' | 'created' | 'like_count' | 'comment_count' | 'comment_list' | 'channel'
> & {
  userInfo: User;
};

/** A post that nobody has seen yet. */
export function newPost(_id: string, userInfo: User, created: string): Post {
  // `comment_list` and `channel` below are new arrays for each post, so adding to one never
  // touches another.
  const counts = { like_count: 0, comment_count: 0, visitCount: 0 };
  return {
    _id,
    type: FeedType.textWithPictures,
    userInfo,
    created,
    updated: created,
    topicTime: created,
    ...counts,
    comment_list: [],
    channel: [],
  };
}

interface Sources {
  cdn: Cdn;
  users: Table<User>;
  topics: Table<Circle>;
  interLocutions: Table<Question>;
}

/**
 * The first match wins: a question makes an answer even if a circle is set. Text with a video
 * counts as `text`, and a video without text as `mediaOnly`.
 */
function typeOf([, text, pictures, extras]: PostDraft) {
  if (extras?.question) return FeedType.answer;
  if (extras?.circle) return FeedType.circlePost;
  if (!text) return FeedType.mediaOnly;
  return pictures && !extras?.video ? FeedType.textWithPictures : FeedType.text;
}

/**
 * Index 1, 4, 7 and so on appear in the author's own channel alone; the others are also in the
 * selection.
 */
function channelsOf(author: User, index: number) {
  const shownIn = isTattooist(author) ? FeedChannel.gallery : FeedChannel.fanShow;
  return index % 3 === 1 ? [shownIn] : [shownIn, FeedChannel.selection];
}

function toPost(draft: PostDraft, index: number, { cdn, users, topics, interLocutions }: Sources): Post {
  // A draft may have no extras, hence the empty default. What is left in `more` is copied onto the
  // post as it stands.
  const [authorId, content, pictures, { circle, question, mention, video, ...more } = {}] = draft;
  const author = users.get(authorId);
  // From minutes ago to weeks ago, so that every form of relative time shows.
  const created = hoursAgo(0.05 + index * index * 0.09);
  const post = {
    ...newPost(`feed-${index + 1}`, author, created),
    type: typeOf(draft),
    content,
    visitCount: 120 + scatter(index, 9000),
  };

  if (pictures) {
    const [motif, count, shape] = pictures;
    // Each draft has ten picture seeds to itself: index 2 starts at 120 and index 3 at 130. More
    // than ten pictures would run into the next draft's.
    const urls = times(count, (n) => cdn(art(motif, 100 + index * 10 + n, shape)));
    post.tag = tagOf(motif);
    if (video)
      Object.assign(post, { feed_video_url: cdn('video/sample.mp4'), feed_video_cover_url: urls[0] });
    else post.image_urls = urls;
    // Videos, posts without pictures and posts with a type of their own keep the empty channel
    // list.
    if (!video && !more.type) post.channel = channelsOf(author, index);
  }
  if (circle) post.topic = { topicId: circle, title: topics.get(circle).title };
  if (question) post.interLocution = questionStub(interLocutions.get(question));
  if (mention) post.atUserList = [users.get(mention)];
  if (more.type === FeedType.consultation) post.region = author.city;
  // `more` comes last, so a type given in the draft replaces the one from `typeOf`.
  return { ...post, ...more };
}

export const seedPosts = (sources: Sources) =>
  postDrafts.map((draft, index) => toPost(draft, index, sources));

/** The posts by which the newest works were shared to the community. */
export function seedWorkPosts(products: Table<Work>) {
  // Relies on the table listing the newest works first. The first post gets a fixed id so that it
  // can be found by name, and the pictures are the work's own array, so changing it in place
  // affects both.
  return products.all
    .slice(0, 6)
    .map(({ _id, userInfo, created, title, description, images, tag }, index): Post => ({
      ...newPost(index === 0 ? ids.feeds.work : `feed-of-${_id}`, userInfo, created),
      productId: _id,
      title,
      content: description,
      image_urls: images,
      tag,
      channel: [FeedChannel.gallery],
      visitCount: 300 + scatter(index, 4000),
    }));
}
