/*
 * Fills in the equipment store's parts of a product page whose loading and layout come from
 * `ProductScreen`. The user's membership, read from the loaded page, feeds the summary, the
 * picker's price and the seckill check. A refused seckill puts its reason in `dialogText`, which
 * opens the membership dialog, and from there the user can go on to join.
 */
import { StyleSheet, View } from 'react-native';
import { passesLogin } from '@/app/loginGate';
import { windowWidth } from '@/components/metrics';
import { NetImage } from '@/components/uiKit';
import { MarketKeFuWxDialog } from '../components/MarketKeFuWxDialog';
import { Commodity } from '../goods/commodityCards';
import { kindByIds } from '../goods/openGoods';
import { isOnSeckill } from '../goods/seckillRules';
import { openMembership } from '../membership';
import { shareSku } from '../share';
import { equipmentStore } from '../storefront';
import { Membership, type MarketCommodity, type MarketSku } from '../types';
import { getSKUDetailAPI } from './api';
import { PickerPrice, ProductSummary } from './equipmentPrices';
import { seckillRefusal } from './memberRules';
import { OpenMembershipDialog } from './OpenMembershipDialog';
import { SupplierFacts } from './productBlocks';
import { ProductDescription } from './ProductDescription';
import { ProductPictures } from './ProductPictures';
import { ProductScreen } from './ProductScreen';
import { TOP_BAR_HEIGHT } from './ProductTopBar';
import { SeckillBand } from './SeckillBand';

interface State {
  showKeFuDialog: boolean;
  /** The membership dialog's. */
  dialogText?: string;
}

/**
 * Put before each text paragraph of the description.
 */
const INDENT = ' '.repeat(8);

export class MarketProductDetailScreen extends ProductScreen<'MarketProductDetail', State> {
  protected readonly shop = equipmentStore;

  override getInitState(): State {
    return { showKeFuDialog: false };
  }

  override onMount() {
    // Membership arrives with the page's data, so a change of user has to load the page again or
    // prices and seckill checks would go by the old one.
    this.listen('userInfoChange', this.reInit);
  }

  override renderFooter() {
    // Before the page is initiated this gives false, which React draws as nothing.
    return this.isInitiated() && super.renderFooter();
  }

  override renderFloatViews() {
    const { showKeFuDialog, dialogText } = this.state;
    return (
      <>
        {super.renderFloatViews()}
        <MarketKeFuWxDialog
          visible={showKeFuDialog}
          onCancel={() => this.setState({ showKeFuDialog: false })}
        />
        <OpenMembershipDialog
          dialogText={dialogText}
          onCancel={this._hideDialog}
          onConfirm={this._becomeMember}
        />
      </>
    );
  }

  protected requestPage(skuId?: string, spuId?: string) {
    return getSKUDetailAPI(skuId, spuId);
  }

  protected renderTop(sku: MarketSku) {
    // With pictures missing or empty, the padding keeps the summary from starting under the top
    // bar.
    return (
      <View style={!sku.pic?.length && styles.belowBar}>
        <ProductPictures pictures={sku.pic} height={windowWidth}>
          {sku.carnival === 1 && !!sku.carnival_img && (
            <NetImage source={sku.carnival_img} resizeMode="contain" style={styles.carnival} />
          )}
        </ProductPictures>
        {isOnSeckill(sku.seckill_status) && <SeckillBand sku={sku} />}
        <ProductSummary sku={sku} membership={this.membership} />
      </View>
    );
  }

  protected getPromises() {
    return ['原装品质', '满200包邮', '售后保障'];
  }

  protected renderDetails(sku: MarketSku) {
    return (
      <>
        <SupplierFacts sku={sku} />
        <ProductDescription items={sku.description} indent={INDENT} />
      </>
    );
  }

  protected renderFavorite(item: MarketCommodity, index: number) {
    return <Commodity key={index} data={item} type={kindByIds(item)} />;
  }

  protected renderPickerPrice(sku: MarketSku) {
    return <PickerPrice sku={sku} membership={this.membership} />;
  }

  protected onKeFuPress() {
    if (passesLogin()) this.setState({ showKeFuDialog: true });
  }

  /** From the "已选" row a tourist hears of the membership before being asked to sign in. */
  protected alertPress(from: 'bar' | 'choiceRow') {
    // `&&` stops at the first refusal, so one press brings up the login or the dialog, not both.
    // From the bar the login comes first.
    return from === 'bar' ? passesLogin() && this.passesSeckill() : this.passesSeckill() && passesLogin();
  }

  protected override onShare() {
    const { select } = this.state.page;
    // Before a SKU is loaded there is nothing to share, and the press does nothing.
    if (select) shareSku(select, this.ownerInfo);
  }

  protected override openPicker(isBuyNow: boolean) {
    // A truthy `buy_now` on the page turns every opening into a purchase; it cannot turn a
    // purchase into anything else.
    super.openPicker(isBuyNow || !!this.state.page.buy_now);
  }

  /**
   * Counts as no membership while the page is loading, and when the answer carries none.
   */
  private get membership() {
    return this.state.page.userMembership?.membership ?? Membership.none;
  }

  /** It judges the loaded SKU, not the picked one. */
  private passesSeckill() {
    // Despite reading like a plain test, this opens the dialog when it refuses. Without a loaded
    // SKU there is no text, so it passes.
    const { select } = this.state.page;
    const dialogText = select && seckillRefusal(select, this.membership);
    if (dialogText) this.setState({ dialogText });
    return !dialogText;
  }

  /**
   * The text is also the dialog's visibility, so clearing it hides the dialog.
   */
  private readonly _hideDialog = () => this.setState({ dialogText: undefined });

  /**
   * The dialog is hidden first, so it is not still open when the user comes back from the
   * membership page.
   */
  private readonly _becomeMember = () => {
    this._hideDialog();
    openMembership();
  };
}

const styles = StyleSheet.create({
  belowBar: { paddingTop: TOP_BAR_HEIGHT },
  carnival: { position: 'absolute', top: TOP_BAR_HEIGHT, right: 10, width: 82, height: 62 },
});
