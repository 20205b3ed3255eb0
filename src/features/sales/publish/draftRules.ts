/*
 * Builds the draft that the three publish forms edit, from nothing or from a stored offer, and
 * decides whether it may be sent. The text fields are held as strings, so the checks can treat an
 * empty one as missing. Each form has its own ordered list of checks, of which the first failure
 * gives the message.
 */
import { dropPinyinGaps } from '@/app/http/encoding';
import type { SpecialTattoo } from '@/app/records/specialTattoo';
import { MAX_PICTURES, type PictureEntry } from '@/app/upload/pictures';
import type { VideoEntry } from '@/app/upload/videos';

/**
 * draftOf copies just these names. A text field that is missing here would be lost when an offer
 * is opened for editing.
 */
const TEXT_FIELDS = [
  'title',
  'content',
  'colorType',
  'color',
  'sizeType',
  'size',
  'priceType',
  'price',
  'cost',
  'stock',
] as const;

export type TextField = (typeof TEXT_FIELDS)[number];

export type Texts = Record<TextField, string>;

/** What the three forms hold. Each sends the fields of its own kind. */
export interface Draft extends Texts {
  pictures: PictureEntry[];
  videos: VideoEntry[];
}

/** One button of a row: the code of the choice, and the text that goes with it. */
export interface Choice {
  label: string;
  code: string;
  value: string;
}

const MAX_TITLE = 20;
const MAX_PLACES = 30;

/**
 * Codes count from 1 by position, so reordering a list changes what is sent: 8*8 is third and has
 * code 3. The unit is in the label only: 9.9元 on the button, 9.9 as the value.
 */
const choices = (values: string[], unit = ''): Choice[] =>
  values.map((value, index) => ({ label: `${value}${unit}`, code: String(index + 1), value }));

export const COLORS = choices(['黑灰', '彩色', '不限']);
export const SECKILL_SIZES = choices(['3*3', '5*5', '8*8', '10*10']);
export const SECKILL_PRICES = choices(['1', '9.9', '19.9'], '元');

export function draftOf(offer: Partial<SpecialTattoo>): Draft {
  // A missing or null field becomes an empty text, while a number 0 becomes '0', which the checks
  // accept as filled in.
  const texts = Object.fromEntries(TEXT_FIELDS.map((name) => [name, String(offer[name] ?? '')])) as Texts;
  return { ...texts, pictures: offer.image_urls ?? [], videos: offer.video_urls ?? [] };
}

/**
 * 45 becomes 30. Text that is no number compares as false and stays as typed.
 */
export const cappedPlaces = (typed: string) => (Number(typed) > MAX_PLACES ? String(MAX_PLACES) : typed);

/** False while either price is no number: the later checks say what is missing. */
export const isNoBargain = ({ price, cost }: Draft) => parseFloat(price) >= parseFloat(cost);

/**
 * Gaps that the pinyin keyboard leaves between letters do not count: 18 characters and an o and k
 * with a gap between them make 20, which still fits.
 */
const isTitleLong = ({ title }: Draft) => dropPinyinGaps(title).length > MAX_TITLE;

type Check = [fails: boolean, text: string];

/**
 * Gives undefined when nothing fails. The whole list is worked out before the search, so each
 * check must cope with an empty draft.
 */
const firstFailure = (checks: Check[]) => checks.find(([fails]) => fails)?.[1];

const pictureChecks = ({ pictures }: Draft, most: number): Check[] => [
  [pictures.length === 0, '请添加原件图'],
  [pictures.length > most, `原件图最大数量为${most}张`],
];

export const onceRefusal = (draft: Draft) =>
  firstFailure([
    [!draft.title, '请输入标题'],
    [isTitleLong(draft), '标题不能大于20个汉字'],
    [!draft.content, '请填写服务说明'],
    ...pictureChecks(draft, 1),
    [draft.videos.length === 0, '请添加手稿视频'],
    [draft.videos.length > 1, '手稿视频最大数量为1张'],
    [!draft.size, '请输入图案尺寸'],
    [!draft.price, '请输入预约价格'],
  ]);

export const grouponRefusal = (draft: Draft) =>
  firstFailure([
    [!draft.title, '请输入活动名称'],
    [isTitleLong(draft), '团购名称不能大于20个汉字'],
    [!draft.cost, '请填写原价收费'],
    [!draft.price, '请填写特惠价格'],
    [!draft.content, '请填写服务说明'],
    ...pictureChecks(draft, MAX_PICTURES),
  ]);

export const seckillRefusal = (draft: Draft) =>
  firstFailure([
    [!draft.title, '请输入秒杀名称'],
    [isTitleLong(draft), '标题不能大于20个汉字'],
    [!draft.stock, '请填写秒杀名额'],
    [!draft.content, '请填写秒杀说明'],
    ...pictureChecks(draft, MAX_PICTURES),
  ]);
