/*
 * Offers the kinds of special-price tattoo to publish and opens the form for the chosen one if the
 * user may publish it. Otherwise the reason goes into the state as `notice`, which serves both as
 * the dialog's text and as the sign that it is open.
 */
import { navigation } from '@/app/navigation/navigation';
import { CommonWithoutBottomLineNavBar, WhiteScreen } from '@/components/uiKit';
import { SalesNoticeDialog } from '../components/notices';
import { formOf, isSeckill } from '../kinds';
import { mayPublish } from '../offerRules';
import { KindCards } from './KindCards';

/** The choice of the kind to publish. */
export class SalesSelectListScreen extends WhiteScreen<'SalesSelectList', { notice?: string }> {
  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back bottomLine title="特价纹身" />;
  }

  override renderBody() {
    return <KindCards purpose="publish" onChoose={this._openForm} />;
  }

  override renderFloatViews() {
    const { notice } = this.state;
    return <SalesNoticeDialog visible={!!notice} title={notice} onCancel={this._know} />;
  }

  private readonly _openForm = (kind: number) => {
    // The right is checked at the tap, against the owner's record of that moment, so no card is
    // hidden beforehand.
    if (mayPublish(kind, this.ownerInfo)) return navigation.push(formOf(kind), {});
    this.setState({ notice: isSeckill(kind) ? '仅限签约店铺主理人发布秒杀' : '仅限认证店铺主理人发布秒杀' });
  };

  /**
   * Clearing the text is what closes the dialog.
   */
  private readonly _know = () => this.setState({ notice: undefined });
}
