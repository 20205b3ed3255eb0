import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/styles';
import { Text } from '@/components/uiKit';
import { SECOND_MS, useTimeLeft } from '@/components/useTimeLeft';
import { STEP_FOOTER_HEIGHT } from '../components/StepFooter';

interface Props {
  /** Seconds. */
  time: number;
  /** Called when they have run out. */
  close: () => unknown;
}

/** Covers the footer, and counts down from the moment that it is mounted. */
export function ReadTimerView({ time, close }: Props) {
  const seconds = useTimeLeft(time * SECOND_MS, { onEnd: close }) / SECOND_MS;
  return (
    <View style={styles.bar}>
      <Text style={styles.text}>{`请认真阅读（${seconds}s）`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.6)' },
  text: { fontSize: 15, lineHeight: STEP_FOOTER_HEIGHT, color: colors.white, textAlign: 'center' },
});
