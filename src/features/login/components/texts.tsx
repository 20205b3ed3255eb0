/*
 * Text pieces shared by the account pages: a heading with an optional hint, a prompt and a muted
 * note. They differ only in style, and the heading uses the note for its hint.
 */
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { colors } from '@/components/styles';
import { Text } from '@/components/uiKit';

interface HeadingProps {
  /** One text for each line. */
  title: string | string[];
  hint?: string;
  color?: string;
}

export function Heading({ title, hint, color = colors.ink }: HeadingProps) {
  // Wrapping and flattening lets one string and a list take the same path: 'a' becomes ['a'], and
  // ['a', 'b'] stays as it is. Each line is also its own key, so the lines of one title must
  // differ.
  return (
    <View style={styles.heading}>
      {[title].flat().map((line) => (
        <Text key={line} accessibilityRole="header" style={[styles.title, { color }]}>
          {line}
        </Text>
      ))}
      {hint ? <Note style={styles.hint}>{hint}</Note> : null}
    </View>
  );
}

/** What a page whose title is in its header asks for. */
export function Prompt({ children }: { children: string }) {
  return <Text style={styles.prompt}>{children}</Text>;
}

export function Note({ children, style }: { children: string; style?: StyleProp<TextStyle> }) {
  // The given style comes last, which is how the heading adds space above its hint.
  return <Text style={[styles.note, style]}>{children}</Text>;
}

const styles = StyleSheet.create({
  heading: { marginTop: 24, marginBottom: 32 },
  title: { fontSize: 23, lineHeight: 34, fontWeight: '700', textAlign: 'center' },
  hint: { marginTop: 8 },
  prompt: {
    marginTop: 40,
    marginBottom: 24,
    fontSize: 17,
    fontWeight: '600',
    color: colors.ink,
    textAlign: 'center',
  },
  note: { fontSize: 13, lineHeight: 20, color: colors.muted, textAlign: 'center' },
});
