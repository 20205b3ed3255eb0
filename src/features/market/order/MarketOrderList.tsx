/*
 * Loads the orders of one status and lets the user confirm receipt from a card. The card's button
 * stores the order's id, which opens the dialog; confirming clears the id and sends the request.
 * On success the row is patched in place and the change is announced, so that other lists reload.
 * The endpoints come from `shop`, so the list itself is tied to no shop.
 */
import { StyleSheet } from 'react-native';
import { isReplyLost } from '@/app/http/response';
import { oneAtATime } from '@/app/oneAtATime';
import { toastFailure } from '@/app/toast';
import { OpenEndedListScreen } from '@/components/screens/OpenEndedListScreen';
import { EmptyState, type Row } from '@/components/uiKit';
import { MarketOrderCard } from './MarketOrderCard';
import { OrderStatus } from './marketOrderUtils';
import { orderChanged } from './orderChanges';
import { ConfirmReceiptDialog } from './orderDialogs';
import type { OrderShop } from './OrderShop';
import type { MallOrder } from './types';

interface Props {
  shop: OrderShop;
  /** Which orders; the server decides what each value selects. */
  status: string;
  /**
   * Only handed on to the cards; the list never calls it.
   */
  showWxDialog?: () => unknown;
}

interface State {
  /** The order whose receipt is being asked about. */
  selectedId?: string;
}

/** The orders of one status tab. They come whole. */
export class MarketOrderList extends OpenEndedListScreen<never, MallOrder, State, Props> {
  override renderHeader() {
    return null;
  }

  override onMount() {
    this.listen('commentSubmitSuccess', this.reInit);
    // The list that announces a change passes itself and is skipped here, as its own row is
    // already patched. The order page announces without a list, so then this one reloads too.
    this.listen('orderChanged', (marked) => marked !== this && this.reInit());
  }

  override getDataByApi() {
    return this.props.shop.api.getOrdersAPI(this.props.status);
  }

  override getHasMore() {
    return false;
  }

  override getListProps() {
    return { contentContainerStyle: styles.content };
  }

  /**
   * An order without an id falls back on its place in the list, so the key is never "undefined".
   */
  override _keyExtractor({ _id }: MallOrder, index: number) {
    return String(_id ?? index);
  }

  override renderItem = ({ item }: Row<MallOrder>) => (
    <MarketOrderCard
      shop={this.props.shop}
      data={item}
      showWxDialog={this.props.showWxDialog}
      showAffirmReceiveDialog={this._showAffirmReceiveDialog}
    />
  );

  override renderEmpty() {
    return <EmptyState kind="orders" width={174} top={180} />;
  }

  override renderFloatViews() {
    // The dialog has no flag of its own: a stored id opens it, and clearing the id closes it.
    return (
      <ConfirmReceiptDialog
        visible={this.state.selectedId !== undefined}
        onCancel={this._hideDialog}
        onConfirm={this._affirmReceive}
      />
    );
  }

  private readonly _showAffirmReceiveDialog = (selectedId: string) => this.setState({ selectedId });

  private readonly _hideDialog = () => this.setState({ selectedId: undefined });

  private readonly _affirmReceive = () => {
    // Taken before the dialog is hidden, because hiding clears it.
    const { selectedId } = this.state;
    this._hideDialog();
    if (selectedId !== undefined) void this._receive(selectedId);
  };

  private readonly _receive = oneAtATime(
    async (orderId: string) => {
      // The row changes only after the server has agreed, so a failed request has nothing to undo.
      const res = await this.props.shop.api.postAffirmReceive(orderId);
      if (!res.isOk) {
        toastFailure(res);
        // The order is no longer what its row shows.
        if (!isReplyLost(res)) this.reInit();
        return;
      }
      // Only the matching order becomes a new object; the others keep their identity, so their
      // memoized cards need not redraw. The row stays in this tab with its new status until the
      // next load, even if the tab's status no longer selects it.
      this.accept(({ list }) => ({
        list: list.map((order) =>
          order._id === orderId ? { ...order, status: OrderStatus.received } : order,
        ),
      }));
      // Comes after the patch and names this list, which is what lets its own listener skip the
      // reload.
      orderChanged(this);
    },
    (orderId) => orderId,
  );
}

const styles = StyleSheet.create({
  // The last card's buttons must scroll clear of the holding screen's floating button.
  content: { paddingBottom: 120 },
});
