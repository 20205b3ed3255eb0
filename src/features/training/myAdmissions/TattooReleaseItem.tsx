import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { colors, commonStyles } from '@/components/styles';
import { PillButton } from '@/components/uiKit';
import { isApprenticePost, isClassPost } from '../components/admissionSections';
import { AdmissionCard } from '../components/TrainingCard';
import type { OwnAdmission } from '../types';

interface Props {
  item: OwnAdmission;
  onDelete: (post: OwnAdmission) => unknown;
  onRefresh: (post: OwnAdmission) => unknown;
}

function edit(item: OwnAdmission) {
  if (isApprenticePost(item)) navigation.push('AdmissionEdit', { item });
  else if (isClassPost(item)) navigation.push('TrainingEdit', { item });
}

export const TattooReleaseItem = memo(function TattooReleaseItem({ item, onDelete, onRefresh }: Props) {
  const { limitDayNum = 0 } = item;
  return (
    <AdmissionCard item={item}>
      <View style={[commonStyles.row, styles.actions]}>
        <PillButton text="编辑" onPress={() => edit(item)} />
        <PillButton text="删除" color={colors.ink} onPress={() => onDelete(item)} />
        {limitDayNum > 0 ? (
          // A disabled button would hand the tap to the card.
          <PillButton
            quiet
            text={`${limitDayNum}天后可刷新`}
            color={colors.muted}
            activeOpacity={1}
            onPress={() => {}}
          />
        ) : (
          <PillButton text="刷新" color={colors.green} onPress={() => onRefresh(item)} />
        )}
      </View>
    </AdmissionCard>
  );
});

const styles = StyleSheet.create({
  actions: { justifyContent: 'flex-end', gap: 10, marginTop: 8 },
});
