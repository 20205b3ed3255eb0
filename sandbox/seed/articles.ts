/*
 * Turns the article pages into stored articles, so the records and the web pages share one source.
 * Each article extends an ordinary post and keeps its `page`, from which `blocksOf` derives the
 * block form of the body. `seedArticleReplies` runs later, once comments exist, and adds an answer
 * to the named articles.
 */
import { BodyForm, type ArticleBlock } from '@/features/found/types';
import { articlePages, KNOWLEDGE_CATEGORIES } from '../pages/articles';
import type { Page } from '../pages/layout';
import { newPost, type Post } from './feeds';
import { ids } from './ids';
import { cycle, scatter } from './lists';
import type { Cdn } from './pictures';
import { Table } from './Table';
import { daysAgo, hoursAgo } from './time';
import type { User } from './users';

export type Article = Post & {
  url: string;
  img: string;
  cover: string;
  hot: number;
  loadH5Type: number;
  /** Only knowledge has one; the rest is news. */
  categoryId?: string;
  /**
   * The source of the title, pictures and blocks.
   */
  page: Page;
};

const HTML_FORM = 2;
/**
 * The order matters: articles 0, 3, 6 and so on get blocks, 1, 4, 7 the page and 2, 5, 8 the HTML
 * form.
 */
const FORMS = [BodyForm.blocks, BodyForm.page, HTML_FORM];

/**
 * Counts from zero, like the article addresses, so `article-4` belongs to `/web/article/4`.
 */
export const articleId = (index: number) => `article-${index}`;

/**
 * Ids count from one, but the order equals that of `KNOWLEDGE_CATEGORIES`, so an index into one
 * list serves for the other.
 */
export const knowCategories = KNOWLEDGE_CATEGORIES.map(({ name }, index) => ({
  _id: `know-${index + 1}`,
  name,
}));

/**
 * Lays out the picture, the lead, and then a centred heading and a text for each section. Expects
 * a page with a `picture`, since the image key is built from it. A body that is a list becomes one
 * text with a line per item.
 */
export function blocksOf({ page: { lead, picture, sections } }: Article, cdn: Cdn): ArticleBlock[] {
  return [
    { key: 'pic', value: cdn(`${picture}_W_900X600`), width: 900, height: 600 },
    { key: 'text', value: lead },
    ...sections.flatMap(([heading, body]) => [
      { key: 'text', value: `— ${heading} —`, align: 'center' },
      { key: 'text', value: [body].flat().join('\n') },
    ]),
  ];
}

/** One for each article page, in the three forms of body by turns. */
export function seedArticles(origin: string, cdn: Cdn, users: Table<User>) {
  // Each article is a day older than the one before, which gives the newest-first order that
  // `Table` keeps.
  const articles = articlePages.map((page, index): Article => {
    // Finds the page by identity. For news the index is -1, so the lookup below yields undefined
    // and `categoryId` stays unset.
    const category = KNOWLEDGE_CATEGORIES.findIndex(({ pages }) => pages.includes(page));
    return {
      ...newPost(articleId(index), users.get(ids.users.official), daysAgo(index + 1)),
      title: page.title,
      url: `${origin}/web/article/${index}`,
      img: cdn(`${page.picture}_W_800X800`),
      cover: cdn(`${page.picture}_W_900X600`),
      visitCount: 800 + scatter(index, 9000),
      hot: Number(index % 3 === 1),
      loadH5Type: cycle(FORMS, index),
      categoryId: knowCategories[category]?._id,
      page,
    };
  });
  return new Table('文章', '_id', articles);
}

/** Has the first comment of the named articles answered: under it, or in a row of its own where comments are flat. */
export function seedArticleReplies(articles: Table<Article>, users: Table<User>) {
  for (const article of articles.pick(Object.values(ids.articles))) {
    const [comment] = article.comment_list;
    // An article without comments has nothing to answer.
    if (!comment) continue;
    const reply = {
      _id: `${comment._id}-reply`,
      userInfo: users.get(ids.users.master),
      content: '有拿不准的地方，随时来问。',
      created: hoursAgo(2),
    };
    // The flat form names the person answered, because the row no longer stands under that
    // comment; the nested form points to it by `comment_id`.
    if (article._id === ids.articles.asPost)
      article.comment_list.push({ ...reply, replyUserInfo: comment.userInfo });
    else comment.replyList = [{ ...reply, comment_id: comment._id }];
    // One reply is added in either form, and `seedComments` has already set the count without it.
    article.comment_count += 1;
  }
}
