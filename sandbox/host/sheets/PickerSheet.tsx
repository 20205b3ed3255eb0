/*
 * Shows a grid of library items and answers with the picked paths. Picks are kept in the order of
 * tapping, which sets both the numbers on the cells and the order of the answer. Files from disk
 * are offered only where pickFromDisk exists, and another button answers 'failed', so that a
 * caller's failure path can be tried.
 */
import Play from 'lucide-react-native/icons/play';
import { useState } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { palette, safeArea } from '../look';
import { pickFromDisk } from './pickFromDisk';
import { SheetButton } from './SheetButton';

export interface LibraryItem {
  label: string;
  /**
   * Serves as React key, as entry in the selection and as answer, so it must be unique among the
   * items.
   */
  path: string;
  thumbnail: string;
}

interface Props {
  title: string;
  items: LibraryItem[];
  /**
   * At 1, tapping another item replaces the pick. Above 1, new items are ignored once the limit is
   * reached.
   */
  max: number;
  /**
   * Sets the play mark and the file type asked of the disk. It does not filter the items.
   */
  videos: boolean;
  onAnswer(paths?: string[] | 'failed'): void;
}

export function PickerSheet({ title, items, max, videos, onAnswer }: Props) {
  const [picked, setPicked] = useState<string[]>([]);

  // Removal is tested first, so a full selection can still shrink. With max 3 and a, b, c picked,
  // tapping d does nothing; tapping b leaves a, c, and then d can become the third.
  function toggle(path: string) {
    if (picked.includes(path)) setPicked(picked.filter((other) => other !== path));
    else if (max === 1) setPicked([path]);
    else if (picked.length < max) setPicked([...picked, path]);
  }

  return (
    <View style={styles.veil}>
      <View role="dialog" aria-label={title} style={[styles.sheet, { paddingBottom: safeArea().bottom }]}>
        <View style={styles.bar}>
          <SheetButton label="取消" onPress={onAnswer} />
          <Text style={styles.title}>{`${title} ${picked.length}/${max}`}</Text>
          <SheetButton label="完成" bold disabled={picked.length === 0} onPress={() => onAnswer(picked)} />
        </View>
        <ScrollView contentContainerStyle={styles.grid}>
          {items.map(({ label, path, thumbnail }) => {
            // indexOf gives -1 for an unpicked item, so 0 means unpicked and picks count from 1.
            // Removing a from a, c renumbers c from 2 to 1.
            const position = picked.indexOf(path) + 1;
            return (
              <Pressable
                key={path}
                accessibilityRole="checkbox"
                accessibilityLabel={label}
                aria-checked={position > 0}
                style={styles.cell}
                onPress={() => toggle(path)}
              >
                <Image source={{ uri: thumbnail }} style={styles.thumbnail} />
                {videos && (
                  <View style={styles.play}>
                    <Play size={16} color="#ffffff" fill="#ffffff" />
                  </View>
                )}
                <View style={[styles.mark, position > 0 && styles.pickedMark]}>
                  {position > 0 && <Text style={styles.position}>{position}</Text>}
                </View>
              </Pressable>
            );
          })}
        </ScrollView>
        <View style={styles.bar}>
          {pickFromDisk && (
            <SheetButton
              label="从文件中选取"
              onPress={() => pickFromDisk?.(videos ? 'video/*' : 'image/*', max, onAnswer)}
            />
          )}
          <SheetButton label="模拟失败" destructive onPress={() => onAnswer('failed')} />
        </View>
      </View>
    </View>
  );
}

/**
 * Cells of 25% make four columns, and their padding of 1 leaves gaps of 2 between thumbnails.
 */
const styles = StyleSheet.create({
  veil: { flex: 1, justifyContent: 'flex-end', backgroundColor: palette.veil },
  sheet: {
    maxHeight: '88%',
    borderTopLeftRadius: 14,
    borderTopRightRadius: 14,
    backgroundColor: palette.surface,
  },
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: 17, fontWeight: '600', color: palette.text },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '25%', aspectRatio: 1, padding: 1 },
  thumbnail: { flex: 1, backgroundColor: palette.page },
  play: { position: 'absolute', left: 8, bottom: 8 },
  mark: {
    position: 'absolute',
    top: 6,
    right: 6,
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 11,
    borderWidth: 1.5,
    borderColor: '#ffffff',
    backgroundColor: 'rgba(0, 0, 0, 0.2)',
  },
  pickedMark: { backgroundColor: palette.action },
  position: { fontSize: 12, fontWeight: '600', color: '#ffffff' },
});
