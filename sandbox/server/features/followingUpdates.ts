/*
 * Makes up the updates shown to a user about the people, shops and topics they follow. A fixed set
 * of notices is built from seeded records at each request, then given ids and times by position,
 * and paged last. One route serves the notices alone, the other mixes them with real posts of
 * followed users. Guests and newcomers get no notices.
 */
import { AttentionType as Kind, type AttentionMessage } from '@/features/circle/types';
import type { World } from '../../seed/createWorld';
import { ids } from '../../seed/ids';
import { art } from '../../seed/pictures';
import { hoursAgo } from '../../seed/time';
import { isNewcomer, type User } from '../../seed/users';
import type { Backend } from '../Endpoints';
import { page } from '../paging';
import type { Views } from '../views';

type Update = Omit<AttentionMessage, '_id'>;

/** One update of every kind, as far as the posts that they name still exist. */
function notices(
  { users, feeds, topics, companies, pictureSets, interLocutions, offers, cdn }: World,
  show: Views,
): Update[] {
  // Gives one update for the picked post and an empty array when there is none, so spreading the
  // result into the list simply leaves that update out.
  const about = (feedId: string, update: Update) =>
    feeds.pick([feedId]).map((post) => ({ ...update, feedInfo: show.feed(post) }));
  // Destructuring goes by position, so pick has to return the users in the order of the ids.
  const [master, tattooist, owner] = users.pick([ids.users.master, ids.users.tattooist, ids.users.owner]);
  const set = pictureSets.find(ids.pictureSets.featured);
  // The set is looked up with find and may be gone, for instance after a deletion; the updates
  // about it then go without its details.
  const pictureSetInfo = set && show.pictureSet(set);
  const interlocutionInfo = interLocutions.get(ids.interLocutions.hot);
  const offer = offers.find(ids.offers.groupBuy);
  const companyInfo = companies.get(ids.companies.other);
  const picture = set?.picsList[0];

  // The order counts: it decides the time that dated gives an update, and the publishedFeed update
  // has to stay last because the data list cuts off the final entry.
  return [
    ...about(ids.feeds.rich, { type: Kind.likedFeed, userInfo: master }),
    { type: Kind.followedUser, userInfo: tattooist, followUserInfo: users.get(ids.users.freelancer) },
    ...about(ids.feeds.onePicture, {
      type: Kind.commentedFeed,
      userInfo: owner,
      comment: '线条真干净，期待恢复后的样子。',
    }),
    { type: Kind.followedPictureSet, userInfo: master, pictureSetInfo },
    { type: Kind.followedQuestion, userInfo: tattooist, interlocutionInfo },
    { type: Kind.shopOffer, companyInfo: offer?.companyInfo, specialTattooInfo: offer },
    {
      type: Kind.shopCoupon,
      companyInfo,
      activityInfo: {
        type: 1,
        discountContent: { consumption: 1000, reduction: 200 },
        subtitle: '周年店庆',
        availableNum: 50,
        receiveNum: 12,
      },
    },
    { type: Kind.shopTattooist, companyInfo, clerkInfo: users.get('10019') },
    {
      type: Kind.shopWorks,
      companyInfo,
      productInfo: { images: [cdn(art('koi', 7))], updated: hoursAgo(30) },
    },
    {
      type: Kind.newPictures,
      pictureSetInfo,
      pictureSetPicInfo: picture && { ...picture, updated: hoursAgo(40) },
    },
    ...about(ids.feeds.circlePost, { type: Kind.circleFeed, topicInfo: topics.get(ids.topics.joined) }),
    ...about(ids.feeds.answer, { type: Kind.newAnswer, interlocutionInfo }),
    ...about(ids.feeds.byTattooist, { type: Kind.publishedFeed }),
  ];
}

/**
 * Gaps widen down the list: the first four updates are 0.2, 0.7, 2.2 and 4.7 hours old. Ids are
 * positions too, so the same update can get another id when the list before it changes.
 */
const dated = (updates: Update[]): AttentionMessage[] =>
  updates.map((update, index) => ({
    _id: `update-${index}`,
    created: hoursAgo(0.2 + index * index * 0.5),
    ...update,
  }));

export function followingUpdates({ api, world }: Backend) {
  const noticesFor = (viewer: User | undefined, show: Views) =>
    viewer && !isNewcomer(viewer) ? notices(world, show) : [];

  api.get('/new/users/followings/notice/list', ({ fields, show, viewer }) => ({
    list: page(dated(noticesFor(viewer, show)), fields),
  }));

  api.get('/new/users/followings/data/list', ({ fields, show, viewer }) => {
    const posts = world.feeds.all
      .filter(({ userInfo }) => world.follows.has(viewer?.userId, userInfo.userId))
      .map((post) => ({ type: Kind.publishedFeed, feedInfo: show.feed(post) }));
    // The newest places go to one real post and then the notices, with the remaining posts after
    // them. The last notice is dropped, as posts already supply publishedFeed updates.
    const updates = [...posts.slice(0, 1), ...noticesFor(viewer, show).slice(0, -1), ...posts.slice(1)];
    // Dating comes before paging; the other way round, each page would start again at update-0 and
    // 0.2 hours.
    return { list: page(dated(updates), fields) };
  });
}
