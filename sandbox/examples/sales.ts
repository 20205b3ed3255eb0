import type { salesRoutes } from '@/features/sales/routes';
import { ids } from '../seed/ids';
import type { Examples } from './example';

export const salesExamples: Examples<typeof salesRoutes> = {
  MySaleTattooList: { title: '我的特价', user: 'owner' },
  OrderSpecialTattooComment: { title: '特价订单评论', user: 'fan', params: { _id: ids.offers.oneOff } },
  SalesChoiceTabList: { title: '特价分类列表', user: 'fan', params: { specialType: '1' }, hostOnly: true },
  SalesDetail: { title: '特价详情', user: 'fan', params: { _id: ids.offers.groupBuy } },
  SalesGrouponTattooCreate: { title: '发布特价团购', user: 'owner' },
  SalesListPage: { title: '特价首页', user: 'fan', hostOnly: true },
  SalesOnceTattooCreate: { title: '发布一人一图', user: 'owner' },
  SalesSecondKillTattooCreate: { title: '发布小图秒杀', user: 'owner' },
  SalesSelectList: { title: '选择发布的特价', user: 'owner' },
  SalesTattooFilter: { title: '选择特价种类', user: 'fan', hostOnly: true },
  SalesTattooList: { title: '特价列表', user: 'fan', params: { specialType: 2 } },
  SpecialTattooOrderDetail: { title: '特价订单详情', user: 'fan', params: { _id: ids.offerOrders.paid } },
};
