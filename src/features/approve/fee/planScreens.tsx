/*
 * Sells the real-name and the shop approval as a choice of plans. Both screens give
 * PlanChooserScreen their words, their plan request and a pay method that receives the chosen
 * skus. The real-name screen passes these to a payment component mounted above the page, while the
 * shop screen places the order itself and then opens the payment page or the finished order.
 */
import { createRef } from 'react';
import { navigation } from '@/app/navigation/navigation';
import { toastMessage } from '@/app/toast';
import { endSession, SIGNED_OUT } from '@/features/market/endSession';
import { marketOrderApi } from '@/features/market/order/orderApi';
import { NO_ORDER, PageOrder } from '@/features/market/order/PageOrder';
import { getCompanyCostSelect } from '../companyApprovalApi';
import { getAuthenticationCostSelect } from '../userApprovalApi';
import { NameFeePayment } from './NameFeePayment';
import { PlanChooserScreen } from './PlanChooserScreen';

export class RNNameApproveNewScreen extends PlanChooserScreen<'RNNameApproveNew'> {
  protected readonly words = {
    title: '实名认证',
    lines: ['审核通过将享受17种权益，助你拥有更多客源不发愁', '审核不通过将全额退款'],
    priceLabel: '认证服务费：',
    yearlyRibbon: ['', '17种', '专享权益仅需'],
    multiYearNote: '（一次付费，三年有效。有效期内每年“实人验证”时，只需提交认证资料，不再收取认证服务费）',
  };

  private readonly payment = createRef<NameFeePayment>();

  override getDataByApi() {
    return getAuthenticationCostSelect();
  }

  override renderFloatViews() {
    return (
      <>
        {super.renderFloatViews()}
        <NameFeePayment ref={this.payment} />
      </>
    );
  }

  /**
   * The ref is null until the float views are mounted; a call before that does nothing and returns
   * undefined.
   */
  protected pay(skus: string) {
    return this.payment.current?.start(skus);
  }
}

export class RNShopApproveNewScreen extends PlanChooserScreen<'RNShopApproveNew'> {
  protected readonly words = {
    title: '店铺营业认证',
    lines: ['打造自己的品牌店铺，设置特价活动，同城排名靠前', '吸引更多客源。审核不通过将全额退款   '],
    priceLabel: '店铺认证服务费：',
    yearlyRibbon: ['设置', '特价活动', '，', '7种权益', '仅需'],
    multiYearNote: '（一次付费，三年有效。有效期内每年“店铺年审”时，只需提交认证资料，不再收取认证服务费）',
  };

  private readonly order = new PageOrder(() => marketOrderApi);

  override onMount() {
    // Not awaited, so mounting does not wait for it.
    void this.order.noteEarlier();
    this.listen('orderCharged', this.order.noteCharged);
  }

  override getDataByApi() {
    return getCompanyCostSelect();
  }

  protected pay(skus: string) {
    return this._order(skus);
  }

  private readonly _order = this.nav.sendAndLeave(async (skus: string) => {
    const res = await this.order.take({ skus });
    const order = res.isOk ? res.data.data : undefined;
    // An accepted reply without data ends here too, so a missing order never reaches the
    // destructuring below.
    if (!order) return res.data.code === SIGNED_OUT ? endSession(this.nav) : toastMessage(res, NO_ORDER);
    const { orderId, billId, isPaid, wasCharged } = order;
    // Either flag is enough to skip the payment page, so a fee already charged is not asked for
    // again.
    if (!isPaid && !wasCharged) return this.nav.push('OrderPay', { orderId, billId, needGo: true });
    // The detail page is pushed from the callback, through the app-wide navigation, since this
    // screen is itself being closed.
    this.closeScreens(-1, true, () => navigation.push('OrderDetail', { _id: orderId, isApprove: true }));
  });
}
