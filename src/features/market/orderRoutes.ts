import type { RouteTable } from '@/app/navigation/routeTable';
import { MarketAddresses } from './address/MarketAddresses';
import { MarketEditAddress } from './address/MarketEditAddress';
import type { MarketAddress } from './address/types';
import { MarketToOrder } from './checkout/MarketToOrder';
import { CouponsWrapper } from './coupon/CouponsWrapper';
import { MarketCoupons } from './coupon/MarketCoupons';
import { OrderDetail } from './order/OrderDetail';
import type { OrderCheck } from './order/types';
import { OrderPay } from './payment/OrderPay';
import { OrderSuccess } from './payment/OrderSuccess';
import { PayView } from './payment/PayView';
import { Comment } from './review/Comment';
import { HotComment } from './review/HotComment';
import { WhiteComment } from './review/WhiteComment';

declare module '@/app/navigation/routeParams' {
  /** `skus` is a SKU map wherever it stands. */
  interface RouteParams {
    /** A review also names its goods, and their picture in `img`. */
    Comment: {
      orderId: string;
      source: 'comment' | 'feedback';
      sku_id?: string;
      spu_id?: string;
      img?: string;
    };
    CouponsWrapper: undefined;
    HotComment: { spu_id?: string };
    MarketAddresses: { toSelect?: boolean } | undefined;
    MarketCoupons: { skus: string };
    /** Without `address` it makes a new one. The checkout sends `type`, which is not read. */
    MarketEditAddress: { address?: MarketAddress; type?: string } | undefined;
    /** The shop approval sends `isShopApprove`, which is not read. */
    MarketToOrder: { skus: string; isShopApprove?: boolean };
    /** `isApprove` marks a certification fee. */
    OrderDetail: { _id: string; showFailDialog?: boolean; isApprove?: boolean };
    /** `needGo` is set when the order has just been made, on the screen beneath. */
    OrderPay: { orderId: string; billId?: string; needGo?: boolean };
    OrderSuccess: { orderId: string };
    PayView: { skus?: string };
    WhiteComment: { orderId: string };
  }
}

declare module '@/app/eventBus' {
  interface Events {
    /** An address was saved: it comes along when it was there before. */
    addressChanged: MarketAddress | undefined;
    /** The id of an address that is gone. */
    addressDeleted: string | undefined;
    /** The address that the user picked, or has just saved. */
    addressSelected: MarketAddress | undefined;
    /** A review or a feedback was sent, in either shop. */
    commentSubmitSuccess: void;
    /** The order, priced with the coupon that the user picked. */
    couponChanged: OrderCheck | undefined;
    /** An order of either shop was made, or has changed. Fired by `orderChanged`. */
    orderChanged: object | undefined;
    /** The host has taken the money for this order, which the shop may call unpaid for some seconds more. */
    orderTaken: string;
    /** A charge for this order goes to the host: it may be paid from now on, whatever the host and the shop say. */
    orderCharged: string;
    /** A pay page of either shop, which has closed before its order was paid. */
    payPageClosed: object;
    payPageOpened: object;
  }
}

/** The equipment market from the checkout on. */
export const marketOrderRoutes = {
  Comment: () => Comment,
  CouponsWrapper: () => CouponsWrapper,
  HotComment: () => HotComment,
  MarketAddresses: () => MarketAddresses,
  MarketCoupons: () => MarketCoupons,
  MarketEditAddress: () => MarketEditAddress,
  MarketToOrder: () => MarketToOrder,
  OrderDetail: () => OrderDetail,
  OrderPay: () => OrderPay,
  OrderSuccess: () => OrderSuccess,
  PayView: () => PayView,
  WhiteComment: () => WhiteComment,
} satisfies RouteTable;
