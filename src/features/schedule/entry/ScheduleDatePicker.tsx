import { StyleSheet, View } from 'react-native';
import { colors, commonStyles } from '@/components/styles';
import { Text, TextButton } from '@/components/uiKit';
import { clockText, dayText } from './entryTime';

export type StartField = 'date' | 'time';

interface Props {
  date: number;
  time: number;
  /** The owner shows the wheels, which must lie over its whole screen. */
  onPress: (field: StartField) => void;
}

/** An entry's day and time of day, each a button. */
export function ScheduleDatePicker({ date, time, onPress }: Props) {
  return (
    <View style={commonStyles.row}>
      <TextButton text={dayText(date)} style={styles.field} onPress={() => onPress('date')} />
      <Text style={styles.rule}>{' | '}</Text>
      <TextButton text={clockText(time)} style={styles.field} onPress={() => onPress('time')} />
    </View>
  );
}

const styles = StyleSheet.create({
  field: { height: 28, paddingHorizontal: 3, fontSize: 14, color: colors.ink },
  rule: { color: colors.faint },
});
