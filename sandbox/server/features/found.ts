/*
 * Serves the discover page, the article lists, one article in full, and comments on articles and
 * exhibitions. An article with a categoryId counts as knowledge and one without as news, and the
 * lists are built from that split on each request. The page shows the first set of knowledge
 * articles, and the refresh route moves on to further sets.
 */
import { BodyForm, type ArticleSummary, type FindPage, type OfficialFeed } from '@/features/found/types';
import { renderPage } from '../../pages/layout';
import { blocksOf, knowCategories, type Article } from '../../seed/articles';
import { ids } from '../../seed/ids';
import { cycle, times } from '../../seed/lists';
import { now } from '../../seed/time';
import type { Backend } from '../Endpoints';
import { page } from '../paging';
import { articleSummary } from '../queries';
import { refuse } from '../refuse';

const NAMED_PAGE = '1';
const KNOWLEDGE_SET = 4;
const FEATURED = 3;

/** The discover page and the articles. Their likes, collects and threaded comments are those of posts. */
export function found({ api, world }: Backend) {
  const summaries = (wanted: (article: Article) => unknown) =>
    world.articles.all.filter(wanted).map(articleSummary);
  const knowledge = () => summaries(({ categoryId }) => categoryId);
  const news = () => summaries(({ categoryId }) => !categoryId);
  const inCategory = (_id?: string) => summaries(({ categoryId }) => categoryId === _id);

  // Set 0 asks for places 0 to 3 and set 1 for 4 to 7. cycle takes care of places beyond the end
  // of the list.
  const knowledgeSet = (set: number): ArticleSummary[] =>
    times(KNOWLEDGE_SET, (n) => cycle(knowledge(), set * KNOWLEDGE_SET + n));
  // One counter for all users. It is raised before use, so the first refresh gives set 1 and not
  // the set 0 that the page already shows.
  let swaps = 0;

  // A body of form page is not sent, blocks go out as data, and what is left is rendered to one
  // string of HTML. Rendering is awaited, which makes the detail handler async.
  async function bodyOf(article: Article) {
    if (article.loadH5Type === BodyForm.page) return undefined;
    if (article.loadH5Type === BodyForm.blocks) return blocksOf(article, world.cdn);
    return String(await renderPage(article.page, { isArticle: true }));
  }

  api.get('/new/app/find/navigation/page', ({ fields, show }): FindPage => {
    // Videos come from the posts, not the articles, and are the part of this page that follows the
    // paging fields.
    const videos = world.feeds.all.filter(({ feed_video_url }) => feed_video_url);
    return {
      recommendInterLocution: world.interLocutions.all.filter(({ hotReplyFeed }) => hotReplyFeed).slice(0, 2),
      banner: {
        img: world.cdn('banner-2_W_1432X336'),
        type: NAMED_PAGE,
        url: 'topicDetail',
        params: JSON.stringify({ topicId: ids.topics.joined }),
      },
      TattooKnow: knowledgeSet(0),
      WonderfulFeed: news().slice(0, FEATURED),
      list: page(videos, fields).map(show.feed),
    };
  });
  api.get('/new/app/refreshTattooKnowList', () => knowledgeSet(++swaps));

  api.get('/new/tattooKnowledgeFeedList', ({ fields }) => page(knowledge(), fields));
  api.get('/new/informationFeedList', ({ fields }) => page(news(), fields));
  api.get('/new/tattooKnow/category/list', () =>
    knowCategories.map((category) => ({ ...category, list: inCategory(category._id).slice(0, FEATURED) })),
  );
  api.get('/new/tattooKnow/category/knowList', ({ fields }) => page(inCategory(fields.categoryId), fields));

  api.get('/new/common/feed/officialFeed/detail', async ({ fields, show }): Promise<OfficialFeed> => {
    const article = world.articles.get(fields._id);
    // News articles have no categoryId, so undefined matches undefined and they are related to one
    // another.
    const related = summaries((other) => other !== article && other.categoryId === article.categoryId);
    return {
      ...show.feedDetail(article),
      h5Content: await bodyOf(article),
      recommendOfficialFeed: related.slice(0, 2),
    };
  });

  api.put('/new/feeds/comments', ({ user, fields: { feed_id, content, replyUserId } }) => {
    // The feed_id may name an exhibition or an article. Both carry comment_list and comment_count,
    // so the rest of the handler treats them alike.
    const article = world.exhibitions.find(feed_id) ?? world.articles.get(feed_id);
    // Text of nothing but spaces is refused, yet accepted text is stored with its outer spaces.
    if (!content?.trim()) refuse(400, '评论内容不能为空');
    const comment = {
      _id: `comment-${world.newId()}`,
      userInfo: user,
      replyUserInfo: world.users.find(replyUserId),
      content,
      created: now(),
    };
    // A reply also goes straight into the list, with replyUserInfo naming the user it answers, and
    // not into a replyList. The count must move along with the list.
    article.comment_list.push(comment);
    article.comment_count += 1;
    return comment;
  });
}
