/*
 * Sets up the sticker shop's screens for a fan and joins them with the order screens, which have a
 * route table and an example file of their own.
 */
import type { fanMarketRoutes } from '@/features/fanMarket/routes';
import { ids } from '../seed/ids';
import type { Examples } from './example';
import { fanMarketOrderExamples } from './fanMarketOrders';

/**
 * The order examples are spread last, so an entry there would replace one of the same name here.
 */
export const fanMarketExamples: Examples<typeof fanMarketRoutes> = {
  CommodityDetail: {
    title: '纹身贴详情',
    user: 'fan',
    params: { _id: ids.stickers.koi, spu_id: 'sticker-1' },
  },
  FanMarketAccount: { title: '纹身贴个人账户', user: 'fan' },
  FanMarketAllCate: { title: '纹身贴分类', user: 'fan' },
  FanMarketCart: { title: '纹身贴购物车', user: 'fan' },
  FanMarketHome: { title: '纹身贴商城', user: 'fan' },
  FanMarketSkuList: {
    title: '纹身贴列表',
    user: 'fan',
    params: { category_id: 'sticker-cate-1-1', title: '东方传统' },
  },
  FanMarketSpuList: {
    title: '纹身贴款式列表',
    user: 'fan',
    params: { _id: 'sticker-cate-1', title: '风格' },
    hostOnly: true,
  },
  ...fanMarketOrderExamples,
};
