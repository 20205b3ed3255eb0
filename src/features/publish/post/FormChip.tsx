import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import { colors, commonStyles } from '@/components/styles';
import { IconButton, Text, Touchable } from '@/components/uiKit';
import type { Icon } from '@/components/widgets/IconButton';

interface Props {
  icon: Icon;
  text?: string;
  /** Shows the close button. */
  chosen: boolean;
  clearLabel: string;
  onPress: () => unknown;
  onClear: () => unknown;
}

/** Something that a post can carry: a circle, or a mentioned tattooist. */
export function FormChip({ icon: Glyph, text, chosen, clearLabel, onPress, onClear }: Props) {
  const color = chosen ? colors.accent : colors.secondary;
  return (
    <View style={[commonStyles.row, styles.chip, chosen && styles.chosen]}>
      <Touchable style={[commonStyles.row, styles.main]} onPress={onPress}>
        <Glyph size={15} color={color} />
        <Text numberOfLines={1} style={[styles.text, { color }]}>
          {text}
        </Text>
      </Touchable>
      {chosen && (
        <IconButton
          icon={X}
          label={clearLabel}
          size={13}
          color={color}
          style={styles.clear}
          onPress={onClear}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  chip: { flexShrink: 1, borderRadius: 14, backgroundColor: colors.ground },
  chosen: { backgroundColor: colors.accentPale },
  main: { flexShrink: 1, gap: 4, height: 28, paddingHorizontal: 10 },
  text: { flexShrink: 1, fontSize: 13 },
  clear: { width: 22, height: 28, marginLeft: -6, marginRight: 4 },
});
