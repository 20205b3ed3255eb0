import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { colors } from '../styles';
import { Text } from '../widgets/Text';
import { TextButton } from '../widgets/TextButton';

/** The grey line that stands in for content: loading, empty, failed. */
export function StateText({ children, style }: { children: string; style?: StyleProp<TextStyle> }) {
  return <Text style={[styles.text, style]}>{children}</Text>;
}

export function LoadFailure({ onRetry, style }: { onRetry: () => void; style?: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.failure, style]}>
      <StateText>加载失败</StateText>
      <TextButton text="重试" style={styles.retry} onPress={onRetry} />
    </View>
  );
}

/** Keeps its height without a text: a list whose length changes reports its end again, and would retry a failed page for ever. */
export function ListFooter({ text, height = 40 }: { text?: string; height?: number }) {
  return (
    <View style={[styles.footer, { height }]}>
      {!!text && <StateText style={styles.footerText}>{text}</StateText>}
    </View>
  );
}

const styles = StyleSheet.create({
  text: { marginTop: 10, color: colors.muted, fontSize: 12, textAlign: 'center' },
  failure: { alignItems: 'center' },
  retry: { marginTop: 10, color: '#007aff', fontSize: 14 },
  footer: { justifyContent: 'center' },
  footerText: { marginTop: 0 },
});
