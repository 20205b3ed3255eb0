/*
 * Presents the yearly real-name certification, with a standing for holders and an introduction
 * with steps for newcomers. Loading, footer and buttons come from the base class, and `apply`
 * serves both the first application and the renewal.
 */
import { navigation } from '@/app/navigation/navigation';
import { Emblem } from '@/assets/approve/Emblem';
import { scaled } from '@/components/metrics';
import { BENEFITS } from '../components/benefits';
import { Banner, Points, Standing, Steps } from '../components/brochure';
import { Validity } from '../types';
import { getNameExpiryDateAPI } from '../userApprovalApi';
import { YearlyExplainScreen } from './YearlyExplainScreen';

/**
 * Typed as unknown[] so that `includes` accepts a status that may be undefined.
 */
const HELD: unknown[] = [Validity.valid, Validity.expiring, Validity.expired];

export class NameApproveExplainScreen extends YearlyExplainScreen<'NameApproveExplainRN'> {
  protected readonly words = {
    name: '实名认证',
    tip: '必须本人亲自认证，必须为本人真实身份信息',
    expiredNote: '（权益消失）',
  };

  /**
   * The base call must stay, since it subscribes to `userInfoChange`; the second event reloads the
   * page after a payment.
   */
  override onMount() {
    super.onMount();
    this.listen('refreshNameApprove', this.reInit);
  }

  override getDataByApi() {
    return getNameExpiryDateAPI();
  }

  protected renderIllustration(status?: number) {
    const benefits = <Points title="认证权益" points={BENEFITS.realName} />;
    if (HELD.includes(status))
      return (
        <>
          <Standing kind="realName" expired={status === Validity.expired} />
          {benefits}
        </>
      );
    // An unfamiliar status draws neither view, so nobody is wrongly invited to apply.
    if (status !== Validity.none) return null;
    return (
      <>
        <Banner title={'亮出真实身份\n赢得顾客信任'} line="每年一审，信息严格保密">
          <Emblem kind="realName" size={scaled(116)} />
        </Banner>
        {benefits}
        <Steps steps={['填写身份', '上传证件', '支付费用', '等待审核']} />
      </>
    );
  }

  protected apply() {
    navigation.push('NameApprove');
  }
}
