/*
 * Creates posts and finds the tattooists a post may mention. The routes decide on whose behalf a
 * call acts and into which channel the post goes; addPost then builds the record and updates
 * everything tied to it: topic, question, author and feed collection. Staff routes run the same
 * code with the user returned by represented, so author and caller can differ.
 */
import { FeedChannel, FeedType } from '@/app/records/feed';
import { isStaff } from '@/app/roles';
import { newPost } from '../../seed/feeds';
import { questionStub } from '../../seed/interLocutions';
import { now } from '../../seed/time';
import { isTattooist, type User } from '../../seed/users';
import type { Call } from '../Call';
import type { Backend } from '../Endpoints';
import { decrypt, listOf } from '../fields';
import { addManuscript } from '../manuscriptForm';
import { page } from '../paging';
import { refuse } from '../refuse';

/** New posts of every kind, and the tattooists whom they may mention. */
export function publish({ api, world }: Backend) {
  // The author is passed separately because call.user may be a member of staff. Effects on a user,
  // such as the followed topic and the post counters, must go to author.
  function addPost({ fields, show }: Call, author: User, channel: number[] = []) {
    const { content, topicId, interLocutionId, region, tattoo, position, intentionalTime } = fields;
    const type = Number(fields.type);
    const image_urls = listOf(fields.image_urls).map(world.cdn);
    const atUserList = world.users.pick(listOf(fields.atUserIds));
    const post = {
      ...newPost(`feed-${world.newId()}`, author, now()),
      type,
      content,
      image_urls,
      atUserList,
      channel,
    };

    // Posting in a topic also makes the author follow it, and its follower count moves by what the
    // relation returns.
    if (topicId) {
      const circle = world.topics.get(topicId);
      post.topic = { topicId, title: circle.title };
      circle.follower_count += world.follows.set(author.userId, topicId);
    }
    // The post keeps a stub of the question, while the question's own reply count goes up by one.
    if (type === FeedType.answer) {
      const question = world.interLocutions.get(interLocutionId);
      post.interLocution = questionStub(question);
      question.reply += 1;
    }
    // These fields are attached for a consultation alone, and the author is marked as having a
    // public one.
    if (type === FeedType.consultation) {
      Object.assign(post, { region, tattoo, position, intentionalTime });
      author.isPublicConsultation = true;
    }
    if (type === FeedType.secondHand)
      Object.assign(post, { region, phonenum: decrypt(fields), wxnum: fields.wxnum });
    // Both counters are set from feedNum, so they agree afterwards: a feedNum of 4 makes both 5,
    // and a missing one makes both 1.
    author.feedNum = author.feed_count = (author.feedNum ?? 0) + 1;
    return show.feed(world.feeds.add(post));
  }

  /** The user in whose name a member of staff acts. */
  const represented = ({ user, fields }: Call) =>
    isStaff(user) ? world.users.get(fields.userId) : refuse(403, '没有权限');

  // Follows hold more than users, topics and picture sets among them, so the ids are looked up in
  // users and then narrowed to tattooists.
  const followedTattooists = ({ userId }: User) =>
    world.users.pick(world.follows.targetsOf(userId)).filter(isTattooist);

  const followsAny = (user: User) => ({ isFollowTattooist: followedTattooists(user).length > 0 });

  function mentionable({ fields }: Call, user: User) {
    // Candidates come from those the given user follows, not from all tattooists, and the match on
    // nickname is case-sensitive.
    const found = followedTattooists(user).filter(({ nickname }) => nickname.includes(fields.search ?? ''));
    return { list: page(found, fields) };
  }

  api.put('/new/feeds', (call) => {
    // Paid manuscripts are kept apart from feeds, so they must branch off before addPost.
    if (Number(call.fields.type) === FeedType.paidManuscript) return addManuscript(world, call);
    return addPost(call, call.user, call.fields.fanShow ? [FeedChannel.fanShow] : []);
  });
  api.put('/new/feeds/buyerShow', (call) => addPost(call, call.user, [FeedChannel.buyerShow]));
  // Here every application is approved at once.
  api.post('/new/fanShow/application', (call) => addPost(call, call.user, [FeedChannel.fanShow]));
  // The argument represented(call) is evaluated first, so a caller who is not staff is refused
  // before any post is built.
  api.put('/new/admin/users/foreign/feed', (call) => addPost(call, represented(call)));

  api.get('/new/users/tattooist/isFollowed', ({ user }) => followsAny(user));
  api.get('/new/admin/users/tattooist/isFollowed', (call) => followsAny(represented(call)));
  api.get('/new/search/follow/tattooist/list', (call) => mentionable(call, call.user));
  api.get('/new/admin/users/public/tattooist/list', (call) => mentionable(call, represented(call)));
}
