/*
 * Styles the common tab button for switching lists, leaving the state and the press to the caller.
 */
import { StyleSheet } from 'react-native';
import { colors } from '@/components/styles';
import { TabButton } from '@/components/tabs/TabButton';
import { tabUnderline } from '@/components/tabs/tabUnderline';

type Props = { title: string; active: boolean; onPress: () => unknown };

/** A tab that switches the list beneath it; the current one is large, over a short bar. */
export function MarkedTab({ title, active, onPress }: Props) {
  return (
    <TabButton
      title={title}
      active={active}
      style={styles.tab}
      textStyle={[styles.title, active && styles.activeTitle]}
      underlineStyle={styles.bar}
      onPress={onPress}
    />
  );
}

/**
 * The active title changes size but keeps the line height of 24, so the text line doesn't grow. In
 * `bar`, `top` and `marginTop` follow the spread so that they win over it, placing the bar 14
 * below the middle.
 */
const styles = StyleSheet.create({
  tab: { width: 54, alignSelf: 'stretch' },
  title: { fontSize: 13, lineHeight: 24, color: colors.muted },
  activeTitle: { fontSize: 17, fontWeight: 'bold', color: colors.ink },
  bar: { ...tabUnderline(7), top: '50%', marginTop: 14 },
});
