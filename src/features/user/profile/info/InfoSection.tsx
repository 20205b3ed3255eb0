import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/styles';
import { Text } from '@/components/uiKit';

interface Props {
  title: string;
  /** Follows the title, in smaller type. */
  aside?: string;
  children: ReactNode;
}

export function InfoSection({ title, aside, children }: Props) {
  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <Text style={styles.title}>{title}</Text>
        {aside ? <Text style={styles.aside}>{aside}</Text> : null}
      </View>
      {children}
    </View>
  );
}

export const infoStyles = StyleSheet.create({
  text: { fontSize: 14, lineHeight: 22, color: colors.secondary },
  panel: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 14,
    borderRadius: 10,
    backgroundColor: colors.ground,
  },
  panelTexts: { flex: 1, gap: 5 },
  panelTitle: { fontSize: 15, fontWeight: '600', color: colors.ink },
  panelLine: { fontSize: 12, color: colors.muted },
});

const styles = StyleSheet.create({
  section: { gap: 9 },
  heading: { flexDirection: 'row', alignItems: 'baseline' },
  title: { fontSize: 15, fontWeight: 'bold', color: colors.ink },
  aside: { fontSize: 12, color: colors.muted },
});
