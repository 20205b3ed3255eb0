/*
 * Lays out groups of rows as separate blocks in a scrolling page and runs a row's callback when it
 * is pressed. It knows no routes and keeps no state: callers bind the destination into each
 * callback.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { palette, safeArea } from '../look';
import { PageFrame } from './PageFrame';

export interface MenuRow {
  title: string;
  /**
   * Without a note its Text is still drawn, and its flex keeps the arrow at the right edge.
   */
  note?: string;
  open: () => void;
}

interface Props {
  title: string;
  /**
   * Each inner array is one block. An empty one would still take up its top margin of 10, so
   * callers should drop it first.
   */
  groups: MenuRow[][];
}

/** A page of the host that only leads to other screens. */
export function MenuPage({ title, groups }: Props) {
  return (
    <PageFrame title={title}>
      <ScrollView style={styles.body} contentContainerStyle={{ paddingBottom: safeArea().bottom }}>
        {groups.map((rows, group) => (
          <View key={group} style={styles.group}>
            {rows.map((row, index) => (
              <Pressable key={index} accessibilityRole="button" style={styles.row} onPress={row.open}>
                <Text style={styles.title}>{row.title}</Text>
                <Text numberOfLines={1} style={styles.note}>
                  {row.note}
                </Text>
                <ChevronRight size={16} color={palette.muted} />
              </Pressable>
            ))}
          </View>
        ))}
      </ScrollView>
    </PageFrame>
  );
}

const styles = StyleSheet.create({
  body: { backgroundColor: palette.page },
  group: { marginTop: 10, backgroundColor: palette.surface },
  row: { height: 46, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  title: { fontSize: 15, color: palette.text },
  note: { flex: 1, textAlign: 'right', fontSize: 12, color: palette.muted },
});
