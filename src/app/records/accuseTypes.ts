import type { Id } from './common';

/** What can be reported. */
export const AccuseType = {
  feed: 1,
  user: 2,
  work: 3,
  comment: 4,
  paidManuscript: 5,
  pictureSet: 6,
  pictureSetPic: 7,
  freeManuscript: 8,
  learnerConsultation: 10,
  video: 40,
} as const;

/** The ids by which callers name the target. Each kind reads one. */
export type TargetIds = Partial<
  Record<
    'feedId' | 'userId' | 'productId' | 'commentId' | 'manuscriptId' | 'pictureSetId' | 'pictureSetPicId',
    Id
  >
>;

export interface AccuseParams extends TargetIds {
  /** One of `AccuseType`. */
  accuseType: number;
  image?: string;
  title?: string;
  content?: string;
  avatar?: string;
  nickname?: string;
  /** The line under a reported user's name: their shop, or "爱好者". */
  companyName?: string;
}
