import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/styles';
import { Input, Text } from '@/components/uiKit';

interface Props {
  value: string;
  placeholder: string;
  onChangeText: (text: string) => void;
}

/** A text box with a count. The 200 is advice: a longer text is taken whole. */
export function CountedInput(props: Props) {
  return (
    <View style={styles.box}>
      <Input multiline {...props} style={styles.input} />
      <Text style={styles.count}>{`${props.value.length}/200`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { height: 160, padding: 12, borderRadius: 8, backgroundColor: colors.ground },
  input: { flex: 1, padding: 0, lineHeight: 21 },
  count: { marginTop: 4, fontSize: 12, color: colors.muted, textAlign: 'right' },
});
