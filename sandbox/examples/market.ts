import type { marketRoutes } from '@/features/market/routes';
import { ids } from '../seed/ids';
import type { Examples } from './example';
import { marketOrderExamples } from './marketOrders';

export const marketExamples: Examples<typeof marketRoutes> = {
  Account: { title: '器材商城个人账户', user: 'tattooist' },
  Cate: { title: '器材分类', user: 'tattooist' },
  MarketCart: { title: '器材购物车', user: 'tattooist' },
  MarketHome: { title: '器材商城', user: 'tattooist' },
  MarketHomeCate: { title: '商城频道', user: 'tattooist', params: { _id: 'channel-2' }, hostOnly: true },
  MarketHomeHasBack: { title: '器材商城（整页）', user: 'tattooist' },
  MarketProductDetail: {
    title: '器材详情',
    user: 'tattooist',
    params: { _id: ids.goods.machine, spu_id: 'goods-1' },
  },
  MarketProducts: {
    title: '商品列表与筛选',
    user: 'tattooist',
    params: { type: 'SPUs', _id: 'cate-1', title: '纹身机', brandId: '0', brandTitle: '0' },
    hostOnly: true,
  },
  MarketSearchProducts: { title: '搜索器材', user: 'tattooist' },
  MarketSpus: {
    title: '商品规格列表',
    user: 'tattooist',
    params: { _id: 'goods-1', title: '墨鹰 Power-V 无线纹身笔', type: 'SKUs' },
  },
  ProductSearchAndCate: {
    title: '分类商品',
    user: 'tattooist',
    params: { _id: 'cate-3', title: '色料', type: 'SPUs' },
  },
  SecKill: { title: '限时秒杀', user: 'tattooist' },
  ...marketOrderExamples,
};
