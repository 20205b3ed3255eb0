/*
 * A screen with a single outer tab, whose title serves as the heading and whose scene holds the
 * coupon tabs by status. The list component passes from here through `MarketCouponTabs`, which
 * gives it a status.
 */
import { StyleSheet } from 'react-native';
import type { TabRoute, TabsState } from '@/components/screens/TabsFrame';
import { colors } from '@/components/styles';
import { Text, WhiteTabsScreen } from '@/components/uiKit';
import { MarketCoupons } from './MarketCoupons';
import { MarketCouponTabs, type CouponList } from './MarketCouponTabs';

const TITLES = [{ key: '1', title: '优惠卷' }];

/** The user's coupons of one shop. */
export class CouponsWrapper extends WhiteTabsScreen<'CouponsWrapper'> {
  /**
   * The scene reads this field when it renders, so a subclass can put in another list and keep the
   * rest.
   */
  protected readonly list: CouponList = MarketCoupons;

  override getInitState(): TabsState {
    return { index: 0, routes: TITLES };
  }

  override _getTitles() {
    return TITLES;
  }

  /**
   * The key must match the one in `TITLES`; as an object key, 1 is the same as '1'.
   */
  override _getSceneMap() {
    return { 1: () => <MarketCouponTabs list={this.list} /> };
  }

  /** The swipe belongs to the tabs inside. */
  override _swipeEnabled() {
    return false;
  }

  override renderItem = ({ title }: TabRoute) => <Text style={styles.title}>{title}</Text>;
}

const styles = StyleSheet.create({
  title: { fontSize: 18, fontWeight: '700', color: colors.ink },
});
