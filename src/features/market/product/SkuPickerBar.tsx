/*
 * Draws the foot of a product page: customer service, the cart with its count, and the two buttons
 * for buying. Both buttons report through one callback and leave the checks and the picker to the
 * page. The cart entry acts by itself, on the routes and the cart API of the given shop.
 */
import Headset from 'lucide-react-native/icons/headset';
import ShoppingCart from 'lucide-react-native/icons/shopping-cart';
import { StyleSheet } from 'react-native';
import { passesLogin } from '@/app/loginGate';
import { navigation } from '@/app/navigation/navigation';
import { marketColors } from '@/assets/market/marketColors';
import { colors, commonStyles } from '@/components/styles';
import { CountBadge, FooterBar, PillButton, Text, Touchable } from '@/components/uiKit';
import type { Icon } from '@/components/widgets/IconButton';
import { useCartCount } from '../cart/useCartCount';
import type { Storefront } from '../storefront';

interface Props {
  shop: Storefront;
  onKeFuPress: () => unknown;
  /**
   * True for "立即购买", false for "加入购物车".
   */
  onBuyPress: (isBuyNow: boolean) => unknown;
}

interface EntryProps {
  icon: Icon;
  text: string;
  count?: number;
  onPress: () => unknown;
}

/**
 * An icon above a short text. The prop is renamed to `Glyph` because JSX takes a lower-case tag
 * for a built-in element. A count of 0, or none, shows no badge.
 */
function Entry({ icon: Glyph, text, count = 0, onPress }: EntryProps) {
  return (
    <Touchable style={[commonStyles.center, styles.entry]} onPress={onPress}>
      <Glyph size={20} color={colors.ink} strokeWidth={1.7} />
      <Text style={styles.entryText}>{text}</Text>
      {count > 0 && <CountBadge text={count} style={styles.badge} />}
    </Touchable>
  );
}

function CartIconButton({ shop }: Pick<Props, 'shop'>) {
  // The hook sits in this small component, so a new count redraws the entry and not the whole bar.
  const count = useCartCount(shop.cartApi);
  // The login check comes first, and the cart is not pushed when it fails.
  return (
    <Entry
      icon={ShoppingCart}
      text="购物车"
      count={count}
      onPress={() => passesLogin() && navigation.push(shop.routes.cart)}
    />
  );
}

/** The foot of a product page. */
export function SkuPickerBar({ shop, onKeFuPress, onBuyPress }: Props) {
  // The two pill buttons share the width that the fixed entries leave, through the same `fill`
  // style.
  return (
    <FooterBar>
      <Entry icon={Headset} text="客服" onPress={onKeFuPress} />
      <CartIconButton shop={shop} />
      <PillButton
        text="立即购买"
        height={37}
        color={colors.night}
        style={commonStyles.fill}
        onPress={() => onBuyPress(true)}
      />
      <PillButton
        text="加入购物车"
        height={37}
        color={marketColors.action}
        style={commonStyles.fill}
        onPress={() => onBuyPress(false)}
      />
    </FooterBar>
  );
}

const styles = StyleSheet.create({
  entry: { width: 38, gap: 1 },
  entryText: { fontSize: 10, color: colors.secondary },
  badge: { position: 'absolute', top: -5, left: 23, paddingHorizontal: 4 },
});
