/*
 * Draws one appointment order as a card that serves both sides. `isTattoo` decides whose avatar
 * and name are shown, how the status is worded and what the order's screen is told about the
 * viewer. A press anywhere on the card opens that screen.
 */
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { dateStrFormat } from '@/components/dateFormat';
import { colors } from '@/components/styles';
import { Avatar, Divider, Text, Touchable } from '@/components/uiKit';
import { isIOS } from '@/platform/os';
import type { AppointmentOrder } from '../types';
import { rowStyles } from './rowStyles';
import { appointmentStatus, halfDay } from './texts';

interface Props {
  data: AppointmentOrder;
  /** The viewer is the order's tattooist, not its customer. */
  isTattoo: boolean;
}

export function AppointmentOrderItem({ data, isTattoo }: Props) {
  // The customer comes as an object that may be missing, hence `other?.` below. The tattooist's
  // flat fields are put into the same shape, so the markup needs no second branch.
  const other = isTattoo ? data.customerInfo : { avatar: data.tattooistAvatar, nickname: data.tattooistName };
  // On iOS the whole order travels as a JSON string; elsewhere only its id goes, with `isFans` as
  // the opposite of `isTattoo`, so a tattooist passes false.
  const open = () =>
    navigation.push(
      'OrderInfoNoCommodity',
      isIOS ? { order: JSON.stringify(data) } : { orderId: data._id, isFans: !isTattoo },
    );

  // Without its fallback a missing remark would be printed as "undefined" inside the template
  // string.
  return (
    <Touchable activeOpacity={0.8} style={[rowStyles.card, rowStyles.band]} onPress={open}>
      <View style={rowStyles.line}>
        <Avatar diameter={25} source={other?.avatar} />
        <Text numberOfLines={1} style={styles.name}>
          {other?.nickname}
        </Text>
        <Text style={styles.status}>{appointmentStatus(data.orderStatus, isTattoo)}</Text>
      </View>
      <Divider />
      <View style={styles.wishes}>
        <Text style={styles.wish}>{`需求描述：${data.remark ?? ''}`}</Text>
        <Text style={styles.wish}>{`意向时间：${halfDay(data.orderTime)}`}</Text>
      </View>
      <Divider />
      <Text style={[rowStyles.small, styles.placed]}>
        {dateStrFormat(data.createdTime, 'YYYY-MM-DD HH:mm 下单')}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  name: { flex: 1, fontSize: 14, fontWeight: '600', color: colors.ink },
  status: { fontSize: 13, color: colors.accent },
  wishes: { gap: 6, paddingVertical: 12 },
  wish: { fontSize: 14, lineHeight: 21 },
  placed: { paddingVertical: 11, textAlign: 'right' },
});
