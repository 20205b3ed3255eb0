/*
 * Answers the global search from the seeded world, together with the hot words and the motif
 * collections. `posts` and `pictured` supply the matching feeds, and further lookups build on
 * them: `foundUsers` adds tattooists who wrote a matching post, and `foundShops` adds the shops of
 * the users found. The combined route takes the first few results of each kind, while the "more"
 * routes page through a whole kind using the same helpers.
 */
import type { SearchAllResult, SearchArticle, SearchHotWord } from '@/app/api/search';
import { FeedChannel } from '@/app/records/feed';
import { ids } from '../../seed/ids';
import { listedShop } from '../../seed/offers';
import { motifs, sketch, type Motif } from '../../seed/pictures';
import { isTattooist } from '../../seed/users';
import type { Call } from '../Call';
import type { Backend } from '../Endpoints';
import { page, pageByTime } from '../paging';
import { articleSummary, articleUrl, freeManuscriptsOf, mentions, publicSets } from '../queries';

const SEARCH_WORD = 1;
const HIGHLIGHTED = 2;

/** By the asking screen: the home search, the gallery, manuscripts and picture sets. */
const HOT_WORDS: Record<string, string[]> = {
  1: ['传统', '水墨', '锦鲤', '玫瑰', '点刺', '小清新', 'Old School', '蝴蝶'],
  2: ['小清新', '水彩', '新传统', '月亮', '牡丹', '几何', '羽毛'],
  3: ['锦鲤', '莲花', '蛇', '燕子', '曼陀罗'],
  4: ['传统', '花', '灵感', '水墨'],
};

/**
 * Object.keys is typed as plain strings; this guard narrows them so that they can index `motifs`.
 */
const isMotif = (name: string): name is Motif => name in motifs;

/**
 * Turning the parts into JSON lets nested values, such as an article's sections, be searched as
 * one text. Upper and lower case are told apart.
 */
const holds = (word = '', ...parts: unknown[]) => JSON.stringify(parts).includes(word);

/** The global search. Gallery pictures, picture sets and manuscripts have their full lists with their own features. */
export function search({ api, world }: Backend) {
  const posts = ({ show, fields }: Call) => world.feeds.all.filter(mentions(fields.key)).map(show.feed);
  // Drops posts with an empty picture list as well as those with none.
  const pictured = (call: Call) => posts(call).filter(({ image_urls }) => image_urls?.length);
  const inGallery = ({ channel }: { channel: number[] }) => channel.includes(FeedChannel.gallery);

  const foundArticles = ({ fields }: Call) =>
    world.articles.all
      .filter(({ page: { title, lead, sections } }) => holds(fields.key, title, lead, sections))
      .map((article): SearchArticle => ({ ...articleSummary(article), tip: '纹身百科' }));

  /** Tattooists are also found by what they have posted. */
  function foundUsers(call: Call) {
    // The Set matches by object, so this relies on `show.feed` passing on the same `userInfo`
    // object that `world.users` holds.
    const authors = new Set(posts(call).map(({ userInfo }) => userInfo));
    return world.users.all.filter(
      (user) => holds(call.fields.key, user.nickname, user.faith) || (isTattooist(user) && authors.has(user)),
    );
  }

  const userRows = (call: Call) =>
    foundUsers(call).map((user) => ({ userInfo: call.show.user(user), hot: user.hot }));

  // A match can travel two steps: a post that mentions the key brings in its tattooist, who brings
  // in the shop. An employee whose nickname matches brings in the shop as well.
  function foundShops(call: Call) {
    const employers = foundUsers(call).map(({ companyId }) => companyId);
    return world.companies.all
      .filter(
        ({ companyId, name, faith }) => holds(call.fields.key, name, faith) || employers.includes(companyId),
      )
      .map((shop) => listedShop(world, shop));
  }

  // The first two words get `recommend` 1 and the rest 0. An unknown `from` gives an empty list.
  api.get('/new/search/key/list', ({ fields: { from = '' } }) => {
    const list = (HOT_WORDS[from] ?? []).map((title, place): SearchHotWord => ({
      title,
      keyType: SEARCH_WORD,
      recommend: Number(place < HIGHLIGHTED),
    }));
    // This screen gets one more entry after its words. It opens a topic instead of searching, and
    // its `params` travel as JSON text.
    if (from === '1') {
      const params = JSON.stringify({ topicId: ids.topics.joined });
      list.push({ title: '逛逛圈子', keyType: 2, type: '1', url: 'topicDetail', params, needLogin: 1 });
    }
    return { list };
  });

  api.get('/new/searchAll', (call) => {
    const { fields, show } = call;
    const free = freeManuscriptsOf(world);
    // `satisfies` checks the sections against the result type but keeps their own types, so the
    // test below can read `length` on each of them.
    const found = {
      gallery: pictured(call).filter(inGallery).slice(0, 4),
      freeManuscript: free.filter(mentions(fields.key)).slice(0, 2).map(show.feed),
      pictureSet: publicSets(world, fields.key).slice(0, 2).map(show.pictureSet),
      information: foundArticles(call).slice(0, 2),
      tattooers: userRows(call).slice(0, 3),
      company: foundShops(call).slice(0, 2),
      relatedFeed: pictured(call).slice(0, 3),
    } satisfies SearchAllResult;
    // When every section is empty the answer is undefined, not an object of empty lists.
    return Object.values(found).some(({ length }) => length > 0) ? found : undefined;
  });

  // Narrower than relatedFeed below: only tattooists' posts, and none from the gallery.
  api.get('/new/search/product/more', (call) =>
    pageByTime(
      pictured(call).filter((post) => isTattooist(post.userInfo) && !inGallery(post)),
      call.fields,
    ),
  );
  api.get('/new/search/information/more', (call) => page(foundArticles(call), call.fields));
  api.get('/new/search/tattooer/more', (call) => page(userRows(call), call.fields));
  api.get('/new/search/company/more', (call) => page(foundShops(call), call.fields));
  api.get('/new/search/relatedFeed/more', (call) => page(pictured(call), call.fields));

  // These rows are built from the `motifs` table, not from stored posts. The key is matched
  // against a motif's values, and `index` counts only the motifs that passed the filter, so it
  // picks the article by place in the result.
  api.get('/new/channel/feeds', ({ fields }) =>
    Object.keys(motifs)
      .filter(isMotif)
      .filter((motif) => holds(fields.key, Object.values(motifs[motif])))
      .map((motif, index) => ({
        _id: `material-${motif}`,
        title: `${motifs[motif].style}${motifs[motif].element}素材合集`,
        content: `${motifs[motif].element}的常见构图与寓意`,
        url: articleUrl(world, index),
        image_urls: [world.cdn(sketch(motif, 2, 'wide'))],
      })),
  );
}
