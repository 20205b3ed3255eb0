import { StyleSheet, View } from 'react-native';
import { colors, commonStyles } from '@/components/styles';
import { Arrow, Text, Touchable } from '@/components/uiKit';

type Pressed = { onPress: () => unknown };

/** Invites questions. Forms and offers word it one way, with an arrow; verdicts the other. */
export function ServiceLine({ arrow, onPress }: Pressed & { arrow?: boolean }) {
  return (
    <Touchable style={[commonStyles.row, styles.line]} onPress={onPress}>
      <Text style={styles.quiet}>{arrow ? '如有疑问请联系 ' : '若有疑问，请联系 '}</Text>
      <Text style={styles.link}>官方客服</Text>
      {arrow && <Arrow size={14} color={colors.blue} />}
    </Touchable>
  );
}

/** Names customer service at the end of a page, without an action. */
export function ServiceNote({ lines }: { lines: string[] }) {
  return (
    <View style={styles.note}>
      {lines.map((line) => (
        <Text key={line} style={styles.quiet}>
          {line}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { alignSelf: 'center', height: 48 },
  quiet: { fontSize: 13, color: colors.muted },
  link: { fontSize: 13, color: colors.blue, textDecorationLine: 'underline' },
  note: { alignItems: 'center', gap: 6, paddingVertical: 28 },
});
