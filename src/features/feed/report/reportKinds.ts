/*
 * Decides, for each kind of report, what the form shows and what the server is told. One table
 * maps the kind to its title, preview, list of reasons and id field; `reasonsFor` turns the list
 * into names with their numbers, and `reportTarget` turns the id and kind into request fields.
 * Both look the kind up through `reportKindOf`, so an unknown kind gets the same fallback in each.
 */
import type { Accusation } from '@/app/api/feeds';
import { AccuseType, type AccuseParams, type TargetIds } from '@/app/records/accuseTypes';

/**
 * The number is what goes out as `reasonType`; the name is what the user reads.
 */
const REASON_TYPES = {
  盗图: 1,
  虚假信息: 2,
  垃圾广告: 3,
  淫秽: 4,
  其它: 5,
  刷人气: 6,
  违法违规: 7,
  色情低俗: 8,
  未成年人: 9,
};

/**
 * The order here is the order on screen. `satisfies` makes the compiler refuse a name that has no
 * number above, yet keeps the exact keys that `ReportKind` refers to.
 */
const REASONS = {
  general: ['盗图', '虚假信息', '垃圾广告', '淫秽', '其它'],
  feed: ['盗图', '虚假信息', '垃圾广告', '淫秽', '未成年人', '其它'],
  artist: ['盗图', '虚假信息', '垃圾广告', '淫秽', '刷人气', '未成年人', '其它'],
  manuscript: ['盗图', '其它'],
  pictureSet: ['虚假信息', '垃圾广告', '淫秽', '其它'],
  video: ['违法违规', '虚假信息', '垃圾广告', '色情低俗', '未成年人', '其它'],
  consultation: ['虚假信息', '垃圾广告', '淫秽', '未成年人', '其它'],
} satisfies Record<string, (keyof typeof REASON_TYPES)[]>;

export type PreviewKind = 'post' | 'titledPost' | 'user' | 'comment' | 'text';

interface ReportKind {
  name?: string;
  preview?: PreviewKind;
  reasons: keyof typeof REASONS;
  id?: keyof TargetIds;
  /** The kind that the server is told, where it differs. */
  sentAs?: number;
}

/**
 * Kinds 11 and 12 use this unchanged, while the learner consultation replaces only the reasons.
 */
const TEXT_POST: ReportKind = { preview: 'text', reasons: 'general', id: 'feedId' };

const KINDS: Record<number, ReportKind> = {
  [AccuseType.feed]: { name: '动态', preview: 'post', reasons: 'feed', id: 'feedId' },
  [AccuseType.user]: { name: '用户', preview: 'user', reasons: 'artist', id: 'userId' },
  [AccuseType.work]: { name: '纹身师作品', preview: 'post', reasons: 'general', id: 'productId' },
  [AccuseType.comment]: { name: '用户评论', preview: 'comment', reasons: 'general', id: 'commentId' },
  [AccuseType.paidManuscript]: {
    name: '手稿',
    preview: 'titledPost',
    reasons: 'manuscript',
    id: 'manuscriptId',
  },
  [AccuseType.pictureSet]: { name: '图集', reasons: 'pictureSet', id: 'pictureSetId' },
  [AccuseType.pictureSetPic]: { name: '图集图片', reasons: 'pictureSet', id: 'pictureSetPicId' },
  [AccuseType.freeManuscript]: { name: '免费手稿', reasons: 'manuscript', id: 'manuscriptId' },
  [AccuseType.learnerConsultation]: { ...TEXT_POST, reasons: 'consultation' },
  [AccuseType.video]: {
    name: '视频',
    preview: 'post',
    reasons: 'video',
    id: 'feedId',
    sentAs: AccuseType.feed,
  },
  // Only the host reports these.
  11: TEXT_POST,
  12: TEXT_POST,
  41: { preview: 'post', reasons: 'consultation', id: 'feedId', sentAs: AccuseType.feed },
};

/** The ids that the server knows under another name. */
const SENT_ID_NAMES: Partial<Record<keyof TargetIds, keyof Accusation>> = {
  userId: 'reportedId',
  manuscriptId: 'feedId',
};

/**
 * A kind outside the table still opens a usable form with the general reasons, but has no name,
 * preview or id.
 */
export const reportKindOf = ({ accuseType }: AccuseParams): ReportKind =>
  KINDS[accuseType] ?? { reasons: 'general' };

export function reasonsFor(params: AccuseParams) {
  const { reasons } = reportKindOf(params);
  // A fan has no popularity to inflate.
  const isFan = reasons === 'artist' && params.companyName === '爱好者';
  // The `feed` list is the `artist` list without 刷人气. A manuscript, for example, yields 盗图 with
  // type 1 and 其它 with type 5.
  return REASONS[isFan ? 'feed' : reasons].map((name) => ({ name, type: REASON_TYPES[name] }));
}

/** The fields of a report that say what it is about. */
export function reportTarget(params: AccuseParams): Omit<Accusation, 'reasonType'> {
  // Without `sentAs` the kind goes out as it came: 2 stays 2, but 40 becomes 1.
  const { id, sentAs = params.accuseType } = reportKindOf(params);
  // Kind 5 with the manuscript id m gives `feedId` m and `accuseType` 5. Kind 99 has no id field,
  // so spreading undefined leaves `accuseType` alone.
  return { ...(id && { [SENT_ID_NAMES[id] ?? id]: params[id] }), accuseType: sentAs };
}
