import Clock from 'lucide-react-native/icons/clock';
import { useEffect, useEffectEvent, useImperativeHandle, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { startStopwatch } from '@/app/stopwatch';
import { secondsFormat } from '@/components/dateFormat';
import { useForeground, useLifetime } from '@/components/hooks';
import { colors, commonStyles } from '@/components/styles';
import { Text } from '@/components/uiKit';
import { SECOND_MS } from '@/components/useTimeLeft';

/** What a reference to the clock holds. */
export interface TimerView {
  /** When it was mounted, in milliseconds, and the seconds that have passed since. */
  getTime(): { startTime: number; time: number };
}

export function TimerView({ ref }: { ref?: Ref<TimerView> }) {
  const lifetime = useLifetime();
  const [startTime] = useState(Date.now);
  const [readElapsed] = useState(startStopwatch);
  const [time, setTime] = useState(0);

  const tick = () => setTime(Math.round(readElapsed() / SECOND_MS));
  const onTick = useEffectEvent(tick);
  useForeground(tick);
  useEffect(() => lifetime.every(SECOND_MS, () => onTick()), [lifetime]);
  useImperativeHandle(ref, () => ({ getTime: () => ({ startTime, time }) }));

  return (
    <View style={[commonStyles.row, styles.clock]}>
      <Clock size={14} color={colors.secondary} />
      <Text style={styles.text}>{`用时 ${secondsFormat(time)}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  clock: { gap: 5 },
  text: { fontSize: 13, color: colors.secondary, fontVariant: ['tabular-nums'] },
});
