/*
 * Shows the notice after a payment, for the order whose id came with the route.
 */
import { WhiteScreen } from '@/components/uiKit';
import { PaidNotice } from '@/features/market/payment/PaidNotice';
import { stickerOrders } from './stickerOrders';

export class FanMarketPaySuccess extends WhiteScreen<'FanMarketPaySuccess'> {
  override renderHeader() {
    return <PaidNotice shop={stickerOrders} orderId={this.navigationParams.orderId} />;
  }
}
