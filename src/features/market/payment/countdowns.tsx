import { Fragment, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { secondsFormat } from '@/components/dateFormat';
import { colors, commonStyles } from '@/components/styles';
import { Text } from '@/components/uiKit';

interface Props {
  /** Whole seconds, read once. */
  time: number;
  timeOut?: () => unknown;
}

const TICK_MS = 1000;

/** Counts down to 1 and stays there: the tick that would reach 0 calls `timeOut`. */
function useClockText({ time, timeOut }: Props) {
  const [start] = useState(time);
  const [shown, setShown] = useState(start);
  const onEnd = useEffectEvent(() => timeOut?.());

  useEffect(() => {
    let left = start;
    const timer = setInterval(() => {
      left -= 1;
      if (left > 0) return setShown(left);
      clearInterval(timer);
      onEnd();
    }, TICK_MS);
    return () => clearInterval(timer);
  }, [start]);

  return secondsFormat(shown);
}

export function CountdownText({ style, ...countdown }: Props & { style?: StyleProp<TextStyle> }) {
  return <Text style={[styles.figures, style]}>{useClockText(countdown)}</Text>;
}

export function BoxedCountdown(props: Props) {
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
