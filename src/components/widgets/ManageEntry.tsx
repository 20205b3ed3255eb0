import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { StyleSheet } from 'react-native';
import { colors, commonStyles } from '../styles';
import { Text } from './Text';
import { Touchable } from './Touchable';

/** Opens the menu of what can be done with an item. */
export function ManageEntry({ onPress }: { onPress: () => unknown }) {
  return (
    <Touchable hitSlop={10} style={commonStyles.row} onPress={onPress}>
      <Text style={styles.label}>管理</Text>
      <ChevronDown size={14} color={colors.muted} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  label: { fontSize: 13, color: colors.muted },
});
