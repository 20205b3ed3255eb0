/*
 * Lays out a titled section of tappable words: the block draws the heading row and a grid, and the
 * caller passes the chips in as children. Neither component keeps state, so whoever renders them
 * decides what is highlighted and what a tap does.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { palette } from '@/assets/palette';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Grid, Text, Touchable } from '@/components/uiKit';

interface BlockProps {
  title: string;
  /** Drawn at the right end of the title's row. */
  action?: ReactNode;
  children: ReactNode;
}

interface ChipProps {
  word?: string;
  highlighted?: boolean;
  onPress: () => unknown;
}

export function WordBlock({ title, action, children }: BlockProps) {
  return (
    <View style={styles.block}>
      <View style={[commonStyles.row, styles.heading]}>
        <Text style={styles.title}>{title}</Text>
        {action}
      </View>
      <Grid style={styles.chips}>{children}</Grid>
    </View>
  );
}

/**
 * The word is held to one line and the chip to the full width, so a long word is cut short.
 */
export function WordChip({ word, highlighted, onPress }: ChipProps) {
  return (
    <Touchable style={styles.chip} onPress={onPress}>
      <Text numberOfLines={1} style={[styles.word, highlighted && styles.highlighted]}>
        {word}
      </Text>
    </Touchable>
  );
}

/**
 * The line height of 30 gives a chip its height; the radius of 15 is half of that, which makes the
 * ends round.
 */
const styles = StyleSheet.create({
  block: { paddingHorizontal: pageMargin2, paddingBottom: 8 },
  heading: { height: 48, justifyContent: 'space-between' },
  title: { fontSize: 15, fontWeight: '600', color: colors.ink },
  chips: { gap: 10 },
  chip: { maxWidth: '100%', paddingHorizontal: 14, borderRadius: 15, backgroundColor: palette.ground },
  word: { fontSize: 13, lineHeight: 30, color: colors.ink },
  highlighted: { color: colors.accent },
});
