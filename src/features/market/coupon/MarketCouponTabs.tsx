/*
 * Splits a shop's coupons into tabs by status, each with its own instance of the list component
 * given in `list`. `TABS` supplies both the titles and the scenes, so a tab added there gets both.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, commonStyles } from '@/components/styles';
import { DOT_COLOR, DottedTab } from '../components/DottedTab';
import { MarketTabView, type MarketTab } from '../components/MarketTabView';
import { CouponStatus } from './types';

export type CouponList = ComponentType<{ status?: string }>;

const TABS = [
  { key: '1', title: '未使用', status: CouponStatus.unused },
  { key: '2', title: '已使用', status: CouponStatus.used },
  { key: '3', title: '已过期', status: CouponStatus.expired },
];

/** A shop's coupons by status. */
export class MarketCouponTabs extends MarketTabView<{ list: CouponList }> {
  override _getTitles() {
    return TABS;
  }

  /**
   * The status goes over as a string, so unused is '0' and not a falsy 0. `MarketCoupons` hides
   * its own header when it is given a status, which keeps a second header from showing under the
   * tabs.
   */
  override _getSceneMap() {
    const { list: List } = this.props;
    return Object.fromEntries(TABS.map(({ key, status }) => [key, () => <List status={String(status)} />]));
  }

  override _renderHeader() {
    return (
      <View role="tablist" style={[commonStyles.row, styles.bar]}>
        {this.renderTitles()}
      </View>
    );
  }

  /**
   * The highlight follows `state.index`, so a press only asks for the change and doesn't mark the
   * tab itself.
   */
  override renderItem({ title }: MarketTab, position: number) {
    const active = position === this.state.index;
    return (
      <DottedTab
        title={title}
        active={active}
        textStyle={[styles.title, active && styles.activeTitle]}
        onPress={() => this._handleChangeTab(position)}
      />
    );
  }
}

const styles = StyleSheet.create({
  bar: { height: 49, justifyContent: 'space-around', backgroundColor: colors.white },
  title: { fontSize: 14, color: '#4b4b4b' },
  activeTitle: { color: DOT_COLOR },
});
