/*
 * Shows a titled block of rules; with no lines, the heading stands alone.
 */
import { StyleSheet, View } from 'react-native';
import { colors, pageMargin2 } from '@/components/styles';
import { Text } from '@/components/uiKit';

/** A heading, and any lines of small print under it. */
export function RuleBlock({ heading, lines = [] }: { heading: string; lines?: string[] }) {
  // Each line's text is also its React key, so the lines of one block must differ from one
  // another.
  return (
    <View style={styles.block}>
      <Text style={styles.heading}>{heading}</Text>
      {lines.map((line) => (
        <Text key={line} style={styles.line}>
          {line}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 4, paddingTop: 16, paddingHorizontal: pageMargin2 },
  heading: { marginBottom: 2, fontSize: 16, fontWeight: '700', color: colors.ink },
  line: { fontSize: 12, lineHeight: 19, color: colors.secondary },
});
