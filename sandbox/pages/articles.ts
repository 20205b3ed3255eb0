/*
 * Holds the texts of the article pages and puts them into the orders in which they are listed and
 * addressed. Long articles are written out here; short ones are made from briefs, each with a
 * generated picture name. The knowledge categories open with a long article, so the full list
 * skips that first page of each to avoid holding it twice.
 */
import { cycle } from '../seed/lists';
import { motifs } from '../seed/pictures';
import { briefPage, KNOWLEDGE_BRIEFS, NEWS_BRIEFS } from './briefs';
import type { Page } from './layout';

const byline = 'Quorlin 编辑部';

export const PROMOTION_ARTICLE_ID = '5ce64ebe0ab26a7ff96eac1a';

/**
 * Kept out of `articles`, so it has no number among the article pages. A section pairs a heading
 * with either one string or an array of strings.
 */
export const promotionArticle: Page = {
  title: '让更多人看到你的作品',
  byline,
  picture: 'cover-6',
  lead: '推广会把你的作品优先展示给同城、且喜欢同类风格的爱好者。',
  sections: [
    ['展示在哪里', ['首页的推荐位。', '同城动态和图库。', '相关风格的搜索结果。']],
    ['怎样效果更好', '选一张光线均匀、主体完整的照片，写清风格和部位，并及时回复咨询。'],
  ],
};

/**
 * The order matters: these come first in `articlePages`, so moving one changes its number there,
 * and the names below are taken by position. The tuple type promises at least one article.
 */
export const articles: readonly [Page, ...Page[]] = [
  {
    title: '细线、点刺还是 Old School？',
    byline,
    picture: 'sketch-moth-3',
    lead: '同一个图案，换一种技法就是另一种性格。',
    sections: [
      ['细线', '轻盈安静，适合手腕和锁骨。线条之间要留出余地，多年以后才依然清楚。'],
      ['点刺', '用疏密不同的点堆出明暗，和曼陀罗、几何图形最合拍。'],
      ['Old School', '粗轮廓配红、黄、绿几种纯色，远看醒目，也最经得起时间。'],
    ],
  },
  {
    title: '第一次纹身前，先读这一篇',
    byline,
    picture: 'sketch-swallow-2',
    lead: '纹身会陪你很久，值得多花几天想清楚。',
    sections: [
      ['先选人，再选图', '多看纹身师恢复后的作品，而不只是刚做完的照片。风格对了，沟通就成功了一半。'],
      ['到店看什么', ['针具是否一次性，并当面拆封。', '操作台是否包膜消毒。', '价格和补色是否事先说清。']],
      ['当天的准备', '睡足、吃饱、不喝酒，穿宽松的深色衣服。有过敏史或正在服药，请先咨询医生。'],
    ],
  },
  {
    title: '本周精选：东方传统',
    byline,
    picture: 'sketch-koi-2',
    lead: '锦鲤、牡丹与浪花，画了几百年，依然有新的画法。',
    sections: [
      ['锦鲤', '逆流而上，寓意坚持。鱼身顺着肌肉的走向弯曲，动起来才有生气。'],
      ['牡丹', '层层花瓣最考验打雾的功夫，单独成图或衬托主体都很出色。'],
      ['浪花', '把分散的图案连成一体，也为以后扩成半臂留下余地。'],
    ],
  },
  {
    title: '夏日恢复期护理指南',
    byline,
    picture: 'sketch-wave-4',
    lead: '做得好是一半，养得好是另一半。',
    sections: [
      ['头三天', '用温水轻轻洗净，拍干后薄涂一层修复膏，保持透气。'],
      ['两周之内', ['结痂发痒时不要抓挠。', '不游泳，不泡澡，不蒸桑拿。', '用衣物遮挡阳光。']],
      ['何时就医', '红肿持续加重、流脓或发热时，请尽快去医院。'],
    ],
  },
];

/**
 * The third article is skipped, as no category opens with it. The categories pick from these three
 * by their own place, and `slice(1)` below counts on each having one, so a further category needs
 * its own entry.
 */
const [styleGuide, firstTime, , summerCare] = articles;
/**
 * The motif is chosen by `cycle` and the number at the end is the index plus one. For the brief at
 * 2 in the category at 1, the index is 1 × 5 + 2 = 7 and the name ends in `-8`; the step of 5
 * keeps the numbers apart while a category has at most five briefs.
 */
const pictureAt = (kind: string, index: number) =>
  `${kind}-${cycle(Object.keys(motifs), index)}-${index + 1}`;

/** Each opens with one of the long articles. */
export const KNOWLEDGE_CATEGORIES = KNOWLEDGE_BRIEFS.map(([name, briefs], place) => ({
  name,
  pages: [
    [firstTime, summerCare, styleGuide][place],
    ...briefs.map((brief, index) => briefPage(brief, pictureAt('sketch', place * 5 + index))),
  ].flatMap((page) => page ?? []),
}));

/** Every article, by the number in its address. */
export const articlePages: readonly [Page, ...Page[]] = [
  ...articles,
  ...KNOWLEDGE_CATEGORIES.flatMap(({ pages }) => pages.slice(1)),
  ...NEWS_BRIEFS.map((brief, index) => briefPage(brief, pictureAt('work', index))),
];
