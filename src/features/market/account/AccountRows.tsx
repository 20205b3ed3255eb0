/*
 * Draws the list of entries on a shop's account page, each a pressable row with an icon, a title,
 * an optional count and an arrow. Orders and addresses lead to fixed routes, while coupons and the
 * cart follow the routes of the given shop. The customer service row navigates nowhere by itself
 * and leaves the press to the parent.
 */
import ClipboardList from 'lucide-react-native/icons/clipboard-list';
import Headset from 'lucide-react-native/icons/headset';
import MapPin from 'lucide-react-native/icons/map-pin';
import ShoppingCart from 'lucide-react-native/icons/shopping-cart';
import Ticket from 'lucide-react-native/icons/ticket';
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Arrow, CountBadge, Text, Touchable } from '@/components/uiKit';
import type { Icon } from '@/components/widgets/IconButton';
import type { Storefront } from '../storefront';

interface Props {
  shop: Storefront;
  /**
   * May be absent, for instance before the account data has arrived; the cart row then has no
   * badge.
   */
  cartCount?: number;
  onKeFuPress: () => unknown;
}

interface RowProps {
  title: string;
  icon: Icon;
  /** A count, shown while above 0. */
  redValue?: number;
  onPress: () => unknown;
}

/**
 * `icon` is renamed because JSX takes a lower-case tag for a built-in element, not a variable. The
 * comparison with 0 gives `false` for an empty cart; a bare `redValue &&` would give 0, which
 * React Native cannot render outside a text.
 */
function AccountRow({ title, icon: Glyph, redValue = 0, onPress }: RowProps) {
  return (
    <Touchable style={[commonStyles.row, styles.row]} onPress={onPress}>
      <Glyph size={19} color={colors.ink} strokeWidth={1.7} />
      <Text style={styles.title}>{title}</Text>
      {redValue > 0 && <CountBadge text={redValue} style={styles.badge} />}
      <Arrow />
    </Touchable>
  );
}

/** The entries of a shop's account page. */
export function AccountRows({ shop: { routes }, cartCount, onKeFuPress }: Props) {
  return (
    <View>
      <AccountRow title="我的订单" icon={ClipboardList} onPress={() => navigation.push('MarketOrder')} />
      <AccountRow title="我的优惠券" icon={Ticket} onPress={() => navigation.push(routes.coupons)} />
      <AccountRow title="我的地址" icon={MapPin} onPress={() => navigation.push('MarketAddresses')} />
      <AccountRow
        title="购物车"
        icon={ShoppingCart}
        redValue={cartCount}
        onPress={() => navigation.push(routes.cart)}
      />
      <AccountRow title="客服" icon={Headset} onPress={onKeFuPress} />
    </View>
  );
}

/**
 * The title takes the free width, which pushes the badge and the arrow to the right edge.
 */
const styles = StyleSheet.create({
  row: {
    height: 50,
    marginHorizontal: pageMargin2,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  title: { flex: 1, marginLeft: 12, fontSize: 14 },
  badge: { marginRight: 4, paddingHorizontal: 4 },
});
