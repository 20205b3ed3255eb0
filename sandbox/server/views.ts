/*
 * Turns stored records into what one viewer gets to see. viewsFor binds the viewer and the world
 * once, and each view copies a record with marks looked up at that moment, so the stored record
 * keeps its own fields and a copy made earlier does not follow later likes. The list and detail
 * forms of a post share one base copy, and comments are marked together with their replies.
 */
import type { Comment, CommentReply } from '@/app/records/comment';
import type { Company } from '@/app/records/company';
import type { Feed } from '@/app/records/feed';
import type { InterLocution } from '@/app/records/interLocution';
import type { PictureSet } from '@/app/records/pictureSet';
import type { Product } from '@/app/records/product';
import type { Topic } from '@/app/records/topic';
import type { UserInfo } from '@/app/records/user';
import type { World } from '../seed/createWorld';
import type { Relation } from '../seed/Relation';

export type Views = ReturnType<typeof viewsFor>;

/** Copies of stored records with the marks that depend on who asks: liked, followed, collected. */
export function viewsFor(viewer: UserInfo | undefined, world: World) {
  // Without a viewer the first id is undefined, and the relation has to answer for that.
  const has = (relation: Relation, id: string | number | undefined) => relation.has(viewer?.userId, id);
  // Companies, topics, interLocutions and picture sets are looked up in world.follows too, so an
  // id shared by two kinds would mark both.
  const followsAuthor = ({ userInfo }: Feed | Product) => has(world.follows, userInfo?.userId);

  const reply = <Item extends Comment | CommentReply>(item: Item): Item => ({
    ...item,
    favorite: has(world.likes, item._id) ? 1 : undefined,
  });

  const comment = (item: Comment): Comment => ({ ...reply(item), replyList: item.replyList?.map(reply) });

  const post = <Item extends Feed>(item: Item): Item => ({
    ...item,
    liked: has(world.likes, item._id),
    isFavorite: has(world.favorites, item._id),
    isFollow: followsAuthor(item),
    // Design files are the goods: the handler that has checked the purchase adds them back.
    manuscript_urls: undefined,
  });

  return {
    reply,
    comment,

    /** A post or manuscript as lists carry it. */
    feed: <Item extends Feed>(item: Item): Item => {
      const hot = item.comment_list?.find(({ recommend }) => recommend);
      // Lists carry just the first recommended comment, with its _id wrapped in an object and
      // without its replies or the viewer's own mark.
      const recommendComment = hot && { ...hot, _id: { $id: hot._id }, replyList: undefined };
      return { ...post(item), comment_list: undefined, recommendComment };
    },

    // Unlike the list form, this keeps the comments and marks each for the viewer.
    feedDetail: <Item extends Feed>(item: Item): Item => ({
      ...post(item),
      comment_list: item.comment_list?.map(comment),
      like_users: world.users.pick(world.likes.usersOf(item._id)),
    }),

    user: (item: UserInfo): UserInfo => ({
      ...item,
      isFollowed: has(world.follows, item.userId),
      inBlack: has(world.blocks, item.userId),
    }),

    /** A row of a list of likers. */
    liker: (userInfo: UserInfo) => ({ userInfo, isFollowing: Number(has(world.follows, userInfo.userId)) }),
    company: (item: Company): Company => ({ ...item, isFavorite: has(world.follows, item.companyId) }),

    topic: (item: Topic): Topic => {
      // The mark is the text '1' or '0', and '0' is truthy, so compare it instead of testing it.
      const joined = has(world.follows, item.topicId) ? '1' : '0';
      return { ...item, isFollow: joined, favorite: joined };
    },

    interLocution: (item: InterLocution): InterLocution => ({
      ...item,
      favorite: has(world.follows, item.interLocutionId) ? '1' : '0',
    }),

    product: (item: Product): Product => ({
      ...item,
      isFavorite: has(world.favorites, item._id),
      isFollow: followsAuthor(item),
    }),

    /** A set as lists carry it, without its pictures. */
    pictureSet: (item: PictureSet): PictureSet => ({
      ...item,
      isLike: has(world.likes, item._id),
      isFollow: has(world.follows, item._id),
      picsList: undefined,
    }),
  };
}
