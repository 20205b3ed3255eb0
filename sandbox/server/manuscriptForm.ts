/*
 * Reads a submitted manuscript form into record fields and, for a new manuscript, stores them as a
 * post and submits it to the review desk.
 */
import { FeedType } from '@/app/records/feed';
import type { World } from '../seed/createWorld';
import { newPost } from '../seed/feeds';
import { now } from '../seed/time';
import type { Call } from './Call';
import { listOf, type Fields } from './fields';
import { refuse } from './refuse';

/** What either form sets. */
export function readManuscriptForm(fields: Fields) {
  const { title, content, tag, genreTagStr, manuscript_video_url } = fields;
  if (!title || !content) refuse(400, '手稿信息不完整');
  const type = Number(fields.type);
  const common = {
    type,
    title,
    content,
    tag,
    genreTagStr,
    updated: now(),
  };
  // A free manuscript has no price or stock, and its pictures are the files themselves.
  if (type === FeedType.freeManuscript) return { ...common, image_urls: listOf(fields.image_urls) };

  const files = listOf(fields.manuscript_urls);
  const sale = { price: Number(fields.price), stock: Number(fields.stock), manuscript_video_url };
  return { ...common, ...sale, image_urls: files, manuscript_urls: files, manuscript_detail_urls: files };
}

export function addManuscript(world: World, { user, fields }: Call) {
  const post = newPost(`manuscript-${world.newId()}`, user, now());
  // The form is spread last so that its title, type and files replace what newPost has set.
  const design = world.manuscripts.add({ ...post, sale: 1, ...readManuscriptForm(fields) });
  return { _id: world.reviewDesk.submitListing(design)._id };
}
