/*
 * Lays out one settings line, with a title and a note at the left and whatever control the caller
 * passes as children at the right.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Text } from '@/components/uiKit';

interface Props {
  title?: string;
  note: string;
  /** The switch or arrow at the right. */
  children: ReactNode;
}

export function NoticeRow({ title, note, children }: Props) {
  return (
    <View style={[commonStyles.row, styles.row]}>
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.note}>{note}</Text>
      </View>
      {children}
    </View>
  );
}

/**
 * `texts` takes all the width that the control leaves, so a long note wraps instead of pushing the
 * switch or arrow off the row.
 */
const styles = StyleSheet.create({
  row: {
    padding: pageMargin2,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
    backgroundColor: colors.white,
  },
  texts: { flex: 1, gap: 5, marginRight: 12 },
  title: { fontSize: 15, color: colors.ink },
  note: { fontSize: 12, color: colors.muted },
});
