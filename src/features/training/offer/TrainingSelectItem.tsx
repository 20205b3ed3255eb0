import Circle from 'lucide-react-native/icons/circle';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { colors, commonStyles } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';
import { AdmissionCard } from '../components/TrainingCard';
import type { Admission } from '../types';

interface Props {
  item: Admission;
  isChosen: boolean;
  selectAction: (post: Admission) => unknown;
}

export const TrainingSelectItem = memo(function TrainingSelectItem({ item, isChosen, selectAction }: Props) {
  const Tick = isChosen ? CircleCheck : Circle;
  const color = isChosen ? colors.accent : colors.muted;
  return (
    <AdmissionCard forChoosing item={item}>
      <Touchable
        accessibilityRole="radio"
        aria-checked={isChosen}
        style={[commonStyles.row, styles.bar, isChosen && styles.chosen]}
        onPress={() => selectAction(item)}
      >
        <Tick size={18} color={color} />
        <Text style={[styles.text, { color }]}>
          {isChosen ? '已选择此条招生信息发送' : '请勾选发送此条招生信息'}
        </Text>
      </Touchable>
    </AdmissionCard>
  );
});

const styles = StyleSheet.create({
  bar: {
    height: 42,
    justifyContent: 'center',
    gap: 7,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: colors.line,
  },
  chosen: { borderColor: colors.accent, backgroundColor: colors.accentPale },
  text: { fontSize: 14 },
});
