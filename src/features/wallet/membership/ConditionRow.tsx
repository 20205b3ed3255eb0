import { StyleSheet } from 'react-native';
import { colors, commonStyles } from '@/components/styles';
import { Arrow, Text, Touchable } from '@/components/uiKit';
import { approvalTitle, canApply } from '@/features/schedule/customers/approvalStates';

interface Props {
  label: string;
  /** The approval's state. */
  state?: number;
  onPress: () => unknown;
}

/** An approval that a membership asks for. It is orange while the user can do something about it. */
export function ConditionRow({ label, state, onPress }: Props) {
  const color = canApply(state) ? colors.accent : colors.muted;
  return (
    <Touchable style={[commonStyles.row, styles.row]} onPress={onPress}>
      <Text style={styles.label}>{label}</Text>
      <Text style={[styles.state, { color }]}>{state === undefined ? '' : approvalTitle(state)}</Text>
      <Arrow size={14} color={color} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { height: 52, gap: 2 },
  label: { flex: 1, fontSize: 14 },
  state: { fontSize: 13 },
});
