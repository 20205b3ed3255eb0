/*
 * Loads one special offer by the `_id` of its route and draws the header title, body, footer and
 * share sheet from the same `state.data`. The footer depends on whether the signed-in user
 * published the offer. Sharing reaches the sheet through a ref, while a collect goes from the
 * footer to the server and is then written back into the record. Either change event runs
 * `reInit`, so edits made on other screens show up here.
 */
import { createRef } from 'react';
import { getSalesDetail, specialCollect, specialUncollect } from '@/app/api/specialOffers';
import { offerLink } from '@/app/links';
import { passesLogin } from '@/app/loginGate';
import { oneAtATime } from '@/app/oneAtATime';
import { sameId } from '@/app/records/common';
import type { SpecialTattooDetail } from '@/app/records/specialTattoo';
import { toast, toastFailure } from '@/app/toast';
import { WeChatShareSheet } from '@/components/forms/WeChatShareSheet';
import { RecordScreen } from '@/components/screens/RecordScreen';
import { EventBus } from '@/components/uiKit';
import { kindName } from '../kinds';
import { DetailBody } from './DetailBody';
import { OwnerBar } from './OwnerBar';
import { VisitorBar } from './VisitorBar';

export class SalesDetailScreen extends RecordScreen<'SalesDetail', SpecialTattooDetail> {
  private readonly shareSheet = createRef<WeChatShareSheet>();

  override onMount() {
    this.listen('changeSpecialTattoo', this.reInit);
    this.listen('changeSpecialTattooList', this.reInit);
  }

  override getDataByApi() {
    return getSalesDetail(this.navigationParams._id);
  }

  override getHeaderProps() {
    const { data: detail } = this.state;
    return {
      title: detail && kindName(detail.specialType, '特价详情'),
      back: true,
      share: true,
      onShare: this._share,
    };
  }

  override renderRecord(detail: SpecialTattooDetail) {
    return <DetailBody detail={detail} />;
  }

  override renderFooter() {
    const { _id } = this.navigationParams;
    const { data: detail } = this.state;
    // Until the record is there its publisher is unknown, so the publisher too starts with the
    // visitor's bar.
    return detail && sameId(this.ownerInfo.userId, detail.userInfo?.userId) ? (
      <OwnerBar _id={_id} detail={detail} />
    ) : (
      <VisitorBar _id={_id} detail={detail} onCollect={this._collect} />
    );
  }

  override renderFloatViews() {
    const { data: detail } = this.state;
    if (!detail) return null;
    const share = { title: detail.title, content: detail.content, shareImg: detail.image_urls?.[0] };
    // The sheet reads its values once, so an edited offer needs a new one.
    return (
      <WeChatShareSheet
        key={JSON.stringify(share)}
        ref={this.shareSheet}
        {...share}
        sharedURL={offerLink(this.navigationParams._id)}
      />
    );
  }

  /**
   * The ref is empty until `renderFloatViews` has a record to mount the sheet with, so an early
   * press on share does nothing.
   */
  private readonly _share = () => passesLogin() && this.shareSheet.current?.toggle();

  private readonly _collect = oneAtATime(async (isFavorite: boolean) => {
    if (!passesLogin()) return;
    const res = await (isFavorite ? specialCollect : specialUncollect)(this.navigationParams._id);
    if (!res.isOk) return toastFailure(res);
    toast(isFavorite ? '收藏成功' : '取消收藏成功');
    EventBus.fire('saleFavorites');
    // Only the mark is merged into the record, which redraws the star without another request;
    // with no record, `data` stays as it is.
    this.accept(({ data }) => ({ data: data && { ...data, isFavorite } }));
  });
}
