/*
 * Opens the sticker shop's order screens for a fan, each at a stage that suits it: an unpaid order
 * for payment, a shipped one for the details, a received one for reviews. The ids come from the
 * seed's past orders of that same fan.
 */
import type { fanMarketOrderRoutes } from '@/features/fanMarket/orderRoutes';
import { ids } from '../seed/ids';
import { pastOrderIds, type PastOrder } from '../seed/mall/buyers';
import { sketch } from '../seed/pictures';
import type { Examples } from './example';

const user = 'fan';
/**
 * The kind is the order's stage. CheckPayWay asks twice, for the order's and the bill's id, and so
 * relies on equal arguments giving the same order.
 */
const order = (kind: PastOrder) => pastOrderIds('sticker', ids.users[user], kind);
/**
 * A basket of two koi stickers and one rose, as JSON text from id to quantity. The coupon list and
 * the order form share it, so both deal with the same goods.
 */
const skus = JSON.stringify({ [ids.stickers.koi]: 2, [ids.stickers.rose]: 1 });

export const fanMarketOrderExamples: Examples<typeof fanMarketOrderRoutes> = {
  CheckPayWay: {
    title: '纹身贴订单支付',
    user,
    params: { orderId: order('unpaid').order_id, billId: order('unpaid').bill_id },
  },
  FanMarketCouponList: { title: '选择纹身贴优惠券', user, params: { skus } },
  FanMarketCouponsWrapper: { title: '纹身贴优惠券', user },
  FanMarketOrderDetail: { title: '纹身贴订单详情', user, params: { _id: order('shipped').order_id } },
  FanMarketPaySuccess: { title: '纹身贴支付成功', user, params: { orderId: order('paid').order_id } },
  FanMarketSkuComment: {
    title: '评价纹身贴',
    user,
    // The sticker and its picture should match: both are the koi, and just the address needs the
    // origin.
    params: (origin) => ({
      orderId: order('received').order_id,
      source: 'comment',
      sku_id: ids.stickers.koi,
      spu_id: 'sticker-1',
      img: `${origin}/cdn/${sketch('koi', 1, 'square')}`,
    }),
  },
  FanMarketToOrder: { title: '确认纹身贴订单', user, params: { skus } },
  NeedCommentSkuList: { title: '待评价的纹身贴', user, params: { orderId: order('received').order_id } },
};
