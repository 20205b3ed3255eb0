/*
 * Defines what a page consists of and turns it into a complete HTML document. Page data passes
 * through the `html` tag, section by section, while the stylesheet and the article signals are
 * inserted raw. A page without a picture gets no image element.
 */
import { html, raw } from 'hono/html';
import { colors } from '@/assets/colors';
import { ARTICLE_SIGNALS } from './articleSignals';

/**
 * The type of the body decides its look: a string becomes one paragraph, a list becomes bullet
 * points.
 */
export type Section = readonly [heading: string, body: string | readonly string[]];

export type Page = {
  title: string;
  /**
   * The small line under the title: an author, a source or, on the general page, the address
   * itself.
   */
  byline: string;
  /** A key on the CDN. */
  picture?: string;
  lead: string;
  sections: readonly Section[];
};

/**
 * Goes in through `raw`, since escaping would turn the quotes around the font names into entities,
 * which browsers do not decode inside a `style` element. Keep request data out of this string for
 * the same reason: nothing escapes it.
 */
const STYLES = `
  * { box-sizing: border-box; }
  body { max-width: 680px; margin: 0 auto; padding: 24px 20px 32px; background: ${colors.white}; color: ${colors.text};
    font: 15px/1.8 -apple-system, 'PingFang SC', 'Noto Sans CJK SC', sans-serif; overflow-wrap: anywhere; }
  h1 { margin: 0; color: ${colors.ink}; font-size: 22px; line-height: 1.4; }
  h2 { margin: 26px 0 8px; padding-left: 10px; border-left: 3px solid ${colors.accent}; color: ${colors.ink}; font-size: 17px; line-height: 1.2; }
  p, ul { margin: 8px 0; }
  ul { padding-left: 20px; }
  li::marker { color: ${colors.accent}; }
  img { display: block; width: 100%; aspect-ratio: 3 / 2; margin: 16px 0; border-radius: 8px; object-fit: cover; }
  .lead { margin-top: 14px; padding: 12px 14px; border-radius: 8px; background: ${colors.accentPale}; }
  small, footer { color: ${colors.muted}; font-size: 12px; }
  footer { margin-top: 32px; padding-top: 16px; border-top: 1px solid ${colors.line}; text-align: center; }
`;

/**
 * The nested `html` results count as markup already, so they are not escaped a second time,
 * whereas the plain strings inside them are.
 */
const renderSection = ([heading, body]: Section) => html`
  <h2>${heading}</h2>
  ${
    typeof body === 'string'
      ? html`<p>${body}</p>`
      : html`<ul>
          ${body.map((item) => html`<li>${item}</li>`)}
        </ul>`
  }
`;

/** Every value is escaped by the `html` tag. */
export const renderPage = ({ title, byline, picture, lead, sections }: Page, { isArticle = false } = {}) =>
  html`<!doctype html>
    <html lang="zh-CN">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${title}</title>
        ${raw(`<style>${STYLES}</style>`)}
      </head>
      <body>
        <h1>${title}</h1>
        <small>${byline}</small>
        ${picture && html`<img src="/cdn/${picture}_W_900X600" alt="配图" />`}
        <p class="lead">${lead}</p>
        ${sections.map(renderSection)}
        <footer>Quorlin · 演示页面，内容仅为示例</footer>
        ${isArticle && raw(ARTICLE_SIGNALS)}
      </body>
    </html>`;
