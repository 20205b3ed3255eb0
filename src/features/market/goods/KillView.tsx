import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { secondsFormat } from '@/components/dateFormat';
import { colors, commonStyles } from '@/components/styles';
import { Text } from '@/components/uiKit';
import { SECOND_MS } from '@/components/useTimeLeft';
import { useSeckillTime } from './useSeckillTime';

interface Look {
  /** The fill of the boxes. */
  bgColor?: string;
  /** The colour of the colons. */
  docColor?: string;
}

interface Props extends Look {
  /** Milliseconds. */
  time_kill?: number;
  /** The record that brought the time. */
  source: object;
}

const ORANGE_RED = '#ff5f32';

/** Hours, minutes and seconds, each in a box. */
export function TimeBoxes({ ms, colon = ':', ...look }: Look & { ms: number; colon?: string }) {
  const { bgColor = ORANGE_RED, docColor = ORANGE_RED } = look;
  const time = secondsFormat(ms / SECOND_MS);
  return (
    <View role="timer" accessibilityLabel={time} style={commonStyles.row}>
      {time.split(':').map((part, place) => (
        <Fragment key={place}>
          {place > 0 && <Text style={[styles.colon, { color: docColor }]}>{colon}</Text>}
          <Text style={[styles.box, { backgroundColor: bgColor }]}>{part}</Text>
        </Fragment>
      ))}
    </View>
  );
}

/** Counts a seckill's time down to zero. */
export function KillView({ time_kill = 0, source, ...look }: Props) {
  return <TimeBoxes {...look} ms={useSeckillTime(time_kill, source)} colon=" : " />;
}

const styles = StyleSheet.create({
  box: {
    minWidth: 18,
    paddingHorizontal: 2,
    borderRadius: 3,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 17,
    fontWeight: '600',
    fontVariant: ['tabular-nums'],
    color: colors.white,
    textAlign: 'center',
  },
  colon: { minWidth: 7, fontSize: 11, fontWeight: '700', textAlign: 'center' },
});
