/*
 * Supplies the pieces a tag choosing page is put together from: a bar with a confirm button, a
 * white section per group of tags, and two checks that show a toast when they refuse. No choice is
 * stored here; the caller keeps the chosen tags and passes them in.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { toastError } from '@/app/toast';
import { CommonWithoutBottomLineNavBar } from '../bars/CommonWithoutBottomLineNavBar';
import { Grid } from '../layout/Grid';
import { colors, commonStyles, pageMargin2 } from '../styles';
import { Text } from '../widgets/Text';

// What the tag choosers of manuscripts and of works have in common.

interface TagGroup {
  title: string;
  /**
   * Shown beside the title and enforced by hasRoom.
   */
  limit: number;
}

export function TagChooserBar({ onDone }: { onDone: () => unknown }) {
  return (
    <CommonWithoutBottomLineNavBar
      back
      bottomLine
      title="选择标签"
      rightTitle="确定"
      rightTitleStyle={styles.confirm}
      rightEvent={onDone}
    />
  );
}

export function TagSection({ group, children }: { group: TagGroup; children: ReactNode }) {
  return (
    <View style={styles.section}>
      <View style={commonStyles.row}>
        <Text style={styles.title}>{group.title}</Text>
        <Text style={styles.limit}>{`(最多可选${group.limit}个)`}</Text>
      </View>
      <Grid style={styles.chips}>{children}</Grid>
    </View>
  );
}

/** Tells the user when the group is full. */
export function hasRoom({ limit }: TagGroup, chosen: string[]) {
  // Ask before adding a tag: with a limit of 3, two chosen tags leave room, while three bring the
  // toast and false.
  if (chosen.length < limit) return true;
  toastError(`最多可选${limit}个`);
  return false;
}

/** The typed text without "#", which separates tags. Tells the user when nothing is left. */
export function readCustomTag(typed: string) {
  // Every "#" goes, so "a#b" becomes the one tag "ab" and not two.
  const tag = typed.replaceAll('#', '');
  // The empty string is still returned after the toast, so callers must test the result before
  // adding it.
  if (!tag) toastError('请填写内容');
  return tag;
}

const styles = StyleSheet.create({
  confirm: { fontSize: 15, color: colors.accent },
  section: { marginBottom: 10, padding: pageMargin2, paddingVertical: 20, backgroundColor: colors.white },
  title: { fontSize: 16, fontWeight: 'bold', color: colors.ink },
  limit: { marginLeft: 6, fontSize: 12, color: colors.muted },
  chips: { marginTop: 16, gap: 11 },
});
