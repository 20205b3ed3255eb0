import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { useNav } from '@/app/navigation/ScreenNav';
import { useOneAtATime } from '@/components/hooks';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { PillButton } from '@/components/uiKit';
import { buyAgain, openFeedback, reviewOrder, trackParcel } from './orderActions';
import { cardActions, detailActions, type CardAction, type DetailAction } from './orderButtons';
import type { OrderShop } from './OrderShop';
import type { MallOrder } from './types';

interface RowProps {
  shop: OrderShop;
  data: MallOrder;
  showAffirmReceiveDialog: (orderId: string) => unknown;
}

export interface OrderCardProps extends RowProps {
  /** Returns are arranged with customer service. */
  showWxDialog?: () => unknown;
}

interface DetailProps extends RowProps {
  showCancelOrderDialog: () => unknown;
  goPay: () => unknown;
  onDelete: () => unknown;
}

interface Button {
  text: string;
  isMain?: boolean;
  onPress?: () => unknown;
}

function useSharedButtons({ shop, data, showAffirmReceiveDialog }: RowProps) {
  const nav = useNav();
  const onBuyAgain = useOneAtATime(() => buyAgain(shop, data, nav));
  return {
    buyAgain: { text: '再次购买', isMain: true, onPress: onBuyAgain },
    track: { text: '查看物流', onPress: () => trackParcel(data) },
    receive: { text: '确认收货', isMain: true, onPress: () => showAffirmReceiveDialog(data._id) },
    feedback: { text: '意见反馈', onPress: () => openFeedback(shop, data) },
  };
}

/** The buttons under an order's card. */
export function OrderCardActions(props: OrderCardProps) {
  const { shop, data, showWxDialog } = props;
  const buttons: Record<CardAction, Button> = {
    ...useSharedButtons(props),
    pay: {
      text: '去付款',
      isMain: true,
      onPress: () => navigation.push(shop.routes.detail, { _id: data._id }),
    },
    salesReturn: { text: '申请退货', onPress: showWxDialog },
    review: { text: '写好评', isMain: true, onPress: () => reviewOrder(shop, data) },
  };
  const shown = cardActions(data).map((action) => buttons[action]);
  if (shown.length === 0) return null;
  return (
    <View style={[commonStyles.row, styles.row, styles.cardRow]}>
      {shown.map(({ text, isMain, onPress }) => (
        <PillButton
          key={text}
          outlined
          text={text}
          height={27}
          color={isMain ? colors.accent : colors.secondary}
          style={styles.cardButton}
          onPress={onPress}
        />
      ))}
    </View>
  );
}

/** The buttons at the foot of an order's own page. */
export function OrderDetailActions(props: DetailProps) {
  const { shop, data, showCancelOrderDialog, goPay, onDelete } = props;
  const nav = useNav();
  const buttons: Record<DetailAction, Button> = {
    ...useSharedButtons(props),
    pay: { text: '去付款', isMain: true, onPress: goPay },
    cancel: { text: '取消订单', onPress: showCancelOrderDialog },
    delete: { text: '删除订单', onPress: onDelete },
    review: { text: '去评价', isMain: true, onPress: () => reviewOrder(shop, data) },
    home: { text: '返回首页', onPress: () => nav.closeScreens(-1) },
  };
  const shown = detailActions(data).map((action) => buttons[action]);
  if (shown.length === 0) return null;
  return (
    <View style={[commonStyles.row, styles.row, styles.detailRow]}>
      {shown.map(({ text, isMain, onPress }) => (
        <PillButton
          key={text}
          outlined={!isMain}
          text={text}
          height={32}
          color={isMain ? colors.accent : colors.secondary}
          style={styles.detailButton}
          onPress={onPress}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { justifyContent: 'flex-end', gap: 10, paddingHorizontal: pageMargin2 },
  cardRow: { paddingBottom: 14 },
  cardButton: { minWidth: 72 },
  detailRow: { height: 54, borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.line },
  detailButton: { minWidth: 82 },
});
