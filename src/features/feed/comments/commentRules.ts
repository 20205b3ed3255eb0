import { sameId } from '@/app/records/common';
import type { Feed } from '@/app/records/feed';
import type { UserInfo } from '@/app/records/user';
import { isGM, isTattoo, needShowNameApprove } from '@/app/roles';
import { getOwnerInfo } from '@/app/store/store';
import { passesVLimit } from '@/app/vLimit';
import type { CommentRecord } from './commentList';

/** A post, or an article standing for one. */
export type Commented = Pick<Feed, '_id' | 'userInfo'>;

export const NAME_APPROVE_TITLE = '您未实名认证\n不能对爱好者动态发表评论';

/** A tattooist needs the real-name approval to comment on the post of anyone but another tattooist. */
export const canComment = (feed: Commented, viewer: UserInfo) =>
  isTattoo(feed.userInfo) || !needShowNameApprove(viewer);

/** The real-name rule, then the host's gate, which explains its own refusals. */
export async function passesCommentChecks(feed: Commented, showNameApproveDialog: () => unknown) {
  if (canComment(feed, getOwnerInfo())) return passesVLimit();
  showNameApproveDialog();
  return false;
}

export type CommentMenuItem = '复制' | '举报' | '删除';

export function commentMenuItems(
  feed: Commented,
  record: CommentRecord,
  viewer: UserInfo,
): CommentMenuItem[] {
  if (sameId(feed.userInfo?.userId, viewer.userId)) return ['复制', '举报', '删除'];
  if (isGM(viewer) || sameId(record.userInfo?.userId, viewer.userId)) return ['复制', '删除'];
  return ['复制', '举报'];
}
