import { dropPinyinGaps } from '@/app/http/encoding';
import { parseRecord } from '@/app/json';
import { splitTags } from '@/app/lists';
import type { Manuscript } from '@/app/records/manuscript';
import { MAX_PICTURES, type PictureEntry } from '@/app/upload/pictures';
import type { VideoEntry } from '@/app/upload/videos';
import type { IssueParams, TagChoice } from '../types';

/** What either form holds. The free one leaves the last three alone. */
export interface IssueDraft extends TagChoice {
  /** Only when editing. */
  _id?: string;
  title: string;
  describe: string;
  pictures: PictureEntry[];
  video?: VideoEntry;
  /** As typed. */
  cost: string;
  /** As typed. */
  count: string;
}

const MAX_TITLE_LENGTH = 40;
const MAX_COPIES = 100;
const PRICE = { least: 9.9, most: 499 };

export function draftOf(
  { isEdit, detail }: IssueParams,
  picturesField: 'manuscript_urls' | 'image_urls',
): IssueDraft {
  const record = parseRecord<Manuscript>(isEdit ? detail : undefined);
  return {
    _id: record._id,
    title: record.title ?? '',
    describe: record.content ?? '',
    tags: splitTags(record.tag),
    genreTagStr: record.genreTagStr ?? '',
    pictures: record[picturesField] ?? [],
    video: record.manuscript_video_url || undefined,
    cost: String(record.price ?? ''),
    count: String(record.stock ?? ''),
  };
}

/** A chooser that could not load the style tags returns the old tags without their grouping, which must not be lost. */
export function withChosenTags(held: TagChoice, { tags, genreTagStr }: TagChoice): TagChoice {
  const isUnchanged = tags.join('#') === held.tags.join('#');
  return { tags, genreTagStr: !genreTagStr && isUnchanged ? held.genreTagStr : genreTagStr };
}

/** Wide characters count twice, by 16-bit units. */
const getStringLength = (text: string) => text.replace(/[\u0391-\uFFE5]/g, '..').length;

/** `Number` alone would also read blanks and "0x10". */
const isDecimal = (text: string) => /^[-+]?(\d+\.?\d*|\.\d+)$/.test(text.trim());

function textsRefusal({ title, describe }: IssueDraft) {
  if (getStringLength(dropPinyinGaps(title)) > MAX_TITLE_LENGTH) return '标题不能大于20个汉字';
  if (!title) return '请输入标题';
  return describe ? undefined : '请描述你的手稿';
}

function saleRefusal({ pictures, cost, count }: IssueDraft) {
  if (pictures.length === 0) return '请添加原件图';
  if (pictures.length > MAX_PICTURES) return '原件图最大数量为9张';
  if (!cost) return '请输入手稿价格';
  if (!/^\d+$/.test(count.trim())) return '请输入出售数量';
  if (Number(count) > MAX_COPIES) return '手稿出售数量不能超过100件';
  const isInRange = isDecimal(cost) && Number(cost) >= PRICE.least && Number(cost) <= PRICE.most;
  return isInRange ? undefined : '价格请设置在9.9~499元之间';
}

export const paidRefusal = (draft: IssueDraft) => textsRefusal(draft) ?? saleRefusal(draft);

export const freeRefusal = (draft: IssueDraft) =>
  textsRefusal(draft) ?? (draft.pictures.length === 0 ? '请添加手稿图' : undefined);
