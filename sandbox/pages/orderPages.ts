import type { Page } from './layout';

const parcel: Page = {
  title: '物流信息',
  byline: '快递查询',
  lead: '包裹正在派送中，请保持电话畅通。',
  sections: [
    [
      '物流轨迹',
      [
        '今天 08:42 快件已到达西湖区营业点，正在派送。',
        '昨天 21:15 快件已到达杭州转运中心。',
        '前天 17:30 商家已发货，快件已揽收。',
      ],
    ],
  ],
};

const lottery: Page = {
  title: '转盘抽奖',
  byline: 'Quorlin 器材商城',
  picture: 'cover-12',
  lead: '每笔订单可抽奖一次，订单越大，奖品越大。',
  sections: [['本期奖品', ['无线纹身笔一支。', '满200减20优惠券。', '包邮券一张。']]],
};

/** The pages that an order leads to, by the first part of their path. */
export const orderPageAt = (path: string) =>
  ({ parcels: parcel, turntable: lottery })[/\/(parcels|turntable)\//.exec(path)?.[1] ?? ''];
