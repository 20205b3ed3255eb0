/*
 * Holds the contest's pages by id. The rules page joins two seed lists into one run of sections,
 * while the terms page is written out here. An id that the map lacks yields undefined, which lets
 * the caller fall back.
 */
import { ILLUSTRATION, RULE_OUTLINE } from '../seed/contest/groups';
import type { Page, Section } from './layout';

/**
 * Either half may be missing in a seed entry and then becomes an empty string.
 */
const sections = (items: typeof ILLUSTRATION) =>
  items.map(({ title = '', desc = '' }): Section => [title, desc]);

const byline = 'Vantero 大赛组委会';

export const contestPages = new Map<string, Page>([
  [
    'rules',
    {
      title: '全国纹身艺术大赛规则',
      byline,
      lead: '大赛按组别进行，每组依次经过报名、上传作品、评委打分和大众投票。',
      sections: sections([...ILLUSTRATION, ...RULE_OUTLINE]),
    },
  ],
  [
    'terms',
    {
      title: '比赛协议',
      byline,
      lead: '报名即表示你已阅读并同意以下条款。',
      sections: [
        ['真实信息', '报名信息须真实有效，报名成功后不能修改。'],
        ['作品授权', '作品的著作权归选手所有，组委会可将其用于大赛的展示与宣传。'],
        ['模特同意', '上传前须取得模特本人的同意。'],
      ],
    },
  ],
]);
