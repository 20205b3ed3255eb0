/*
 * Prints a list of strings as numbered lines, with the caller's textStyle laid over the default
 * look.
 */
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { colors } from '@/components/styles';
import { Text } from '@/components/uiKit';

interface Props {
  lines?: string[];
  textStyle?: StyleProp<TextStyle>;
}

export function NumberedLines({ lines, textStyle }: Props) {
  // Covers rules that have not loaded. An empty entry keeps its number, so a null in second place
  // reads 2、.
  if (!Array.isArray(lines)) return null;
  return (
    <View style={styles.lines}>
      {lines.map((line, index) => (
        <Text key={index} style={[styles.line, textStyle]}>{`${index + 1}、${line ?? ''}`}</Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  lines: { gap: 8 },
  line: { fontSize: 13, lineHeight: 21, color: colors.secondary },
});
