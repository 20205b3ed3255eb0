/*
 * Draws the small marks that entries carry, a count or dot and a state label. Both components
 * return null when there is nothing to show, so callers can pass a missing count or tag without
 * checking first.
 */
import { StyleSheet, View } from 'react-native';
import { colors, commonStyles } from '@/components/styles';
import { CountBadge, RedDot, Text } from '@/components/uiKit';
import { countBadge, type Count, type StateTag } from './rules';

/** The mark on an icon's upper right: a number, or only a dot. */
export function CountMark({ count, dotOnly }: { count: Count; dotOnly?: boolean }) {
  // Text and width come as a pair: 5 gets a width of 16, while 100 reads 99+ and gets 30.
  const badge = countBadge(count);
  if (!badge) return null;
  if (dotOnly) return <RedDot />;
  return <CountBadge text={badge.text} style={{ width: badge.width }} />;
}

export function StateMark({ tag }: { tag?: StateTag }) {
  if (!tag) return null;
  return (
    <View style={[commonStyles.center, styles.tag, tag.isQuiet && styles.quiet]}>
      <Text style={styles.tagText}>{tag.text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  tag: {
    width: 36,
    height: 15,
    marginLeft: -10,
    borderRadius: 8,
    borderBottomLeftRadius: 2,
    backgroundColor: colors.red,
  },
  tagText: { fontSize: 9, fontWeight: '600', color: colors.white },
  quiet: { backgroundColor: colors.muted },
});
