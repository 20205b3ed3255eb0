import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { TabButton } from '@/components/tabs/TabButton';

interface Props {
  title: string;
  active: boolean;
  textStyle: StyleProp<TextStyle>;
  onPress: () => unknown;
}

export const DOT_COLOR = '#fb5b19';

/** A tab's title, with a short bar under it while it is in front. */
export function DottedTab(props: Props) {
  return <TabButton {...props} style={styles.tab} underlineStyle={styles.dot} />;
}

const styles = StyleSheet.create({
  tab: { height: 44, paddingHorizontal: 14 },
  dot: { width: 10, height: 4, borderRadius: 3, backgroundColor: DOT_COLOR },
});
