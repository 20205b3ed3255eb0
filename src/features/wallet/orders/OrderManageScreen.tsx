import type { TabBarProps } from '@/components/tabs/TabView';
import { TabsScreen } from '@/components/uiKit';
import { HubBar } from './HubBar';
import { OrderManageTabs } from './OrderManageTabs';

/** The hub of a tattooist to whom the server gives neither a wallet nor manuscript orders. */
export class OrderManageScreen extends TabsScreen<'OrderManage'> {
  override getInitState() {
    return { index: 0, routes: [{ key: 'orders', title: '订单管理' }] };
  }

  override _getSceneMap() {
    return { orders: () => <OrderManageTabs notShowManuscript={1} /> };
  }

  override _renderHeader(bar: TabBarProps) {
    return <HubBar {...bar} />;
  }
}
