/*
 * Manages picture sets and the pictures in them: browsing, editing, saving, liking and following,
 * plus two staff actions. Requests name either a set or a picture; ownSet resolves the first and
 * checks the owner, locate finds the second by searching the sets. Pictures are added through keep
 * and taken out through removePicture, and both end in fill, which keeps the list, count and cover
 * together. Follows and likes live in world relations, with matching counters on the records.
 */
import { FeedChannel } from '@/app/records/feed';
import type { PictureSetPic } from '@/app/records/pictureSet';
import { MySetsType, SetListType } from '@/features/pictures/types';
import type { Album } from '../../seed/pictureSets';
import { now } from '../../seed/time';
import type { Call } from '../Call';
import type { Backend } from '../Endpoints';
import { listOf } from '../fields';
import { page } from '../paging';
import { mostLikedFirst, publicSets } from '../queries';
import { refuse } from '../refuse';
import { requireStaff } from '../requireStaff';

export function pictureSets({ api, world }: Backend) {
  const sets = world.pictureSets;
  const setsOf = (userId: string | undefined) => sets.all.filter(({ ownerId }) => ownerId === userId);
  const listed = (items: Album[], { fields, show }: Call) => ({
    list: page(items, fields).map(show.pictureSet),
  });

  // Reads fields._id as a set's id. Every edit by an ordinary user goes through here, so another
  // owner's set is refused with 403.
  function ownSet({ user, fields }: Call) {
    const set = sets.get(fields._id);
    return set.ownerId === user.userId ? set : refuse(403, '只能管理自己的图集');
  }

  // Pictures have no index of their own, so this scans all sets and returns the holder together
  // with the picture. Both are live objects, and callers change them in place.
  function locate(id: string | undefined) {
    const set = sets.all.find(({ picsList }) => picsList.some(({ _id }) => _id === id));
    const picture = set?.picsList.find(({ _id }) => _id === id);
    return set && picture ? { set, picture } : refuse(404, '图片不存在');
  }

  // Use this for any change to picsList, or pictureCount goes stale. A cover already set is kept;
  // otherwise the first picture supplies it.
  function fill(set: Album, picsList: PictureSetPic[]) {
    Object.assign(set, {
      picsList,
      pictureCount: picsList.length,
      cover: set.cover || picsList[0]?.image_url,
    });
  }

  // Adds pictures to the caller's own set, newest first: adding a and b to a set holding c gives
  // a, b, c and a pictureCount of 3. A single url already in the set refuses the whole batch. The
  // optional source is copied to each new picture.
  function keep(call: Call, urls: string[], source?: Pick<PictureSetPic, 'feed' | 'product'>) {
    const set = ownSet(call);
    if (urls.length === 0) refuse(400, '请选择图片');
    if (set.picsList.some(({ image_url = '' }) => urls.includes(image_url)))
      refuse(400, '图集里已经有这张图了');
    const added = urls.map((image_url) => ({ ...source, _id: world.newId(), image_url, updated: now() }));
    fill(set, [...added, ...set.picsList]);
  }

  function removePicture(id: string | undefined) {
    const { set, picture } = locate(id);
    fill(
      set,
      set.picsList.filter((other) => other !== picture),
    );
  }

  // A title of nothing but spaces trims to nothing and is refused like a missing one.
  const titleOf = ({ fields }: Call) => fields.title?.trim() || refuse(400, '请输入图集名称');
  // A missing image_url becomes an empty list, which keep then refuses, so the save routes need no
  // check of their own.
  const savedUrl = ({ fields }: Call) => (fields.image_url ? [fields.image_url] : []);
  // Reduces a post or a product to the few fields a picture remembers of its origin. The record's
  // created time is passed on under the name updated.
  const sourceOf = ({
    _id,
    userInfo,
    created,
  }: {
    _id: string;
    userInfo: Album['ownerInfo'];
    created?: string;
  }) => ({
    _id,
    userInfo,
    updated: created,
  });

  api.get('/new/pictureSet/mine/select/list', (call) => {
    const { userId } = call.user;
    const isCreated = Number(call.fields.type) === MySetsType.created;
    // Any type other than created lists the sets the user follows.
    return listed(isCreated ? setsOf(userId) : sets.pick(world.follows.targetsOf(userId)), call);
  });
  api.get('/new/pictureSet/save/list', ({ user, show }) => ({
    list: setsOf(user.userId).map(show.pictureSet),
  }));
  api.get('/new/pictureSet/list', (call) => {
    const found = publicSets(world, call.fields.keyword);
    if (Number(call.fields.type) === SetListType.hot) found.sort(mostLikedFirst);
    return listed(found, call);
  });
  // Unlike the other listings, this one answers the bare array, without the list wrapper.
  api.get('/new/search/pictureSet/more', (call) => listed(publicSets(world, call.fields.key), call).list);
  api.get('/new/users/pictureSet/list', (call) => {
    const { ownerId } = call.fields;
    return listed(
      setsOf(ownerId).filter(({ isPublic }) => isPublic || ownerId === call.viewer?.userId),
      call,
    );
  });

  api.get('/new/pictureSet/info', ({ fields, viewer, show }) => {
    const set = sets.get(fields._id);
    // A private set still answers its summary to others, but with no pictures.
    const isOpen = set.isPublic || set.ownerId === viewer?.userId;
    return { ...show.pictureSet(set), picsList: isOpen ? page(set.picsList, fields) : [] };
  });
  api.put('/new/pictureSet', (call) => {
    const { user, fields } = call;
    // The owner is stored both as an id, which the ownership checks use, and as the user object.
    // The counters must start at 0 because later routes add to them directly.
    const { _id } = sets.add({
      _id: world.newId(),
      title: titleOf(call),
      isPublic: Number(fields.isPublic),
      ownerId: user.userId,
      ownerInfo: user,
      picsList: [],
      pictureCount: 0,
      like_count: 0,
      follower_count: 0,
    });
    return { _id };
  });
  api.post('/new/pictureSet', (call) => {
    const set = ownSet(call);
    // A cover that is not sent keeps the present one, whereas the title has to be sent with every
    // edit.
    const { cover = set.cover, isPublic } = call.fields;
    Object.assign(set, { title: titleOf(call), cover, isPublic: Number(isPublic) });
  });
  api.delete('/new/pictureSet', (call) => sets.remove(ownSet(call)._id));
  api.toggle('/new/pictureSet/follow', ({ user, fields }, on) => {
    const set = sets.get(fields._id);
    // The count changes by what the relation returns, not by a fixed 1, so the two move together.
    set.follower_count += world.follows.set(user.userId, set._id, on);
  });
  api.toggle('/new/pictureSet/like', ({ user, fields }, on) => {
    const set = sets.get(fields._id);
    set.like_count += world.likes.set(user.userId, set._id, on);
  });
  api.post('/new/pictureSet/share', ({ fields }) => {
    const set = sets.get(fields._id);
    set.shareCount = (set.shareCount ?? 0) + 1;
  });

  api.put('/new/pictureSet/pic/add', (call) => keep(call, listOf(call.fields.image_urls)));
  api.put('/new/pictureSet/pic/copy', (call) =>
    keep(call, savedUrl(call), { feed: sourceOf(world.feeds.get(call.fields.feedId)) }),
  );
  api.put('/new/pictureSet/product/pic/save', (call) =>
    keep(call, savedUrl(call), { product: sourceOf(world.products.get(call.fields.productId)) }),
  );
  // Two ids are in play: pictureSetPicId names the picture being saved, and _id, read by ownSet
  // inside keep, names the set that receives it. The new picture inherits the origin of the old
  // one.
  api.put('/new/pictureSet/pic/save', (call) => {
    const { feed, product } = locate(call.fields.pictureSetPicId).picture;
    keep(call, savedUrl(call), { feed, product });
  });

  api.get('/new/pictureSet/pic/info', ({ fields, viewer, show }) => {
    const { set, picture } = locate(fields._id);
    // Copies in other sets have ids of their own, so the same picture is recognised by its url.
    // Only public sets are counted.
    const holders = publicSets(world).filter(({ picsList }) =>
      picsList.some(({ image_url }) => image_url === picture.image_url),
    );
    // The spread comes first so that the wrapped _id replaces the plain one.
    return {
      ...picture,
      _id: { $id: picture._id },
      isLike: world.likes.has(viewer?.userId, picture._id),
      like_users: world.users.pick(world.likes.usersOf(picture._id)),
      pictureSet: show.pictureSet(set),
      relativeSetCount: holders.length,
      relativeSetList: holders.map(show.pictureSet),
    };
  });
  api.delete('/new/pictureSet/pic', (call) => {
    // The request carries a picture's id but ownSet expects a set's, so it is handed a call with
    // the id swapped. This must run before the removal, as removePicture checks no owner.
    ownSet({ ...call, fields: { _id: locate(call.fields._id).set._id } });
    removePicture(call.fields._id);
  });
  api.toggle('/new/pictureSet/pic/like', ({ user, fields }, on) => {
    const { picture } = locate(fields._id);
    // A picture is created without like_count, so the first like starts from 0.
    picture.like_count = (picture.like_count ?? 0) + world.likes.set(user.userId, picture._id, on);
  });
  api.get('/new/pictureSet/pic/likeUsers', ({ fields, show }) => ({
    list: page(world.users.pick(world.likes.usersOf(locate(fields._id).picture._id)), fields).map(show.liker),
  }));

  api.delete('/new/admin/pictureSet/pic', (call) => {
    // Staff may remove a picture from anyone's set; this check stands in for ownSet.
    requireStaff(call);
    removePicture(call.fields._id);
  });
  api.toggle('/new/admin/pictureSet/pic/copy', (call, on) => {
    requireStaff(call);
    // Switching on replaces the picture's channels with the gallery, and switching off empties
    // them.
    locate(call.fields._id).picture.feedChannel = on ? [FeedChannel.gallery] : [];
  });
}
