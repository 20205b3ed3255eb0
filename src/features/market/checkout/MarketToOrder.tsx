/*
 * Fills in the parts of the checkout that are particular to equipment orders: a seckill notice,
 * the look of a line, the price rows and a membership tip. CheckoutBase supplies the state, and
 * its check is what the notice, the badge level and the tip are drawn from.
 */
import { StyleSheet } from 'react-native';
import { isOne } from '@/app/records/common';
import { isTattoo } from '@/app/roles';
import { colors, pageMargin2 } from '@/components/styles';
import { Text } from '@/components/uiKit';
import { MemberBadge } from '../components/MemberBadge';
import { LineMark, LineSpecs, MembershipTip } from '../order/equipmentParts';
import { MemberDiscountSummary } from '../order/OrderPriceSummary';
import { equipmentOrders } from '../order/OrderShop';
import type { PriceSummaryProps } from '../order/priceRows';
import { CheckoutBase } from './CheckoutBase';
import { CheckoutLine, type CheckoutLineProps } from './CheckoutLine';

export class MarketToOrder extends CheckoutBase {
  protected readonly shop = equipmentOrders;

  override renderNotice() {
    if (!this.state.check.seckillDes) return null;
    return <Text style={styles.notice}>提示：秒杀商品每人限购1件 超过以原价计算</Text>;
  }

  /**
   * Line and onStep pass through untouched. Whether a badge shows is decided by the line's own
   * membership, while the level on it comes from the check as a whole.
   */
  override renderProductView(props: CheckoutLineProps) {
    const { line } = props;
    return (
      <CheckoutLine
        {...props}
        titleLines={1}
        details={<LineSpecs line={line} />}
        badge={isOne(line.membership) && <MemberBadge level={this.state.check.membership} />}
        marks={<LineMark line={line} marks={['iskill', 'isrebate', 'ispostfree']} />}
      />
    );
  }

  override renderPrices(props: PriceSummaryProps) {
    return <MemberDiscountSummary {...props} />;
  }

  /**
   * Needs a tattoo role in ownerInfo; for others the false renders nothing.
   */
  override renderTip() {
    return isTattoo(this.ownerInfo) && <MembershipTip order={this.state.check} />;
  }
}

const styles = StyleSheet.create({
  notice: {
    paddingHorizontal: pageMargin2,
    paddingVertical: 6,
    fontSize: 12,
    color: colors.white,
    backgroundColor: colors.accent,
  },
});
