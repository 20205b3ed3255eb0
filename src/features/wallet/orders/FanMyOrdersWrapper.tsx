/*
 * Fills the shared frame for bought orders with a fan's three tabs: their titles, the list behind
 * each, the id of customer service and the look of the tab buttons. A tab's key ties its title to
 * its scene. The base class compares the tab in front with `stickerTab` to decide which customer
 * service a press reaches.
 */
import { StyleSheet } from 'react-native';
import { marketColors } from '@/assets/market/marketColors';
import type { TabRoute } from '@/components/screens/TabsFrame';
import { colors } from '@/components/styles';
import { TabButton } from '@/components/tabs/TabButton';
import { tabUnderline } from '@/components/tabs/tabUnderline';
import { FanMarketOrderTabs } from '@/features/fanMarket/orders/twins';
import { ManuscriptOrderList } from '@/features/manuscript/orders/orderLists';
import { SpecialOrderList } from '@/features/sales/orders/SpecialOrderList';
import { BuyerOrdersScreen } from './BuyerOrdersScreen';

/**
 * `stickerTab` is a position in this array, so moving the stickers means changing that number too.
 * Each key needs a scene of the same name in `_getSceneMap`.
 */
const TITLES = [
  { key: 'stickers', title: '纹身贴' },
  { key: 'special', title: '特价纹身' },
  { key: 'manuscripts', title: '手稿订单' },
];

/** What a fan has bought. */
export class FanMyOrdersWrapper extends BuyerOrdersScreen<'FanMyOrdersWrapper'> {
  protected override readonly stickerTab = 0;

  /**
   * Gives undefined while the app has no setting. The base class copies the result into its state
   * at the start, so a later setting doesn't reach the dialog.
   */
  override getServiceWeixin() {
    return this.app.setting?.specialTattooWxNum;
  }

  override _getTitles() {
    return TITLES;
  }

  /**
   * The sticker list gets the handler of the floating button, so both lead to the same place.
   * `isTattoo={false}` asks the other lists for the buyer's side.
   */
  override _getSceneMap() {
    return {
      stickers: () => <FanMarketOrderTabs showWxDialog={this.showWxDialog} />,
      special: () => <SpecialOrderList isTattoo={false} />,
      manuscripts: () => <ManuscriptOrderList isTattoo={false} />,
    };
  }

  override getTabBarStyle() {
    return styles.bar;
  }

  override renderItem = ({ title }: TabRoute, index: number) => (
    <TabButton
      title={title}
      active={index === this.state.index}
      style={styles.tab}
      textStyle={[styles.title, index === this.state.index && styles.current]}
      underlineStyle={styles.underline}
      onPress={() => this._handleChangeTab(index)}
    />
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: marketColors.ground },
  tab: { height: 44, paddingHorizontal: 10 },
  title: { fontSize: 16, color: colors.ink },
  current: { fontWeight: '600', color: colors.red },
  underline: tabUnderline(16, 3, colors.red),
});
