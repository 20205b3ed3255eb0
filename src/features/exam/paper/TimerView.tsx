import Clock from 'lucide-react-native/icons/clock';
import { useEffect, useImperativeHandle, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { secondsFormat } from '@/components/dateFormat';
import { useLifetime } from '@/components/hooks';
import { colors, commonStyles } from '@/components/styles';
import { Text } from '@/components/uiKit';
import { SECOND_MS } from '@/components/useTimeLeft';

/** What a reference to the clock holds. */
export interface TimerView {
  /** When it was mounted, in milliseconds, and the seconds that it has counted since. */
  getTime(): { startTime: number; time: number };
}

export function TimerView({ ref }: { ref?: Ref<TimerView> }) {
  const lifetime = useLifetime();
  const [startTime] = useState(Date.now);
  const [time, setTime] = useState(0);

  useEffect(() => lifetime.every(SECOND_MS, () => setTime((held) => held + 1)), [lifetime]);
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
