import Headset from 'lucide-react-native/icons/headset';
import { StyleSheet, View } from 'react-native';
import { colors, commonStyles, layers } from '@/components/styles';
import { Arrow, Text, Touchable } from '@/components/uiKit';

type Pressed = { onPress: () => unknown };

/** Clings to the right edge. It stacks among the dialogs in the order in which they are drawn. */
export function ServiceTab({ bottom = 140, onPress }: Pressed & { bottom?: number }) {
  return (
    <Touchable
      accessibilityLabel="联系客服"
      style={[commonStyles.row, styles.tab, { bottom }]}
      onPress={onPress}
    >
      <Headset size={16} color={colors.white} />
      <Text style={styles.tabText}>客服</Text>
    </Touchable>
  );
}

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
  tab: {
    position: 'absolute',
    right: 0,
    zIndex: layers.overlay,
    width: 73,
    height: 34,
    gap: 5,
    paddingLeft: 13,
    borderTopLeftRadius: 17,
    borderBottomLeftRadius: 17,
    backgroundColor: colors.accent,
    boxShadow: '0 2px 6px rgba(0,0,0,0.2)',
  },
  tabText: { fontSize: 13, fontWeight: '600', color: colors.white },
  line: { alignSelf: 'center', height: 48 },
  quiet: { fontSize: 13, color: colors.muted },
  link: { fontSize: 13, color: colors.blue, textDecorationLine: 'underline' },
  note: { alignItems: 'center', gap: 6, paddingVertical: 28 },
});
