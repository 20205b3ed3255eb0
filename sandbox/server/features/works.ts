/*
 * Serves the portfolio: listing works by tag, counting tags, and creating, editing, deleting,
 * pinning and favouring works. Reads go through `portfolioOf`, which puts pinned works first, and
 * changes by an artist go through `ownWork`, which refuses works of others. The user's
 * `productNum` is counted afresh whenever a work is added or removed.
 */
import { FeedType } from '@/app/records/feed';
import type { Work } from '../../seed/products';
import { now } from '../../seed/time';
import type { Call } from '../Call';
import type { Backend } from '../Endpoints';
import { listOf, type Fields } from '../fields';
import { page } from '../paging';
import { refuse } from '../refuse';
import { requireStaff } from '../requireStaff';

const CATEGORIES = { partTags: '部位', styleTags: '风格', elementTags: '元素' };
const UNPINNED = 99;

const tagsOf = (work: Work) => work.tag?.split('#') ?? [];

/** Commonest first. */
function countTags(tags: string[]) {
  // For a, b, b this gives b with 2, then a with 1. Tags with equal counts keep the order in which
  // they first appeared, as the sort is stable.
  return [...new Set(tags)]
    .map((tag) => ({ _id: tag, tag, num: tags.filter((other) => other === tag).length }))
    .sort((a, b) => b.num - a.num);
}

/** Portfolio works. */
export function works({ api, world }: Backend) {
  const { products } = world;

  // A `top` of 0 or none sorts as 99, behind the pinned slots 1, 2 and so on. `filter` has made a
  // new array, so the table itself isn't reordered.
  const portfolioOf = (userId: string | undefined) =>
    products.all
      .filter(({ userInfo }) => userInfo.userId === userId)
      .sort((a, b) => (a.top || UNPINNED) - (b.top || UNPINNED));

  function ownWork({ user, fields }: Call) {
    const work = products.get(fields._id);
    return work.userInfo === user ? work : refuse(403, '只能修改自己的作品');
  }

  // Creating and editing share this, so an edit replaces all of these fields, and a missing
  // `share` becomes 0.
  const formFields = ({ title, tag, genreTagStr, description, images, share }: Fields) => ({
    title,
    tag,
    genreTagStr,
    description,
    images: listOf(images).map(world.cdn),
    share: Number(share ?? 0),
  });

  api.get('/new/portfolio/product/list', ({ fields, show }) => {
    // Kept apart from `matching` because the tag counts cover the whole portfolio, whichever tag
    // is chosen.
    const all = portfolioOf(fields.userId);
    const matching = all.filter((work) => !fields.tag || tagsOf(work).includes(fields.tag));
    return {
      list: page(matching, fields).map(show.product),
      tagList: fields.tagStatistics ? countTags(all.flatMap(tagsOf)) : undefined,
    };
  });

  api.get('/new/portfolio/product/tag/category/list', ({ fields }) => {
    // Groups are parted by `##`, and the tags within one by `#`. Each group opens with its key and
    // one separating character: for `partTags`, 8 letters long, the tags start at index 9.
    const groups = portfolioOf(fields.userId).flatMap(({ genreTagStr }) => genreTagStr?.split('##') ?? []);
    const categories = Object.entries(CATEGORIES).map(([key, title]) => {
      const own = groups.filter((group) => group.startsWith(key));
      return { title, list: countTags(own.flatMap((group) => group.slice(key.length + 1).split('#'))) };
    });
    return categories.filter(({ list }) => list.length > 0);
  });

  api.get('/new/products/detail', ({ fields, show }) => ({
    ...show.product(products.get(fields._id)),
    type: FeedType.textWithPictures,
    productId: fields._id,
  }));

  api.put('/new/products', (call) => {
    const { user, fields } = call;
    const _id = fields._id ?? refuse(400, '缺少作品编号');
    // The form sends a work again whose reply was lost.
    if (products.find(_id)) products.remove(ownWork(call)._id);
    const work = products.add({ ...formFields(fields), _id, top: 0, userInfo: user, created: now() });
    // Counted after the change and not raised by one, so a work sent twice doesn't count twice.
    user.productNum = portfolioOf(user.userId).length;
    return { product: { _id, title: work.title, images: work.images, productNum: user.productNum } };
  });

  api.post('/new/products', (call) => Object.assign(ownWork(call), formFields(call.fields)));

  api.delete('/new/products', (call) => {
    products.remove(ownWork(call)._id);
    call.user.productNum = portfolioOf(call.user.userId).length;
  });

  api.put('/new/products/top', (call) => {
    const work = ownWork(call);
    const slot = Math.max(0, Number(call.fields.top));
    // Frees the slot from its former holder, so that no two works of a user share one. The new
    // value is set after the loop, which would otherwise reset a work that already held this slot.
    for (const other of portfolioOf(call.user.userId)) if (other.top === slot) other.top = 0;
    work.top = slot;
  });

  api.toggle('/new/products/favorites', ({ user, fields }, on) => {
    world.favorites.set(user.userId, products.get(fields._id)._id, on);
  });

  // Submissions wait for a review, which never comes here.
  api.post('/new/gallery/application', ({ user }) => ({ userId: user.userId }));

  api.get('/new/admin/products/show/select/list', (call) => {
    requireStaff(call);
    return { list: page(products.all, call.fields) };
  });

  api.post('/new/admin/product/gallery/copy', requireStaff);
}
