/*
 * Saves the profile fields onto the signed-in user and offers topics and tattooists to follow. The
 * profile route copies text and number fields by name and then follows the chosen topics, writing
 * to the same world.follows that the tattooist list reads.
 */
import { isTattooist } from '../../seed/users';
import type { Backend } from '../Endpoints';
import { listOf } from '../fields';
import { page } from '../paging';
import { followUser } from './account';

const TEXT_FIELDS = [
  'nickname',
  'avatar',
  'faith',
  'wxNum',
  'tattooStyle',
  'tattooElement',
  'servicePrice',
] as const;
const NUMBER_FIELDS = ['gender', 'haveTattoo', 'employmentYear', 'province', 'city', 'area'] as const;

/** Saving a profile, and what a new user is offered. */
export function onboarding({ api, world }: Backend) {
  // A field that arrives empty or as -1 was not asked for, and stays as it is.
  api.post('/new/users/info', ({ user, fields }) => {
    for (const name of TEXT_FIELDS) if (fields[name]) user[name] = fields[name];
    // The text '0' is non-empty and not negative, so 0 is saved, while '-1' is skipped.
    for (const name of NUMBER_FIELDS)
      if (fields[name] && Number(fields[name]) >= 0) user[name] = Number(fields[name]);
    // Each topic's follower count moves by the number follows.set returns, which keeps the count
    // tied to the relation.
    for (const topic of world.topics.pick(listOf(fields.topicIds))) {
      topic.follower_count += world.follows.set(user.userId, topic.topicId, true);
    }
  });

  api.get('/new/topic/topicClassify/topic/getList', () => world.topicClasses);

  api.get('/new/recommend/tattooers/follow/list', ({ user, fields }) => {
    // Leaves out the user, tattooists whose v is not 1 and official accounts before paging, so
    // pages are not thinned afterwards.
    const approved = world.users.all.filter(
      (other) => other !== user && isTattooist(other) && other.v === 1 && !other.officialAccount,
    );
    const list = page(approved, fields).map(({ userId, avatar, nickname, company }) => ({
      userId,
      avatar,
      nickname,
      company,
      isFollowing: world.follows.has(user.userId, userId),
    }));
    return { list };
  });

  api.toggle('/new/recommend/followers', followUser(world));
}
