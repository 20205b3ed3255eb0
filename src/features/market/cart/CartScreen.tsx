import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ApiResponse, Envelope } from '@/app/http/response';
import { parseList } from '@/app/json';
import { navigation } from '@/app/navigation/navigation';
import type { RouteParams } from '@/app/navigation/routeParams';
import { watchUser } from '@/app/ownRecord';
import { toast, toastError, toastFailure } from '@/app/toast';
import { colors, pageMargin2 } from '@/components/styles';
import {
  CommonWithoutBottomLineNavBar,
  Dialog,
  EmptyState,
  ListScreen,
  Text,
  type Row,
} from '@/components/uiKit';
import { marketPage } from '../components/pageStyles';
import { SwipeDeleteArea, SwipeDeleteRow } from '../components/SwipeDeleteRow';
import { quantityOf, skuMapOf } from '../skuMap';
import type { Storefront } from '../storefront';
import type { Cart } from './api';
import { CartFooter } from './CartFooter';
import { CartRow } from './CartRow';
import { canBuy, orderedLines, tickedOnLoad, withQuantity, type CartLine } from './cartRules';

/** The quantity that stands for a removal. */
const REMOVED = -1;

interface CartState {
  /** What the server said beside the lines. */
  cart: Omit<Cart, 'list'>;
  /** The box "全选". Ticking every line by hand does not tick it. */
  all: boolean;
  /** The line that the dialog asks about. */
  deleteId?: string;
}

interface Ticks {
  list: CartLine[];
  all: boolean;
}

/** The cart of either shop. */
export abstract class CartScreen<Route extends 'MarketCart' | 'FanMarketCart'> extends ListScreen<
  Route,
  CartLine,
  CartState
> {
  protected abstract readonly shop: Storefront;

  /** The quantities that the server is on its way to. */
  protected readonly wanted = new Map<string, number>();

  /** In yuan, as it is to show. */
  protected abstract getTotal(): string | number;

  override getInitState(): CartState {
    return { cart: {}, all: true };
  }

  override onMount() {
    // An order takes its goods out of the cart, and a new membership changes the prices.
    this.listen('orderChanged', this.reInit);
    this.listen('userInfoChange', this.reInit);
  }

  override getDataByApi() {
    return this.shop.cartApi.getCartAPI();
  }

  override onRefreshSuccess({ data: { list: lines = [], ...cart } = {} }: Envelope<Cart>) {
    const { choice, state } = this;
    const list = lines.map((line) => {
      const quantity = this.wanted.get(line._id) ?? 0;
      return quantity > 0 ? { ...line, quantity } : line;
    });
    // Only a pull ticks anew.
    if (!this.isAwaited && this.isInitiated()) return { cart, list: tickedOnLoad(list, choice, state.list) };
    return { cart, list: tickedOnLoad(list, choice), all: state.all && !choice };
  }

  override _keyExtractor({ _id }: CartLine, index: number) {
    return _id ?? String(index);
  }

  override _getSeparatorHeight() {
    return 1;
  }

  override flatListStyle() {
    return marketPage.ground;
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar title="购物车" back style={styles.header} />;
  }

  override renderBody() {
    return <SwipeDeleteArea>{super.renderBody()}</SwipeDeleteArea>;
  }

  override _getHeaderComponent() {
    const { list, cart } = this.state;
    const needShowSeckillDes = list.some(({ on, sec_kill }) => on && sec_kill === 1);
    return needShowSeckillDes && cart.seckillDes ? <Text style={styles.note}>{cart.seckillDes}</Text> : null;
  }

  override renderItem = ({ item: line }: Row<CartLine>) => (
    <SwipeDeleteRow onRemovePress={() => this.want(line, REMOVED)}>
      <CartRow
        line={line}
        membership={this.getMembership()}
        onSelect={() => this._selectPress(line)}
        onMinus={() => this.step(line._id, -1)}
        onPlus={() => this.step(line._id, 1)}
      />
    </SwipeDeleteRow>
  );

  override renderEmpty() {
    return (
      <View>
        {this.renderTip()}
        <EmptyState kind="cart" text="购物车还是空的" top={140} />
      </View>
    );
  }

  override renderListFooter() {
    return null;
  }

  override renderFooter() {
    const { list, all } = this.state;
    if (list.length === 0) return null;
    return (
      <>
        {this.renderTip()}
        <CartFooter
          all={all}
          total={this.getTotal()}
          canSubmit={orderedLines(list).length > 0}
          onPressAll={this._onPressAll}
          onSubmit={this._submit}
        />
      </>
    );
  }

  override renderFloatViews() {
    return (
      <Dialog
        visible={this.state.deleteId !== undefined}
        title="删除商品"
        content="确认删除此商品吗？"
        onCancel={this._hideDialog}
        onConfirm={this._delete}
      />
    );
  }

  /** The user's, in a shop that has member prices. */
  protected getMembership(): number | undefined {
    return undefined;
  }

  /** Above the footer, or above the picture of an empty cart. */
  protected renderTip(): ReactNode {
    return null;
  }

  /** Runs once a change of the ticks, of a quantity or of the lines has been drawn. */
  protected onLinesChanged() {}

  protected onLineRemoved(_linesLeft: number) {}

  /** The ids of the lines to tick, when the opener names them. */
  protected get choice() {
    const { choiceList } = this.navigationParams as NonNullable<RouteParams['MarketCart']>;
    return choiceList ? parseList<string>(choiceList) : undefined;
  }

  /** The SKU map of the ticked lines. */
  protected get skus() {
    return skuMapOf(orderedLines(this.state.list));
  }

  private async update(edit: (held: Ticks) => Partial<Ticks>) {
    this.setState((state) => ({ ...state, ...edit(state) }));
    await this.setAsyncState(null);
    if (!this.lifetime.isOver) this.onLinesChanged();
  }

  private lineOf(id: string) {
    return this.state.list.find(({ _id }) => _id === id);
  }

  /** Every press counts, so the quantity shows at once and the server follows. */
  private step(id: string, by: 1 | -1) {
    const line = this.lineOf(id);
    const wanted = this.wanted.get(id);
    if (!line || !canBuy(line) || wanted === REMOVED) return;
    const quantity = (wanted ?? quantityOf(line)) + by;
    if (quantity < 1) return this.setState({ deleteId: id });
    if (by > 0 && quantity > (line.stock ?? 0)) return;
    void this.update(({ list }) => ({ list: withQuantity(list, id, quantity) }));
    this.want(line, quantity);
  }

  private want(line: CartLine, quantity: number) {
    const isSaving = this.wanted.has(line._id);
    this.wanted.set(line._id, quantity);
    if (!isSaving) void this.save(line._id, quantityOf(line));
  }

  /** Takes the server in single steps from the quantity `saved` to the one wanted by then, also after the screen has closed. */
  private async save(id: string, saved: number) {
    const { plusCartCountAPI, minusCartCountAPI, removeCartAPI } = this.shop.cartApi;
    const isSameUser = watchUser();
    const wasRefreshing = this.refreshIsRunning;
    const isLatestRefresh = this.watchForRefresh();
    let held = saved;
    let refusal: ApiResponse | undefined;
    while (!refusal && this.wanted.get(id) !== held && this.lineOf(id) && isSameUser()) {
      const wanted = this.wanted.get(id) ?? held;
      const request = wanted > held ? plusCartCountAPI : minusCartCountAPI;
      const res = await (wanted === REMOVED ? removeCartAPI : request)(id);
      if (!res.isOk) refusal = res;
      else held = wanted === REMOVED ? REMOVED : held + Math.sign(wanted - held);
    }
    this.wanted.delete(id);
    // A refresh meanwhile may not know of each change, and of a refused one only the reply may be lost.
    if (refusal || wasRefreshing || !isLatestRefresh()) this.reInit();
    if (held === REMOVED) return void this.dropLine(id);
    if (!refusal) return;
    toastFailure(refusal);
    void this.update(({ list }) => ({ list: withQuantity(list, id, held) }));
  }

  private async dropLine(id: string) {
    toast('删除成功！');
    const without = (list: CartLine[]) => list.filter(({ _id }) => _id !== id);
    await this.update(({ list }) => ({ list: without(list) }));
    // A screen that has closed meanwhile still holds the line.
    this.onLineRemoved(without(this.state.list).length);
  }

  private readonly _selectPress = (line: CartLine) => {
    if (!canBuy(line)) return toastError('此商品已售罄或下架');
    void this.update(({ list, all }) => ({
      list: list.map((held) => (held._id === line._id ? { ...held, on: !line.on } : held)),
      all: all && !line.on,
    }));
  };

  private readonly _onPressAll = () =>
    this.update(({ list, all }) => ({
      all: !all,
      list: list.map((line) => ({ ...line, on: !all && canBuy(line) })),
    }));

  private readonly _hideDialog = () => this.setState({ deleteId: undefined });

  private readonly _delete = () => {
    const { deleteId } = this.state;
    this._hideDialog();
    const line = deleteId === undefined ? undefined : this.lineOf(deleteId);
    if (line) this.want(line, REMOVED);
  };

  private readonly _submit = () => navigation.push(this.shop.routes.checkout, { skus: this.skus });
}

const styles = StyleSheet.create({
  header: { marginBottom: 1 },
  note: {
    paddingHorizontal: pageMargin2,
    fontSize: 11,
    lineHeight: 22,
    color: colors.white,
    backgroundColor: colors.accent,
  },
});
