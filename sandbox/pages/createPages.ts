/*
 * Serves every GET request with one HTML page chosen from its path. The path is split into a
 * section and an id, which select a page; failing that, an order page is tried, and last a general
 * page, so no address goes unanswered here.
 */
import { Hono } from 'hono';

import { hash } from '../cdn/drawing/random';
import { cycle } from '../seed/lists';
import { agreements } from './agreements';
import { articlePages, PROMOTION_ARTICLE_ID, promotionArticle } from './articles';
import { contestPages } from './contestPages';
import { helpAnswers } from './helpAnswers';
import { institutionPage } from './institutionPage';
import { renderPage, type Page } from './layout';
import { orderPageAt } from './orderPages';

/** Ids that count 1, 2, 3 get the pages in turn; any other id always gets the same one. */
const pageFor = (pages: readonly [Page, ...Page[]], id: string) =>
  cycle(pages, /^\d{1,9}$/.test(id) ? Number(id) : hash(id));

/**
 * Hashing the address keeps the same cover on the same link.
 */
const generalPage = (address: string): Page => ({
  title: '来 Quorlin，遇见你的下一个纹身',
  byline: address,
  picture: `cover-${hash(address) % 100}`,
  lead: '在 Quorlin 中打开，查看完整内容。',
  sections: [
    ['在这里你可以', ['浏览纹身作品和原创手稿。', '找到同城的纹身师和店铺。', '和爱好者交流心得。']],
  ],
});

function findPage(section: string | undefined, id = ''): Page | undefined {
  // This branch answers for any id, even an empty one, so an institution's address never falls
  // back.
  if (section === 'institution') return institutionPage(id);
  if (section === 'agreement') return agreements.get(id);
  if (section === 'contest') return contestPages.get(id);
  if (section === 'article')
    return id === PROMOTION_ARTICLE_ID ? promotionArticle : pageFor(articlePages, id);
  return section === 'help' ? pageFor(helpAnswers, id) : undefined;
}

/** The product's web server: the pages that screens open in web views or share as links. */
export function createPages(): Hono {
  return new Hono().get('*', (context) => {
    const { path } = context.req;
    // Only the end is anchored: `/web/article/3/` gives `article` and `3`, but `/article/3/more`
    // matches nothing and leaves both undefined.
    const [, section, id] =
      /\/(agreement|article|contest|help|institution)(?:\/([^/]*))?\/?$/.exec(path) ?? [];
    // `||` rather than `??`, because `/article/` captures an empty id, and then too the `_id` of
    // the query must count.
    return context.html(
      renderPage(
        findPage(section, id || context.req.query('_id')) ?? orderPageAt(path) ?? generalPage(path),
        { isArticle: section === 'article' },
      ),
    );
  });
}
