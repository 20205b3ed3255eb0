import { StyleSheet, type TextProps } from 'react-native';
import { Text } from './Text';

/** A paragraph of running text. */
export function P({ style, ...rest }: TextProps) {
  return <Text {...rest} style={[styles.paragraph, style]} />;
}

const styles = StyleSheet.create({
  paragraph: { fontSize: 16, lineHeight: 25 },
});
