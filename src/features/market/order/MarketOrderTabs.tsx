import { MarketTabView } from '../components/MarketTabView';
import { MarketOrderList } from './MarketOrderList';
import { equipmentOrders } from './OrderShop';

interface Props {
  /** Shows the holding screen's customer service. */
  showWxDialog?: () => unknown;
}

const TABS = [
  { key: '1', title: '全部', status: '999' },
  { key: '2', title: '待支付', status: '0' },
  { key: '3', title: '已发货', status: '30' },
  { key: '4', title: '已取消', status: '-1' },
  { key: '5', title: '待评价', status: '40' },
];

/** A shop's orders by status. It fills the space that its parent gives it. */
export class MarketOrderTabs extends MarketTabView<Props> {
  protected readonly shop = equipmentOrders;

  override _getTitles() {
    return TABS;
  }

  override _getSceneMap() {
    const { showWxDialog } = this.props;
    return Object.fromEntries(
      TABS.map(({ key, status }) => [
        key,
        () => <MarketOrderList shop={this.shop} status={status} showWxDialog={showWxDialog} />,
      ]),
    );
  }
}
