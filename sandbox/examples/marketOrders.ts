import type { marketOrderRoutes } from '@/features/market/orderRoutes';
import { ids } from '../seed/ids';
import { pastOrderIds, type PastOrder } from '../seed/mall/buyers';
import type { Examples } from './example';

const user = 'tattooist';
const order = (kind: PastOrder) => pastOrderIds('equipment', ids.users[user], kind);
const skus = JSON.stringify({ [ids.goods.machine]: 1, [ids.goods.seckill]: 1 });

export const marketOrderExamples: Examples<typeof marketOrderRoutes> = {
  Comment: {
    title: '发表评价',
    user,
    params: (origin) => ({
      orderId: order('received').order_id,
      source: 'comment',
      sku_id: ids.goods.machine,
      spu_id: 'goods-1',
      img: `${origin}/cdn/goods-machine-0`,
    }),
  },
  CouponsWrapper: { title: '器材优惠券', user },
  HotComment: { title: '热门评论', user, params: { spu_id: 'goods-1' } },
  MarketAddresses: { title: '收货地址', user },
  MarketCoupons: { title: '选择器材优惠券', user, params: { skus } },
  MarketEditAddress: { title: '新建收货地址', user },
  MarketToOrder: { title: '确认器材订单', user, params: { skus } },
  OrderDetail: { title: '器材订单详情', user, params: { _id: order('unpaid').order_id } },
  OrderPay: {
    title: '器材订单支付',
    user,
    params: { orderId: order('unpaid').order_id, billId: order('unpaid').bill_id },
  },
  OrderSuccess: { title: '器材支付成功', user, params: { orderId: order('paid').order_id } },
  PayView: {
    title: '服务费支付',
    user,
    hostOnly: true,
    params: { skus: JSON.stringify({ [ids.fees.nameYear]: 1 }) },
  },
  WhiteComment: { title: '待评价的器材', user, params: { orderId: order('received').order_id } },
};
