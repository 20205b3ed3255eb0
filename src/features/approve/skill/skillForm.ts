/*
 * Turns a handicraft application from the server into a form in which every field holds a value,
 * then derives from that form where it stands and whether its required parts are filled.
 */
import type { PictureEntry } from '@/app/upload/pictures';
import { NO_APPLICATION, type Verdict } from '../types';
import type { HandicraftAuthentication } from '../userApprovalApi';

export type SkillForm = Required<Omit<HandicraftAuthentication, 'image'>> & { image: PictureEntry[] };

/**
 * Other codes have no entry: the -100 that skillFormOf fills in for a missing status gives
 * undefined.
 */
const VERDICTS: Record<number, Verdict> = { 0: 'inReview', 1: 'passed', [-1]: 'refused' };

export const verdictOf = ({ status }: SkillForm) => VERDICTS[status];

/**
 * `??` replaces null and undefined but not 0, so a workVote of 0 stays 0 instead of becoming 1.
 */
export const skillFormOf = (record: HandicraftAuthentication = {}): SkillForm => ({
  exhibitionName: record.exhibitionName ?? '',
  exhibitionRank: record.exhibitionRank ?? '',
  exhibitionStringTime: record.exhibitionStringTime ?? '',
  exhibitionDes: record.exhibitionDes ?? '',
  image: record.image ?? [],
  status: record.status ?? NO_APPLICATION,
  reason: record.reason ?? '',
  reapply: record.reapply ?? 0,
  workVote: record.workVote ?? 1,
});

/**
 * exhibitionDes is left out because it may stay empty.
 */
export const isComplete = ({ exhibitionName, exhibitionRank, exhibitionStringTime, image }: SkillForm) =>
  Boolean(exhibitionName && exhibitionRank && exhibitionStringTime) && image.length > 0;
