/*
 * Draws the two kinds of tappable row on the wallet summary, both ending in an arrow. `AmountRow`
 * sets a figure beside a title with an optional hint, and `LinkRow` an icon and an optional note.
 * Neither holds state; the caller decides what a press does.
 */
import { StyleSheet, View } from 'react-native';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Arrow, Text, Touchable } from '@/components/uiKit';
import type { Icon } from '@/components/widgets/IconButton';
import type { Yuan } from '../types';

interface RowProps {
  title: string;
  onPress: () => unknown;
}

interface AmountProps extends RowProps {
  hint?: string;
  /**
   * Rendered as it comes, without rounding or a unit: 1234567 stays "1234567", and undefined
   * leaves the place empty.
   */
  amount?: Yuan;
  stressed?: boolean;
}

/**
 * `tall` comes after `row` in the style list so that its height of 70 overrides 54, making room
 * for the hint.
 */
export function AmountRow({ title, hint, amount, stressed, onPress }: AmountProps) {
  return (
    <Touchable style={[commonStyles.row, styles.row, styles.tall]} onPress={onPress}>
      <View style={styles.names}>
        <Text style={styles.title}>{title}</Text>
        {!!hint && <Text style={styles.hint}>{hint}</Text>}
      </View>
      <Text style={[styles.amount, stressed && styles.stressed]}>{amount}</Text>
      <Arrow />
    </Touchable>
  );
}

/**
 * `icon` is renamed to `Glyph` because JSX takes a lower-case tag for a built-in element, not a
 * component.
 */
export function LinkRow({ icon: Glyph, title, note, onPress }: RowProps & { icon: Icon; note?: string }) {
  return (
    <Touchable style={[commonStyles.row, styles.row]} onPress={onPress}>
      <Glyph size={20} color={colors.accent} />
      <Text style={[commonStyles.fill, styles.title]}>{title}</Text>
      {!!note && <Text style={styles.note}>{note}</Text>}
      <Arrow />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { height: 54, gap: 8, paddingHorizontal: pageMargin2, backgroundColor: colors.white },
  tall: { height: 70 },
  names: { flex: 1, gap: 4 },
  title: { fontSize: 15, color: colors.ink },
  hint: { fontSize: 12, color: colors.muted },
  amount: { fontSize: 20, fontWeight: '600', color: colors.ink },
  stressed: { color: colors.accent },
  note: { fontSize: 13, color: colors.muted },
});
