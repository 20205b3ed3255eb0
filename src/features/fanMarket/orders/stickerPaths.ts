/*
 * Holds the server paths of the sticker shop's order calls, from which `createOrderApi` builds the
 * calls. The keys are those of the shared `OrderPaths` type, so the shared code can use them
 * without knowing which shop it serves.
 */
import type { OrderPaths } from '@/features/market/order/orderPaths';

/**
 * The type annotation turns a missing or misspelt key into a compile error; the paths themselves
 * are plain strings that nothing here checks.
 */
export const stickerPaths: OrderPaths = {
  check: '/mall/sticker/order/check',
  selectCoupon: '/mall/sticker/user/order/coupon/select',
  create: '/mall/sticker/order',
  list: '/mall/sticker/user/order',
  detail: '/mall/sticker/user/order/detail',
  cancel: '/mall/sticker/user/order/cancel',
  remove: '/mall/sticker/user/order/cancel/remove',
  receive: '/mall/sticker/user/order/received',
  charge: '/mall/sticker/pay/charge',
  noCharge: '/mall/sticker/pay/noCharge',
  poll: '/mall/sticker/user/poll_order_success',
  coupons: '/mall/sticker/user/coupon/list',
  unusedCoupons: '/mall/sticker/user/coupon/noUsed',
  linesToReview: '/mall/sticker/user/order/comment/need/sku/list',
  review: '/mall/sticker/user/commodity/comment',
  feedback: '/mall/sticker/user/order/feedback',
};
