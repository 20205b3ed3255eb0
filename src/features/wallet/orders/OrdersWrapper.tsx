/*
 * Fills in the buyer's order screen with three tabs, while the inherited state keeps the selected
 * index. A title and its scene meet through the key: the title with key '2' goes with the scene
 * under 2. The two lists must therefore change together.
 */
import { StyleSheet } from 'react-native';
import type { TabRoute } from '@/components/screens/TabsFrame';
import { colors } from '@/components/styles';
import { FanMarketOrderTabs } from '@/features/fanMarket/orders/twins';
import { ManuscriptBuyOrderList } from '@/features/manuscript/orders/orderLists';
import { DottedTab } from '@/features/market/components/DottedTab';
import { MarketOrderTabs } from '@/features/market/order/MarketOrderTabs';
import { BuyerOrdersScreen } from './BuyerOrdersScreen';

const TITLES = [
  { key: '1', title: '器材' },
  { key: '2', title: '纹身贴' },
  { key: '3', title: '手稿' },
];

/** What the user has bought: equipment, stickers and manuscripts. */
export class OrdersWrapper extends BuyerOrdersScreen<'OrdersWrapper'> {
  /**
   * A position counted from zero, not a key: position 1 is 纹身贴, whose key is '2'.
   */
  protected override readonly stickerTab = 1;

  /**
   * Gives undefined while the app has no settings.
   */
  override getServiceWeixin() {
    return this.app.setting?.rivuvKefuWx;
  }

  override _getTitles() {
    return TITLES;
  }

  override _getSceneMap() {
    return {
      1: () => <MarketOrderTabs showWxDialog={this.showWxDialog} />,
      2: () => <FanMarketOrderTabs showWxDialog={this.showWxDialog} />,
      3: () => <ManuscriptBuyOrderList />,
    };
  }

  /**
   * As an arrow property it keeps `this` when passed on as a bare function.
   */
  override renderItem = ({ title }: TabRoute, index: number) => {
    const active = index === this.state.index;
    return (
      <DottedTab
        title={title}
        active={active}
        textStyle={[styles.title, active && styles.activeTitle]}
        onPress={() => this._handleChangeTab(index)}
      />
    );
  };
}

const styles = StyleSheet.create({
  title: { fontSize: 18, color: colors.muted },
  activeTitle: { fontWeight: '700', color: colors.ink },
});
