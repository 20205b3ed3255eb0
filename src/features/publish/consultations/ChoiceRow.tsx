import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet } from 'react-native';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';

interface Props {
  label: string;
  value: string;
  /** Shown in grey while there is no value. */
  placeholder?: string;
  onPress: () => unknown;
}

/** A form row whose value is chosen elsewhere. */
export function ChoiceRow({ label, value, placeholder, onPress }: Props) {
  return (
    <Touchable style={[commonStyles.row, styles.row]} onPress={onPress}>
      <Text style={styles.label}>{label}</Text>
      <Text numberOfLines={1} style={[styles.value, !value && styles.placeholder]}>
        {value || placeholder}
      </Text>
      <ChevronRight size={16} color={colors.placeholder} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { gap: 4, height: 50, paddingLeft: pageMargin2, paddingRight: 11 },
  label: { fontSize: 15 },
  value: { flex: 1, fontSize: 14, textAlign: 'right' },
  placeholder: { color: colors.placeholder },
});
