import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';

type Props = { title: string; active: boolean; onPress: () => unknown };

/** A tab that switches the list beneath it; the current one is large, over a short bar. */
export function MarkedTab({ title, active, onPress }: Props) {
  return (
    <Touchable accessibilityRole="tab" aria-selected={active} style={styles.tab} onPress={onPress}>
      <Text style={[styles.title, active && styles.activeTitle]}>{title}</Text>
      <View style={[styles.bar, active && styles.activeBar]} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tab: { width: 54, alignItems: 'center', justifyContent: 'center', alignSelf: 'stretch', paddingTop: 5 },
  title: { fontSize: 13, lineHeight: 24, color: colors.muted },
  activeTitle: { fontSize: 17, fontWeight: 'bold', color: colors.ink },
  bar: { width: 7, height: 3, marginTop: 2, borderRadius: 1.5 },
  activeBar: { backgroundColor: colors.accent },
});
