import { StyleSheet } from 'react-native';
import { colors } from '@/components/styles';
import { Text } from '@/components/uiKit';

type Props = { children: string };

/** Words inside a text, in red. */
export const Red = ({ children }: Props) => <Text style={styles.red}>{children}</Text>;

/** Words inside a text, in red on black. */
export const Highlight = ({ children }: Props) => <Text style={styles.highlight}>{children}</Text>;

const styles = StyleSheet.create({
  red: { color: colors.red },
  highlight: { fontWeight: '600', color: '#ff6b5e', backgroundColor: colors.ink },
});
