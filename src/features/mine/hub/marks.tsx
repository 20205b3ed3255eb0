import { StyleSheet, View } from 'react-native';
import { palette } from '@/assets/palette';
import { colors, commonStyles } from '@/components/styles';
import { Text } from '@/components/uiKit';
import { countBadge, type Count, type StateTag } from './rules';

export const RedDot = () => <View testID="red-dot" style={styles.dot} />;

/** The mark on an icon's upper right: a number, or only a dot. */
export function CountMark({ count, dotOnly }: { count: Count; dotOnly?: boolean }) {
  const badge = countBadge(count);
  if (!badge) return null;
  if (dotOnly) return <RedDot />;
  return (
    <View testID="count-badge" style={[commonStyles.center, styles.badge, { width: badge.width }]}>
      <Text style={styles.text}>{badge.text}</Text>
    </View>
  );
}

export function StateMark({ tag }: { tag?: StateTag }) {
  if (!tag) return null;
  return (
    <View style={[commonStyles.center, styles.badge, styles.tag, tag.isQuiet && styles.quiet]}>
      <Text style={[styles.text, styles.tagText]}>{tag.text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: palette.red },
  badge: { height: 16, borderRadius: 8, backgroundColor: palette.red },
  text: { fontSize: 10, fontWeight: '600', color: colors.white },
  tag: { width: 36, height: 15, marginLeft: -10, borderBottomLeftRadius: 2 },
  tagText: { fontSize: 9 },
  quiet: { backgroundColor: palette.grey },
});
