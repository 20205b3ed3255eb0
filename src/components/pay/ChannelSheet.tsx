import { StyleSheet, View } from 'react-native';
import type { PayChannel } from '@/app/records/bill';
import { BottomSheet } from '../dialogs/BottomSheet';
import { colors, commonStyles } from '../styles';
import { PillButton } from '../widgets/PillButton';
import { Text } from '../widgets/Text';
import { ChannelRow, CHANNELS } from './ChannelRow';

interface Props {
  /** Yuan. Without it there is no amount row. */
  money?: number | string;
  tip?: string;
  cancelText: string;
  confirmText: string;
  chosen: PayChannel;
  onChoose: (channel: PayChannel) => unknown;
  onCancel: () => unknown;
  onConfirm: () => unknown;
}

/** The channel panel whose rows only choose. */
export function ChannelSheet({
  money,
  tip,
  cancelText,
  confirmText,
  chosen,
  onChoose,
  onCancel,
  onConfirm,
}: Props) {
  return (
    <BottomSheet visible style={styles.sheet} onBackKey={onCancel}>
      {money !== undefined && (
        <View style={styles.amount}>
          <Text style={styles.label}>支付金额：</Text>
          <Text style={styles.currency}>¥</Text>
          <Text style={styles.money}>{money}</Text>
        </View>
      )}
      {CHANNELS.map((channel) => (
        <ChannelRow
          key={channel}
          channel={channel}
          prefix="使用"
          chosen={channel === chosen}
          onPress={onChoose}
        />
      ))}
      {!!tip && <Text style={styles.tip}>{tip}</Text>}
      <View style={[commonStyles.row, styles.buttons]}>
        <PillButton quiet text={cancelText} height={44} style={commonStyles.fill} onPress={onCancel} />
        <PillButton text={confirmText} height={44} style={commonStyles.fill} onPress={onConfirm} />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingTop: 8 },
  amount: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'flex-end',
    marginHorizontal: 16,
    paddingVertical: 10,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  label: { fontSize: 14, color: colors.secondary },
  currency: { marginRight: 2, fontSize: 15, fontWeight: '600', color: colors.accent },
  money: { fontSize: 26, fontWeight: '700', color: colors.accent },
  tip: {
    marginHorizontal: 16,
    paddingTop: 10,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
    fontSize: 12,
    color: colors.muted,
    textAlign: 'right',
  },
  buttons: { gap: 12, padding: 16 },
});
