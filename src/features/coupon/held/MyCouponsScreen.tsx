/*
 * Shows the user's coupons in two tabs, unused and used, each a separate list with its own paging.
 * A shared base class requests the coupons of one `status`; the subclasses supply that status and
 * the card to draw.
 */
import { StyleSheet } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { UnderlinedTabs } from '@/components/tabs/UnderlinedTabs';
import { EmptyState, PillButton, Screen, type Row } from '@/components/uiKit';
import { getUserCouponList } from '../api';
import { CouponListScreen } from '../components/CouponListScreen';
import { CouponStatus, type UserStoreCoupon } from '../types';
import { NotUsedCouponCard, UsedCouponCard } from './couponCards';

abstract class HeldCouponList extends CouponListScreen<never, UserStoreCoupon> {
  /**
   * A subclass field is set only after the base constructors have run, so no request may start
   * from a constructor.
   */
  protected abstract readonly status: number;

  /**
   * The lists lie inside `MyCouponsScreen`, which has the title bar, so a header here would be a
   * second one.
   */
  override renderHeader() {
    return null;
  }

  override getDataByApi(isMore?: boolean) {
    return getUserCouponList({ status: this.status, index: this.pageIndex(isMore) });
  }
}

class NotUsedCouponList extends HeldCouponList {
  protected readonly status = CouponStatus.unused;

  override onMount() {
    // Only the unused list starts over on this event; the used one does not listen for it.
    this.listen('couponClaimed', this.reInit);
  }

  override renderItem = ({ item }: Row<UserStoreCoupon>) => <NotUsedCouponCard item={item} />;

  override renderEmpty() {
    return (
      <EmptyState kind="coupons" top={80} text="您还未有店铺优惠劵赶快领取吧！">
        <PillButton
          text="前去领取"
          height={38}
          style={styles.claim}
          onPress={() => navigation.push('StoreCouponList')}
        />
      </EmptyState>
    );
  }
}

class UsedCouponList extends HeldCouponList {
  protected readonly status = CouponStatus.used;

  override renderItem = ({ item }: Row<UserStoreCoupon>) => <UsedCouponCard item={item} />;
}

export class MyCouponsScreen extends Screen<'MyCoupons'> {
  override getHeaderProps() {
    return { title: '我的优惠券', back: true };
  }

  override renderBody() {
    const tabs = [
      { title: '未使用', scene: <NotUsedCouponList /> },
      { title: '已使用', scene: <UsedCouponList /> },
    ];
    return <UnderlinedTabs lazy={false} tabs={tabs} />;
  }
}

const styles = StyleSheet.create({
  claim: { width: 140, marginTop: 10 },
});
