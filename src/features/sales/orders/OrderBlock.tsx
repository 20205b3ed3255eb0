/*
 * Draws an order from top to bottom: the buyer with the order's state, the goods, the amount paid,
 * whatever the caller adds, and the buttons. The order's status gives the state's text and colour,
 * and together with the viewer's side it decides which buttons are offered. The block holds no
 * state of its own: the buttons hand the order to the shared actions, place a call or push the
 * review screen.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SpecialTattooOrder } from '@/app/api/specialOrders';
import { ReVoravaduz } from '@/app/host/ReVoravaduz';
import { navigation } from '@/app/navigation/navigation';
import { Sector } from '@/app/roles';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Avatar, Divider, NetImage, PillButton, Text } from '@/components/uiKit';
import { kindName } from '../kinds';
import { thumbnailOf } from '../offerRules';
import { finishOrder, orderRefund } from './orderActions';
import { orderChoices, stateOf } from './orderRules';

interface Props {
  order: SpecialTattooOrder;
  /** The viewer's side: a tattooist is the seller. */
  sector?: number;
  /** Drawn above the buttons. */
  children?: ReactNode;
}

/** An order with its buttons, as both its card and its detail show it. */
export function OrderBlock({ order, sector, children }: Props) {
  // The nested defaults let an order without goods data draw as well: the picture is then
  // undefined, and the title and price are blank.
  const { buyerInfo, commodityInfo: { pics, title = '', price = '' } = {} } = order;
  const state = stateOf(order.orderStatus);
  return (
    <View style={styles.block}>
      <View style={[commonStyles.row, styles.line]}>
        <Avatar source={buyerInfo?.avatar} diameter={26} />
        <Text numberOfLines={1} style={styles.buyer}>
          {buyerInfo?.nickname}
        </Text>
        <Text style={[styles.state, { color: state.color }]}>{state.text}</Text>
      </View>
      <View style={styles.goods}>
        <NetImage source={thumbnailOf(pics?.[0])} style={styles.picture} />
        <View style={styles.names}>
          <Text numberOfLines={2} style={styles.title}>{`${kindName(order.specialType)}：${title}`}</Text>
          <Text style={styles.number}>{`订单号：${order._id ?? ''}`}</Text>
        </View>
      </View>
      <View style={[commonStyles.row, styles.line, styles.atEnd]}>
        <Text style={styles.paid}>
          实付款：<Text style={styles.amount}>{`¥${price}`}</Text>
        </Text>
      </View>
      {children}
      <Divider />
      <OrderButtons order={order} sector={sector} />
    </View>
  );
}

/**
 * Calling is offered in every state and to both sides, while the other three buttons depend on
 * orderChoices. Whoever isn't a tattooist, a missing sector included, gets the buyer's choices.
 * The review button passes on the id of the offer and not that of the order, because the review
 * screen posts against the offer.
 */
function OrderButtons({ order, sector }: Props) {
  const { canRefund, canConfirm, canComment } = orderChoices(order.orderStatus, sector === Sector.tattooist);
  // Refunding and calling use the outlined look, so that finishing or reviewing stands out as the
  // main step.
  const lesser = { outlined: true, color: colors.secondary, height: 30, style: styles.button };
  const main = { height: 30, style: styles.button };
  // The row is packed to the right, so the remaining buttons stay at that edge when others are
  // left out.
  return (
    <View style={[commonStyles.row, styles.line, styles.atEnd, styles.buttons]}>
      {canRefund && <PillButton {...lesser} text="主动退款" onPress={() => orderRefund(order)} />}
      <PillButton {...lesser} text="电话联系" onPress={() => ReVoravaduz.call(order.phonenum ?? '')} />
      {canConfirm && <PillButton {...main} text="完成订单" onPress={() => finishOrder(order, sector)} />}
      {canComment && (
        <PillButton
          {...main}
          text="评论"
          onPress={() => navigation.push('OrderSpecialTattooComment', { _id: order.commodityId ?? '' })}
        />
      )}
    </View>
  );
}

/**
 * The entry for buttons must come after the one for line in the style arrays, since its height of
 * 52 replaces the 46 there. The names column stretches beside the picture of 80, which puts the
 * title at its top and the order number at its bottom.
 */
const styles = StyleSheet.create({
  block: { marginTop: 10, backgroundColor: colors.white },
  line: { height: 46, gap: 8, paddingHorizontal: pageMargin2 },
  atEnd: { justifyContent: 'flex-end' },
  buyer: { flex: 1, fontSize: 14, color: colors.ink },
  state: { fontSize: 13 },
  goods: {
    flexDirection: 'row',
    gap: 10,
    paddingVertical: 10,
    paddingHorizontal: pageMargin2,
    backgroundColor: colors.ground,
  },
  picture: { width: 80, height: 80, borderRadius: 6, backgroundColor: colors.line },
  names: { flex: 1, justifyContent: 'space-between', paddingVertical: 2 },
  title: { fontSize: 14, lineHeight: 20, color: colors.ink },
  number: { fontSize: 12, color: colors.muted },
  paid: { fontSize: 13, color: colors.secondary },
  amount: { fontSize: 16, fontWeight: 'bold', color: colors.red },
  buttons: { height: 52 },
  button: { minWidth: 78 },
});
