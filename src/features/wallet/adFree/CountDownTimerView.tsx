import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, commonStyles } from '@/components/styles';
import { Text } from '@/components/uiKit';
import { SECOND_MS, useTimeLeft } from '@/components/useTimeLeft';
import { formatTime } from './rules';

interface Props {
  /** In seconds. */
  time: number;
  /** When this changes, the count starts from `time` again. */
  restartKey: unknown;
  countdownZero: () => unknown;
}

/** It keeps the tick to itself: every redraw of the screen would prolong the screen's timed toast. */
export function CountDownTimerView({ time, restartKey, countdownZero }: Props) {
  const left = useTimeLeft(time * SECOND_MS, { restartKey, onEnd: countdownZero });
  const parts = formatTime(left / SECOND_MS);
  return (
    <View accessible role="timer" accessibilityLabel={`剩余${parts.join(':')}`} style={commonStyles.row}>
      {parts.map((part, place) => (
        <Fragment key={place}>
          {place > 0 && <Text style={styles.colon}>:</Text>}
          <View style={[commonStyles.center, styles.box]}>
            <Text style={styles.digits}>{part}</Text>
          </View>
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { minWidth: 22, height: 22, paddingHorizontal: 2, borderRadius: 4, backgroundColor: colors.ink },
  digits: { fontSize: 12, fontWeight: '600', fontVariant: ['tabular-nums'], color: colors.white },
  colon: { marginHorizontal: 2, fontSize: 13, fontWeight: '700', color: colors.ink },
});
