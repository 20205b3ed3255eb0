/*
 * Answers upload-token calls with one fixed token, and suggests search keywords from the tags of
 * posts, each distinct tag once.
 */
import type { Backend } from '../Endpoints';

/** The outside services: upload tokens and keyword suggestions. */
export function services({ api, world }: Backend) {
  api.get('/new/qiniu/upload/token', () => ({ token: 'sandbox-upload-token' }));

  api.get('/suggest/search_keyword', ({ fields: { data = '' } }) => {
    const tags = new Set(world.feeds.all.flatMap(({ tag }) => tag?.split('#') ?? []));
    return [...tags].filter((tag) => tag.includes(data));
  });
}
