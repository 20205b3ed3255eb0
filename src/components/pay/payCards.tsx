import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { PayChannel } from '@/app/records/bill';
import { DialogFrame } from '../dialogs/DialogFrame';
import { colors } from '../styles';
import { PillButton } from '../widgets/PillButton';
import { Text } from '../widgets/Text';
import { ChannelRow, CHANNELS } from './ChannelRow';

interface CardProps {
  /** The backdrop's opacity. */
  dim?: number;
  onClose: () => unknown;
}

function PayCard({ title, children, ...frame }: CardProps & { title: string; children: ReactNode }) {
  return (
    <DialogFrame visible {...frame} style={styles.card}>
      <Text style={styles.title}>{title}</Text>
      {children}
    </DialogFrame>
  );
}

/** The channel panel whose rows pay at once. */
export function ChannelCard({ onPay, ...card }: CardProps & { onPay: (channel: PayChannel) => unknown }) {
  return (
    <PayCard {...card} title="选择支付方式">
      {CHANNELS.map((channel) => (
        <ChannelRow key={channel} channel={channel} style={styles.row} onPress={onPay} />
      ))}
    </PayCard>
  );
}

/** Lets the buyer ask the server, in case the host's answer never comes. */
export function CheckCard({
  isChecking,
  onCheck,
  ...card
}: CardProps & { isChecking: boolean; onCheck: () => unknown }) {
  return (
    <PayCard {...card} title="你已完成支付？">
      <PillButton
        text={isChecking ? '正在查询，请稍等' : '已支付'}
        height={42}
        color={colors.green}
        style={styles.check}
        onPress={onCheck}
      />
    </PayCard>
  );
}

const styles = StyleSheet.create({
  card: { width: 250, gap: 10, padding: 18 },
  title: { marginBottom: 6, fontSize: 16, fontWeight: '600', color: colors.ink, textAlign: 'center' },
  row: { height: 50, borderRadius: 8, backgroundColor: colors.ground },
  check: { marginTop: 6 },
});
