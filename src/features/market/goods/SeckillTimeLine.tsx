import AlarmClock from 'lucide-react-native/icons/alarm-clock';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { marketColors } from '@/assets/market/marketColors';
import { colors, commonStyles } from '@/components/styles';
import { Text } from '@/components/uiKit';
import { Seckill, type MarketCommodity } from '../types';
import { TimeBoxes } from './KillView';
import { isOnSeckill, phaseOf, startText } from './seckillRules';
import { useSeckillTime } from './useSeckillTime';

interface Props {
  data: MarketCommodity;
  timeLeft: number;
  /** A start on another day is named instead of counted down. */
  namesDay?: boolean;
}

/** A card's own clock, for the item that the list hands it. */
export function useSeckill(data: MarketCommodity) {
  const timeLeft = useSeckillTime(isOnSeckill(data.state) ? (data.time_kill ?? 0) : 0, data);
  return { timeLeft, phase: phaseOf(data, timeLeft) };
}

function Line({
  text,
  color,
  before,
  children,
}: {
  text: string;
  color: string;
  before?: ReactNode;
  children?: ReactNode;
}) {
  return (
    <View style={[commonStyles.row, styles.line]}>
      {before}
      <Text style={[styles.text, { color }]}>{text}</Text>
      {children}
    </View>
  );
}

/** How long until a seckill starts or ends. Once there is nothing to say, it keeps its height. */
export function SeckillTimeLine({ data, timeLeft, namesDay }: Props) {
  const { state, stock } = data;
  if (state === undefined || !stock) return null;
  const isComing = state === Seckill.coming;
  const color = isComing ? colors.green : marketColors.price;
  const hasBegun = isComing && phaseOf(data, timeLeft) === Seckill.over;
  if (timeLeft <= 0) return <Line text={hasBegun ? '已开抢' : ' '} color={color} />;

  const start = isComing && namesDay && startText(timeLeft);
  if (start) return <Line text={start} color={color} before={<AlarmClock size={13} color={color} />} />;
  return (
    <Line text={isComing ? '距开始' : '距结束'} color={color}>
      <TimeBoxes ms={timeLeft} bgColor={color} docColor={color} />
    </Line>
  );
}

const styles = StyleSheet.create({
  line: { height: 18, gap: 5 },
  text: { fontSize: 12 },
});
