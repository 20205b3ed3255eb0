/*
 * Lists the shop's past activities page by page, each as a card that opens its details.
 */
import type { Row } from '@/components/uiKit';
import { getCompanyActivityList } from '../api';
import { CouponListScreen } from '../components/CouponListScreen';
import { ActivityStatus, type CompanyActivity } from '../types';
import { PastActivityCard } from './PastActivityCard';

export class PastActivitiesScreen extends CouponListScreen<'PastActivities', CompanyActivity> {
  override getHeaderProps() {
    return { title: '往期活动', back: true };
  }

  /**
   * `isMore` only affects the page index; the status and the company stay the same, so later pages
   * continue the same list.
   */
  override getDataByApi(isMore?: boolean) {
    const { companyId } = this.ownerInfo;
    return getCompanyActivityList({ status: ActivityStatus.past, companyId, index: this.pageIndex(isMore) });
  }

  override renderItem = ({ item }: Row<CompanyActivity>) => <PastActivityCard item={item} />;
}
