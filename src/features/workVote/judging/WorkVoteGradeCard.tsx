import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { phaseColors } from '@/assets/workVote/contestColors';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';
import { periodText } from '../components/groupCardRules';
import { StatePill } from '../components/StatePill';
import type { WorkVoteGrade } from '../types';

interface Look {
  label: string;
  color: string;
  route: 'WorkVoteMarkList' | 'WorkVoteMarkRank';
  note?: string;
}

const LOOKS: Partial<Record<number, Look>> = {
  1: { label: '未打分', color: phaseColors.signUp, route: 'WorkVoteMarkList' },
  2: { label: '已打分', color: colors.muted, route: 'WorkVoteMarkList' },
  3: { label: '未点评', color: colors.accent, route: 'WorkVoteMarkRank', note: '*至少点评3组作品' },
  4: { label: '已点评', color: colors.muted, route: 'WorkVoteMarkRank' },
};

export function WorkVoteGradeCard({ group }: { group: WorkVoteGrade }) {
  const { workVoteId, title, status, num } = group;
  const look = LOOKS[Number(status)];
  return (
    <Touchable
      disabled={!look}
      style={[commonStyles.row, styles.card, look && { backgroundColor: look.color }]}
      onPress={look && (() => navigation.push(look.route, { title, workVoteId }))}
    >
      <View style={styles.lines}>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        {look?.route === 'WorkVoteMarkList' && (
          <>
            <Text style={styles.line}>（共{num}份作品）</Text>
            <Text style={styles.line}>评分时间：{periodText(group, 'MM.DD', '- ')}</Text>
          </>
        )}
        {!!look?.note && <Text style={styles.line}>{look.note}</Text>}
      </View>
      {look && <StatePill text={look.label} color={colors.white} ink={look.color} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 10,
    marginHorizontal: pageMargin2,
    marginBottom: 12,
    padding: 16,
    borderRadius: 10,
    backgroundColor: colors.muted,
  },
  lines: { flex: 1, gap: 6 },
  title: { fontSize: 17, fontWeight: '700', color: colors.white },
  line: { fontSize: 12, color: colors.white },
});
