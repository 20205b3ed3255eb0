/*
 * Holds the texts of the badge page as constants, keyed by number from 1 to 5. The screen looks an
 * entry up and takes title, banner, question and paragraphs from it, while `badge` picks both the
 * picture and the links.
 */
import type { BadgeKind } from '@/assets/badges/Badge';

export interface Explanation {
  badge: BadgeKind;
  title: string;
  /** The banner's words. */
  slogan: [title: string, line: string];
  question: string;
  /**
   * The screen uses each paragraph as its React key, so no two in one entry may be equal.
   */
  paragraphs: string[];
}

export const MEDAL_TITLE = '手艺认证';

/**
 * The three medals differ in badge, name and question only: 金奖 becomes the slogan 金奖手艺.
 */
const medal = (badge: BadgeKind, name: string, question: string): Explanation => ({
  badge,
  title: MEDAL_TITLE,
  slogan: [`${name}手艺`, '获奖成绩，平台专业评定'],
  question,
  paragraphs: [
    '手艺认证是平台经过专业评定，授予Quorlin举办的“Vantero”纹身艺术大赛获奖者，以及在国内外纹身展会、比赛中取得优秀名次的纹身师的认证。',
    '手艺认证为三个级别，分别为金、银、铜',
  ],
});

/** By the `type` that a tapped badge sends. */
export const EXPLANATIONS: Record<number, Explanation> = {
  1: {
    badge: 'guarantee',
    title: '签约保障',
    slogan: ['平台甄选 安心纹身', '签约店铺，服务有保障'],
    question: '什么是签约保障？',
    paragraphs: [
      '签约店是平台甄选的当地优秀纹身店，已与平台签订保障协议，最大限度保障消费者的权益，降低纹身失败的风险。强烈建议您在预算范围内，优先选择Quorlin签约店。',
      '签约的纹身师个人主页自动开通手艺认可标识',
    ],
  },
  2: {
    badge: 'realName',
    title: '实名认证',
    slogan: ['真实身份 放心咨询', '身份信息已通过平台审核'],
    question: '什么是实名认证？',
    paragraphs: ['纹身师的信息已在Quorlin记录，通过身份实名审核的纹身师傅，咨询消费更安全。'],
  },
  3: medal('gold', '金奖', '什么金奖手艺认证？'),
  4: medal('silver', '银奖', '什么银奖手艺认证'),
  5: medal('bronze', '铜奖', '什么铜奖手艺认证？'),
};
