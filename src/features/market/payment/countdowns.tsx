/*
 * Shows a running countdown, either as plain text or with each part in a box. Both forms take
 * their text from one hook, so they share its lower limit of one second.
 */
import { Fragment } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { secondsFormat } from '@/components/dateFormat';
import { colors, commonStyles } from '@/components/styles';
import { Text } from '@/components/uiKit';
import { SECOND_MS, useTimeLeft } from '@/components/useTimeLeft';

interface Props {
  /** Whole seconds. */
  time: number;
  timeOut?: () => unknown;
}

/** Counts down to 1 and stays there: the tick that would reach 0 calls `timeOut`. */
function useClockText({ time, timeOut }: Props) {
  // A `time` of 0 or less is raised to 1, so it still runs for a second before `timeOut` is
  // called.
  const left = useTimeLeft(Math.max(1, time) * SECOND_MS, { onEnd: timeOut });
  return secondsFormat(Math.max(1, left / SECOND_MS));
}

export function CountdownText({ style, ...countdown }: Props & { style?: StyleProp<TextStyle> }) {
  return <Text style={[styles.figures, style]}>{useClockText(countdown)}</Text>;
}

export function BoxedCountdown(props: Props) {
  // Each part between colons gets its own box: 05:09 would make two, while 03 makes one and no
  // colon.
  const parts = useClockText(props).split(':');
  return (
    <View role="timer" style={commonStyles.row}>
      {parts.map((part, index) => (
        <Fragment key={index}>
          {index > 0 && <Text style={styles.colon}>{' ：'}</Text>}
          <Text style={[styles.figures, styles.box]}>{part}</Text>
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  figures: { fontVariant: ['tabular-nums'] },
  box: {
    minWidth: 22,
    padding: 3,
    borderRadius: 3,
    overflow: 'hidden',
    fontSize: 12,
    textAlign: 'center',
    backgroundColor: colors.line,
  },
  colon: { fontSize: 12, color: colors.muted },
});
