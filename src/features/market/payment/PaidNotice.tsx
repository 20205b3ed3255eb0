/*
 * Confirms the payment and offers three ways on. 完成 closes the current screen, 返回商城 calls
 * `closeScreens(-1)`, and 查看订单 pushes the order's page without closing this one first. It keeps no
 * state and takes its navigation from the screen around it.
 */
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { useNav } from '@/app/navigation/ScreenNav';
import { BarButton } from '@/components/bars/BarButton';
import { colors, commonStyles, pageMargin } from '@/components/styles';
import { NavBar, PillButton, Text } from '@/components/uiKit';
import type { OrderShop } from '../order/OrderShop';

interface Props {
  /**
   * Only its `routes.detail` is used here, so the shop decides which order page opens.
   */
  shop: OrderShop;
  orderId: string;
}

/** The top of the screen that follows a payment. It stands in for the header. */
export function PaidNotice({ shop, orderId }: Props) {
  const nav = useNav();
  return (
    <View style={styles.notice}>
      <BarButton label="完成" style={styles.finish} onPress={nav.close} />
      <CircleCheck size={76} color={colors.white} fill={colors.green} />
      <Text style={styles.title}>支付成功</Text>
      <Text style={styles.promise}>您已成功下单，我们将尽快为您发货。</Text>
      <View style={[commonStyles.row, styles.buttons]}>
        <PillButton
          outlined
          text="返回商城"
          height={34}
          color={colors.secondary}
          style={styles.button}
          onPress={() => nav.closeScreens(-1)}
        />
        <PillButton
          text="查看订单"
          height={34}
          style={styles.button}
          onPress={() => navigation.push(shop.routes.detail, { _id: orderId })}
        />
      </View>
    </View>
  );
}

/**
 * As no header is drawn above, the notice leaves room for the bar's full height plus 12. `finish`
 * is positioned absolutely below the status bar, so it takes no place in the centred column.
 */
const styles = StyleSheet.create({
  notice: {
    alignItems: 'center',
    gap: 10,
    paddingTop: NavBar.totalHeight + 12,
    paddingBottom: 36,
    backgroundColor: colors.white,
  },
  finish: { position: 'absolute', top: NavBar.statusBarH, right: pageMargin },
  title: { fontSize: 20, fontWeight: '700', color: colors.green },
  promise: { fontSize: 13, color: colors.muted },
  buttons: { gap: 20, marginTop: 18 },
  button: { width: 104 },
});
