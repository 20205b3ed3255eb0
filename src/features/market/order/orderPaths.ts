export const equipmentPaths = {
  check: '/mall/order/check',
  selectCoupon: '/mall/user/order/coupon/select',
  create: '/mall/order',
  list: '/user/order',
  detail: '/mall/user/order/detail',
  cancel: '/mall/user/order/cancel',
  remove: '/mall/user/order/cancel/remove',
  receive: '/mall/user/order/received',
  charge: '/pay/native/charge',
  noCharge: '/pay/noCharge',
  poll: '/user/poll_order_success',
  coupons: '/mall/user/coupon/list',
  unusedCoupons: '/user/coupon/noUsed',
  linesToReview: '/user/order/comment/need/sku/list',
  review: '/user/commodity/comment',
  feedback: '/user/order/feedback',
};

/** Where a shop takes orders. No prefix turns one shop's paths into the other's. */
export type OrderPaths = typeof equipmentPaths;
