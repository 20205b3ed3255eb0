/*
 * Draws a centred title of one or more lines, with an optional smaller hint below. Only the title
 * takes the `color` given.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/styles';
import { Text } from '@/components/uiKit';

interface Props {
  /** One text for each line. */
  title: string | string[];
  hint?: string;
  color?: string;
}

/**
 * `flat` lets one text and a list share a path: `'a'` and `['a']` both give one line. The text is
 * also the key, so the lines of a title must differ.
 */
export function Heading({ title, hint, color = colors.ink }: Props) {
  return (
    <View style={styles.heading}>
      {[title].flat().map((line) => (
        <Text key={line} accessibilityRole="header" style={[styles.title, { color }]}>
          {line}
        </Text>
      ))}
      {hint ? <Text style={styles.hint}>{hint}</Text> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { marginBottom: 32 },
  title: { fontSize: 23, lineHeight: 34, fontWeight: '700', textAlign: 'center' },
  hint: { marginTop: 8, fontSize: 13, lineHeight: 20, color: colors.muted, textAlign: 'center' },
});
