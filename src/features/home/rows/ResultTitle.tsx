import { StyleSheet } from 'react-native';
import { colors, pageMargin2 } from '@/components/styles';
import { Text } from '@/components/uiKit';

/** The line above one kind of result. */
export function ResultTitle({ children }: { children: string }) {
  return <Text style={styles.title}>{children}</Text>;
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: pageMargin2, fontSize: 14, lineHeight: 50, color: colors.secondary },
});
