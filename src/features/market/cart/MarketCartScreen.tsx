/*
 * Adapts the shared cart screen to the equipment shop. The total is added up on the device from
 * the ticked lines, and the number of lines goes out as `cartCount` on closing, then again if a
 * removal is answered later.
 */
import { EventBus } from '@/app/eventBus';
import { isTattoo } from '@/app/roles';
import { SuperMemberTipBar } from '../components/SuperMemberTipBar';
import { membershipLinkText } from '../membership';
import { equipmentStore } from '../storefront';
import { savingTip, totalOf, wholeYuan } from './cartRules';
import { CartScreen } from './CartScreen';

export class MarketCartScreen extends CartScreen<'MarketCart'> {
  protected readonly shop = equipmentStore;

  override onUnmount() {
    // Before the first load the list says nothing about the cart, so no number is told.
    if (this.isInitiated()) EventBus.fire('cartCount', this.state.list.length);
  }

  /** The count told on closing still held this line. */
  protected override onLineRemoved(linesLeft: number) {
    if (this.lifetime.isOver) EventBus.fire('cartCount', linesLeft);
  }

  protected getTotal() {
    // The sum is in tenths: 104 becomes 10 yuan.
    return wholeYuan(totalOf(this.state.list));
  }

  protected override getMembership() {
    return this.state.cart.membership;
  }

  protected override renderTip() {
    const { list, cart } = this.state;
    if (!isTattoo(this.ownerInfo)) return null;
    return (
      <SuperMemberTipBar
        {...savingTip(list, cart.membership, cart.saveMoney)}
        rightTitle={membershipLinkText(cart.membership)}
      />
    );
  }
}
