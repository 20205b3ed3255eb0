import { manuscriptLink } from '@/app/links';
import { ReviewState } from '@/app/records/feed';
import type { Manuscript } from '@/app/records/manuscript';
import type { UserInfo } from '@/app/records/user';
import { isTattoo } from '@/app/roles';
import type { BadgeLabelKind } from '@/assets/badges/BadgeLabel';
import { isIOS } from '@/platform/os';
import type { FreeManuscriptDetail } from '../types';

export const isSoldToOne = ({ manuscriptType }: Manuscript) => manuscriptType === 1;

export function reviewNotice({ application, remark }: Manuscript): string | undefined {
  if (application === undefined || application === ReviewState.approved) return undefined;
  if (application === ReviewState.inReview) return '审核中，可在“我的发布”页查看进度';
  return remark ? `审核不通过。拒绝理由：${remark}` : '审核不通过';
}

/** Unlike the badge beside a post's author, any real-name state but "none" counts here. */
export function designerBadge(author: UserInfo | undefined, viewer: UserInfo): BadgeLabelKind | undefined {
  if (author?.bao) return 'guaranteePill';
  if (author?.handicraft_v && isTattoo(viewer)) return 'craftPill';
  return author?.v ? 'realNamePill' : undefined;
}

/** What a press on a free manuscript's download button leads to. `adType` 0 means no ads. */
export function downloadStep(
  { downloadLimit, rewardVideo }: FreeManuscriptDetail,
  adType: number,
  viewer: UserInfo,
) {
  if (downloadLimit === 1) return 'dailyLimit';
  if (!adType || rewardVideo === 1) return 'pictures';
  return isTattoo(viewer) || !isIOS ? 'rewardVideo' : 'fanGuide';
}

export const shareOf = ({ _id, title = '', content = '', image_urls }: Manuscript) => ({
  title,
  content,
  sharedURL: manuscriptLink(_id),
  shareImg: image_urls?.[0] ?? '',
});
