import { StyleSheet, View } from 'react-native';
import { metals } from '@/assets/colors';
import { marketColors } from '@/assets/market/marketColors';
import { RED_PACKET, RedPacket } from '@/assets/market/RedPacket';
import { CloseRing } from '@/components/dialogs/CloseRing';
import { Overlay } from '@/components/dialogs/Overlay';
import { commonStyles } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';

interface Props {
  visible: boolean;
  /** In yuan. */
  money: number | string;
  onCancel: () => unknown;
  receive: () => unknown;
}

const SIZE_BY_LENGTH: Record<number, number | undefined> = { 2: 80, 4: 52 };

export function FirstOrderRedPacketDialog({ visible, money, onCancel, receive }: Props) {
  const fontSize = (typeof money === 'string' && SIZE_BY_LENGTH[money.length]) || 68;
  return (
    <Overlay visible={visible} dim={0.7} onBackKey={onCancel}>
      <View role="dialog" testID="dialog">
        <RedPacket />
        <View style={[commonStyles.center, styles.slip]}>
          <Text style={[styles.amount, { fontSize }]}>{money}</Text>
        </View>
        <Touchable style={[commonStyles.center, styles.button]} onPress={receive}>
          <Text style={styles.label}>领取红包</Text>
        </Touchable>
        <CloseRing size={26} style={styles.close} onPress={onCancel} />
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  slip: {
    position: 'absolute',
    top: 52,
    width: RED_PACKET.width,
    height: 92,
    transform: [{ rotate: '-8deg' }],
  },
  amount: { lineHeight: 92, fontWeight: 'bold', color: marketColors.price },
  button: {
    position: 'absolute',
    left: 34,
    right: 34,
    bottom: 24,
    height: 42,
    borderRadius: 21,
    backgroundColor: metals.gold.main,
  },
  label: { fontSize: 17, fontWeight: '700', color: '#8c1d0c' },
  close: { position: 'absolute', top: -24, right: -14 },
});
