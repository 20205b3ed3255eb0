import ShoppingCart from 'lucide-react-native/icons/shopping-cart';
import UserRound from 'lucide-react-native/icons/user-round';
import { StyleSheet, View } from 'react-native';
import { passesLogin } from '@/app/loginGate';
import { navigation } from '@/app/navigation/navigation';
import { navBarMetrics } from '@/components/metrics';
import { colors, layers } from '@/components/styles';
import { CountBadge, IconButton } from '@/components/uiKit';
import { useCartCount } from '../cart/useCartCount';
import type { Storefront } from '../storefront';

/** The way from a shop's home to the user's account and cart. */
export function MarketFloatButtons({ shop }: { shop: Storefront }) {
  const count = useCartCount(shop.cartApi);

  function open(page: 'account' | 'cart') {
    if (!shop.homeNeedsLogin || passesLogin()) navigation.push(shop.routes[page]);
  }

  return (
    <View style={styles.column}>
      <IconButton icon={UserRound} label="个人账户" style={styles.button} onPress={() => open('account')} />
      <View>
        <IconButton icon={ShoppingCart} label="购物车" style={styles.button} onPress={() => open('cart')} />
        {count > 0 && <CountBadge text={count} style={styles.badge} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: {
    position: 'absolute',
    right: 12,
    bottom: 60 + navBarMetrics.IphoneXTH,
    zIndex: layers.floatingBar,
    gap: 12,
  },
  button: {
    width: 50,
    height: 50,
    borderRadius: 25,
    backgroundColor: colors.white,
    boxShadow: '0 2px 8px rgba(0,0,0,0.18)',
  },
  badge: { position: 'absolute', top: -1, right: -1, paddingHorizontal: 4, pointerEvents: 'none' },
});
