/*
 * Shows the time left to enrol as days, hours and minutes, followed by a note that this is the
 * deadline.
 */
import { StyleSheet } from 'react-native';
import { colors } from '@/components/styles';
import { Text } from '@/components/uiKit';
import { formatTime } from '../timeLeft';
import { BannerNote } from './ActivityBanner';

/** The countdown in the foot of a running activity's banner. */
export function TimeToEnrol({ seconds }: { seconds: number }) {
  // No timer runs here: the figures move only when the parent passes a new number of seconds.
  const { days, hours, minutes } = formatTime(seconds);
  return (
    <>
      <Text style={styles.line}>
        剩余<Text style={styles.figure}>{days}</Text>天<Text style={styles.figure}>{hours}</Text>时
        <Text style={styles.figure}>{minutes}</Text>分
      </Text>
      <BannerNote>报名截止</BannerNote>
    </>
  );
}

const styles = StyleSheet.create({
  line: { fontSize: 13, letterSpacing: 1 },
  figure: { fontSize: 15, fontWeight: '600', color: colors.red },
});
