/*
 * Shows a shop's coupon records, with the request written once in `getDataByApi` and the
 * subclasses changing only what goes into it or how a row looks. `status` picks the kind of
 * record, `renderItem` the card, and `pageIndex` the offset.
 */
import type { Row } from '@/components/uiKit';
import { getWriteOffRecord } from '../api';
import { CouponListScreen } from '../components/CouponListScreen';
import { RecordStatus, type CouponRecord } from '../types';
import { ClaimRecordCard, WriteOffRecordCard } from './recordCards';

/** The write-offs of one registration. */
export class WriteOffList extends CouponListScreen<never, CouponRecord, object, { regId?: string }> {
  protected readonly status: string = RecordStatus.writtenOff;

  override renderHeader() {
    return null;
  }

  override getDataByApi(isMore?: boolean) {
    return getWriteOffRecord({
      status: this.status,
      regId: this.props.regId,
      companyId: this.ownerInfo.companyId,
      index: this.pageIndex(isMore),
    });
  }

  override renderItem = ({ item }: Row<CouponRecord>) => <WriteOffRecordCard data={item} />;
}

/** The claims of one registration. */
export class ClaimRecordList extends WriteOffList {
  /**
   * Read when a request is built, not before. Fields are set after the base constructor has run,
   * so a load started from there would still send '1'.
   */
  protected override readonly status = RecordStatus.claimed;

  override renderItem = ({ item }: Row<CouponRecord>) => <ClaimRecordCard data={item} />;
}

/** The write-offs of all the shop's activities: a page of the orders hub. */
export class WriteOffRecordList extends WriteOffList {
  protected override pageIndex(isMore?: boolean) {
    // Turns a missing index into an explicit 0 and leaves every other index as it is.
    return super.pageIndex(isMore) ?? 0;
  }
}
