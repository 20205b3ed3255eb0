/*
 * Supplies the prices, plans and benefits shown for the real-name and shop certifications. Every
 * amount is derived from the fee records in world.buyers, so a plan cannot show a price other than
 * the one stored there. The routes only read; what a payment brings about is set up elsewhere, in
 * the approval feature.
 */
import type { AuthenticationCostPlan, AuthenticationRights } from '@/app/api/certification';
import { ids } from '../../seed/ids';
import type { Backend } from '../Endpoints';
import { articleUrl } from '../queries';

const WEB_PAGE = 2;

/** A fee's goods, as the approval records and the plans name them. */
export const planParam = (feeId: string) => encodeURIComponent(JSON.stringify({ [feeId]: 1 }));

/** What the certifications bring and what they cost. */
export function approveFees({ api, world }: Backend) {
  // The market counts in tenths of a yuan.
  const yuanOf = (feeId: string) => world.buyers.fees.get(feeId).price / 10;
  const officialVideoUrl = world.cdn('video/sample.mp4');
  // Spread after a title, this turns a plain line into one with a link behind it.
  const link = (content: string) => ({ content, type: WEB_PAGE, url: articleUrl(world, 1) });

  const planOf = (_id: string) => ({ _id, cost: yuanOf(_id), param: planParam(_id) });
  // For example, a yearly price of 3650 is 365 yuan and gives a dailyCost of 1.00元. At 300 yuan a
  // year and 800 for three years, the tip shows 3 × 300 − 800 = 100元 saved.
  const plans = (yearly: string, threeYears: string): AuthenticationCostPlan[] => [
    { ...planOf(yearly), type: 1, dailyCost: `${(yuanOf(yearly) / 365).toFixed(2)}元` },
    {
      ...planOf(threeYears),
      type: 2,
      validityYear: 3,
      tip: `立省${3 * yuanOf(yearly) - yuanOf(threeYears)}元`,
    },
  ];

  // The plans are built inside the handler, so each request reads the current prices.
  api.get('/new/user/authentication/cost/select', () => plans(ids.fees.nameYear, ids.fees.nameThreeYears));
  api.get('/new/company/authentication/cost/select', () => plans(ids.fees.shopYear, ids.fees.shopThreeYears));

  api.get('/new/users/authentication/v/rights', (): AuthenticationRights => ({
    cost: yuanOf(ids.fees.nameYear),
    value: {
      authAwards: [
        { title: '认证通过后，作品将获得更多同城曝光。', ...link('看看认证纹身师怎么接单') },
        { title: '审核一般在1个工作日内完成。' },
      ],
      officialVideoUrl,
    },
  }));

  // In authRights, noAuth and auth say whether a right exists without and with approval. The first
  // two carry 1 in both; the mapped ones need the approval.
  api.get('/new/company/authentication/v/rights', (): AuthenticationRights => ({
    cost: yuanOf(ids.fees.shopYear),
    value: {
      authAwards: [{ title: '认证店铺在同城列表中优先展示，', ...link('了解排名规则') }],
      noPass: [{ title: '审核不通过时，认证服务费将在3个工作日内原路退回。' }],
      authRights: [
        { title: '店铺主页', noAuth: 1, auth: 1 },
        { title: '团队管理', noAuth: 1, auth: 1 },
        ...['认证店标识', '同城排名靠前', '特价活动', '发布招聘', '客情管理'].map((title) => ({
          title,
          noAuth: 0,
          auth: 1,
        })),
      ],
      officialVideoUrl,
    },
  }));
}
