import { StyleSheet, View } from 'react-native';
import { colors } from '../styles';
import { Input } from '../widgets/Input';
import { Text } from '../widgets/Text';

interface Props {
  value: string;
  placeholder: string;
  limit?: number;
  /** The limit is only advice: a longer text is taken whole. */
  isLenient?: boolean;
  onChangeText: (text: string) => void;
}

/** A box for a longer text, with its length counted below. */
export function CountedInput({ limit = 500, isLenient, ...props }: Props) {
  return (
    <View style={styles.box}>
      <Input {...props} multiline maxLength={isLenient ? undefined : limit} style={styles.input} />
      <Text style={styles.counter}>{`${props.value.length}/${limit}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { padding: 12, borderRadius: 10, backgroundColor: colors.ground },
  input: { height: 140, padding: 0, lineHeight: 21 },
  counter: { marginTop: 6, fontSize: 12, color: colors.muted, textAlign: 'right' },
});
