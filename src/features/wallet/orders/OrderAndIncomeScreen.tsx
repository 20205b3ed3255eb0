/*
 * Hosts the order lists and, for a tattooist, the wallet summary as a second page. The role is
 * read once, when the initial routes are chosen; from then on the header and the back button
 * follow those routes and not the role. A screen without the wallet gets a plain title bar, whose
 * service link opens the dialog kept among the float views.
 */
import { isTattoo } from '@/app/roles';
import type { TabsState } from '@/components/screens/TabsFrame';
import type { TabBarProps } from '@/components/tabs/TabView';
import { CommonWithoutBottomLineNavBar, KeFuDialog, TabsScreen } from '@/components/uiKit';
import { WalletSummaryView } from '../income/WalletSummaryView';
import { HubBar } from './HubBar';
import { OrderManageTabs } from './OrderManageTabs';

interface State extends TabsState {
  showWxDialog: boolean;
}

/**
 * `hasIncome` finds `INCOME` by identity, so the routes must hold this very object; a copy with
 * equal fields would not be found.
 */
const ORDERS = { key: 'orders', title: '订单管理' };
const INCOME = { key: 'income', title: '订单收入' };

/** Orders and, for whoever is a tattooist when it opens, the wallet. */
export class OrderAndIncomeScreen extends TabsScreen<'OrderAndIncome', State> {
  override getInitState(): State {
    return { index: 0, routes: isTattoo(this.ownerInfo) ? [ORDERS, INCOME] : [ORDERS], showWxDialog: false };
  }

  override _getSceneMap() {
    return {
      orders: () => <OrderManageTabs />,
      income: () => <WalletSummaryView hasBank={!!this.ownerInfo.bankcard} />,
    };
  }

  /**
   * The two bars reach customer service differently: `HubBar` opens the chat by itself, while the
   * plain bar shows the dialog with the WeChat id.
   */
  override _renderHeader(bar: TabBarProps) {
    if (this.hasIncome) return <HubBar {...bar} />;
    return (
      <CommonWithoutBottomLineNavBar
        back
        bottomLine
        title="订单"
        rightTitle="联系客服"
        rightEvent={() => this.setState({ showWxDialog: true })}
      />
    );
  }

  /**
   * `HubBar` has no back button, so the screen must supply one. The plain bar brings its own, and
   * a second would be drawn over it.
   */
  override hasBack() {
    return this.hasIncome;
  }

  override renderFloatViews() {
    return (
      <KeFuDialog
        visible={this.state.showWxDialog}
        keFuNum={this.app.setting?.specialTattooWxNum}
        onCancel={() => this.setState({ showWxDialog: false })}
      />
    );
  }

  private get hasIncome() {
    return this.state.routes.includes(INCOME);
  }
}
