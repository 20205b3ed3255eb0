import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import type { PayChannel } from '@/app/records/bill';
import { ChannelIcon } from '@/assets/pay/ChannelIcon';
import { colors, commonStyles } from '../styles';
import { Text } from '../widgets/Text';
import { RoundTick } from '../widgets/ticks';
import { Touchable } from '../widgets/Touchable';

interface Props {
  channel: PayChannel;
  /** Goes before the channel's name. */
  prefix?: string;
  /** Without it the row has no mark. */
  chosen?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress: (channel: PayChannel) => unknown;
}

export const CHANNELS: PayChannel[] = ['wx', 'alipay'];

export const CHANNEL_NAMES: Record<PayChannel, string> = { wx: '微信支付', alipay: '支付宝支付' };

export function ChannelRow({ channel, prefix = '', chosen, style, onPress }: Props) {
  return (
    <Touchable
      accessibilityRole={chosen === undefined ? 'button' : 'radio'}
      aria-checked={chosen}
      style={[commonStyles.row, styles.row, style]}
      onPress={() => onPress(channel)}
    >
      <ChannelIcon channel={channel} />
      <Text style={styles.name}>{prefix + CHANNEL_NAMES[channel]}</Text>
      {chosen !== undefined && <RoundTick ticked={chosen} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { height: 56, gap: 12, paddingHorizontal: 16 },
  name: { flex: 1, fontSize: 15, color: colors.ink },
});
