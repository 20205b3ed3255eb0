import RotateCcw from 'lucide-react-native/icons/rotate-ccw';
import { StyleSheet, View } from 'react-native';
import { colors, commonStyles } from '../styles';
import { PillButton } from '../widgets/PillButton';
import { Text } from '../widgets/Text';
import { Touchable } from '../widgets/Touchable';

interface Props {
  onReset: () => unknown;
  onConfirm: () => unknown;
}

/** The foot of a drop-down panel whose marks count only once they are confirmed. */
export function ResetConfirmBar({ onReset, onConfirm }: Props) {
  return (
    <View pointerEvents="box-none" style={[commonStyles.row, styles.bar]}>
      <Touchable style={[commonStyles.center, styles.reset]} onPress={onReset}>
        <Text style={styles.resetText}>重置</Text>
        <RotateCcw size={16} color={colors.secondary} />
      </Touchable>
      <PillButton text="确定" height={48} style={commonStyles.fill} onPress={onConfirm} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 71,
    gap: 20,
    paddingLeft: 20,
    paddingRight: 18,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
  },
  reset: { width: 40, height: 48, gap: 3 },
  resetText: { fontSize: 12, color: colors.secondary },
});
