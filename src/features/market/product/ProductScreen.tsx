/*
 * Loads a product page, draws it as one scrolling column and leads the user from a choice of SKU
 * to the cart or the checkout. Subclasses supply the shop, the request and the parts that differ,
 * while the state is held here. An answer goes through `getDataByApi` into `onRefreshSuccess`,
 * whose result the render methods read. The footer and the choice row both ask `alertPress` before
 * `openPicker`; the sheet then changes `choice` through callbacks, and `_onConfirm` ends in a cart
 * request or a push to the checkout.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EventBus } from '@/app/eventBus';
import { localFailure, type ApiResponse, type Envelope } from '@/app/http/response';
import { passesLogin } from '@/app/loginGate';
import { navigation } from '@/app/navigation/navigation';
import type { RouteParams } from '@/app/navigation/routeParams';
import { oneAtATime } from '@/app/oneAtATime';
import { toast, toastFailure } from '@/app/toast';
import { pageMargin2 } from '@/components/styles';
import { ScrollOffset } from '@/components/tabs/FadingTopBar';
import { Divider, InitScreen } from '@/components/uiKit';
import { marketPage } from '../components/pageStyles';
import { endSession, SIGNED_OUT } from '../endSession';
import { GoodsSection } from '../goods/GoodsSection';
import { skuMapOf } from '../skuMap';
import type { Storefront } from '../storefront';
import type { MarketCommodity, MarketSku, ProductPage } from '../types';
import { ChoiceRow, DetailsHeading, ProductReviews, productStyles, PromiseRow } from './productBlocks';
import { ProductTopBar, TOP_BAR_HEIGHT } from './ProductTopBar';
import {
  choiceText,
  getNoCommodityTip,
  getSpecArr,
  initialChoice,
  withValue,
  type SkuChoice,
  type SpecRow,
} from './skuChoice';
import { SkuPicker } from './SkuPicker';
import { SkuPickerBar } from './SkuPickerBar';

/**
 * `page`, `specArr` and the first `choice` come from the same answer. The picker lays the choice
 * over the rows, so a new page must bring its own `specArr`.
 */
interface State {
  /** Its `select` stays the loaded SKU, whatever the picker chooses. */
  page: ProductPage;
  specArr: SpecRow[];
  choice: SkuChoice;
  /** Set while the picker is open. */
  picker?: { isBuyNow: boolean };
}

/** A product page of either shop, with its picker and the two ways to buy. */
export abstract class ProductScreen<
  Route extends 'MarketProductDetail' | 'CommodityDetail',
  OwnState extends object = object,
> extends InitScreen<Route, OwnState, object, State> {
  protected abstract readonly shop: Storefront;

  /**
   * Shared by the scroll view, which writes to it, and the top bar, which fades by it. It lies
   * outside the state, so scrolling needs no `setState` on this screen.
   */
  private readonly offset = new ScrollOffset();

  /**
   * Both ids may be missing, as a route can be opened without parameters.
   */
  protected abstract requestPage(skuId?: string, spuId?: string): Promise<ApiResponse<ProductPage>>;

  /** The pictures, the price and the title. */
  protected abstract renderTop(sku: MarketSku): ReactNode;

  protected abstract getPromises(): string[];

  /** What follows the heading "商品详情". */
  protected abstract renderDetails(sku: MarketSku): ReactNode;

  protected abstract renderFavorite(item: MarketCommodity, index: number): ReactNode;

  protected abstract renderPickerPrice(sku: MarketSku): ReactNode;

  protected abstract onKeFuPress(): void;

  /** Whether the picker may open. One that refuses tells the user why. */
  protected abstract alertPress(from: 'bar' | 'choiceRow'): boolean;

  /** Without it the top bar has no share button. */
  protected onShare?(): void;

  /**
   * Turns a successful answer without a `select` into a failure, since everything below the
   * pictures is drawn from that SKU and the body would be blank.
   */
  override async getDataByApi() {
    const res = await this.requestPage(this.ids._id, this.ids.spu_id);
    return res.isOk && !res.data.data?.select ? localFailure() : res;
  }

  override onRefreshSuccess({ data: page = {} }: Envelope<ProductPage>) {
    // A refresh keeps what the user has chosen, and the first load starts from the SKU that the
    // server selected. Without this test a refresh would throw away a quantity of 3 and a picked
    // size.
    const choice = this.isInitiated() ? this.state.choice : initialChoice(page.select);
    return { page, specArr: getSpecArr(page), choice };
  }

  override rootStyle() {
    return marketPage.ground;
  }

  override stateStyle() {
    return styles.belowBar;
  }

  override emptyTextStyle() {
    return styles.belowBar;
  }

  /**
   * No header is laid out, because the top bar floats over the pictures from `renderFloatViews`.
   * The loading and empty states are pushed below it by `belowBar`.
   */
  override renderHeader() {
    return null;
  }

  override renderSuccessBody() {
    const { page, specArr, choice } = this.state;
    // The suggestions at the foot need at least two favorites; with none or one the section is
    // left out.
    const { select, favorites = [] } = page;
    // Holds for the base state, whose `page` is an empty object, and narrows the type for the
    // lines below.
    if (!select) return null;
    return (
      <ScrollView
        scrollEventThrottle={16}
        contentContainerStyle={styles.content}
        onScroll={this.offset.onScroll}
      >
        {this.renderTop(select)}
        <View style={productStyles.block}>
          <PromiseRow
            promises={this.getPromises()}
            onPress={() => navigation.push(this.shop.routes.needKnow)}
          />
          <Divider inset={pageMargin2} />
          <ChoiceRow
            text={choiceText(choice, specArr)}
            count={choice.count}
            stock={select.stock}
            onPress={() => this.alertPress('choiceRow') && this.openPicker(false)}
          />
        </View>
        <ProductReviews
          page={page}
          onPress={() => navigation.push('HotComment', { spu_id: this.ids.spu_id || select.spu_id })}
        />
        <View style={productStyles.block}>
          <DetailsHeading />
          {this.renderDetails(select)}
        </View>
        {favorites.length > 1 && (
          <GoodsSection title="猜你喜欢">
            {favorites.map((item, index) => this.renderFavorite(item, index))}
          </GoodsSection>
        )}
      </ScrollView>
    );
  }

  /**
   * `alertPress` runs first and may refuse, in which case the picker stays shut. The bar passes on
   * which button was pressed, whereas the choice row opens the picker with `false`, so confirming
   * there adds to the cart.
   */
  override renderFooter(): ReactNode {
    return (
      <SkuPickerBar
        shop={this.shop}
        onKeFuPress={() => this.onKeFuPress()}
        onBuyPress={(isBuyNow) => this.alertPress('bar') && this.openPicker(isBuyNow)}
      />
    );
  }

  /**
   * The picker is mounted while `picker` is set. `onShare` is bound here because it is handed over
   * as a bare function; where a subclass has none, `?.` yields undefined and the button goes.
   */
  override renderFloatViews() {
    const { page, specArr, choice, picker } = this.state;
    return (
      <>
        <ProductTopBar offset={this.offset} onShare={this.onShare?.bind(this)} />
        {picker && (
          <SkuPicker
            rows={specArr}
            choice={choice}
            isBuyNow={picker.isBuyNow}
            adjustsToStock={this.shop.pickerAdjustsToStock}
            renderPrice={(sku) => this.renderPickerPrice(sku)}
            onValuePress={(specId, valueId) =>
              this._changeChoice((held) => withValue(held, page, specId, valueId))
            }
            onCountPress={this._changeChoice}
            onConfirm={this._onConfirm}
            onCancel={this._closePicker}
          />
        )}
      </>
    );
  }

  protected override getBaseState() {
    const own: State = { page: {}, specArr: [], choice: initialChoice(undefined) };
    return { ...super.getBaseState(), ...own };
  }

  /**
   * Makes a new `picker` object for each opening. Its identity matters: `addToCart` compares it to
   * tell whether the sheet that sent a request is still the one on view. Does nothing until the
   * page has loaded.
   */
  protected openPicker(isBuyNow: boolean) {
    if (this.isInitiated()) void this.setAsyncState({ picker: { isBuyNow } });
  }

  /**
   * `Route` is a type parameter here, so the parameters are read under the type of one of the two
   * routes.
   */
  private get ids() {
    return this.navigationParams as RouteParams['MarketProductDetail'];
  }

  /**
   * Applies the change to the state as it is when React runs the update, so two quick taps on "+"
   * add 2. Reading `this.state.choice` beforehand could lose one of them.
   */
  private readonly _changeChoice = (change: (choice: SkuChoice) => SkuChoice) =>
    this.setState((state) => ({ ...state, choice: change(state.choice) }));

  private readonly _closePicker = () => this.setAsyncState({ picker: undefined });

  /**
   * Carries out the sheet's button for the current choice. Going to the checkout closes the picker
   * at once, whereas adding to the cart leaves that to the answer.
   */
  private readonly _onConfirm = () => {
    const { picker, choice } = this.state;
    const { sku, count } = choice;
    // Repeats the button's own condition, and also drops a press that arrives after the picker has
    // left the state.
    if (!picker || !sku || getNoCommodityTip(choice)) return undefined;
    // An open picker does not prove a login, since `alertPress` may let the choice row through
    // without one. This check therefore stands before both ways to buy.
    if (!passesLogin()) return this._closePicker();
    if (!picker.isBuyNow) return this.addToCart(picker, sku._id, count);
    // Sends the SKU and its quantity as a map in text form: 4 of "红小" become `{"红小":4}`.
    navigation.push(this.shop.routes.checkout, { skus: skuMapOf([{ _id: sku._id, quantity: count }]) });
    return this._closePicker();
  };

  /** One at a time for each opening of the picker. */
  private readonly addToCart = oneAtATime(
    async (picker: State['picker'], skuId: string, count: number) => {
      const res = await this.shop.cartApi.addCartCountAPI(skuId, count);
      if (res.isOk) {
        toast('加入购物车！');
        // Compares with undefined, so a count of 0 is announced too. An answer without a count
        // leaves listeners as they were.
        if (res.data.data?.count !== undefined) EventBus.fire('cartCount', res.data.data.count);
      } else if (res.data.code === SIGNED_OUT) endSession(this.nav);
      else toastFailure(res);
      // A picker that was opened anew meanwhile is not this answer's to close.
      const closes = res.isOk || this.shop.pickerClosesOnFailure;
      if (closes && this.state.picker === picker) await this._closePicker();
    },
    (picker) => picker,
  );
}

const styles = StyleSheet.create({
  belowBar: { marginTop: TOP_BAR_HEIGHT + 10 },
  content: { paddingBottom: 20 },
});
