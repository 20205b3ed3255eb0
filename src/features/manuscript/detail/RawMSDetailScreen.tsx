import { createRef } from 'react';
import type { ApiFailure, ApiResponse, Envelope } from '@/app/http/response';
import { navigation } from '@/app/navigation/navigation';
import { oneAtATime } from '@/app/oneAtATime';
import type { OrderBill } from '@/app/records/bill';
import { FeedType } from '@/app/records/feed';
import type { Manuscript } from '@/app/records/manuscript';
import { toastFailure } from '@/app/toast';
import { BlackCommonNavBar } from '@/components/uiKit';
import { getManuscriptDetailAPI } from '../api';
import { postOrderAPI } from '../orderApi';
import { ManuscriptPayDialog } from '../purchase/ManuscriptPayDialog';
import { ManuscriptDetailBase, type DetailState } from './ManuscriptDetailBase';
import { PaidFacts } from './PaidFacts';
import { PaidPreviews } from './PaidPreviews';

const MANUSCRIPT_ORDER = 3;

/** The lowest staff level itself has no menu here. */
const MENU_ABOVE_ROLE = 100;

/** A design with its price, where it is bought. */
export class RawMSDetailScreen extends ManuscriptDetailBase<'MSDetail', DetailState & OrderBill> {
  protected override readonly type = FeedType.paidManuscript;

  private readonly payDialog = createRef<ManuscriptPayDialog>();

  override onMount() {
    super.onMount();
    this.listen('buySuccessManuscript', this.reInit);
  }

  override getDataByApi() {
    return getManuscriptDetailAPI(this._id);
  }

  override onRefreshFailed(_envelope: Envelope, res: ApiResponse) {
    toastFailure(res);
    return {};
  }

  override afterRef() {
    if (this.state.detail?.isPayed) this.payDialog.current?.withdraw();
  }

  override renderHeader() {
    const { role } = this.ownerInfo;
    const button =
      (role ?? 0) > MENU_ABOVE_ROLE
        ? { rightText: '管理', issue: this._toggleAdminMenu }
        : { rightText: '分享', issue: this._toggleShareSheet };
    return <BlackCommonNavBar back title="手稿详情" {...(role !== undefined && button)} />;
  }

  override renderBody() {
    return this.state.detail ? super.renderBody() : null;
  }

  override renderHead(detail: Manuscript) {
    return (
      <>
        <PaidPreviews detail={detail} />
        <PaidFacts detail={detail} viewer={this.ownerInfo} />
      </>
    );
  }

  override showsRecommendHeader() {
    return true;
  }

  override renderDialogs({ price }: Manuscript) {
    return (
      <ManuscriptPayDialog
        ref={this.payDialog}
        _id={this._id}
        order_id={this.state.order_id}
        bill_id={this.state.bill_id}
        money={price ?? '0'}
        tip="注：纹身手稿为虚拟电子产品，购买后不支持退款。"
      />
    );
  }

  override isSoldOut({ isPayed, stock }: Manuscript) {
    return !isPayed && stock === 0;
  }

  /** Whether this viewer may order, and whether a copy is left, is for the server to say. */
  override download({ isPayed }: Manuscript) {
    return isPayed || this.payDialog.current?.isBought
      ? navigation.push('MSBuySuccess', { _id: this._id })
      : this._buy();
  }

  /** The design may have been paid for, although the host has said otherwise, or nothing. */
  private async acceptRefusal(res: ApiFailure) {
    if (!res.isToast) await this.onRefresh();
    if (this.payDialog.current?.isBought) return;
    if (this.state.detail?.isPayed) this.nav.push('MSBuySuccess', { _id: this._id });
    else toastFailure(res);
  }

  private readonly _buy = oneAtATime(async () => {
    if (this.payDialog.current?.resume()) return;
    const res = await postOrderAPI(MANUSCRIPT_ORDER, this._id, 1);
    // An earlier order may have been paid meanwhile.
    if (this.payDialog.current?.isBought || this.state.detail?.isPayed) return;
    if (!res.isOk) return this.acceptRefusal(res);
    const { order_id, bill_id } = res.data.data ?? {};
    await this.setAsyncState({ order_id, bill_id });
    this.payDialog.current?.show();
  });
}
