/*
 * Builds the training page of an institution, with the id from the address as the name in its
 * title.
 */
import type { Page } from './layout';

export const institutionPage = (name: string): Page => ({
  title: `${name}纹身培训`,
  byline: 'Quorlin 签约培训机构',
  picture: 'shop-2',
  lead: '小班教学，主讲老师从业十年以上，从第一根线条带到第一位客人。',
  sections: [
    ['课程安排', ['绘画基础与图案设计。', '器材调试与消毒规范。', '割线、打雾、上色与真人实操。']],
    ['学员保障', '入学签订培训协议，七天内可以退费。学不会可以免费再学一期。'],
  ],
});
