import { createRef } from 'react';
import { getCompanyCostSelect } from '@/app/api/companyApproval';
import { getAuthenticationCostSelect } from '@/app/api/userApproval';
import { Logout } from '@/app/host/Logout';
import { oneAtATime } from '@/app/oneAtATime';
import { toastMessage } from '@/app/toast';
import { marketOrderApi } from '@/features/market/order/orderApi';
import { NameFeePayment } from './NameFeePayment';
import { PlanChooserScreen } from './PlanChooserScreen';

const SIGNED_OUT = 403;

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

  override getDataByApi() {
    return getCompanyCostSelect();
  }

  protected pay(skus: string) {
    return this._order(skus);
  }

  private readonly _order = oneAtATime(async (skus: string) => {
    const res = await marketOrderApi.orderAPI({ skus });
    if (!res.isOk) return res.data.code === SIGNED_OUT ? Logout.logout() : toastMessage(res);
    const { order_id = '', bill_id } = res.data.data ?? {};
    this.nav.push('OrderPay', { orderId: order_id, billId: bill_id, needGo: true });
    await this.untilCovered();
  });
}
