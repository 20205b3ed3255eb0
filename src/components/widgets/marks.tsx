import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors, commonStyles } from '../styles';
import { Text } from './Text';

/** Something is new, and how much does not matter. */
export const RedDot = () => <View testID="red-dot" style={styles.dot} />;

/** A number, or a word in its place, in a red bubble. */
export function CountBadge({ text, style }: { text: string | number; style?: StyleProp<ViewStyle> }) {
  return (
    <View testID="count-badge" style={[commonStyles.center, styles.badge, style]}>
      <Text style={styles.count}>{text}</Text>
    </View>
  );
}

/** A word or two on red, such as "热". */
export function RedTag({ children }: { children: string }) {
  return <Text style={styles.tag}>{children}</Text>;
}

const styles = StyleSheet.create({
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.red },
  badge: { minWidth: 16, height: 16, borderRadius: 9, backgroundColor: colors.red },
  count: { fontSize: 10, fontWeight: '600', color: colors.white },
  tag: {
    flexShrink: 0,
    paddingHorizontal: 4,
    borderRadius: 3,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 15,
    color: colors.white,
    backgroundColor: colors.red,
  },
});
