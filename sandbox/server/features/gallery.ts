/*
 * Answers the gallery's lists, its search, the rankings of pictures and the download allowance.
 * Most answers start from the gallery posts or from the pictures of the public sets, are built
 * afresh for each request, then filtered or sorted, and cut to a page last. Posts and set pictures
 * are joined by image address, which is how a post counts as featured. The number of downloads of
 * each user is the one thing kept here between requests: saving a picture raises it and the
 * permission check reads it.
 */
import { FeedChannel } from '@/app/records/feed';
import type { GalleryItem } from '@/app/records/pictureSet';
import { GalleryListType, GallerySearchType, RankedFrom } from '@/features/pictures/types';
import { scatter } from '../../seed/lists';
import { motifs } from '../../seed/pictures';
import type { Call } from '../Call';
import type { Backend } from '../Endpoints';
import { page, pageByTime } from '../paging';
import { freeManuscriptsOf, mentions, mostLikedFirst, picturedIn, publicSets } from '../queries';

const DAILY_DOWNLOADS = 5;

/**
 * One element for each motif, repeats included, whereas the styles below pass through a Set, which
 * keeps the first of each and the motifs' order.
 */
const elements = Object.values(motifs).map(({ element }) => element);
const styles = [...new Set(Object.values(motifs).map(({ style }) => style))];

const categories = {
  热门分类: ['小清新', '水墨', '锦鲤', '玫瑰', '新传统', '点刺', '蝴蝶', '月亮', '水彩', '牡丹'],
  风格: styles,
  元素: elements,
  部位: ['小臂', '大臂', '手腕', '锁骨', '胸部', '后背', '腰部', '大腿', '小腿', '脚踝'],
};

/** The same items in another order for each `seed`. */
const reordered = <Item>(items: Item[], seed: number) =>
  items
    .map((item, index) => ({ item, place: scatter(index * 7 + seed * 31, 1009) }))
    .sort((a, b) => a.place - b.place)
    .map(({ item }) => item);

export function gallery({ api, world }: Backend) {
  const downloads = new Map<string, number>();

  // The genre goes by the place in the full list: posts 0, 3 and 6 get '0', the others '1'. It is
  // set before any sorting or filtering, so a post has the same genre in every list.
  const posts = ({ show }: Call) =>
    picturedIn(world, FeedChannel.gallery).map((post, index): GalleryItem => ({
      ...show.feed(post),
      genre: index % 3 ? '1' : '0',
    }));

  // Pictures without a feedChannel are left out.
  const setPictures = () =>
    publicSets(world)
      .flatMap(({ picsList }) => picsList)
      .filter(({ feedChannel }) => feedChannel?.includes(FeedChannel.gallery));

  /** The gallery's posts; one whose picture lies in a featured set leads there. */
  function entries(call: Call) {
    // Gathered once for the request; inside the loop the sets would be walked again for each post.
    const kept = setPictures();
    return posts(call).map((post) => ({
      ...post,
      pictureSetPicId: kept.find(({ image_url }) => image_url === post.image_urls?.[0])?._id ?? '',
    }));
  }

  const freeManuscripts = ({ show }: Call) => freeManuscriptsOf(world).map(show.feed);

  api.get('/new/gallery/list', (call) => {
    const { type } = call.fields;
    const all = entries(call);
    // Sorting in place touches nothing shared, because entries has just made this array.
    if (type === GalleryListType.hot) all.sort(mostLikedFirst);
    // A post outside the sets has an empty pictureSetPicId, which is falsy, so this filter keeps
    // the featured ones.
    const chosen =
      type === GalleryListType.featured ? all.filter(({ pictureSetPicId }) => pictureSetPicId) : all;
    return { list: page(chosen, call.fields) };
  });
  api.get('/new/galleryList', (call) =>
    pageByTime(entries(call).filter(mentions(call.fields.tag)), call.fields),
  );
  // A favorite is looked up under the productId where the post has one, otherwise under its own
  // _id.
  api.get('/new/gallery/favorites', (call) =>
    posts(call).filter(({ _id, productId }) => world.favorites.has(call.user.userId, productId ?? _id)),
  );

  api.get('/new/gallery/search/category/list', () =>
    Object.entries(categories).map(([title, words]) => ({
      title,
      list: words.map((word) => ({ title: word })),
    })),
  );
  api.get('/new/gallery/search/multiple/list', (call) => {
    const { type, key } = call.fields;
    // Functions, so that just the kind asked for is built. An unknown type finds no function and
    // gives an empty list.
    const found: Record<string, () => object[]> = {
      [GallerySearchType.works]: () => entries(call).filter(mentions(key)),
      [GallerySearchType.manuscripts]: () => freeManuscripts(call).filter(mentions(key)),
      [GallerySearchType.sets]: () => publicSets(world, key).map(call.show.pictureSet),
    };
    return { list: page(found[String(type)]?.() ?? [], call.fields) };
  });

  api.post('/new/user/statistics/findClick', () => undefined);
  api.get('/new/user/image/downloadList', ({ fields }) => {
    // A product takes precedence, then a feed at odd places, then the set. A picture with a feed
    // and no product is ranked as a feed at index 3 but as a set picture at index 2.
    const ranked = setPictures().map(({ _id, image_url, feed, product }, index) => {
      if (product) return { image_url, type: RankedFrom.product, productId: product._id };
      if (feed && index % 2) return { image_url, type: RankedFrom.feed, feedId: feed._id };
      return { image_url, type: RankedFrom.pictureSet, pictureSetPicsId: _id };
    });
    // The ranking's type serves as the seed. The whole list is reordered before it is cut, so the
    // pages of one ranking continue one another.
    return { list: page(reordered(ranked, Number(fields.type)), fields) };
  });
  api.get('/new/user/image/likeList', (call) => {
    const ranked = reordered(posts(call), Number(call.fields.type));
    return { list: page(ranked, call.fields).map((info) => ({ gallery_id: info._id, info })) };
  });

  api.get('/new/users/picture/download/auth', ({ user }) => ({
    auth: (downloads.get(user.userId) ?? 0) < DAILY_DOWNLOADS,
    limit: DAILY_DOWNLOADS,
  }));
  // The count rises when a picture is saved, not when permission is asked. After four saves the
  // check still says yes; after five it says no.
  api.post('/new/pictureSet/save/download/picture', ({ user }) => {
    downloads.set(user.userId, (downloads.get(user.userId) ?? 0) + 1);
  });
}
