/*
 * Works out what a notice's row says from its type, its content and its sender, and keeps no
 * state. Tables keyed by type supply the fixed wording and the two flags; a type found in none of
 * them shows its bare content under the sender's name.
 */
import { sameId } from '@/app/records/common';
import { isTattoo } from '@/app/roles';
import { ASSISTANT_ID, NoticeType, type FeedNotice } from '../types';

const FIXED_TEXTS: Record<number, string> = {
  [NoticeType.postLiked]: '赞了你的动态',
  [NoticeType.followed]: '关注了你',
  [NoticeType.commentLiked]: '赞了你的评论',
  [NoticeType.setLiked]: '赞了你的图集',
  [NoticeType.setFollowed]: '关注了你的图集',
  [NoticeType.profileLiked]: '赞了你的主页',
};

/**
 * Put before the content, whereas a fixed text replaces it: a `commented` notice with content `好看`
 * reads `评论了你：好看`.
 */
const LEADS: Record<number, string> = {
  [NoticeType.commented]: '评论了你：',
  [NoticeType.replied]: '回复了你：',
};

const COMPACT: number[] = [NoticeType.postLiked, NoticeType.followed, NoticeType.commentLiked];

const FROM_PLATFORM: number[] = [
  NoticeType.tattooistsRecommended,
  NoticeType.announcement,
  NoticeType.postRemoved,
];

/** What a notice's row says, and how. */
export function noticeLook({ type = 0, content = '', userInfo = {} }: FeedNotice) {
  // Decided by the sender's id and not by the notice type, so the assistant's fixed name wins over
  // whatever nickname the record carries.
  const isAssistant = sameId(userInfo.userId, ASSISTANT_ID);
  const actor = {
    name: isAssistant ? '小Quorlin妹' : userInfo.nickname,
    note: isTattoo(userInfo) ? userInfo.company?.name || '纹身师' : '爱好者',
  };
  // A removed post overrides both name and note, whoever the record names as its sender.
  return {
    ...(type === NoticeType.postRemoved ? { name: 'Quorlin管理员', note: '官方账号' } : actor),
    text: FIXED_TEXTS[type] ?? `${LEADS[type] ?? ''}${content}`,
    isCompact: COMPACT.includes(type),
    hasProfile: !isAssistant && !FROM_PLATFORM.includes(type),
  };
}
