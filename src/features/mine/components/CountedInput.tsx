/*
 * Wraps a multiline input in a grey box and prints how much of the allowed length is used.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/styles';
import { Input, Text } from '@/components/uiKit';

interface Props {
  value: string;
  placeholder: string;
  onChangeText: (text: string) => void;
}

/**
 * Both the input's limit and the printed total, as in "12/500". The count is the string's length
 * in UTF-16 units, so one emoji can add two.
 */
const MAX_LENGTH = 500;

/** A box for a longer text, with its length counted below. */
export function CountedInput(props: Props) {
  return (
    <View style={styles.box}>
      <Input {...props} multiline maxLength={MAX_LENGTH} style={styles.input} />
      <Text style={styles.counter}>{`${props.value.length}/${MAX_LENGTH}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { padding: 12, borderRadius: 10, backgroundColor: colors.ground },
  input: { height: 140, padding: 0, lineHeight: 21 },
  counter: { marginTop: 6, fontSize: 12, color: colors.muted, textAlign: 'right' },
});
