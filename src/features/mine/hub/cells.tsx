/*
 * Turns entries into two pressable layouts, a wrapping grid of cells and a full-width list row.
 * Both hand the press to `runGatedEntry` with the navigator and the entry itself, so neither calls
 * an entry's target directly. Titles serve as React keys in the grid, so two entries in one grid
 * must not share a title.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNav } from '@/app/navigation/ScreenNav';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Arrow, Divider, Text, Touchable } from '@/components/uiKit';
import type { Icon } from '@/components/widgets/IconButton';
import { IconTile } from '../components/IconTile';
import { runGatedEntry, type EntryAction } from '../entry';

/**
 * Adds what a layout draws to the action that `runGatedEntry` runs, so the same object fits a grid
 * or a row.
 */
export interface MineEntry extends EntryAction {
  title: string;
  icon: Icon;
  tint: string;
  /** On a grid cell's icon, or before a row's arrow. */
  mark?: ReactNode;
}

interface CellProps {
  entry: MineEntry;
  /** Draws a plain glyph, for the entries that matter less. */
  plain?: boolean;
}

/**
 * With `plain` the bare glyph is drawn in ink and the entry's tint is ignored.
 */
function MineGridCell({ entry, plain }: CellProps) {
  const nav = useNav();
  const { icon: Glyph, tint, title, mark } = entry;
  return (
    <Touchable style={styles.cell} onPress={() => runGatedEntry(nav, entry)}>
      <View style={[commonStyles.center, plain && styles.glyph]}>
        {plain ? (
          <Glyph size={25} color={colors.ink} strokeWidth={1.5} />
        ) : (
          <IconTile icon={Glyph} tint={tint} size={32} />
        )}
        <View style={styles.mark}>{mark}</View>
      </View>
      <Text style={styles.cellTitle}>{title}</Text>
    </Touchable>
  );
}

/** Four cells to a row. A row that is not full keeps its gaps at the end. */
export function MineGrid({ entries, plain }: { entries: MineEntry[]; plain?: boolean }) {
  return (
    <View style={styles.grid}>
      {entries.map((entry) => (
        <MineGridCell key={entry.title} entry={entry} plain={plain} />
      ))}
    </View>
  );
}

/**
 * `dismissLine` leaves out the divider, as for the last row of a group.
 */
export function MineListRow({ entry, dismissLine }: { entry: MineEntry; dismissLine?: boolean }) {
  const nav = useNav();
  return (
    <Touchable style={[commonStyles.row, styles.row]} onPress={() => runGatedEntry(nav, entry)}>
      <IconTile icon={entry.icon} tint={entry.tint} />
      <Text style={styles.rowTitle}>{entry.title}</Text>
      {entry.mark}
      <Arrow />
      {!dismissLine && <Divider style={styles.line} />}
    </Touchable>
  );
}

/**
 * The mark and the divider are positioned absolutely, so a wide count cannot push the icon or
 * title aside and the line adds nothing to the row's height of 52.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '25%', alignItems: 'center', gap: 6, paddingVertical: 10 },
  glyph: { width: 30, height: 30 },
  mark: { position: 'absolute', top: -4, left: '78%' },
  cellTitle: { fontSize: 12, color: colors.text },
  row: { height: 52, gap: 4, paddingHorizontal: pageMargin2 },
  rowTitle: { flex: 1, marginLeft: 8, fontSize: 15, color: colors.ink },
  line: { position: 'absolute', left: 57, right: 0, bottom: 0 },
});
