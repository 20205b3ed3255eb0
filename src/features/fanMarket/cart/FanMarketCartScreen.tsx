import { EventBus } from '@/app/eventBus';
import type { Envelope } from '@/app/http/response';
import { LatestRequest } from '@/app/LatestRequest';
import type { Cart } from '@/features/market/cart/api';
import { canBuy, totalOf } from '@/features/market/cart/cartRules';
import { CartScreen } from '@/features/market/cart/CartScreen';
import { getCartTotalAmountAPI } from '../api';
import { stickerStore } from '../storefront';

/** Its total is the server's, which knows the activities. Without one the screen adds up the lines itself. */
export class FanMarketCartScreen extends CartScreen<'FanMarketCart'> {
  protected readonly shop = stickerStore;

  /** The cart's own total is that of all its lines, in the quantities that the server has. */
  private needsTotal = false;
  private readonly totalRequest = new LatestRequest(this.lifetime);

  override onRefreshSuccess(envelope: Envelope<Cart>) {
    this.totalRequest.begin();
    const patch = super.onRefreshSuccess(envelope);
    this.needsTotal = this.wanted.size > 0 || patch.list.some((line) => canBuy(line) && !line.on);
    return this.needsTotal ? { ...patch, cart: { ...patch.cart, totalAmount: undefined } } : patch;
  }

  override afterRef() {
    if (this.needsTotal) this.onLinesChanged();
  }

  protected getTotal() {
    return this.state.cart.totalAmount ?? (totalOf(this.state.list) / 10).toFixed(1);
  }

  protected override onLinesChanged() {
    void this.getTotalPrice();
  }

  protected override onLineRemoved(linesLeft: number) {
    EventBus.fire('cartCount', linesLeft);
  }

  private async getTotalPrice() {
    const isCurrent = this.totalRequest.begin();
    const res = await getCartTotalAmountAPI(this.skus);
    const totalAmount = res.isOk ? res.data.data?.totalAmount : undefined;
    if (isCurrent()) this.setState(({ cart }) => ({ cart: { ...cart, totalAmount } }));
  }
}
