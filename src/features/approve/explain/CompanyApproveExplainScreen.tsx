/*
 * Presents the yearly business certification of a shop, and lets only its owner go on to the form.
 * The base class loads the record and decides between the apply button and the validity footer;
 * both end in `apply` here. That method either pushes the form or sets `showOwner`, which opens a
 * dialog naming the owner to turn to.
 */
import { navigation } from '@/app/navigation/navigation';
import { openProfile } from '@/app/navigation/openProfile';
import { sameId } from '@/app/records/common';
import { Emblem } from '@/assets/approve/Emblem';
import { OwnerCard } from '@/components/cards/OwnerCard';
import { TipDialog } from '@/components/dialogs/TipDialog';
import { scaled } from '@/components/metrics';
import { getCompanyExpiryDateAPI } from '../companyApprovalApi';
import { BENEFITS } from '../components/benefits';
import { Banner, Points, Standing, Steps } from '../components/brochure';
import { Validity } from '../types';
import { YearlyExplainScreen } from './YearlyExplainScreen';

export class CompanyApproveExplainScreen extends YearlyExplainScreen<'CompanyApproveExplain'> {
  protected readonly words = { name: '营业认证', tip: '必须由店铺主理人亲自认证，必须提交真实材料' };

  override getDataByApi() {
    return getCompanyExpiryDateAPI(this.ownerInfo.companyId);
  }

  /**
   * Without a record this returns null, which holds back the inherited service tab as well. With
   * an owner in the record, confirming opens that person's profile; without one it just closes the
   * dialog.
   */
  override renderFloatViews() {
    const { validity, showOwner } = this.state;
    if (!validity) return null;
    const owner = validity.ownerInfo;
    return (
      <>
        {super.renderFloatViews()}
        <TipDialog
          visible={showOwner}
          title="店铺营业认证仅限店铺主理人申请"
          content="请联系您所在店铺主理人"
          contentText={owner && <OwnerCard owner={owner} diameter={30} blackTag />}
          onCancel={this._hideOwner}
          onConfirm={owner ? () => openProfile(owner.userId) : this._hideOwner}
        />
      </>
    );
  }

  /**
   * Any status other than none, even an unfamiliar one, takes the held view; expired only changes
   * how Standing is drawn.
   */
  protected renderIllustration(status?: number) {
    const isHeld = status !== Validity.none;
    return (
      <>
        {isHeld ? (
          <Standing kind="shop" expired={status === Validity.expired} />
        ) : (
          <Banner title={'认证你的店铺\n打造自己的品牌'} line="凭营业执照或租赁合同申请">
            <Emblem kind="shop" size={scaled(116)} />
          </Banner>
        )}
        <Points title="认证权益" points={BENEFITS.shop} />
        {!isHeld && <Steps steps={['填写信息', '上传照片', '支付费用', '等待审核']} />}
      </>
    );
  }

  /**
   * Renewals pass this check too. A record that lacks `ownerInfo` matches nobody, so the dialog
   * opens instead of the form.
   */
  protected apply() {
    if (sameId(this.state.validity?.ownerInfo?.userId, this.ownerInfo.userId)) navigation.push('ShopApprove');
    else this.setState({ showOwner: true });
  }

  private readonly _hideOwner = () => this.setState({ showOwner: false });
}
